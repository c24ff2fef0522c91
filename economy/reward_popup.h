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
    /// An advert has paid, so the next hint brings no other one.
    void advertPaid() { isPlayerRewarded_ = true; }
    void HideRew_pop();

private:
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
