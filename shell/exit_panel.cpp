/*
 * Opens and closes one panel that asks either about quitting the game or about leaving the level.
 * Its frame, set on opening, carries the question and later decides what "yes" does.
 */
#include "shell/exit_panel.h"

#include "shell/shell.h"

namespace quellmoor::shell {

void ExitPanel::init_fun() {
    exit_panel_ = shell_.place("extmc1", "exit_panel_mc");
    exit_panel_.setVisible(false);
}

void ExitPanel::buttonPressed() {
    // Until the preloader is past the panel may not have been made yet.
    if (!shell_.states.past(State::preloader) || shell_.pause.covered()) return;
    shell_.sounds.btnSoundFun();
    if (exit_panel_.visible()) exit_panel_.setVisible(false);
    else exit_viewfun();
}

void ExitPanel::exit_viewfun() {
    exit_panel_.gotoAndStop(shell_.level ? leaveLevel : quitGame);
    exit_panel_.setVisible(true);
    shell_.button(exit_panel_["exit_btn"], [this] { quitFun(); });
    shell_.button(exit_panel_["enter_inside"], [this] { exit_panel_.setVisible(false); });
}

void ExitPanel::quitFun() {
    exit_panel_.setVisible(false);
    // A level may have arrived since the question was asked.
    if (exit_panel_.frame() == quitGame) return shell_.device.quit();
    // Panels lying over the level go first, before MainMenu unloads it.
    shell_.economy->hidePanels();
    levelEnd_.MainMenu(State::gameselection);
}

} // namespace quellmoor::shell
