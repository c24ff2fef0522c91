#include "levels/level_15/design_parts.h"
#include "levels/level_15/gear_discs.h"

// The ferry landing on a gusty afternoon. The storm has put the ferry on the quay, and the crane that
// could help has lost its hands.

namespace quellmoor::level_15 {

using namespace level;

namespace {

const Test craneWorks = "puzzle5"_at >= 6;

/// The ferry is seen afloat before anybody is told about it.
constexpr int admireTime = 1600;

void goal(Design& design) {
    design.objective = {.done = craneWorks, .closedFlag = "puzzlesolved8", .opensAfter = admireTime,
                        .marksDone = false, .sound = "objective"};
    design.milestones = {
        "puzzle1"_at >= 2 && "puzzle1a"_at >= 1, // remote and chip found
        "puzzle2"_at >= 2,                       // flags hoisted
        "puzzle3"_at >= 4 && "puzzle3a"_at >= 1, // box and joystick found
        "puzzle4"_at >= 2,                       // green hand found
        craneWorks,
        "ipuzzle1"_at >= 2, // creatures at home
        "ipuzzle2"_at >= 4, // joystick mended
    };
    design.step = 14.28;
    design.rating = schemeB;
}

/// He may let go anywhere on the thing; the mark on it is where the hint's hand leads.
std::vector<Drop> drops() {
    const auto fits = [](const char* view, const char* state, int item, const char* thing,
                         const char* mark, const char* key, int value) {
        return Drop{.view = view, .state = state, .item = item, .when = At{key} < value,
                    .target = thing, .key = key, .value = value, .sound = "puz2", .aim = mark};
    };
    return {
        fits("zoom2", "a1", Remote, "mc2", "h1", "puzzle2", 1),
        fits("zoom5", "a1", RedHand, "mc5", "h1", "puzzle5", 1),
        fits("zoom5", "a2", GreenHand, "mc5", "h2", "puzzle5", 2),
        fits("zoom5", "a3", MendedJoystick, "mc5", "h3", "puzzle5", 3),
        fits("iner2", "a2", Chip, "imc2", "aim", "ipuzzle2", 2),
    };
}

} // namespace

Design design() {
    Design design{.number = 15};
    design.rooms = rooms();
    design.views = views();
    design.inspect = {{Box, "iner1"}, {Joystick, "iner2"}};
    design.itemLooks = {{"ipuzzle2"_at >= 3, {{"joystick", "2"}}}}; // upright, its lamp lit
    design.drops = drops();
    design.usedUp = {{"ipuzzle1"_at >= 3, Box}, {"ipuzzle2"_at >= 4, Joystick}};
    design.spots = {{"zoom1"}, {"zoom2"}, {"zoom3"}, {"zoom4"}, {"zoom5"}};
    design.hints = hints();
    goal(design);
    design.largePuzzle = {.key = "puzzle4", .solved = 1, .next = "zoom4", .celebrates = {0, 1},
                          .helpText = "helpDiscs", .sound = "boxopen",
                          .puzzle = puzzle<GearDiscs>()};
    design.messageSound = true;
    design.skipLevelSound = false;
    return design;
}

} // namespace quellmoor::level_15

QUELLMOOR_LEVEL(quellmoor::level_15::design())
