/*
 * Turns the player's progress into advice: lists of rules, each with a view, a state of it, a test
 * on the progress counters and the hint to give. spots() fixes the numbers that GoTo refers to,
 * hints() joins the rule lists, and laterHints() names the item behind each flag that Later
 * mentions. Tests within a view overlap, so a rule for an early stage stands above those for later
 * ones. The stages are those that the takes, drops and locks of this level write, so both sides
 * have to change together.
 */
#include "levels/level_02/level_02.h"

namespace quellmoor::level_02 {

using namespace level;

namespace {

/// Places in spots().
enum SpotNumber { toPenStand = 1, toBox, toChart, toCase, toConsole, toStarLock, toCabinet };

/// What the bag still holds, as seen from the room.
std::vector<HintRule> inRoom() {
    // Pen stand and box are both taken. The robot's rule leaves this test out and asks for puzzle2
    // at 2, the value that taking the robot sets.
    const Test started = "puzzle1"_at >= 1 && "puzzle3"_at >= 1;
    return {
        {"main1", "", "ipuzzle1"_at < 2 && started, UseItem{penStand, 411}},
        {"main1", "", "ipuzzle2"_at < 2 && "puzzle2"_at >= 2 && "puzzle3"_at >= 1,
         UseItem{robot, 412}},
        {"main1", "", "ipuzzle3"_at < 2 && "ipuzzle1"_at >= 2 && "ipuzzle2"_at >= 2 && started,
         UseItem{box, 413}},
        {"main1", "", "ipuzzle4"_at < 4 && "puzzle5"_at >= 3 && started, UseItem{bag, 414}},
        {"main1", "", "ipuzzle5"_at < 2 && "ipuzzle3"_at >= 2, UseItem{book, 418}},
        {"main1", "", "puzzlesolved9"_at < 1 && "puzzle6"_at >= 4, UseItem{tablet, 58}},
    };
}

/// The way to the book's page, for a player who stands before a keypad.
const std::vector<HintStep> toTheBook{
    {"puzzle1"_at < 1, GoTo{toPenStand, 12}}, {"ipuzzle1"_at < 2, UseItem{penStand, 11}},
    {"puzzle2"_at < 2, GoTo{toCase, 42}},     {"ipuzzle2"_at < 2, UseItem{robot, 11}},
    {"puzzle3"_at < 1, GoTo{toBox, 22}},      {"ipuzzle3"_at < 2, UseItem{box, 31}},
    {"ipuzzle5"_at < 2, UseItem{book, 81}},
};

std::vector<HintRule> atConsole() {
    // All three tests hold while puzzle4 is 0, so their order decides: 0 points at mc4, 1 at mc4a
    // and 2 at mc4 again.
    const std::vector<HintRule> shut{
        {"zoom4", "", "puzzle4"_at < 1, PointAt{"mc4"}},
        {"zoom4", "", "puzzle4"_at < 2, PointAt{"mc4a"}},
        {"zoom4", "", "puzzle4"_at < 3, PointAt{"mc4"}},
    };
    // In a8 the console has nothing more to solve. Its rules lead on through what the cabinet
    // wants: the chart, the star lock, the bag from that lock and the card inside the bag.
    const std::vector<HintRule> open{
        {"zoom4", "a4", "puzzle4"_at < 4, Tell{"hintConsoleCode", 44}},
        {"zoom4", "a6", "puzzle4"_at < 6, Tell{"hintSteering", 46}},
        {"zoom4", "a8", "puzzle7"_at < 1, GoTo{toChart, 32}},
        {"zoom4", "a8", "puzzle5"_at < 3, GoTo{toStarLock, 62}},
        {"zoom4", "a8", "ipuzzle4"_at < 4, UseItem{bag, 41}},
        {"zoom4", "a8", "puzzle6"_at < 4, GoTo{toCabinet, 72}},
    };
    // The steps to the book come before the open rules, so that in a4 the hint about the code
    // waits until the page has been seen.
    return joined({shut, hintsIn("zoom4", "a4", toTheBook), open});
}

// The keypad in a2 depends on the console's last picture, and the console on the book. Hence the
// book's steps, then the console until puzzle4 is 8, then the code itself.
std::vector<HintRule> atCabinet() {
    const std::vector<HintRule> shut{{"zoom6", "", "puzzle6"_at < 1, PointAt{"mc6a"}}};
    const std::vector<HintRule> open{
        {"zoom6", "a2", "puzzle4"_at < 8, GoTo{toConsole, 52}},
        {"zoom6", "a2", "puzzle6"_at < 2, Tell{"hintCabinetCode", 147}},
        {"zoom6", "a3", "puzzle7"_at < 1, GoTo{toChart, 31}},
        {"zoom6", "a3", "puzzle5"_at < 3, GoTo{toStarLock, 62}},
        {"zoom6", "a3", "ipuzzle4"_at < 4, UseItem{bag, 41}},
        {"zoom6", "a3", "puzzle6"_at < 3, UseItem{accessCard, 91}},
        {"zoom6", "", "puzzle6"_at < 4, PointAt{"obj5"}},
    };
    return joined({shut, hintsIn("zoom6", "a2", toTheBook), open});
}

// Where an item is missing, the rules walk back to its source. In zoom2 the key comes out of the
// pen stand, so puzzle1 is asked first, then ipuzzle1, and the key last.
std::vector<HintRule> inOtherCloseUps() {
    return {
        {"zoom1", "", "puzzle1"_at < 1, PointAt{"obj1"}},

        {"zoom2", "a1", "puzzle1"_at < 1, GoTo{toPenStand, 12}},
        {"zoom2", "a1", "ipuzzle1"_at < 2, UseItem{penStand, 11}},
        {"zoom2", "a1", "puzzle2"_at < 1, UseItem{key, 61}},
        {"zoom2", "", "puzzle2"_at < 2, PointAt{"obj2"}},

        {"zoom3", "", "puzzle3"_at < 1, PointAt{"obj3"}},

        {"zoom5", "", "puzzle5"_at < 1, PointAt{"mc5"}},
        {"zoom5", "a2", "puzzle7"_at < 1, GoTo{toChart, 31}},
        {"zoom5", "a2", "puzzle5"_at < 2, Tell{"hintStarLock", 47}},
        {"zoom5", "", "puzzle5"_at < 3, PointAt{"obj4"}},

        {"zoom7", "", "puzzle5"_at < 2, GoTo{toStarLock, 62}},
    };
}

// The box in iner3 wants the robot arm, so its rules go through pen stand, key and robot first. In
// iner5 the way to the console is left out if the book was opened from there.
std::vector<HintRule> inWindows() {
    return {
        {"iner1", "", "ipuzzle1"_at < 1, PointAt{"imc1"}},
        {"iner1", "", "ipuzzle1"_at < 2, PointAt{"iobj1"}},

        {"iner2", "", "ipuzzle2"_at < 1, PointAt{"imc2"}},
        {"iner2", "", "ipuzzle2"_at < 2, PointAt{"iobj2"}},

        {"iner3", "a1", "puzzle1"_at < 1, GoTo{toPenStand, 12}},
        {"iner3", "a1", "ipuzzle1"_at < 2, Later{"puzzlesolved10"}},
        {"iner3", "a1", "puzzle2"_at < 2, GoTo{toCase, 42}},
        {"iner3", "a1", "ipuzzle2"_at < 2, Later{"puzzlesolved11"}},
        {"iner3", "a1", "ipuzzle3"_at < 1, UseItem{robotArm, 71}},
        {"iner3", "", "ipuzzle3"_at < 2, PointAt{"iobj3"}},

        {"iner4", "", "ipuzzle4"_at < 3, PointAt{"imc4"}},
        {"iner4", "", "ipuzzle4"_at < 4, PointAt{"iobj4"}},

        {"iner5", "", "ipuzzle5"_at < 1, PointAt{"imc5"}},
        {"iner5", "", "puzzle4"_at < 4 && !openedFrom("zoom4"), GoTo{toConsole, 52}},
    };
}

} // namespace

// The order must match SpotNumber, since GoTo carries only the number: toChart is 3 and means the
// third entry, zoom7.
std::vector<Spot> spots() {
    return {{"zoom1"},
            {"zoom3"},
            {"zoom7", "puzzle7"_at >= 1},
            {"zoom2"},
            {"zoom4", "puzzle4"_at >= 8},
            {"zoom5"},
            {"zoom6"}};
}

// No view occurs in two of these lists, so their order among themselves is free. Only the order
// inside each list matters.
std::vector<HintRule> hints() {
    return joined({inRoom(), inOtherCloseUps(), atConsole(), atCabinet(), inWindows()});
}

// The flags must be spelled as in the Later entries of iner3.
std::vector<LaterHint> laterHints() {
    return {{.flag = "puzzlesolved10", .item = penStand, .id = 11},
            {.flag = "puzzlesolved11", .item = robot, .id = 11}};
}

} // namespace quellmoor::level_02
