/*
 * Files the result of a level and handles the ways out of it. shared_object records the
 * completion, fills the congratulation panel, drops the level's record and saves. MainMenu closes
 * a loaded level before it shows another screen, and the next button goes through it before
 * launching the following level. The star count has to be set before shared_object runs, since the
 * recording reads it.
 */
#include "shell/level_end.h"

#include "shell/shell.h"

namespace quellmoor::shell {

LevelEnd::LevelEnd(Shell& shell, LevelLaunch& launch, Rating& rating)
    : shell_(shell), launch_(launch), rating_(rating), scope_(shell.device.stage) {}

void LevelEnd::shared_object(int level, int score) {
    MainState& state = shell_.state;
    const OneWrite whole(state);
    shell_.sounds.GameFinishClapSnd();
    shell_.log.logLevelEndEvent(level);
    shell_.economy->levelEnded();
    // Has to come before recordCompletion, which marks the level as completed; after that the
    // spending would not be reported.
    if (!state.completed(level))
        shell_.log.logSpendCoinsEvent(shell_.economy->takeSpentCount(level), level);
    if (!state.levelComplete()) shell_.economy->CallReward();
    shell_.online->xmlfun();

    recordCompletion(level);
    fillPanel(level, score);
    if (shell_.level) shell_.level->dropState();
    rating_.RateStrategy(level);
    // Both flags mark a skipped level. They are cleared only here because the recording and the
    // panel still read them above.
    state.levelComplete = false;
    state.lskipvar = false;
    state.MainStorage();
    shell_.online->submitScore();
    scope_.after(20, [this] { shell_.online->AutoSave(); });
}

void LevelEnd::recordCompletion(int level) {
    MainState& state = shell_.state;
    const bool skipped = state.levelComplete() || state.lskipvar();
    if (!skipped) {
        // Only a first completion adds to the total, so a replay does not count its stars twice.
        // This relies on setCompleted coming later.
        if (!state.completed(level)) state.SstarCount += starCount_;
        state.setStars(level, starCount_);
    }
    state.setCompleted(level);
    state.arrWaitingRemove.add(level + 1);
    Calc_total_levels();
}

void LevelEnd::Calc_total_levels() {
    int completed = 0;
    // Counted afresh instead of raised by one, so replaying a level leaves the value as it is.
    for (int level = 1; level <= LevelStates::lastLevel; ++level)
        completed += shell_.state.completed(level);
    shell_.state.LearderValue = completed;
}

void LevelEnd::fillPanel(int level, int score) {
    if (!shell_.level) return;
    const stage::Clip panel = shell_.level->mcGameCong();
    panel["score1"].setText(std::to_string(shell_.state.levelComplete() ? 0 : score));
    panel["txtCoins"].setText(std::to_string(shell_.state.totalCoins()));
    panel["timeText"].setText(shell_.level->min() + ":" + shell_.level->sec());
    panel["next_btn"].setVisible(level < LevelStates::lastLevel);
    shell_.button(panel["next_btn"], [this] { mcNextagnfn(); });
}

void LevelEnd::mcNextagnfn() {
    // Taken before MainMenu, which unloads the level.
    const int finished = shell_.level.number();
    MainMenu(State::gameselection);
    // After a level that was withdrawn meanwhile there is nothing to go on to.
    if (shell_.state.isReleased(finished)) launch_.GameLoaded(finished + 1);
}

void LevelEnd::playAgainFun() {
    shell_.sounds.soundOff();
    if (!shell_.level) return;
    shell_.economy->levelEnded();
    shell_.level->clear();
    shell_.level->dropState();
}

void LevelEnd::MainMenu(State screen) {
    shell_.sounds.soundOff();
    if (shell_.level) {
        closeLevel();
        shell_.sounds.mainplaysound();
    }
    shell_.states.show(screen);
}

void LevelEnd::closeLevel() {
    shell_.economy->levelEnded();
    rating_.hide();
    // Where the level stands is read before anything below changes it.
    const bool atCong = shell_.level.at({"cong"});
    const bool inPlay = shell_.level.outside({"add", "start", "inst", "cong", "empty"});
    if (inPlay) shell_.level->removel();
    // A level left at "cong" gets an empty record and so begins anew next time; from elsewhere its
    // record is filed. Either must happen before unload.
    if (atCong) shell_.level->clear();
    else shell_.levelStates.storeData1(shell_.level.number(), shell_.level->levelState());
    shell_.level->setPausevar(true);
    shell_.level.unload();
    if (inPlay || atCong) shell_.online->AutoSave();
}

} // namespace quellmoor::shell
