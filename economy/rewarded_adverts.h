#pragma once

#include "economy/advert_screen.h"
#include "platform/adverts.h"
#include "shell/shell.h"

#include <functional>

namespace quellmoor::economy {

/// The two adverts that pay: the video, which the player asks for, and the interstitial, which is
/// offered. The next one is loaded as soon as the last is over.
class RewardedAdverts {
public:
    /// What an advert that was watched to its end leads to.
    struct Rewards {
        std::function<void()> video;
        std::function<void()> interstitial;
    };

    RewardedAdverts(shell::Shell& shell, Rewards rewards);

    void InitAdverts();
    /// The player wants to see a video; it may have to load first.
    void displayIncentivizedAd();
    /// Whether an interstitial can be offered. If not, one is loaded for the next time.
    bool hasInterstitial();
    void ShowRewardedInterstitials();
    /// An interstitial that failed to load gets another chance when the network is back.
    void onConnection(bool reachable);

private:
    void InitRewarded();
    void InitRewardedInterstitials();
    /// Never more than one advert at a time.
    void show(platform::RewardedAdvert& advert);
    void over(const platform::RewardedAdvert& advert);
    void R_loadedHandler();
    void R_openedHandler();
    void R_closedHandler();
    /// Turns the indicators of all open panels that lead to a video.
    void showWaiting(bool waiting) const;
    const char* source() const;

    shell::Shell& shell_;
    Rewards rewards_;
    platform::RewardedAdvert* rewardedVideoAd_;
    platform::RewardedAdvert* rewardedAd_;
    AdvertScreen screen_;
    platform::RewardedAdvert* showing_ = nullptr;
    bool IWantToSeeVideoNow_ = false;
    bool isNetworkFailed_ = false;
    platform::Lifetime life_ = platform::newLifetime();
};

} // namespace quellmoor::economy
