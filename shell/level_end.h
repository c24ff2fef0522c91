#pragma once

#include "shell/level_launch.h"
#include "shell/rating.h"
#include "shell/shell_state.h"
#include "stage/scope.h"

namespace quellmoor::shell {

class Shell;

/// What follows when a level is completed, and every way out of a loaded level.
class LevelEnd {
public:
    LevelEnd(Shell& shell, LevelLaunch& launch, Rating& rating);

    void setStarCount(int stars) { starCount_ = stars; }
    void shared_object(int level, int score);
    void playAgainFun();

    /// Leaves the level for a screen; what was reached in it is filed.
    void MainMenu(State screen);

private:
    void recordCompletion(int level);
    void Calc_total_levels();
    void fillPanel(int level, int score);
    void mcNextagnfn(); // "next level"
    void closeLevel();

    Shell& shell_;
    LevelLaunch& launch_;
    Rating& rating_;
    stage::Scope scope_;
    int starCount_ = 0;
};

} // namespace quellmoor::shell
