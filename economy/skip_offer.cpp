/*
 * Puts a skip to the player and keeps the deal in deal_ until it is bought, refused or dropped.
 * When the coins don't suffice, confirm leaves the deal in place and hands ask to the earn panel,
 * so the same question can come back.
 */
#include "economy/skip_offer.h"

#include <utility>

namespace quellmoor::economy {

void SkipOffer::offer(Deal deal) {
    deal_ = std::move(deal);
    ask();
}

bool SkipOffer::ask() {
    if (!deal_ || !deal_->wanted()) {
        drop();
        return false;
    }
    const stage::Clip container = shell_.place(design_.holder, design_.art);
    container.gotoAndStop(container.frames());
    const stage::Clip panel = container[design_.panel];
    panel.gotoAndStop(coins_.reach(design_.price) ? 1 : 2);
    panel.find("mc").setText(std::to_string(design_.price));
    shell_.button(panel["btnConfirm"], [this] { confirm(); });
    shell_.button(panel["btnClose"], [this] { refuse(); });
    return true;
}

void SkipOffer::confirm() {
    hide();
    if (!coins_.reach(design_.price)) {
        earnPanel_.waitFor({design_.price, [this] { return ask(); }});
        return earnPanel_.earnCoins();
    }
    // Taken out before buy runs, so that an offer made from within buy isn't lost.
    const auto deal = std::exchange(deal_, std::nullopt);
    if (deal && deal->wanted()) deal->buy();
}

void SkipOffer::refuse() {
    const auto deal = std::exchange(deal_, std::nullopt);
    hide();
    if (deal && deal->refuse) deal->refuse();
}

void SkipOffer::drop() {
    deal_.reset();
    hide();
}

} // namespace quellmoor::economy
