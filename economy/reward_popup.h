#pragma once

#include "economy/coins.h"
#include "economy/rewarded_adverts.h"
#include "stage/scope.h"

namespace quellmoor::economy {

/// Announces an advert to a player who has few coins left after a hint. Without a "no" it starts by
/// itself after a few seconds.
class RewardPopup {
public:
    RewardPopup(shell::Shell& shell, const Coins& coins, RewardedAdverts& adverts);

    void hintBought();
    /// An advert has paid, so neither this hint nor the next brings another one.
    void advertPaid();
    /// In the shop the player chooses adverts himself. An offer that is still to come waits until he
    /// has left it.
    void shopOpened();
    void HideRew_pop();

private:
    void offer();
    void ShowRew_pop();
    void reduceTime();

    shell::Shell& shell_;
    const Coins& coins_;
    RewardedAdverts& adverts_;
    stage::Clip Rew_pop_;
    stage::Scope time_;
    int TIME_ = 0; // seconds until the advert
    bool isPlayerRewarded_ = false;
};

} // namespace quellmoor::economy
