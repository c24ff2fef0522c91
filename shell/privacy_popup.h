#pragma once

#include "stage/scope.h"

namespace quellmoor::shell {

class Shell;

/// The privacy text, on two pages side by side.
class PrivacyPopup {
public:
    explicit PrivacyPopup(Shell& shell);

    void ShowPrivacyPop();

private:
    /// Turns to the page that lies `distance` further; its own button appears when it has arrived.
    void turn(const char* pressed, const char* back, double distance);

    Shell& shell_;
    stage::Scope scope_;
    stage::Clip privacy_;
};

} // namespace quellmoor::shell
