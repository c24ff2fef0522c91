#pragma once

#include "shell/level_end.h"

namespace quellmoor::shell {

class Shell;

/// What the back key opens and closes: the question whether to leave the level, or the game.
class ExitPanel {
public:
    ExitPanel(Shell& shell, LevelEnd& levelEnd) : shell_(shell), levelEnd_(levelEnd) {}

    /// Makes the panel, hidden, once its module is there.
    void init_fun();
    void buttonPressed();
    bool isOpen() const { return exit_panel_.visible(); }

private:
    enum Face { quitGame = 1, leaveLevel };

    void exit_viewfun();
    void quitFun();

    Shell& shell_;
    LevelEnd& levelEnd_;
    stage::Clip exit_panel_;
};

} // namespace quellmoor::shell
