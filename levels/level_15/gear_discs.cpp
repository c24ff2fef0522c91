/*
 * Keeps a running turn in degrees for each disc and solves the riddle once all four lamps are lit.
 * A tap runs press, which turns two discs and, when they rest, has arrived set their lamps from
 * notchUnderBolt. The lamps' frames are the record of which discs are right.
 */
#include "levels/level_15/gear_discs.h"

#include "level_framework/level.h"
#include "levels/level_15/codes.h"

#include <algorithm>

namespace quellmoor::level_15 {

using stage::Clip;

namespace {

struct Turn {
    int disc, degrees;
};
struct Button {
    const char* sound;
    Turn turns[2];
    double time; // milliseconds
};
// Discs count from 1. Pressed once, twice, three and four times in this order, the buttons bring
// disc 1 to 90 + 45 - 60 = 75, disc 2 to 60 + 225 = 285, disc 3 to 90 - 30 - 135 + 120 = 45 and
// disc 4 to 15 + 120 = 135, each on a notch.
constexpr Button buttons[] = {
    {"", {{1, 45}, {3, -30}}, 500},
    {"clicknew1", {{2, 45}, {1, -30}}, 500},
    {"clicknew1", {{2, 45}, {3, -45}}, 500},
    {"clicknew1", {{4, 30}, {3, 30}}, 800},
};

constexpr double pressTime = 100;
enum Light { off = 1, lit };

} // namespace

GearDiscs::GearDiscs(level::Level& level) : Riddle(level, {}) {
    for (int disc = 1; disc <= int(discs.size()); ++disc) {
        const auto& [start, notches] = discs[disc - 1];
        const std::string name = std::to_string(disc);
        turns_[disc - 1] = start;
        part("i", disc).setPlace({.rotation = double(start)});
        // The mark sits inside the disc, so it gets the negative angle: at a turn of 75 it stands
        // at 75 - 75 = 0.
        for (std::size_t i = 0; i < notches.size(); ++i)
            part("i" + name + ".hitt" + name, int(i) + 1).setPlace({.rotation = -double(notches[i])});
    }
    for (int button = 1; button <= int(std::size(buttons)); ++button)
        arm(part("n", button), [this, button] { press(button); });
}

void GearDiscs::press(int number) {
    const Button& button = buttons[number - 1];
    const Clip pressed = part("n", number);
    level_.playsound(button.sound);
    level_.enablefalse();
    pressed.gotoAndStop(2);
    time_.after(pressTime, [pressed] { pressed.gotoAndStop(1); });
    for (const auto& [disc, degrees] : button.turns) {
        const int turn = turns_[disc - 1] += degrees;
        time_.tween(part("i", disc), {.rotation = double(turn)}, button.time);
    }
    // Only the two discs that turned need a new lamp; the others keep theirs.
    time_.after(button.time, [this, &button] {
        level_.enabletrue();
        for (const Turn& turn : button.turns) arrived(turn.disc);
        const auto lamps = row("nn", int(discs.size()));
        if (std::ranges::all_of(lamps, [](const Clip& lamp) { return lamp.frame() == lit; })) solve();
    });
}

void GearDiscs::arrived(int disc) {
    part("nn", disc).gotoAndStop(notchUnderBolt(disc) ? lit : off);
}

// Turns are not wrapped at 360, and may fall below zero: -15 fits the notch 345, as -360 leaves no
// remainder.
bool GearDiscs::notchUnderBolt(int disc) const {
    return std::ranges::any_of(discs[disc - 1].notches, [turn = turns_[disc - 1]](int notch) {
        return (turn - notch) % 360 == 0;
    });
}

} // namespace quellmoor::level_15
