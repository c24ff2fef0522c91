/*
 * Opens the shop where coins are earned, and holds one purchase until the coins reach its price.
 */
#include "economy/earn_coins_panel.h"

#include <utility>

namespace quellmoor::economy {

void EarnCoinsPanel::earnCoins() {
    popup_.shopOpened();
    shell_.root.find("versiontxt").setVisible(false); // it would shine through
    // The shop is placed before updateCoins() and show() run, because both write into it.
    const stage::Clip shop = shell_.place("earnmc1", "earncoin_panel_mc")["shop"];
    shell_.button(shop["coinbtn"], [this] { coins_.updateCoins(); });
    shell_.button(shop["cp1"], [this] { adverts_.displayIncentivizedAd(); });
    shell_.button(shop["bonus"], [this] { gift_.DailyGift(); });
    shell_.button(shop["closebtn"], [this] { close(); });
    coins_.updateCoins();
    gift_.show();
    if (shell_.level) gift_.CheckGiftAvailability();
}

void EarnCoinsPanel::close() const {
    shell_["earnmc1"].empty();
    shell_.root.find("versiontxt").setVisible(true);
}

void EarnCoinsPanel::checkYouHaveEnoughCoins() {
    if (!pending_ || !coins_.reach(pending_->price)) return;
    // Taken out before it resumes, so it runs once at most. If it returns false it is gone too,
    // but the shop stays open.
    const PendingPurchase purchase = *std::exchange(pending_, std::nullopt);
    if (purchase.resume()) close();
}

} // namespace quellmoor::economy
