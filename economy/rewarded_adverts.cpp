/*
 * Loads and shows the two paying adverts and passes what they earn to the reward callbacks.
 * InitAdverts registers the observers and starts the first loads; after that the adverts' own
 * events drive the code. Both kinds share showing_, which show sets and over clears once an advert
 * closes or fails, so a second one can't start on top. A video asked for before it has loaded is
 * remembered in IWantToSeeVideoNow_ and shown by R_loadedHandler.
 */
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
        // The text is put together here, once, so each callback owns its string and needs neither
        // name nor what later.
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
    // Either pointer may be null; that kind of advert then gets no observer and is never loaded.
    if (rewardedAd_) InitRewardedInterstitials();
    if (rewardedVideoAd_) InitRewarded();
}

void RewardedAdverts::show(platform::RewardedAdvert& advert) {
    if (showing_) return;
    // Set before the call, so that a failure reported from within show can already be cleared by
    // over.
    showing_ = &advert;
    advert.show();
}

void RewardedAdverts::over(const platform::RewardedAdvert& advert) {
    // An advert that fails to load while the other is on screen must not clear the other's mark.
    if (showing_ == &advert) showing_ = nullptr;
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
                over(*rewardedVideoAd_);
                // The wish ends with the failure, or a later load would bring up a video the
                // player no longer expects.
                IWantToSeeVideoNow_ = false;
                showWaiting(false);
            },
    });
    rewardedVideoAd_->load();
}

void RewardedAdverts::displayIncentivizedAd() {
    if (!rewardedVideoAd_ || showing_) return;
    showWaiting(true);
    if (rewardedVideoAd_->isLoaded()) return show(*rewardedVideoAd_);
    // The wish comes before the load, which may report back at once.
    IWantToSeeVideoNow_ = true;
    rewardedVideoAd_->load();
}

void RewardedAdverts::R_loadedHandler() {
    // The order of the test matters: while another advert is showing, the exchange isn't reached
    // and the wish survives until that one closes.
    if (!showing_ && std::exchange(IWantToSeeVideoNow_, false)) show(*rewardedVideoAd_);
}

void RewardedAdverts::R_openedHandler() {
    shell_.log.logRewardVideoClickedEvent(source());
    shell_.pause.deActivate();
}

void RewardedAdverts::R_closedHandler() {
    over(*rewardedVideoAd_);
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
                // This has to come first, because R_loadedHandler below shows nothing while
                // showing_ is set.
                over(*rewardedAd_);
                rewardedAd_->load();
                shell_.pause.continueFun();
                // A video that has arrived meanwhile is still wanted.
                if (rewardedVideoAd_ && rewardedVideoAd_->isLoaded()) R_loadedHandler();
            },
        .onFailed = [this](auto) { over(*rewardedAd_); },
    });
    rewardedAd_->load();
}

bool RewardedAdverts::hasInterstitial() {
    if (!rewardedAd_) return false;
    if (!rewardedAd_->isLoaded()) rewardedAd_->load();
    // Asked again because the load may have finished at once; if not, it serves a later call.
    return rewardedAd_->isLoaded();
}

void RewardedAdverts::ShowRewardedInterstitials() {
    if (hasInterstitial()) show(*rewardedAd_);
}

void RewardedAdverts::onConnection(bool reachable) {
    const bool wasLost = std::exchange(isNetworkFailed_, !reachable);
    // Loads only on the change from lost to reachable, so repeated reports of a working network do
    // nothing.
    if (reachable && wasLost && rewardedAd_ && !rewardedAd_->isLoaded()) rewardedAd_->load();
}

} // namespace quellmoor::economy
