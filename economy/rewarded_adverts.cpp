#include "economy/rewarded_adverts.h"

#include "economy/panels.h"
#include "platform/debug_log.h"

#include <utility>

namespace quellmoor::economy {

namespace {

/// Follows an advert's way in debug lines.
void notifyAD(platform::RewardedAdvert& advert, const platform::Lifetime& life,
              const std::string& name) {
    const auto line = [name](const char* what) {
        return [text = name + " " + what] { platform::debugLine(text); };
    };
    advert.observe(life, {
        .onLoaded = line("loaded"),
        .onOpened = line("shown"),
        .onRewarded = line("watched"),
        .onClosed = line("closed"),
        .onFailed =
            [name](platform::AdvertProblem problem) {
                platform::debugLine(name + " failed: " + std::to_string(int(problem)));
            },
    });
}

} // namespace

RewardedAdverts::RewardedAdverts(shell::Shell& shell, Rewards rewards)
    : shell_(shell), rewards_(std::move(rewards)),
      rewardedVideoAd_(shell.device.adverts.rewardedVideo()),
      rewardedAd_(shell.device.adverts.rewardedInterstitial()), screen_(shell) {}

void RewardedAdverts::InitAdverts() {
    if (rewardedAd_) InitRewardedInterstitials();
    if (rewardedVideoAd_) InitRewarded();
}

// ---- video

void RewardedAdverts::InitRewarded() {
    notifyAD(*rewardedVideoAd_, life_, "video");
    screen_.follow(*rewardedVideoAd_);
    rewardedVideoAd_->observe(life_, {
        .onLoaded = [this] { R_loadedHandler(); },
        .onOpened = [this] { R_openedHandler(); },
        .onRewarded = [this] { rewards_.video(); },
        .onClosed = [this] { R_closedHandler(); },
        .onFailed =
            [this](auto) {
                IWantToSeeVideoNow_ = false;
                showWaiting(false);
            },
    });
    rewardedVideoAd_->load();
}

void RewardedAdverts::displayIncentivizedAd() {
    if (!rewardedVideoAd_) return;
    showWaiting(true);
    if (rewardedVideoAd_->isLoaded()) return rewardedVideoAd_->show();
    IWantToSeeVideoNow_ = true;
    rewardedVideoAd_->load();
}

void RewardedAdverts::R_loadedHandler() {
    if (std::exchange(IWantToSeeVideoNow_, false)) rewardedVideoAd_->show();
}

void RewardedAdverts::R_openedHandler() {
    IWantToSeeVideoNow_ = false; // a second tap meant this film, not another one after it
    shell_.log.logRewardVideoClickedEvent(source());
    shell_.pause.deActivate();
}

void RewardedAdverts::R_closedHandler() {
    showWaiting(false);
    shell_.pause.continueFun();
    rewardedVideoAd_->load();
}

void RewardedAdverts::showWaiting(bool waiting) const {
    for (const stage::Clip& indicator : {panelIn(shell_, "earnmc1")["shop"]["pros1"],
                                         panelIn(shell_, "Hmc1")["mcHintPuzzle"]["pros1"],
                                         panelIn(shell_, "BonusMc")["pros"]}) {
        indicator.setVisible(waiting);
        indicator.gotoAndStop(waiting ? 2 : 1);
    }
}

const char* RewardedAdverts::source() const {
    if (panelIn(shell_, "Hmc1")) return "NoCoinPop_Hint";
    if (panelIn(shell_, "Smc1")) return "NoCoinPop_Skip";
    return "Shop_Level";
}

// ---- interstitial

void RewardedAdverts::InitRewardedInterstitials() {
    notifyAD(*rewardedAd_, life_, "interstitial");
    screen_.follow(*rewardedAd_);
    rewardedAd_->observe(life_, {
        .onRewarded = [this] { rewards_.interstitial(); },
        .onClosed =
            [this] {
                rewardedAd_->load();
                shell_.pause.continueFun();
            },
    });
    rewardedAd_->load();
}

void RewardedAdverts::ShowRewardedInterstitials() {
    if (hasInterstitial()) rewardedAd_->show();
    else if (rewardedAd_) rewardedAd_->load();
}

void RewardedAdverts::onConnection(bool reachable) {
    const bool wasLost = std::exchange(isNetworkFailed_, !reachable);
    if (reachable && wasLost && rewardedAd_ && !rewardedAd_->isLoaded()) rewardedAd_->load();
}

} // namespace quellmoor::economy
