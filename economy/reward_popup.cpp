/*
 * Offers an advert a while after a hint has left the player with few coins, and starts it when a
 * count from 5 runs out, unless the offer is closed before.
 */
#include "economy/reward_popup.h"

#include "economy/panels.h"
#include "economy/prices.h"

#include <utility>

namespace quellmoor::economy {

namespace {
constexpr double outside = -80; // its place above the stage
} // namespace

RewardPopup::RewardPopup(shell::Shell& shell, const Coins& coins, RewardedAdverts& adverts)
    : shell_(shell), coins_(coins), adverts_(adverts), Rew_pop_(shell["Rew_pop"]),
      time_(shell.device.stage) {
    Rew_pop_["txt2"].setVisible(false); // txt22 says it
    Rew_pop_["cls"].onClick([this](const auto&) { HideRew_pop(); });
}

void RewardPopup::hintBought() {
    // Cleared by each paid hint, so an advert that has paid holds back the offer after the next
    // one only.
    const bool justPaid = std::exchange(isPlayerRewarded_, false);
    if (justPaid || coins_.count() > fewCoins || !adverts_.hasInterstitial()) return;
    HideRew_pop();
    time_.after(3400, [this] { offer(); });
}

void RewardPopup::advertPaid() {
    isPlayerRewarded_ = true;
    HideRew_pop();
}

// An offer still on its way isn't cancelled: offer() finds the shop open and tries again every 500
// ms.
void RewardPopup::shopOpened() {
    if (Rew_pop_.visible()) HideRew_pop();
}

void RewardPopup::offer() {
    if (!shell_.states.at(shell::State::gamePage) || panelIn(shell_, "Hmc1")) return;
    if (panelIn(shell_, "earnmc1")) return time_.after(500, [this] { offer(); });
    ShowRew_pop();
}

void RewardPopup::ShowRew_pop() {
    Rew_pop_.setVisible(true);
    time_.tween(Rew_pop_, {.y = 0}, 500);
    TIME_ = 5;
    Rew_pop_["txt"].setText(std::to_string(TIME_));
    time_.after(100, [this] { time_.every(1000, [this] { reduceTime(); }); });
}

void RewardPopup::reduceTime() {
    --TIME_;
    Rew_pop_["txt"].setText(std::to_string(TIME_));
    if (TIME_ > 0) return;
    // Ends the ticks before the advert starts, or the count would run on below 0.
    HideRew_pop();
    adverts_.ShowRewardedInterstitials();
}

// Also cancels an offer that is still waiting, and puts the popup back above the stage so that the
// next one slides in from there.
void RewardPopup::HideRew_pop() {
    time_.end();
    Rew_pop_.setVisible(false);
    Rew_pop_.setPosition({Rew_pop_.position().x, outside});
}

} // namespace quellmoor::economy
