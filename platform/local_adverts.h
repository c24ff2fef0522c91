#pragma once

#include "platform/adverts.h"

#include <memory>
#include <utility>
#include <vector>

namespace quellmoor::platform {

/// An advert without a network: a placeholder film that counts down and pays. The shell draws it
/// from the events; this class only keeps its state and its time.
class LocalAdvert : public RewardedAdvert {
public:
    enum class State { empty, loading, loaded, opening, playing, rewarded };

    /// How the next requests are answered.
    enum class Service { works, fails, silent };

    static constexpr double loadTime = 800;
    static constexpr double openTime = 50;
    static constexpr double patience = 10'000; // until silence counts as a failure

    LocalAdvert(Clock& clock, int filmSeconds) : clock_(clock), filmSeconds_(filmSeconds) {}
    LocalAdvert(const LocalAdvert&) = delete; // timers hold on to it
    LocalAdvert& operator=(const LocalAdvert&) = delete;

    void setService(Service service) { service_ = service; }
    State state() const { return state_; }

    void load() override;
    bool isLoaded() const override { return state_ == State::loaded; }
    void show() override;
    void close() override;
    void observe(const Lifetime& owner, AdvertEvents events) override;

private:
    /// Starts a new step; timers of the step before it end.
    void enter(State state);
    void request(State waiting, double time, std::function<void()> onAnswer);
    void open();
    void tick();
    void fail(AdvertProblem problem);

    template <typename... Arguments>
    void tell(std::function<void(Arguments...)> AdvertEvents::*event, Arguments... arguments);

    Clock& clock_;
    int filmSeconds_;
    int secondsLeft_ = 0;
    State state_ = State::empty;
    Service service_ = Service::works;
    Lifetime step_;
    Lifetime self_ = newLifetime();
    std::vector<std::pair<std::weak_ptr<const void>, AdvertEvents>> observers_;
};

/// Both kinds of advert, always on offer.
class LocalAdverts : public Adverts {
public:
    explicit LocalAdverts(Clock& clock) : video_(clock, 10), interstitial_(clock, 5) {}

    LocalAdvert* rewardedVideo() override { return &video_; }
    LocalAdvert* rewardedInterstitial() override { return &interstitial_; }

private:
    LocalAdvert video_;
    LocalAdvert interstitial_;
};

} // namespace quellmoor::platform
