#pragma once

#include "economy/coins.h"

namespace quellmoor::economy {

/// Coins for a player who has followed the call to update. The shell decides when the panel shows.
class UpdateReward {
public:
    UpdateReward(shell::Shell& shell, Coins& coins);

private:
    void ClaimBonus();

    shell::Shell& shell_;
    Coins& coins_;
};

} // namespace quellmoor::economy
