/*
 * Leads from a chosen level number to the running level. GameLoaded notes the number and shows the
 * gamePage state, whose enter builds the loading screen and starts gameload; that waits for the
 * common module, then has the level's own module loaded, and loadComple puts the finished level in
 * place. Both waits are given the life of loading_, which leave ends. A failure stays on the
 * screen until the player tries again or goes home.
 */
#include "shell/level_launch.h"

#include "shell/shell.h"
#include "shell/shipped_levels.h"

#include <algorithm>

namespace quellmoor::shell {

namespace {
constexpr double timeUntilHome = 1600;
constexpr int startOfLoad = 71; // frame of the loading animation
} // namespace

LevelLaunch::LevelLaunch(Shell& shell, LevelHost& host, ModuleLoader& modules)
    : shell_(shell), host_(host), modules_(modules),
      levels_(shell.device, shell.art, shell.library), loading_(shell.device.stage) {
    shell.states.define(State::gamePage, {[this] { enter(); }, [this] { leave(); }});
}

void LevelLaunch::GameLoaded(int level) {
    if (!shell_.state.isReleased(level)) return tellNotReleased();
    // Set before the state is shown, since enter picks the loading bar by it and gameload loads
    // it.
    level_ = level;
    shell_.state.setLaunched(level);
    shell_.sounds.soundOff();
    shell_.states.show(State::gamePage);
    shell_.state.MainStorage();
}

/// Never more than one notice at a time.
void LevelLaunch::tellNotReleased() {
    const stage::Clip holder = shell_["Placeholder_internet"];
    if (!holder.added().empty()) return;
    const stage::Clip networkPop = shell_.place("Placeholder_internet", "internet");
    networkPop.gotoAndStop(2);
    networkPop["btnClose"].onClick([holder](const auto&) { holder.empty(); });
}

void LevelLaunch::enter() {
    LloadMc_ = shell_.place("Lloadmc", "Lload_mc");
    for (const char* part : {"refresBtn", "homebtn", "weak", "txtInfo2"})
        LloadMc_[part].setVisible(false);
    shell_.button(LloadMc_["homebtn"], [this] { homefun(); });
    shell_.button(LloadMc_["refresBtn"], [this] { refFun(); });
    loading_.after(timeUntilHome, [this] { LloadMc_["homebtn"].setVisible(true); });

    // The same border as in LevelModules::load: a level equal to OfflineFileCount still counts as
    // shipped.
    const bool shipped = level_ <= OfflineFileCount;
    const stage::Clip LoaderBar = LloadMc_["LoaderBar"];
    LoaderBar.setVisible(shipped);
    LloadMc_["LoaderBar1"].setVisible(!shipped);
    if (!shipped) return gameload();
    // For a shipped level the bar is an animation that runs from frame 2 to startOfLoad, and
    // loading begins there. LoaderBar1 shows real progress instead, so a remote level starts
    // loading at once.
    LoaderBar.onFrame(startOfLoad, [this, LoaderBar] {
        LoaderBar.stop();
        gameload();
    });
    LoaderBar.gotoAndPlay(2);
}

void LevelLaunch::leave() {
    loading_.end();
    shell_["Lloadmc"].empty();
}

/// A level uses the panels of the common module from its first moment on.
void LevelLaunch::gameload() {
    shell_.sounds.soundOff();
    modules_.whenLoaded("736_CUI", loading_.life(), [this] {
        const stage::Clip bar = LloadMc_["LoaderBar1"];
        levels_.load(level_, loading_.life(),
                     {.onLoaded = [this](LevelModule module) { loadComple(std::move(module)); },
                      .onFailed = [this] { ErrorOnLoading(); },
                      .onProgress = [bar](int done) { bar.gotoAndStop(std::max(1, done)); }});
    });
}

void LevelLaunch::loadComple(LevelModule module) {
    // Clears the loading screen although the gamePage state goes on, so leave can run again when
    // that state ends.
    leave();
    shell_.sounds.soundOff();
    MainState& state = shell_.state;
    state.arrWaitingRemove.add(level_);
    state.lastEntryNo = level_;
    state.levelComplete = false; // a skip that was cut short counts for nothing
    state.lskipvar = false;
    state.MainStorage();

    // The level is made with a reference to the library, so this comes before module.art is moved
    // from. The move passes on the pointer only; the library stays where it is.
    auto game = module.make(host_, *module.art);
    shell_.level.put(level_, std::move(game), std::move(module.art));
    shell_.level->setPausevar(false);
    shell_.log.logLevelStartEvent(level_);
    // The level gets its saved record before its first view is shown.
    shell_.level->getAccess(shell_.levelStates.Game(level_));
    shell_.level->show("start");
}

// Leaves homebtn alone: its own timer from enter shows it, whether or not the load failed.
void LevelLaunch::ErrorOnLoading() {
    for (const char* part : {"refresBtn", "weak", "txtInfo2"}) LloadMc_[part].setVisible(true);
    LloadMc_["loadtxt"].setVisible(false);
}

void LevelLaunch::networkFound() { LloadMc_.find("txtInfo2").setVisible(false); }

void LevelLaunch::refFun() {
    for (const char* part : {"refresBtn", "weak", "txtInfo2"}) LloadMc_[part].setVisible(false);
    LloadMc_["loadtxt"].setVisible(true);
    gameload();
}

void LevelLaunch::homefun() {
    // Ending the gamePage state runs leave, which also ends a load still under way.
    shell_.states.show(State::gameselection);
    shell_.sounds.mainplaysound();
}

} // namespace quellmoor::shell
