/*
 * Runs the daily gift from the end of its wait to the paid coins. A ready gift opens a box, where
 * the player claims it or asks for a film; the watched film comes back through takeDoubled(). Both
 * ways end in AddBonusCoins(), which moves on to the next amount and starts the wait again.
 */
#include "economy/gift_box.h"

#include "economy/panels.h"
#include "economy/prices.h"

#include <algorithm>
#include <utility>

namespace quellmoor::economy {

using shell::State;
using stage::Clip;

GiftBox::GiftBox(shell::Shell& shell, Coins& coins, RewardedAdverts& adverts)
    : shell_(shell), coins_(coins), adverts_(adverts), countdown_(shell, [this] {
          // Elsewhere the gift waits, so that it doesn't burst into a level.
          if (shell_.states.at(State::Title) || shell_.states.at(State::gameselection)) openGift();
      }) {}

// Nothing is drawn by chance: position 2 gives 15 each time, and a stored position outside 0 to 6
// is brought to the nearer end.
int GiftBox::RandomBonus() const {
    const int last = int(BonusRewards.size()) - 1;
    return BonusRewards[std::clamp(shell_.state.RewardStance(), 0, last)];
}

void GiftBox::InitDailyBonus() {
    hide();
    shell_.button(shell_["bonus"], [this] { DailyGift(); });
    CheckGiftAvailability();
}

void GiftBox::CheckGiftAvailability() {
    // Gifttimer() can find the wait over without announcing it, so ready() has to be asked
    // afterwards.
    countdown_.Gifttimer();
    show();
    if (countdown_.ready()) openGift();
}

void GiftBox::stateReplaced() {
    hide();
    // Gifttimer() does nothing while a count is running, so the old game's count has to stop
    // first.
    countdown_.stop();
    if (shell_.states.at(State::Title)) return CheckGiftAvailability();
    countdown_.Gifttimer();
    show();
}

void GiftBox::show() const {
    countdown_.show();
    const std::string next = std::to_string(RandomBonus());
    const Clip mcGiftBox = shell_.root.find("mcGiftBox");
    mcGiftBox["Nxt_Reward_txt"].setText(next);
    // A gift that is ready shows itself.
    for (const Clip& display : {shell_.root.find("bonus"), mcGiftBox})
        display.setVisible(!countdown_.ready());
    panelIn(shell_, "earnmc1")["shop"]["mcGiftBox"]["Nxt_Reward_txt"].setText(next);
}

void GiftBox::DailyGift() {
    if (countdown_.ready()) return openGift();
    const Clip message = shell_["mcGiftNotFound"];
    message.gotoAndStop(2);
    message.setVisible(true);
    shell_.button(message["btnClose"], [message] { message.setVisible(false); });
}

// ---- the box

void GiftBox::openGift() {
    Addon_ADS_ = false;
    const Clip box = shell_.place("BonusMc", "BonusBox_mc");
    // The amounts come into view at some time while the box opens.
    for (int frame = 2; frame < box.frames(); ++frame)
        box.onFrame(frame, [this, box] {
            showCoins();
            box.find("r1").setText(std::to_string(RandomBonus()));
            box.find("r2").setText(std::to_string(RandomBonus()));
        });
    box.onFrame("s2", [this, box] { FinboxFun(box); });
    box.gotoAndPlay(2);
}

void GiftBox::showCoins() const {
    panelIn(shell_, "BonusMc").find("cointxt").setText(coins_.text());
}

void GiftBox::FinboxFun(const Clip& box) {
    box.stop();
    shell_.button(box["clm"], [this, box] { ClaimYourGift(box); });
    shell_.button(box["watchAD"], [this] { DoubleUp(); });
}

void GiftBox::ClaimYourGift(const Clip& box) {
    // The clicks go first, so that a second tap during the flight doesn't claim the next gift as
    // well.
    box["clm"].off(stage::Pointer::Click);
    box["watchAD"].off(stage::Pointer::Click);
    AddBonusCoins(RandomBonus());
    coins_.flyFrom(box);
}

void GiftBox::DoubleUp() {
    Addon_ADS_ = true;
    adverts_.displayIncentivizedAd();
}

// Uses up the request whatever the answer, so that a later film isn't taken for it. At position 2
// it pays 15 + 10 = 25.
bool GiftBox::takeDoubled() {
    const bool asked = std::exchange(Addon_ADS_, false);
    // In a level the film pays like any other, and the gift is still there to be claimed.
    if (!asked || shell_.states.at(State::gamePage)) return false;
    if (!countdown_.ready() || !panelIn(shell_, "BonusMc")) return false;
    AddBonusCoins(RandomBonus() + videoReward);
    hide();
    return true;
}

// The position and the reset come before change(), so that its save holds them with the coins.
// Gifttimer() comes after the reset, as it returns at once while a gift is ready.
void GiftBox::AddBonusCoins(int amount) {
    const int next = shell_.state.RewardStance() + 1;
    // From position 6 the next would be 7, past the end, so it goes back to 1.
    shell_.state.RewardStance = next < int(BonusRewards.size()) ? next : 1;
    countdown_.reset();
    coins_.change(amount);
    countdown_.Gifttimer();
    show();
}

} // namespace quellmoor::economy
