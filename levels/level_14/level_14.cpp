#include "level_framework/level.h"
#include "levels/level_14/design_parts.h"
#include "levels/level_14/glass_wheels.h"

// A darkroom on a houseboat. Dusk outside, red light within, and on every picture the same fox, who
// always looks back. Its last picture shows the next door, but the photographer never printed it.

namespace quellmoor::level_14 {

using namespace level;

namespace {

const Test pictureMade = "puzzle6"_at >= 3;

void bag(Design& design) {
    design.inspect = {{Camera, "iner1"}};
    design.usedUp = {{"puzzle4"_at >= 2, Camera}};
    design.drops = {
        {"zoom3", "a1", Remote, "puzzle3"_at < 1, "mc3", "puzzle3", 1, "scan"},
        {"zoom5", "a4", Battery, "puzzle5"_at < 4, "mc5", "puzzle5", 4, "boxhit"},
        {"zoom6", "a2", Chip, "puzzle6"_at < 2, "mc6", "puzzle6", 2, "boxhit"},
    };
}

void goal(Design& design) {
    design.objective = {.done = "puzzle5"_at >= 6, .closedFlag = "puzzlesolved5", .next = "",
                        .marksDone = false};
    design.milestones = {
        "puzzle1"_at >= 1,                      // photographs seen
        "puzzle2"_at >= 3 && "puzzle2a"_at >= 1, // case empty
        "puzzle3"_at >= 3,                      // slides seen
        "puzzle4"_at >= 3,                      // battery found
        "puzzle5"_at >= 6,                      // chip found
        pictureMade,
    };
    design.step = 16.7;
    design.finished = pictureMade;
    design.rating = schemeB;
}

} // namespace

Design design() {
    Design design{.number = 14};
    design.rooms = rooms();
    design.views = views();
    design.spots = spots();
    design.hints = hints();
    design.largePuzzle = LargePuzzle{.key = "puzzle5", .solved = 5, .next = "zoom5",
                                     .celebrates = {4}, .helpText = "helpWheels",
                                     .helpSound = "clicknew1", .sound = "drawer",
                                     .puzzle = puzzle<GlassWheels>()};
    bag(design);
    goal(design);
    return design;
}

} // namespace quellmoor::level_14

QUELLMOOR_LEVEL(quellmoor::level_14::design())
