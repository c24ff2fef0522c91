/*
 * Counts the taps on a dial, turns it to match, and hands the mark it stands on to the derived
 * class.
 */
#include "levels/level_16/dial.h"

#include "level_framework/level.h"

namespace quellmoor::level_16 {

namespace {
constexpr double turnTime = 100;
} // namespace

Dial::Dial(level::Level& level, int marks, const std::string& button, level::Solved solved,
           level::NeededClue clue)
    : Riddle(level, std::move(solved), std::move(clue)), marks_(marks), button_(button) {
    arm(part("a1"), [this] { turn(); });
}

void Dial::turn() {
    level_.playsound("clicknew1");
    if (!mayMove()) return;
    if (!turns_++) // nothing has been set before the first turn
        arm(part(button_), [this] {
            level_.playsound("clicknew1");
            // Reads the count at the moment of the tap: with nine marks, one turn enters 2 and
            // nine turns enter 9 % 9 + 1 = 1.
            entered(turns_ % marks_ + 1);
        });
    level_.enablefalse();
    time_.tween(part("a1"), {.rotation = 360.0 / marks_ * turns_}, turnTime,
                [this] { level_.enabletrue(); });
}

} // namespace quellmoor::level_16
