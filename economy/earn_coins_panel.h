#pragma once

#include "economy/coins.h"
#include "economy/gift_box.h"
#include "economy/panels.h"
#include "economy/reward_popup.h"
#include "economy/rewarded_adverts.h"

#include <functional>
#include <optional>

namespace quellmoor::economy {

/// A purchase for which the player has yet to earn the coins.
struct PendingPurchase {
    int price;
    /// Goes on with it. False when it has lost its reason meanwhile; then nothing happened.
    std::function<bool()> resume;
};

/// Where the player gets coins, and what is bought as soon as there are enough of them.
class EarnCoinsPanel {
public:
    EarnCoinsPanel(shell::Shell& shell, Coins& coins, GiftBox& gift, RewardedAdverts& adverts,
                   RewardPopup& popup)
        : shell_(shell), coins_(coins), gift_(gift), adverts_(adverts), popup_(popup) {}

    void earnCoins();
    void close() const;
    bool isOpen() const { return bool(panelIn(shell_, "earnmc1")); }

    /// The purchase outlives the panel, but another one takes its place.
    void waitFor(PendingPurchase purchase) { pending_ = std::move(purchase); }
    void forgetPurchase() { pending_.reset(); }
    /// Goes on with the purchase if the coins suffice by now.
    void checkYouHaveEnoughCoins();

private:
    shell::Shell& shell_;
    Coins& coins_;
    GiftBox& gift_;
    RewardedAdverts& adverts_;
    RewardPopup& popup_;
    std::optional<PendingPurchase> pending_;
};

} // namespace quellmoor::economy
