/*
 * Runs the disc riddle on the cabinet: a tap chooses a disc, a corner button turns it by a twelfth
 * of a circle, and after the turn the discs are checked. When they are upright, solve() ends the
 * riddle with puzzle8 at 3.
 */
#include "levels/level_08/picture_discs.h"

#include "level_framework/level.h"

#include <algorithm>
#include <cmath>

namespace quellmoor::level_08 {

using stage::Clip;

namespace {
constexpr int stepsRound = 12;
constexpr double step = 360.0 / stepsRound; // degrees
constexpr double turnTime = 400;
constexpr int lookTime = 500;
const stage::Glow chosenGlow{.colour = "#00ffff", .blur = 20};
} // namespace

PictureDiscs::PictureDiscs(level::Level& level)
    : Riddle(level, {.key = "puzzle8", .value = 3, .sound = "slide", .delay = lookTime}) {
    for (int disc = 1; disc <= int(steps_.size()); ++disc) {
        const Clip clip = part("a", disc);
        // The start comes from the artwork: a disc drawn at 90 degrees counts as 3 steps.
        steps_[disc - 1] = int(std::lround(clip.place().rotation / step));
        arm(clip, [this, disc] { choose(disc); });
    }
    for (const int button : {1, 2}) arm(part("N", button), [this] { turn(1); });
    for (const int button : {3, 4}) arm(part("N", button), [this] { turn(-1); });
}

void PictureDiscs::choose(int disc) {
    level_.playsound("numcick");
    for (const Clip& each : row("a", int(steps_.size()))) each.clearGlow();
    part("a", disc).setGlow(chosenGlow);
    chosen_ = disc;
}

void PictureDiscs::turn(int direction) {
    // Before the first tap chosen_ is 0, which would index steps_ at -1.
    if (!chosen_) return;
    level_.playsound("numcick");
    level_.enablefalse();
    int& steps = steps_[chosen_ - 1];
    // The count isn't wrapped, so going from 11 to 12 turns on to 360 degrees and not all the way
    // back to 0.
    steps += direction;
    time_.tween(part("a", chosen_), {.rotation = steps * step}, turnTime, [this] {
        level_.enabletrue();
        // 12, 0 and -12 all leave no remainder and count as upright.
        if (std::ranges::any_of(steps_, [](int each) { return each % stepsRound; })) return;
        part("a", chosen_).clearGlow();
        solve();
    });
}

} // namespace quellmoor::level_08
