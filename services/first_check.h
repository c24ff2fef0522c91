#pragma once

#include "platform/reachability.h"
#include "shell/shell.h"

namespace quellmoor::services {

/// Lets the first look into the cloud begin only if the network answers soon. A late answer drops
/// it, so that it can't surprise a player who has begun to play.
class FirstCheck {
public:
    explicit FirstCheck(shell::Shell& shell)
        : clock_(shell.device.clock),
          CloudMonitor2_(shell.device.http, clock_, shell.device.settings.probePage) {}

    void CheckNetBeforeAutoSave(std::function<void()> onReachable);
    void stop();

private:
    platform::Clock& clock_;
    platform::Reachability CloudMonitor2_;
    platform::Lifetime window_;
};

} // namespace quellmoor::services
