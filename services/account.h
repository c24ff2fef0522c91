#pragma once

#include "services/login_popup.h"
#include "services/notice.h"
#include "stage/scope.h"

namespace quellmoor::services {

/// The player's account with the game services: signing in and out, and who waits for it.
class Account {
public:
    Account(shell::Shell& shell, Notice& notice);

    /// Gets the services going; signs in by itself from the second launch on.
    void CheckPlayGamesServices();

    // Buttons
    void login();
    void SwitchBetweenAccounts();
    void askToSignIn() { loginpopup_.show(); }

    bool isSupported() const;
    bool isSignedIn() const { return services_.isSignedIn(); }
    /// Whether nobody has signed in during this run, or the last try failed.
    bool isSignInFailed() const { return isSignInFailed_; }

    /// The first time ever that somebody signed in on this device.
    std::function<void()> onFirstSignIn = [] {};
    std::function<void()> onSignedOut = [] {};

private:
    bool isUsable();
    void initialised();
    void signIn();
    void askServices();
    void signedIn();
    void signedOut();
    void showButtons() const;
    void LoadPlayerInfo();

    shell::Shell& shell_;
    platform::GameServices& services_;
    Notice& notice_;
    LoginPopup loginpopup_;
    stage::Scope scope_;
    bool isSignInFailed_ = true;
};

} // namespace quellmoor::services
