#pragma once

#include "platform/clock.h"
#include "stage/clip.h"

#include <string>

namespace quellmoor::shell {

class Shell;

/// Tells the player that there is a newer version. Whoever was told, and has it, may claim a reward.
class UpdatePrompt {
public:
    explicit UpdatePrompt(Shell& shell);

    /// Asks the maker's folder for the newest version.
    void LoadExternalOffers();
    /// Shows the reward where it is due.
    void showReward();

private:
    void processUpdateXML(const std::string& newest);

    Shell& shell_;
    stage::Clip updatepanel_;
    std::string version1_; // the newest version, empty until it is known
    platform::Lifetime life_ = platform::newLifetime();
};

} // namespace quellmoor::shell
