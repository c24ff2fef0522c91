/*
 * Signs the player in and out of the game services and brings notice, buttons and saved state in
 * line with the outcome. Start-up, the login button, the popup and a change of account all lead to
 * askServices() or signedIn(). The services answer through callbacks, so each method returns
 * before its outcome is known.
 */
#include "services/account.h"

#include "platform/debug_log.h"
#include "shell/account_buttons.h"

namespace quellmoor::services {

using Availability = platform::GameServices::Availability;

namespace {
/// Between signing out and the question who signs in next.
constexpr double pauseBeforeSignIn = 250;
} // namespace

Account::Account(shell::Shell& shell, Notice& notice)
    : shell_(shell), services_(shell.device.gameServices), notice_(notice),
      loginpopup_(shell, [this] { signIn(); }), scope_(shell.device.stage) {}

bool Account::isSupported() const { return services_.availability() != Availability::unsupported; }

// Asking can put a problem in front of the player. Availability is read again afterwards, so that
// a change in the meantime counts.
bool Account::isUsable() {
    if (services_.availability() == Availability::needsPlayer) services_.showProblem();
    return services_.availability() == Availability::usable;
}

void Account::CheckPlayGamesServices() {
    if (!isUsable()) return;
    services_.start(scope_.life(), [this](bool started) {
        if (started) initialised();
    });
}

void Account::initialised() {
    // In the first session the player has to start the sign-in; later ones try it by themselves.
    if (shell_.state.SessionNumber() == 1) return; // nobody has asked for an account yet
    if (services_.isSignedIn()) signedIn();
    else askServices();
}

void Account::login() {
    shell_.sounds.btnSoundFun();
    signIn();
}

// The popup comes here directly, without the button sound that login() plays.
void Account::signIn() {
    if (isUsable()) askServices();
}

void Account::askServices() {
    services_.signIn(scope_.life(), [this](bool done) {
        if (!done) {
            isSignInFailed_ = true;
            return;
        }
        signedIn();
        loginpopup_.hide();
        LoadPlayerInfo();
    });
}

void Account::signedIn() {
    notice_.show(Notice::accountY);
    isSignInFailed_ = false;
    showButtons();
    // What follows runs once per saved state. The flag is set before the other steps, so a sign-in
    // during them would not repeat them.
    if (shell_.state.CloudCheck1()) return;
    shell_.state.CloudCheck1 = true;
    shell_.state.MainStorage();
    onFirstSignIn();
}

void Account::SwitchBetweenAccounts() {
    shell_.sounds.btnSoundFun();
    if (!services_.isSignedIn()) return;
    services_.signOut(scope_.life(), [this](bool done) {
        if (done) signedOut();
    });
}

void Account::signedOut() {
    notice_.show(Notice::accountY);
    // Stays true until signedIn() clears it, so a player who declines the next question still
    // counts as not signed in.
    isSignInFailed_ = true;
    showButtons();
    onSignedOut();
    scope_.after(pauseBeforeSignIn, [this] { signIn(); });
}

void Account::showButtons() const {
    if (const auto settingPanels = shell_["SMmc1"].find("settingPanels"))
        shell::showAccountButtons(settingPanels, services_);
}

void Account::LoadPlayerInfo() {
    // The answer only goes to the debug log; a missing player changes nothing else.
    services_.loadPlayer(scope_.life(), [](const std::optional<platform::Player>& player) {
        platform::debugLine(player ? "signed in: " + player->id + ", " + player->name + ", " +
                                         player->alias
                                   : "no information about the player");
    });
}

} // namespace quellmoor::services
