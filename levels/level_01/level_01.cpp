#include "levels/level_01/design_parts.h"
#include "levels/level_01/tutorial.h"

// The weather station at the edge of the moor. The way out is guarded by Otto, a robot who has
// slept for so long that a robin nests on his head: mend him, and he opens the door.

namespace quellmoor::level_01 {

using namespace level;

namespace {

const Test doorOpen = "puzzle5"_at >= 1;

/// Ada's letter, the way to the station, the shut door; then the room.
void opening(Design& design) {
    design.resume = {
        {"puzzlesolved8"_at < 1, "zoom50"},
        {"puzzlesolved3"_at < 1, "zoom51"},
        {"puzzlesolved1"_at < 1, "zoom52"},
    };
    design.stories = {
        {.label = "zoom50", .art = "Story_mc", .pages = {"story1", "story2"},
         .flag = "puzzlesolved8", .next = "zoom51", .skips = false},
        {.label = "zoom51", .art = "cut_mc", .flag = "puzzlesolved3", .next = "zoom52",
         .plays = true, .sounds = {{"236", "door"}}},
        {.label = "zoom52", .art = "Stext_mc", .pages = {"start1", "start2"},
         .flag = "puzzlesolved1", .next = "main1"},
    };
}

void goal(Design& design) {
    design.objective = {.done = doorOpen, .closedFlag = "puzzlesolved5", .opensInRoom = false};
    design.milestones = {
        "puzzle1"_at >= 1,  // briefcase found
        "puzzle2"_at >= 1,  // box found
        "puzzle3"_at >= 1,  // cable found
        "ipuzzle1"_at >= 2, // briefcase emptied
        "ipuzzle2"_at >= 2, // scroll found
        "ipuzzle3"_at >= 1, // scroll read
        "puzzle4"_at >= 6,  // Otto awake
        doorOpen,
    };
    design.step = 12.5;
    design.rating = schemeA;
}

} // namespace

Design design() {
    Design design;
    design.number = 1;
    design.startItem = AccessCard;
    design.rooms = rooms();
    design.views = views();
    design.spots = {{"zoom1"}, {"zoom2"}, {"zoom3"}, {"zoom4"}, {"zoom5"}};
    design.inspect = inspect();
    design.drops = drops();
    design.usedUp = usedUp();
    design.afterTake = afterTake;
    design.hints = hints();
    design.laterHints = laterHints();
    design.messageSound = true;
    opening(design);
    goal(design);
    addTutorial(design);
    return design;
}

} // namespace quellmoor::level_01

QUELLMOOR_LEVEL(quellmoor::level_01::design())
