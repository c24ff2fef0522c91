/*
 * Plays a device's push service by keeping its state in plain members and calling its listeners
 * directly. The setup and the question to the player are only recorded, and the holder reads them
 * back through the accessors. Events go the other way: decide(), deliver() and registerDevice()
 * run the callbacks before they return.
 */
#pragma once

#include "platform/push.h"

#include <memory>
#include <utility>

namespace quellmoor::platform {

/// A push service that lives inside the game: whoever holds it plays the player and the maker.
class LocalPush : public Push {
public:
    explicit LocalPush(Authorisation authorisation = Authorisation::undetermined)
        : authorisation_(authorisation) {}

    /// The player decides, in answer to the question or in the device's settings.
    void decide(Authorisation authorisation);
    void deliver(const PushEvent& event);

    const PushSetup& setup() const { return setup_; }
    bool isAsking() const { return asking_; }
    bool isRegistered() const { return registered_; }

    bool isSupported() const override { return true; }
    void setUp(const PushSetup& setup) override { setup_ = setup; }
    Authorisation authorisation() const override { return authorisation_; }
    void askPlayer() override { asking_ = authorisation_ == Authorisation::undetermined; }
    void registerDevice() override;
    void listen(const Lifetime& owner, std::function<void(const PushEvent&)> onEvent) override;

private:
    Authorisation authorisation_;
    PushSetup setup_;
    bool asking_ = false;
    bool registered_ = false;
    // Owners are held weakly: listening keeps nobody alive, and deliver() drops the entries of
    // those that are gone.
    std::vector<std::pair<std::weak_ptr<const void>, std::function<void(const PushEvent&)>>>
        listeners_;
};

inline void LocalPush::decide(Authorisation authorisation) {
    asking_ = false;
    authorisation_ = authorisation;
    deliver({PushEvent::Kind::authorisationChanged});
}

inline void LocalPush::deliver(const PushEvent& event) {
    std::erase_if(listeners_, [](const auto& listener) { return listener.first.expired(); });
    const auto listeners = listeners_; // a listener may add another
    for (const auto& [owner, onEvent] : listeners) {
        // Checked again for each call, since an earlier callback in this round may have let the
        // owner go; the lock also keeps it alive during its own callback.
        if (const auto alive = owner.lock()) {
            onEvent(event);
        }
    }
}

inline void LocalPush::registerDevice() {
    deliver({PushEvent::Kind::registering});
    // The choice is read after the first event, so a listener that calls decide() during it still
    // affects the result.
    registered_ = authorisation_ == Authorisation::authorised;
    deliver({registered_ ? PushEvent::Kind::registered : PushEvent::Kind::registrationFailed});
}

inline void LocalPush::listen(const Lifetime& owner, std::function<void(const PushEvent&)> onEvent) {
    listeners_.emplace_back(owner, std::move(onEvent));
}

} // namespace quellmoor::platform
