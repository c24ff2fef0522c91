#pragma once

#include "shell/coin_requests.h"

namespace quellmoor::shell {

/// What the shell asks of the coin economy. It is built on the shell and reaches it as a `Shell`.
class Economy : public CoinRequests {
public:
    // Moments of the shell
    virtual void InitAdverts() = 0;
    /// A new title: fresh, hidden panels for hints and skips, and the daily gift.
    virtual void titleEntered() = 0;
    /// The level map: the gift box and the offer of a reward go out of the way.
    virtual void mapEntered() = 0;
    virtual void networkChanged(bool reachable) = 0;
    /// The loaded level is completed or about to be left: whatever waits for coins ends.
    virtual void levelEnded() = 0;
    /// Hides all panels that may lie over a level.
    virtual void hidePanels() = 0;
    /// Whether the player is in the shop, or asked whether to pay.
    virtual bool panelOpen() const = 0;

    // Coins
    /// Brings the displays up to date and saves.
    virtual void updateCoins() = 0;
    /// The whole saved state has been exchanged for another one.
    virtual void stateReplaced() = 0;
    /// Offers the reward for the level that was just completed.
    virtual void CallReward() = 0;
    /// Coins spent in a level during this run; the count starts again from 0.
    virtual int takeSpentCount(int level) = 0;
};

} // namespace quellmoor::shell
