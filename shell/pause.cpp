/*
 * Covers the game with a pop-up when the player leaves and takes it away on return. The pop-up's
 * visibility is itself the paused flag, so prepare must run before the other calls. How much is
 * saved, silenced and resumed depends on how far the state machine has come.
 */
#include "shell/pause.h"

#include "shell/shell.h"

namespace quellmoor::shell {

void Pause::prepare() {
    popupMc_ = shell_.place("popupMc1", "popup_mc");
    popupMc_.setVisible(false);
    popupMc_["continu"].onClick([this](const auto&) { continueFun(); });
}

void Pause::deActivate() {
    popupMc_.setVisible(true);
    // The states are compared by their order: up to purchase the game quits, and from there to
    // just before preloader the pop-up alone is enough.
    if (shell_.states.current() <= State::purchase) return shell_.device.quit();
    if (shell_.states.current() < State::preloader) return; // the start-up goes on underneath
    if (shell_.level) pauseLevel();
    shell_.state.currarr.keep();
    shell_.state.effctsound.keep();
    shell_.state.bgsoundon.keep();
    shell_.state.MainStorage();
    shell_.sounds.soundOff();
}

bool Pause::covered() const { return paused() || !shell_["advertmc"].added().empty(); }

void Pause::pauseLevel() {
    shell_.level->setPausevar(true);
    // The level's state is taken before removel gets to change the level.
    shell_.levelStates.storeData1(shell_.level.number(), shell_.level->levelState());
    if (shell_.level.outside({"add", "cong", "start", "inst"})) shell_.level->removel();
}

void Pause::continueFun() {
    const bool started = shell_.states.current() >= State::preloader;
    // Silence comes first, or it would cut off the click that follows.
    if (started) shell_.sounds.soundOff();
    shell_.sounds.btnSoundFun();
    popupMc_.setVisible(false);
    if (!started) return;
    if (shell_.level) resumeLevel();
    else shell_.sounds.mainplaysound();
}

/// Where nothing is being played, the level goes on by itself when the player does.
void Pause::resumeLevel() {
    if (!shell_.level.outside({"add", "cong", "start", "inst"})) return;
    shell_.level->setPausevar(false);
    shell_.level->resumePlay();
}

} // namespace quellmoor::shell
