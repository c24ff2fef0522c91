#pragma once

#include "economy/coins.h"
#include "economy/gift_countdown.h"
#include "economy/rewarded_adverts.h"

namespace quellmoor::economy {

/// The daily gift: a box that opens when the wait is over, for coins, or more coins for a film.
class GiftBox {
public:
    GiftBox(shell::Shell& shell, Coins& coins, RewardedAdverts& adverts);

    /// A new title: its gift button and displays come to life.
    void InitDailyBonus();
    /// Opens the box if a gift is ready, otherwise counts on.
    void CheckGiftAvailability();
    /// Another game was taken over, with a wait of its own.
    void stateReplaced();
    /// A gift button was tapped.
    void DailyGift();
    void hide() const { shell_["BonusMc"].empty(); }
    /// Writes the time left and the next gift wherever they are to be seen.
    void show() const;

    /// A video was watched. True when it was asked for here and has paid the gift.
    bool takeDoubled();
    /// Writes the player's coins into the open box.
    void showCoins() const;

private:
    int RandomBonus() const;
    void openGift();
    void FinboxFun(const stage::Clip& box);
    void ClaimYourGift(const stage::Clip& box);
    void DoubleUp();
    void AddBonusCoins(int amount);

    shell::Shell& shell_;
    Coins& coins_;
    RewardedAdverts& adverts_;
    GiftCountdown countdown_;
    bool Addon_ADS_ = false; // a film was asked for on top of the open gift
};

} // namespace quellmoor::economy
