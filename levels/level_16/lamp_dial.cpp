/*
 * Each mark the needle enters is folded into a direction and looked up in hairpins: a hit lights
 * the lamp at that position, a miss refuses and puts the row out, and the dial is solved when no
 * lamp is left unlit.
 */
#include "levels/level_16/lamp_dial.h"

#include "levels/level_16/codes.h"

#include <algorithm>

namespace quellmoor::level_16 {

using stage::Clip;

namespace {
constexpr int marks = 8, directions = marks / 2;
constexpr int off = 1, lit = 2;
constexpr int lookTime = 200;
} // namespace

LampDial::LampDial(level::Level& level)
    : Dial(level, marks, "n4",
           {.key = "puzzle2", .value = 2, .sound = "boxopen", .delay = lookTime},
           {.seen = level::At{"puzzle1"} >= 1, .waits = true}) {}

void LampDial::entered(int mark) {
    const auto lamps = row("n", int(hairpins.size()));
    // Marks 2 and 6 both come out as 2: 1 % 4 + 1 and 5 % 4 + 1.
    const auto pin = std::ranges::find(hairpins, (mark - 1) % directions + 1);
    if (pin == hairpins.end())
        return refuse(lamps, 0, [lamps] {
            for (const Clip& lamp : lamps) lamp.gotoAndStop(off);
        });
    lamps[std::size_t(pin - hairpins.begin())].gotoAndStop(lit);
    if (std::ranges::all_of(lamps, [](const Clip& lamp) { return lamp.frame() == lit; })) solve();
}

} // namespace quellmoor::level_16
