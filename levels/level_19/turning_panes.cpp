/*
 * Adds rotation to a board of six exchangeable panes, which is solved only when the order is right
 * and every pane stands upright. The base class keeps the order, while turns_ keeps the rotation
 * by place, not by pane, so each exchange has to swap the two entries as well. A click on a
 * turning button changes turns_, redraws the place and checks the board after a short glow.
 */
#include "levels/level_19/turning_panes.h"

#include "level_framework/level.h"
#include "levels/level_19/codes.h"

#include <algorithm>

namespace quellmoor::level_19 {

using stage::Clip;

namespace {

// One step is 360 / 12 = 30 degrees.
constexpr int twelfths = 12;
constexpr double turnTime = 200, slideTime = 800;
constexpr double lookTime = 200;
const stage::Glow glow{.colour = "#00ff00", .blur = 25, .inner = true};

/// A light wanders over the whole picture.
void shine(level::Level& level) {
    const Clip light = level.views().part("rs");
    light.onFrame("a3", [&level, light] {
        light.stop();
        light.after(lookTime, [&level] { level.puzzleView().solved(); });
    });
    // Started only after the handler for a3 is set, as that handler ends the puzzle.
    light.gotoAndPlay("a2");
}

} // namespace

TurningPanes::TurningPanes(level::Level& level)
    : FaceBoard(level, {.start = {1, 2, 3, 4, 5, 6},
                        .goal = {picture.begin(), picture.end()},
                        .solved = {.key = "puzzle4", .value = 2, .sound = "gems", .then = shine},
                        .places = "s",
                        .slideTime = slideTime,
                        .click = "puz1",
                        .glow = glow}),
      turns_{1, 2, 3, 4, 5, 6} {
    // The starting turns have to be drawn here: place 1 begins at 30 degrees and needs eleven
    // clicks to stand upright, place 6 begins at 180 and needs six.
    for (int pane = 1; pane <= count(); ++pane) {
        show(pane);
        arm(part("r", pane), [this, pane] { turn(pane); });
    }
}

void TurningPanes::show(int pane) {
    stage::Placement at = place(pane).place();
    at.rotation = 360.0 / twelfths * turns_[pane - 1];
    place(pane).setPlace(at);
}

void TurningPanes::turn(int pane) {
    level_.playsound("puz2");
    level_.enablefalse();
    drop();
    // The remainder keeps the value between 0 and 11, so a click at 11 gives 0, the one value
    // right() accepts.
    turns_[pane - 1] = (turns_[pane - 1] + 1) % twelfths;
    show(pane);
    place(pane).setGlow(glow);
    time_.after(turnTime, [this, pane] {
        place(pane).clearGlow();
        level_.enabletrue();
        check();
    });
}

void TurningPanes::moved(const std::vector<int>& places) {
    FaceBoard::moved(places);
    // Places count from 1, the vector from 0. If places 2 and 5 change panes at the start, place 2
    // then shows 150 degrees and place 5 shows 60.
    std::swap(turns_[places[0] - 1], turns_[places[1] - 1]);
    for (const int pane : places) show(pane);
}

bool TurningPanes::right() const {
    return FaceBoard::right() && std::ranges::all_of(turns_, [](int turn) { return turn == 0; });
}

} // namespace quellmoor::level_19
