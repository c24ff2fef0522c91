#pragma once

#include "shell/shell.h"

namespace quellmoor::services {

/// Lets the maker send notifications to this device. The system shows them; the game itself only
/// writes down that they came, and never keeps or passes on what identifies the device.
class PushNotifications {
public:
    explicit PushNotifications(shell::Shell& shell) : shell_(shell) {}

    /// Registers the device if the player has allowed it. An answer to the question counts from the
    /// next start on.
    void setUp();

private:
    void handle(const platform::PushEvent& event) const;

    shell::Shell& shell_;
    platform::Lifetime life_ = platform::newLifetime();
};

} // namespace quellmoor::services
