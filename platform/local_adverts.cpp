/*
 * Runs a rewarded advert as a state machine driven by the clock. A full run goes from empty
 * through loading, loaded, opening and playing to rewarded; closing or a failure leads back to
 * empty, after which load is needed again. State changes go through enter, and observers hear of
 * the steps through tell.
 */
#include "platform/local_adverts.h"

namespace quellmoor::platform {

void LocalAdvert::load() {
    if (state_ == State::empty) {
        request(State::loading, loadTime, [this] {
            enter(State::loaded);
            tell(&AdvertEvents::onLoaded);
        });
    }
}

void LocalAdvert::show() {
    if (state_ == State::loaded) {
        request(State::opening, openTime, [this] { open(); });
    } else {
        // Hangs on self_ rather than step_ and doesn't call enter, so a show at the wrong time
        // leaves a load or film under way undisturbed.
        clock_.after(self_, 0, [this] { tell(&AdvertEvents::onFailed, AdvertProblem::notLoaded); });
    }
}

void LocalAdvert::close() {
    if (state_ == State::playing || state_ == State::rewarded) {
        enter(State::empty);
        tell(&AdvertEvents::onClosed);
    }
}

void LocalAdvert::observe(const Lifetime& owner, AdvertEvents events) {
    observers_.emplace_back(owner, std::move(events));
}

void LocalAdvert::enter(State state) {
    state_ = state;
    // Replacing the lifetime ends the timers started with the old one, so a step must call enter
    // before it starts its own timers.
    step_ = newLifetime();
}

void LocalAdvert::request(State waiting, double time, std::function<void()> onAnswer) {
    enter(waiting);
    // The service is read when the request is made; a later setService doesn't change one that is
    // already waiting.
    switch (service_) {
    case Service::works:
        clock_.after(step_, time, std::move(onAnswer));
        break;
    case Service::fails:
        clock_.after(step_, time, [this] { fail(AdvertProblem::unavailable); });
        break;
    case Service::silent:
        clock_.after(step_, patience, [this] { fail(AdvertProblem::noAnswer); });
        break;
    }
}

void LocalAdvert::open() {
    enter(State::playing);
    secondsLeft_ = filmSeconds_;
    clock_.every(step_, 1000, [this] { tick(); });
    tell(&AdvertEvents::onOpened);
    tell(&AdvertEvents::onCountdown, secondsLeft_);
}

void LocalAdvert::tick() {
    --secondsLeft_;
    // A film of 10 seconds reports 10 in open, then 9 down to 0 here. Entering rewarded ends the
    // ticking before observers hear of the 0.
    const bool isOver = secondsLeft_ == 0;
    if (isOver) {
        enter(State::rewarded);
    }
    tell(&AdvertEvents::onCountdown, secondsLeft_);
    if (isOver) {
        tell(&AdvertEvents::onRewarded);
    }
}

void LocalAdvert::fail(AdvertProblem problem) {
    enter(State::empty);
    tell(&AdvertEvents::onFailed, problem);
}

template <typename... Arguments>
void LocalAdvert::tell(std::function<void(Arguments...)> AdvertEvents::*event,
                       Arguments... arguments) {
    std::erase_if(observers_, [](const auto& observer) { return observer.first.expired(); });
    const auto observers = observers_; // an observer may bring in another
    for (const auto& [owner, events] : observers) {
        // The lock keeps the owner alive during its call. An owner that ended after the copy was
        // made, perhaps through an earlier observer, is skipped, and so is an event without a
        // function.
        const auto alive = owner.lock();
        if (alive && events.*event) {
            (events.*event)(arguments...);
        }
    }
}

} // namespace quellmoor::platform
