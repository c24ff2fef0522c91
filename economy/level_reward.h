#pragma once

#include "economy/coins.h"

namespace quellmoor::economy {

/// A few coins for completing a level, to be claimed once.
class LevelReward {
public:
    LevelReward(shell::Shell& shell, Coins& coins) : shell_(shell), coins_(coins) {}

    /// Offers the reward of the loaded level, unless it was claimed before.
    void CallReward();
    void hide() const { shell_["LRwd"].empty(); }

private:
    void LevelRewardClaim(const stage::Clip& popup, int level);

    shell::Shell& shell_;
    Coins& coins_;
};

} // namespace quellmoor::economy
