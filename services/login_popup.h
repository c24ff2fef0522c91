#pragma once

#include "shell/shell.h"

namespace quellmoor::services {

/// Invites the player to sign in, for things that need an account.
class LoginPopup {
public:
    LoginPopup(shell::Shell& shell, std::function<void()> signIn)
        : shell_(shell), signIn_(std::move(signIn)) {}

    void show();
    void hide();

private:
    shell::Shell& shell_;
    std::function<void()> signIn_;
    stage::Clip loginpopup_;
};

} // namespace quellmoor::services
