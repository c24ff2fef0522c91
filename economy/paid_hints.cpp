/*
 * Takes a hint from request to callback. With enough coins it is charged at once; otherwise a
 * panel offers a film or the shop, and the request is kept until the coins arrive, it is dropped
 * or a newer one replaces it. Both ways of buying meet in HintdeductCoins().
 */
#include "economy/paid_hints.h"

#include "economy/panels.h"
#include "economy/prices.h"
#include "shell/hint_key.h"

#include <utility>

namespace quellmoor::economy {

namespace {
constexpr int hintVideo = 104; // how stored games name a video that is to pay a hint
} // namespace

void PaidHints::deductHintPuzzleCoins(Request request) {
    request_ = std::move(request);
    if (coins_.reach(REQUIRED_HINT_PUZZLE_COINS)) HintdeductCoins();
    else askForCoins();
}

void PaidHints::reduceHint(const shell::ResultCallback& callback) {
    // No coins change here, so the use that is noted needs a save of its own.
    noteUse();
    shell_.state.MainStorage();
    callback(true);
}

// ---- short of coins

void PaidHints::askForCoins() {
    const stage::Clip container = shell_.place("Hmc1", "mcHintPuzzleContainer_mc");
    container.gotoAndStop(2);
    const stage::Clip panel = container["mcHintPuzzle"];
    panel["walkad"].gotoAndStop(2);
    panel["coint"].setText(coins_.text());
    shell_.button(panel["btnClose"], [this] { drop(); });
    shell_.button(panel["adbtn"], [this] {
        shell_.state.claimstr = hintVideo;
        adverts_.displayIncentivizedAd();
    });
    shell_.button(panel["btnConfirm"], [this] {
        // Hides without dropping, because the waiting purchase still needs the request.
        hide();
        waitForCoins();
        earnPanel_.earnCoins();
    });
}

void PaidHints::waitForCoins() {
    earnPanel_.waitFor({REQUIRED_HINT_PUZZLE_COINS, [this] { return HintdeductCoins(); }});
}

bool PaidHints::waitIfAsking() {
    if (!panelIn(shell_, "Hmc1")) return false;
    waitForCoins();
    return true;
}

void PaidHints::drop() {
    request_.reset();
    hide();
}

// ---- buying

shell::SetField& PaidHints::bought(const Request& request) const {
    return request.kind == 0 ? shell_.state.SarrShownHint : shell_.state.ZSarrShownHint;
}

// Takes the request out first, so that it is answered once at most. False means that it was gone
// or no longer wanted, and nothing was charged. A hint bought before is given without a charge.
bool PaidHints::HintdeductCoins() {
    hide();
    const auto request = std::exchange(request_, std::nullopt);
    if (!request || !request->wanted()) return false;
    noteUse();
    if (!bought(*request).has(shell::HintKey(shell_.level.number(), request->hintId))) pay(*request);
    request->callback(true);
    return true;
}

// The key and the spent count come before change(), so that one save holds them with the coins.
// hintBought() comes after it, because it judges the coins left: from 20 a hint leaves 15, low
// enough for an offer.
void PaidHints::pay(const Request& request) {
    bought(request).add(shell::HintKey(shell_.level.number(), request.hintId));
    if (request.kind == 0) coins_.CalculateCoinsSpent(REQUIRED_HINT_PUZZLE_COINS);
    coins_.change(-REQUIRED_HINT_PUZZLE_COINS);
    showPrice();
    popup_.hintBought();
}

void PaidHints::showPrice() const {
    if (shell_.level.outside({"start", "cong", "empty", "promo"})) {
        const stage::Clip price = shell_.level->mcGamePlayUI()["numtext"];
        price.gotoAndStop(1);
        price["numtext1"]["txt"].setText("-" + std::to_string(REQUIRED_HINT_PUZZLE_COINS));
        price.gotoAndPlay(1);
    }
    shell_.level->SupFun();
}

} // namespace quellmoor::economy
