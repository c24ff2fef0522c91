#pragma once

#include "platform/clock.h"

#include <functional>

namespace quellmoor::platform {

enum class AdvertProblem {
    unavailable, // the service has nothing to show
    noAnswer,    // the service kept silent for too long
    notLoaded,   // asked to show before an advert was loaded
};

/// What happens to an advert. Handlers left empty are skipped.
struct AdvertEvents {
    std::function<void()> onLoaded = {};
    std::function<void()> onOpened = {};
    std::function<void(int)> onCountdown = {}; // seconds left until the reward
    std::function<void()> onRewarded = {};
    std::function<void()> onClosed = {}; // dismissed, rewarded or not
    std::function<void(AdvertProblem)> onFailed = {};
};

/// An advert that pays the player for watching it to the end.
///
/// Every `load` ends in onLoaded or onFailed, every `show` in onOpened or onFailed, so nobody waits
/// for ever. Events never arrive from within `load` and `show`.
class RewardedAdvert {
public:
    virtual ~RewardedAdvert() = default;

    virtual void load() = 0;
    virtual bool isLoaded() const = 0;
    virtual void show() = 0;

    /// The player turns the advert off; before its end that costs the reward.
    virtual void close() = 0;

    /// Events reach the observers in the order they came, until their owner ends.
    virtual void observe(const Lifetime& owner, AdvertEvents events) = 0;
};

/// The adverts on offer; null for a kind that the device doesn't have.
class Adverts {
public:
    virtual ~Adverts() = default;
    virtual RewardedAdvert* rewardedVideo() = 0;
    virtual RewardedAdvert* rewardedInterstitial() = 0;
};

} // namespace quellmoor::platform
