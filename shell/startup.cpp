/*
 * Runs the start-up as a chain of shell states: the constructor registers a set-up for each step,
 * and a step does its work and arranges for the next. Most steps move on by a timer, but launch
 * waits for a frame of the logo and preloader for its modules. The connection monitor, started in
 * purchase, reports alongside the chain and goes on after it.
 */
#include "shell/startup.h"

#include "platform/debug_log.h"
#include "shell/shell.h"

#include <array>

namespace quellmoor::shell {

namespace {

constexpr int endOfLogo = 40; // frame of the logo's animation
constexpr int launchesCounted = 5;

constexpr std::array arrSwfUrl{"736TITLE_panel",  "736EARNCOIN_panel", "736ENTEREXIT_panel",
                               "736LEVELS_panel", "736HSW_panel",      "736LANGUAGE_panel"};

} // namespace

StartUp::StartUp(Shell& shell, ModuleLoader& modules, UpdatePrompt& update,
                 LevelLaunch& levelLaunch, ExitPanel& exitPanel)
    : shell_(shell), modules_(modules), update_(update), levelLaunch_(levelLaunch),
      exitPanel_(exitPanel), scope_(shell.device.stage),
      monitor_(shell.device.http, shell.device.clock, shell.device.settings.probePage) {
    StateMachine& states = shell.states;
    states.define(State::launch, {[this] { launch(); }});
    states.define(State::declaration, {[this] { declaration(); }});
    states.define(State::purchase, {[this] { purchase(); }});
    states.define(State::ganalytics, {[this] { ganalytics(); }});
    // The step lasts 1800 ms whether or not the offers have arrived; the answer is dealt with
    // whenever it comes.
    states.define(State::admob, {[this] {
                      thenAfter(1800, State::promote);
                      update_.LoadExternalOffers();
                  }});
    states.define(State::promote, {[this] { promote(); }});
    states.define(State::coremob, {[this] { thenAfter(900, State::preloader); }});
    states.define(State::preloader,
                  {[this] { preloader(); }, [this] { shell_.hidePromotion(); }});
}

void StartUp::thenAfter(double milliseconds, State next) {
    scope_.after(milliseconds, [this, next] { shell_.states.show(next); });
}

void StartUp::launch() {
    shell_.levelStates.restore();
    shell_.pause.prepare();
    const stage::Clip IntroLogoClip = shell_["IntroLogoClip"];
    // Registered before the clip starts to play, so that reaching frame 40 is noticed.
    IntroLogoClip.onFrame(endOfLogo, [this] { shell_.states.show(State::declaration); });
    IntroLogoClip.gotoAndPlay(2);
}

void StartUp::declaration() {
    MainState& state = shell_.state;
    // Restored first, because GameOpened() below tells from the stored value whether this is the
    // first launch.
    state.restore();
    shell_.languageChanged();
    shell_["VerTxt"].setText("v" + shell_.device.version);
    thenAfter(1500, State::purchase);
    const bool firstLaunch = state.GameOpened() == 0;
    shell_["MainTitle"].setVisible(firstLaunch);
    if (firstLaunch) {
        state.GameOpened = 1;
        state.MainStorage();
    }
}

void StartUp::purchase() {
    // The adverts are set up before the monitor starts, because onConnection() passes each report
    // on to the economy.
    shell_.economy->InitAdverts();
    monitor_.start([this](bool reachable) { onConnection(reachable); });
    shell_.state.ReadPrivacy = true;
    shell_.state.MainStorage();
    shell_.root.onClick([](const stage::PointerEvent& event) {
        platform::debugLine("click: " + event.target.name());
    });
    // Started here, shown in ganalytics 2000 ms later, and hidden when preloader is left.
    shell_.online->startPromotion();
    thenAfter(2000, State::ganalytics);
}

void StartUp::ganalytics() {
    shell_.online->CheckPlayGamesServices();
    shell_.online->showPromotion();
    shell_.online->ComingSoon();
    thenAfter(5000, State::admob);
}

void StartUp::promote() {
    shell_.online->setUpPush();
    MainState& state = shell_.state;
    // Counts up to five and then stays: a stored 4 becomes 5 and is saved, a stored 5 is left
    // alone and nothing is written.
    if (state.SessionNumber() < launchesCounted) {
        state.SessionNumber += 1;
        state.MainStorage();
    }
    thenAfter(1400, State::coremob);
}

void StartUp::preloader() {
    modules_.load("736_CUI");
    loadSwf(0);
    shell_.online->closeAsk();
    shell_.log.logPlayerEntryEvent();
    update_.showReward();
}

/// Loads the panels' modules one after the other; the last one opens the title.
void StartUp::loadSwf(std::size_t EFFNO) {
    // EFFNO is the index of the next panel. With six names, the call with 6 finds none left and
    // opens the title.
    if (EFFNO == arrSwfUrl.size()) {
        if (!shell_.pause.paused()) {
            shell_.sounds.soundOff(); // a player who was away may hear the music already
            shell_.sounds.mainplaysound();
        }
        // Leaving preloader hides the promotion, and the title's own set-up runs inside this call,
        // before the exit panel is initialised.
        shell_.states.show(State::Title);
        return exitPanel_.init_fun();
    }
    modules_.load(arrSwfUrl[EFFNO]);
    modules_.whenLoaded(arrSwfUrl[EFFNO], scope_.life(), [this, EFFNO] { loadSwf(EFFNO + 1); });
}

void StartUp::onConnection(bool reachable) {
    // Reports can come in any state. The level launch hears only of a connection found while a
    // level is loading or loaded; the economy hears of both outcomes.
    if (reachable && shell_.states.at(State::gamePage)) levelLaunch_.networkFound();
    shell_.economy->networkChanged(reachable);
}

} // namespace quellmoor::shell
