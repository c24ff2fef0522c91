/*
 * Picks the next hint from how far the level's counters have come. The named tests say what the
 * player still lacks, and the tables tie them to a view, one of its states and an action. Within a
 * state the rows run from the earliest missing thing to the final step, so their order matters.
 * The counters and their values must agree with views.cpp and the drops in level_15.cpp.
 */
#include "levels/level_15/design_parts.h"

namespace quellmoor::level_15 {

using namespace level;

namespace {

// Spots of the room, in the order in which hints lead to them
enum Spot { Locker = 1, Mast, Chest, Buoy, Crane };

const Test always;
// Each limit is the value that the matching step in views.cpp writes: taking the remote sets
// puzzle1 to 2, so 1 means an open locker with the remote still in it. The last two tests on the
// ipuzzle counters are also true before the box or the joystick is found.
const Test remoteNotFound = "puzzle1"_at < 2, chipNotFound = "puzzle1a"_at < 1,
           flagsUnseen = "puzzle2"_at < 2,
           boxNotFound = "puzzle3"_at < 4, joystickNotFound = "puzzle3a"_at < 1,
           greenHandNotFound = "puzzle4"_at < 2, handInBox = "ipuzzle1"_at < 3,
           joystickBroken = "ipuzzle2"_at < 4;

// A test on an item's inside is paired with one that the item is in hand, since handInBox alone
// holds from the start. The buoy must stand before the crane, whose row is true in the buoy's case
// too.
std::vector<HintRule> roomHints() {
    return hintsIn("main1", "", {{!remoteNotFound && flagsUnseen, GoTo{Mast, 1}},
                                 {!flagsUnseen && boxNotFound, GoTo{Chest, 2}},
                                 {!boxNotFound && handInBox, UseItem{Box, 3}},
                                 {!joystickNotFound && joystickBroken, UseItem{Joystick, 4}},
                                 {!joystickBroken && greenHandNotFound, GoTo{Buoy, 5}},
                                 {!joystickBroken, GoTo{Crane, 6}}});
}

// A missing remote is asked about before unseen flags: without it the flags cannot be hoisted, so
// both tests are true and the locker is the useful answer.
std::vector<HintRule> quayHints() {
    return {
        {"zoom1", "a1", always, PointAt{"mc1"}},
        {"zoom1", "a2", remoteNotFound, PointAt{"obj1"}},
        {"zoom1", "a2", chipNotFound, PointAt{"obj1a"}},

        {"zoom2", "a1", remoteNotFound, GoTo{Locker, 9}},
        {"zoom2", "a1", always, UseItem{Remote, 11}},
        {"zoom2", "a2", always, PointAt{"t"}},
        {"zoom2", "a3", always, GoTo{Chest, 7}},

        {"zoom3", "a1", always, PointAt{"mc3"}},
        {"zoom3", "a2", always, PointAt{"t"}},
        {"zoom3", "a3", remoteNotFound, GoTo{Locker, 10}},
        {"zoom3", "a3", flagsUnseen, GoTo{Mast, 12}},
        {"zoom3", "a3", puzzleRight, PointAt{"lock1"}},
        {"zoom3", "a3", always, Tell{"hintFlags", 101}},
        {"zoom3", "a4", boxNotFound, PointAt{"obj3"}},
        {"zoom3", "a4", joystickNotFound, PointAt{"obj3a"}},

        {"zoom4", "a1", always, PointAt{"t"}},
        {"zoom4", "a2", greenHandNotFound, PointAt{"obj4"}},
        {"zoom41", "", always, Tell{"hintDiscs", 8}},
    };
}

// The first arm needs the whole chain from remote to red hand. The third state comes after that
// hand is used, so it asks only for joystick and chip, which are taken separately and may still be
// missing.
std::vector<HintRule> craneHints() {
    return joined({
        hintsIn("zoom5", "a1", {{remoteNotFound, GoTo{Locker, 14}},
                                {flagsUnseen, GoTo{Mast, 15}},
                                {boxNotFound, GoTo{Chest, 16}},
                                {handInBox, UseItem{Box, 202}},
                                {always, UseItem{RedHand, 204}}}),
        hintsIn("zoom5", "a2", {{greenHandNotFound, GoTo{Buoy, 19}},
                                {always, UseItem{GreenHand, 107}}}),
        hintsIn("zoom5", "a3", {{joystickNotFound, GoTo{Chest, 20}},
                                {chipNotFound, GoTo{Locker, 21}},
                                {joystickBroken, UseItem{Joystick, 22}},
                                {always, UseItem{MendedJoystick, 105}}}),
        {{"zoom5", "a4", always, PointAt{"t1"}}, {"zoom5", "a5", always, PointAt{"t2"}}},
    });
}

// iner1 is the box and iner2 the joystick. The joystick can be opened without the chip, hence the
// way back to the locker.
std::vector<HintRule> windowHints() {
    return {
        {"iner1", "a1", always, PointAt{"t"}},
        {"iner1", "a2", always, Tell{"hintBox", 42}},
        {"iner1", "a3", handInBox, PointAt{"iobj1"}},

        {"iner2", "a1", always, PointAt{"r1"}},
        {"iner2", "a2", chipNotFound, GoTo{Locker, 13}},
        {"iner2", "a2", always, UseItem{Chip, 201}},
        {"iner2", "a3", always, PointAt{"r2"}},
        {"iner2", "a4", joystickBroken, PointAt{"iobj2"}},
    };
}

} // namespace

// No view occurs in two of the lists, so the order inside a list counts, not the order of the
// lists.
std::vector<HintRule> hints() {
    return joined({roomHints(), quayHints(), craneHints(), windowHints()});
}

} // namespace quellmoor::level_15
