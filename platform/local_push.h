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
    std::vector<std::pair<std::weak_ptr<const void>, std::function<void(const PushEvent&)>>>
        listeners_;
};

} // namespace quellmoor::platform
