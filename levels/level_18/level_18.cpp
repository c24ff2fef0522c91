#include "levels/level_18/design_parts.h"
#include "levels/level_18/marbles.h"

// A hollow oak, an hour before dawn: the laboratory where Ada was young. A mill makes the oak its
// own current, a fern remembers her fingers, and its heart keeps what she knew of the spring.

namespace quellmoor::level_18 {

using namespace level;

namespace {

const Test laptopFound = "puzzle11"_at >= 5;

void story(Design& design) {
    design.resume = {{"puzzlesolved1"_at < 1, "zoom52"}};
    design.stories = {
        {.label = "zoom52", .art = "Stext_mc", .pages = {"start1"}, .flag = "puzzlesolved1",
         .next = "main1"},
        {.label = "zoom51", .art = "cut_mc", .pages = {"end1"}, .flag = "puzzlesolved2",
         .next = "zoom55", .delay = 50, .plays = true, .sounds = {{"2", "song"}}},
    };
    design.objective = {.done = laptopFound, .closedFlag = "puzzlesolved5", .next = "zoom51",
                        .marksDone = false};
}

void progress(Design& design) {
    design.milestones = {
        "puzzle1"_at >= 1, // knob found
        currentFlows,
        "puzzle3"_at >= 4, // leaf lock open
        cupboardEmpty,
        fernOpen,
        marblesHome,
        satchelEmpty,
        woodScanned,
        heartAwake,
        laptopFound,
    };
    design.step = 10;
    design.rating = schemeA;
}

} // namespace

Design design() {
    Design design{.number = 18};
    design.rooms = {room()};
    design.views = views();
    design.inspect = {{Diary, "iner1"}};
    design.drops = drops();
    design.usedUp = {{heartAwake, Diary}};
    design.spots = spots();
    design.hints = hints();
    design.largePuzzle = marbles();
    story(design);
    progress(design);
    return design;
}

} // namespace quellmoor::level_18

QUELLMOOR_LEVEL(quellmoor::level_18::design())
