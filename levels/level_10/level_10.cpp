#include "levels/level_10/design_parts.h"

// The ice house at the lake, on the white morning of the first frost. Its gate is frozen shut, and
// behind the glass a snow hare waits. One chip wakes the stove, whose warmth thaws the way to the
// tab; the other one opens the gate.

namespace quellmoor::level_10 {

using namespace level;

namespace {

/// Milliseconds in which the open lake is seen before the goal is told.
constexpr int lakeTime = 1500;

void story(Design& design) {
    design.resume = {{"puzzle10"_at < 1, "zoom51"}};
    design.stories = {
        {.label = "zoom51", .art = "Stext_mc", .pages = {"start1"}, .flag = "puzzle10",
         .next = "main1"},
        {.label = "zoom50", .art = "Etext_mc", .pages = {"end1", "end2", "end3"},
         .flag = "puzzle13", .next = "zoom55", .backFrom = 3, .delay = 50},
    };
}

void goal(Design& design) {
    design.objective = {.done = gateOpen, .closedFlag = "puzzle12", .next = "zoom50",
                        .opensAfter = lakeTime, .marksDone = false, .sound = "objective"};
    design.milestones = {"puzzle1"_at >= 1, flapOpen, wheelTurned, tabFound,
                         pictureSeen,       boxFound, gateOpen};
    design.step = 14.2;
    design.rating = schemeB;
}

} // namespace

Design design() {
    Design design{.number = 10, .startItem = FireChip};
    design.rooms = rooms();
    design.views = views();
    design.inspect = {{Tab, "iner1"}, {StorageBox, "iner2"}};
    design.drops = {
        {"zoom1", "a2", FireChip, !stoveBurns, "mc1", "puzzle1", 2, "hintsnd"},
        {"zoom7", "a2", FrostChip, !gateOpen, "mc7", "puzzle7", 2, "hintsnd"},
    };
    design.usedUp = {{gateOpen, Tab}, {boxEmpty, StorageBox}};
    design.spots = spots();
    design.hints = hints();
    design.laterHints = {{"puzzlesolved5", StorageBox, 13}};
    design.messageSound = true;
    story(design);
    goal(design);
    return design;
}

} // namespace quellmoor::level_10

QUELLMOOR_LEVEL(quellmoor::level_10::design())
