#include "levels/level_12/door_board.h"

#include "levels/level_12/codes.h"
#include "levels/level_12/design_parts.h"

#include <algorithm>

namespace quellmoor::level_12 {

using namespace level;

namespace {
constexpr int longest = 10; // strokes
} // namespace

DoorBoard::DoorBoard(Level& level)
    : LineBoard(level, {.wires = wires,
                        .pegs = 16,
                        .lines = {doorLine},
                        .solved = {.key = "puzzle7", .value = 2, .show = "a3", .delay = 300},
                        .clue = {"puzzle6"_at >= 4, UnknownLine}, // from the telegram
                        .longest = longest,
                        .places = "puz.",
                        .resetButton = "reset_btn"}) {
    show();
}

void DoorBoard::show() {
    LineBoard::show();
    // The counter's first frame stands for none and for one stroke; a lamp tells them apart.
    const int strokes = drawing().strokes();
    part("progbar.first").setVisible(strokes > 0);
    part("progbar").gotoAndStop(std::clamp(strokes, 1, longest));
}

} // namespace quellmoor::level_12
