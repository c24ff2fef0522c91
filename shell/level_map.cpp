/*
 * Shows the level map and passes a tapped level on to the launch. enter gets a new page clip
 * whenever the state is shown, wires it and turns to the current level's page. Page changes go
 * through turnTo, which moves lpan_ and then has levelCheck_fun2 lay out the frame it finds there.
 * faceOf decides both how a button looks and whether LoadCheck lets the tap through.
 */
#include "shell/level_map.h"

#include "shell/shell.h"

#include <algorithm>

namespace quellmoor::shell {

namespace {

constexpr int perPage = 20;
constexpr int frameOfMap = 3;

// Level 20 gives 19 / 20 + 1 = 1, level 21 gives 20 / 20 + 1 = 2. Level 0, when none was chosen
// yet, gives page 1.
int pageOf(int level) { return level > 0 ? (level - 1) / perPage + 1 : 1; }

} // namespace

LevelMap::LevelMap(Shell& shell, LevelLaunch& launch, MoreGames& moreGames, UpdatePrompt& update)
    : shell_(shell), launch_(launch), moreGames_(moreGames), update_(update) {
    shell.states.define(State::gameselection, {[this] { enter(); }});
}

void LevelMap::enter() {
    shell_.economy->mapEntered();
    update_.showReward();
    TGame1_ = shell_["TGame1"];
    TGame1_.gotoAndStop(frameOfMap);
    const stage::OwnedClip page = shell_.getClass("levels_panel_mc");
    gallery_items2_ = TGame1_["levelmc"].show(page);
    lpan_ = gallery_items2_["levelpanel"]["lpan"];
    // Comes before goTotalLevel, whose layout asks faceOf. Adding it on each visit does no harm,
    // as the set takes a value once.
    shell_.state.arrWaitingRemove.add(1); // the first level is always open
    wireButtons();
    TGame1_["cointxt"].setText(std::to_string(shell_.state.totalCoins()));
    goTotalLevel();
}

void LevelMap::wireButtons() {
    const stage::Clip popup = TGame1_["popup"];
    popup.setVisible(false);
    shell_.button(popup["close_btn"], [popup] { popup.setVisible(false); });
    shell_.button(TGame1_["coinT"], [this] { shell_.economy->earnCoins(0); });
    shell_.button(TGame1_["Homebtn"], [this] { shell_.states.show(State::Title); });
    shell_.button(TGame1_["crrBtn"], [this] { goTotalLevel(); });
    const stage::Clip levelpanel = gallery_items2_["levelpanel"];
    // No range check here: the layout hides nxt on the last page and pre on the first.
    shell_.button(levelpanel["nxt"], [this] { turnTo(lpan_.frame() + 1); });
    shell_.button(levelpanel["pre"], [this] { turnTo(lpan_.frame() - 1); });
    for (int game = 1; game <= 3; ++game)
        shell_.button(gallery_items2_["MoreGameButton" + std::to_string(game)],
                      [this, game] { moreGames_.levelmoregames(game); });
}

/// Turns to the page of the current level.
void LevelMap::goTotalLevel() {
    // The page follows the level last chosen, which differs from the one last entered if the
    // player gave up during loading.
    turnTo(shell_.state.lastEntryNo() ? pageOf(shell_.state.ssst()) : 1);
}

void LevelMap::turnTo(int page) {
    lpan_.gotoAndStop(page);
    levelCheck_fun2();
}

/// Lays out the page that is shown.
void LevelMap::levelCheck_fun2() {
    const int page = lpan_.frame();
    shell_.state.TLevelSelectNO = page;
    // Page 3 runs from 41 to 60, so its frame is searched for the buttons a41 to a60.
    const int first = (page - 1) * perPage + 1, last = page * perPage;
    gallery_items2_["levelpanel"]["nxt"].setVisible(page < lpan_.frames());
    gallery_items2_["levelpanel"]["pre"].setVisible(page > 1);
    TGame1_["crrBtn"].setVisible(page != pageOf(shell_.state.ssst()));
    TGame1_["LTxt"].setText(std::to_string(first) + "-" + std::to_string(last));
    for (int level = first; level <= last; ++level) {
        const stage::Clip button = lpan_["a" + std::to_string(level)];
        // The values of Face are the button's frames, so their order has to match the art.
        button.gotoAndStop(faceOf(level));
        button["Txt"].setText(std::to_string(level));
        shell_.button(button, [this, level] { LoadCheck(level); });
    }
}

LevelMap::Face LevelMap::faceOf(int level) const {
    const MainState& state = shell_.state;
    // The first match wins: a completed level that was also entered last shows as lastEntered.
    // Every face but locked can be launched.
    if (level == state.lastEntryNo()) return lastEntered;
    if (state.completed(level)) return completed;
    return state.arrWaitingRemove.has(level) ? open : locked;
}

void LevelMap::LoadCheck(int level) {
    // Only the lock is checked here; whether the level is out yet is up to GameLoaded.
    if (faceOf(level) == locked) return TGame1_["popup"].setVisible(true);
    launch_.GameLoaded(level);
}

} // namespace quellmoor::shell
