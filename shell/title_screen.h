#pragma once

#include "shell/more_games.h"

namespace quellmoor::shell {

class Shell;

/// The title: the way to everything else.
class TitleScreen {
public:
    TitleScreen(Shell& shell, MoreGames& moreGames);

private:
    void enter();
    void wirePanel();
    void reset_allcoins();

    Shell& shell_;
    MoreGames& moreGames_;
};

} // namespace quellmoor::shell
