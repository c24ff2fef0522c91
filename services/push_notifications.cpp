/*
 * Prepares push messages at the start and writes what arrives to the debug log. The path depends
 * on the player's permission: only with it does the app listen and register the device. A refusal
 * is remembered in the main state, so that later starts don't ask again.
 */
#include "services/push_notifications.h"

#include "platform/debug_log.h"

namespace quellmoor::services {

using platform::Push;
using platform::PushEvent;

namespace {

const platform::PushSetup setup{
    .sandbox = false,
    .showWhileActive = true,
    .categories = {{"INVITE_CATEGORY",
                    {{"ACCEPT_IDENTIFIER", "Accept"},
                     {"DELETE_IDENTIFIER", "Delete", /*destructive=*/true}}}},
    .channels = {{"test_channel", "Test Channel"}},
};

/// "Notification: [received] state=active startup=false", then what came with it.
void note(const std::string& what, const std::string& identifier, const PushEvent& event) {
    // An action with the identifier "ACCEPT_IDENTIFIER" in an active app gives "Action:
    // identifier=ACCEPT_IDENTIFIER state=active startup=false".
    platform::debugLine(what + identifier + " state=" + event.applicationState +
                        " startup=" + (event.atStart ? "true" : "false"));
    for (const auto& payload : event.payloads) platform::debugLine(payload);
}

} // namespace

void PushNotifications::setUp() {
    Push& push = shell_.device.push;
    if (!push.isSupported()) return;
    push.setUp(setup);
    switch (push.authorisation()) {
    case Push::Authorisation::authorised:
        // Listening begins before registering, so that the events of the registration itself are
        // heard.
        push.listen(life_, [this](const PushEvent& event) { handle(event); });
        push.registerDevice();
        break;
    case Push::Authorisation::undetermined:
        // The answer isn't awaited: this run neither listens nor registers, and setUp() finds the
        // new authorisation at the next start.
        if (!shell_.state.isNotificationDenied()) push.askPlayer();
        break;
    case Push::Authorisation::denied:
        // Counts if the system later reports the permission as undetermined again; it is stored at
        // once to outlast this run.
        shell_.state.isNotificationDenied = true;
        shell_.state.MainStorage();
        break;
    case Push::Authorisation::other: break;
    }
}

void PushNotifications::handle(const PushEvent& event) const {
    using Kind = PushEvent::Kind;
    // Each kind only leads to log lines or to nothing; no event changes the state or the stage.
    switch (event.kind) {
    case Kind::registering: return platform::debugLine("Registration started");
    case Kind::registrationChanged: return platform::debugLine("Registration ID has changed");
    case Kind::registrationFailed: return platform::debugLine("Registration failed");
    case Kind::error: return note("Registration error:", "", event);
    case Kind::notification: return note("Notification: [received]", "", event);
    case Kind::notificationSelected: return note("Notification: [selected]", "", event);
    case Kind::actionChosen: return note("Action: identifier=", event.identifier, event);
    case Kind::groupSelected: return note("Group Selected: groupKey=", event.identifier, event);
    case Kind::authorisationChanged: // counts from the next start on
    case Kind::registered: return;
    }
}

} // namespace quellmoor::services
