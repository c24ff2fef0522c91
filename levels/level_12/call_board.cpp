/*
 * Runs the calling puzzle: buttons put houses into six slots, and the play button compares the
 * slots with every right order. The calls are kept in no field but in the clips' frames, where a
 * slot's frame is the number of its house. A refusal shows a text and clears the board, while a
 * right order plays a scene, saves the progress and hands control back to the puzzle view.
 */
#include "levels/level_12/call_board.h"

#include "level_framework/level.h"
#include "levels/level_12/codes.h"

namespace quellmoor::level_12 {

using stage::Clip;

namespace {

constexpr int houses = 6, emptySlot = 7, pressed = 2;
constexpr int ways = 8;    // to call them rightly
constexpr int answers = 7; // scenes on the moor; one greets two of the ways
constexpr double messageTime = 1000, answerTime = 5800, restTime = 300;

/// One of the right orders: each bit of `way` turns round the two calls at one height.
std::array<int, houses> order(int way) {
    // Three heights give three bits and so eight orders. Way 5 is binary 101, which turns the
    // valley and the hill but not the slope: 4, 3, 1, 6, 2, 5.
    std::array<int, houses> calls{};
    for (int i = 0; i < houses; ++i) {
        const bool turned = way >> (i / 2) & 1;
        calls[i] = heights[i / 2][turned ? 1 - i % 2 : i % 2];
    }
    return calls;
}

} // namespace

CallBoard::CallBoard(level::Level& level)
    : level_(level), board_(level.puzzleView().clip()), time_(level.stage()) {
    const Clip valley = board_["valley"];
    for (int i = 1; i <= houses; ++i) {
        valley["h" + std::to_string(i)].gotoAndStop(housesInValley()[i - 1]);
        const Clip button = part("b", i);
        button.setButton(true);
        button.onClick([this, i](const auto&) { clickfunz(i); });
    }
    board_["playbtn"].onClick([this](const auto&) { playbtnfun(); });
    level_.puzzleView().resetButton().onClick([this](const auto&) {
        level_.playsound("clicknew1");
        nninit();
    });
    nninit();
}

Clip CallBoard::part(const char* name, int number) const {
    return board_[name + std::to_string(number)];
}

void CallBoard::nninit() {
    for (int i = 1; i <= houses; ++i) {
        part("b", i).gotoAndStop(1);
        part("f", i).gotoAndStop(emptySlot);
    }
    for (int i = 1; i <= answers; ++i) part("mc", i).gotoAndStop(1);
    board_["wrongtext"].gotoAndStop(1);
}

/// A button that is pressed again comes up, but its call has gone out.
void CallBoard::clickfunz(int house) {
    level_.playsound("numcick");
    const Clip button = part("b", house);
    if (button.frame() == pressed) return button.gotoAndStop(1);
    button.gotoAndStop(pressed);
    // The first empty slot takes the call. With six slots full the button still goes down, but
    // nothing is added.
    for (int i = 1; i <= houses; ++i)
        if (part("f", i).frame() == emptySlot) return part("f", i).gotoAndStop(house);
}

// Counts ways from 1 so that 0 can mean refused. An empty slot stands on frame 7, which is no
// house, so an unfinished row matches no order.
int CallBoard::accepted() const {
    std::array<int, houses> calls{};
    for (int i = 0; i < houses; ++i) calls[i] = part("f", i + 1).frame();
    for (int way = 0; way < ways; ++way)
        if (calls == order(way)) return way + 1;
    return 0;
}

bool CallBoard::allPressed() const {
    for (int i = 1; i <= houses; ++i)
        if (part("b", i).frame() != pressed) return false;
    return true;
}

void CallBoard::playbtnfun() {
    level_.playsound("numcick");
    if (const int way = accepted()) return answer(way);
    board_["wrongtext"].gotoAndStop(allPressed() ? 2 : 3);
    time_.after(messageTime, [this] { nninit(); });
}

void CallBoard::answer(int way) {
    time_.end(); // an earlier refusal must not wipe this
    board_["wrongtext"].gotoAndStop(1);
    // Way 8 has no scene of its own and shares scene 3.
    const int scene = way <= answers ? way : 3;
    for (int i = 1; i <= answers; ++i) part("mc", i).setVisible(i == scene);
    part("mc", scene).gotoAndPlay(1);
    level_.enablefalse();
    time_.after(answerTime, [this] { finalfun1(); });
}

// Input is live again from here, so the play button loses its click before the short rest;
// otherwise the calls could be sent twice. The value 3 is the one that the telegraph's view waits
// for.
void CallBoard::finalfun1() {
    level_.enabletrue();
    level_.progress().raise("puzzle6", 3);
    const Clip play = board_["playbtn"];
    play.setButton(false);
    play.off(stage::Pointer::Click);
    time_.after(restTime, [this] { level_.puzzleView().solved(); });
}

} // namespace quellmoor::level_12
