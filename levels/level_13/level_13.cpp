#include "levels/level_13/design_parts.h"
#include "levels/level_13/float_tray.h"

// The pumping station, at noon after the rain. The road behind its gate lies deep under water, and
// the great pump that should keep it dry is fast asleep.

namespace quellmoor::level_13 {

using namespace level;

namespace {

const Test waterFindsOut = "puzzle9"_at >= 2;

void bag(Design& design) {
    design.inspect = {{Box, "iner1"}};
    design.usedUp = {{"ipuzzle1"_at >= 2, Box}};
    design.drops = {
        {"iner1", "a1", Key, "ipuzzle1"_at < 1, "imc1", "ipuzzle1", 1},
        {"zoom4", "a1", Screwdriver, "puzzle4"_at < 1, "mc4", "puzzle4", 1},
        {"zoom4", "a2", Tape, "puzzle4"_at < 2, "mc4", "puzzle4", 2},
        // Each switch finds its own place, whichever comes first.
        {.view = "zoom8", .state = "a2", .item = RedSwitch, .when = "puzzle8a"_at < 1,
         .target = "mc8", .key = "puzzle8a", .value = 1, .sound = "boxhit", .stays = true,
         .aim = "aimRed"},
        {.view = "zoom8", .state = "a2", .item = BlueSwitch, .when = "puzzle8b"_at < 1,
         .target = "mc8", .key = "puzzle8b", .value = 1, .sound = "boxhit", .stays = true,
         .aim = "aimBlue"},
    };
}

void goal(Design& design) {
    design.objective = {.done = pumpRuns, .closedFlag = "puzzlesolved5", .next = "main1",
                        .opensAfter = 800, .marksDone = false};
    design.milestones = {
        "puzzle1"_at >= 1,  // boots seen
        "puzzle2"_at >= 1,  // tape found
        "puzzle3"_at >= 3,  // screwdriver found
        "puzzle4"_at >= 4,  // hose mended
        "puzzle5"_at >= 3,  // mirror read
        "puzzle6"_at >= 3,  // key found
        "puzzle7"_at >= 2,  // box found
        pumpRuns,
        waterFindsOut,
        "ipuzzle1"_at >= 2, // box empty
    };
    design.step = 10;
    design.finished = waterFindsOut;
    design.rating = schemeB;
}

} // namespace

Design design() {
    Design design{.number = 13};
    design.rooms = rooms();
    design.views = views();
    design.spots = spots();
    design.hints = hints();
    design.largePuzzle = LargePuzzle{.key = "puzzle9", .solved = 2, .next = "main1",
                                     .helpText = "helpFloats", .enteredKey = "puzzle9a",
                                     .puzzle = puzzle<FloatTray>()};
    design.messageSound = true;
    bag(design);
    goal(design);
    return design;
}

} // namespace quellmoor::level_13

QUELLMOOR_LEVEL(quellmoor::level_13::design())
