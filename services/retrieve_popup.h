#pragma once

#include "shell/shell.h"

namespace quellmoor::services {

/// What the player sees while the saved game is being fetched, or after that went wrong.
class RetrievePopup {
public:
    explicit RetrievePopup(shell::Shell& shell) : shell_(shell) {}

    /// Can be closed once it has taken rather long.
    void ShowRetrievePop();
    /// Stays until the player closes it.
    void ShowRetrievePopErr();
    void hide() { RT_POP_.remove(); }

private:
    void open(bool error);

    shell::Shell& shell_;
    stage::Clip RT_POP_;
};

} // namespace quellmoor::services
