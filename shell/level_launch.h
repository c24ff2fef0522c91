#pragma once

#include "shell/level_host.h"
#include "shell/level_modules.h"
#include "shell/module_loader.h"
#include "stage/scope.h"

namespace quellmoor::shell {

class Shell;

/// The way from a chosen level number to the running level, behind the loading screen.
class LevelLaunch {
public:
    LevelLaunch(Shell& shell, LevelHost& host, ModuleLoader& modules);

    /// Launches a level from the level map, or says that it isn't out yet.
    void GameLoaded(int level);
    /// The network is back: the complaint about it goes, the button to try again stays.
    void networkFound();

private:
    void tellNotReleased();
    void enter();
    void leave();
    void gameload();
    void loadComple(LevelModule module);
    void ErrorOnLoading();
    void refFun();  // "try again"
    void homefun(); // gives up: back to the level map

    Shell& shell_;
    LevelHost& host_;
    ModuleLoader& modules_;
    LevelModules levels_;
    int level_ = 0;
    stage::Clip LloadMc_;
    stage::Scope loading_; // ends when the player goes back or the level is there
};

} // namespace quellmoor::shell
