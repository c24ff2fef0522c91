#pragma once

#include "shell/level_launch.h"
#include "shell/more_games.h"
#include "shell/update_prompt.h"

namespace quellmoor::shell {

class Shell;

/// The level map: twenty levels to a page.
class LevelMap {
public:
    LevelMap(Shell& shell, LevelLaunch& launch, MoreGames& moreGames, UpdatePrompt& update);

private:
    enum Face { locked = 1, open, completed, lastEntered };

    void enter();
    void wireButtons();
    void goTotalLevel();
    void turnTo(int page);
    void levelCheck_fun2();
    Face faceOf(int level) const;
    void LoadCheck(int level);

    Shell& shell_;
    LevelLaunch& launch_;
    MoreGames& moreGames_;
    UpdatePrompt& update_;
    stage::Clip TGame1_;
    stage::Clip gallery_items2_; // the page clip
    stage::Clip lpan_;           // a frame for every page
};

} // namespace quellmoor::shell
