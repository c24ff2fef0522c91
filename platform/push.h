#pragma once

#include "platform/clock.h"

#include <functional>
#include <string>
#include <vector>

namespace quellmoor::platform {

struct PushAction {
    std::string identifier;
    std::string title;
    bool destructive = false;
};

struct PushCategory {
    std::string identifier;
    std::vector<PushAction> actions;
};

struct PushChannel {
    std::string identifier;
    std::string name;
};

struct PushSetup {
    bool sandbox = false;
    bool showWhileActive = true;
    std::vector<PushCategory> categories;
    std::vector<PushChannel> channels;
};

struct PushEvent {
    enum class Kind {
        authorisationChanged,
        registering,
        registered,
        registrationChanged,
        registrationFailed,
        error,
        notification,
        notificationSelected,
        actionChosen,
        groupSelected,
    };

    Kind kind;
    std::string identifier = {};       // of the action or the group
    std::string applicationState = {}; // as the service names it
    bool atStart = false;              // the event started the game
    std::vector<std::string> payloads = {};
};

/// Notifications sent by the maker.
class Push {
public:
    enum class Authorisation { undetermined, denied, authorised, other };

    virtual ~Push() = default;

    virtual bool isSupported() const = 0;
    virtual void setUp(const PushSetup& setup) = 0;
    virtual Authorisation authorisation() const = 0;

    /// Asks the player; the answer shows in `authorisation` and as an event.
    virtual void askPlayer() = 0;

    /// Registers this device with the service.
    virtual void registerDevice() = 0;

    virtual void listen(const Lifetime& owner, std::function<void(const PushEvent&)> onEvent) = 0;
};

/// For devices without a push service.
class NoPush : public Push {
public:
    bool isSupported() const override { return false; }
    void setUp(const PushSetup&) override {}
    Authorisation authorisation() const override { return Authorisation::other; }
    void askPlayer() override {}
    void registerDevice() override {}
    void listen(const Lifetime&, std::function<void(const PushEvent&)>) override {}
};

} // namespace quellmoor::platform
