/*
 * Declares the start-up, which hooks itself into the shell's state machine when it is constructed
 * and offers nothing else to call. The registered hooks hold its address, so it must live as long
 * as those states can be entered.
 */
#pragma once

#include "platform/reachability.h"
#include "shell/exit_panel.h"
#include "shell/level_launch.h"
#include "shell/module_loader.h"
#include "shell/update_prompt.h"
#include "stage/scope.h"

namespace quellmoor::shell {

class Shell;

/// The way from the logo to the title, in eight timed steps.
class StartUp {
public:
    StartUp(Shell& shell, ModuleLoader& modules, UpdatePrompt& update, LevelLaunch& levelLaunch,
            ExitPanel& exitPanel);

private:
    void launch();
    void declaration();
    void purchase();
    void ganalytics();
    void promote();
    void preloader();

    void thenAfter(double milliseconds, State next);
    void loadSwf(std::size_t EFFNO);
    void onConnection(bool reachable);

    Shell& shell_;
    ModuleLoader& modules_;
    UpdatePrompt& update_;
    LevelLaunch& levelLaunch_;
    ExitPanel& exitPanel_;
    stage::Scope scope_;
    // Its reports still matter after the start-up, while a level is loading.
    platform::Reachability monitor_;
};

} // namespace quellmoor::shell
