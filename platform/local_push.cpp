/*
 * Keeps the player's decision and the registration, and passes push events to listeners. Both
 * decide and registerDevice change the state before they deliver the event that reports it, so a
 * listener that asks back sees the new state.
 */
#include "platform/local_push.h"

namespace quellmoor::platform {

void LocalPush::decide(Authorisation authorisation) {
    asking_ = false;
    authorisation_ = authorisation;
    deliver({PushEvent::Kind::authorisationChanged});
}

void LocalPush::deliver(const PushEvent& event) {
    std::erase_if(listeners_, [](const auto& listener) { return listener.first.expired(); });
    const auto listeners = listeners_; // a listener may add another
    for (const auto& [owner, onEvent] : listeners) {
        if (const auto alive = owner.lock()) {
            onEvent(event);
        }
    }
}

void LocalPush::registerDevice() {
    // Goes out before the authorisation is read, so a decision made by a listener during this
    // event still counts.
    deliver({PushEvent::Kind::registering});
    registered_ = authorisation_ == Authorisation::authorised;
    deliver({registered_ ? PushEvent::Kind::registered : PushEvent::Kind::registrationFailed});
}

void LocalPush::listen(const Lifetime& owner, std::function<void(const PushEvent&)> onEvent) {
    listeners_.emplace_back(owner, std::move(onEvent));
}

} // namespace quellmoor::platform
