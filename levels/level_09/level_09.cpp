#include "levels/level_09/design_parts.h"

// A lodge on the moor, a night of rain. The old birdwatcher who lives here is still outside, and only
// the beacon on his roof can lead him home. Three of his birds guard the way to it: the curlew a safe,
// the falcon a laptop, and whoever left the eggs a briefcase.

namespace quellmoor::level_09 {

using namespace level;

namespace {

const Test beaconShines = "ipuzzle4"_at >= 4;

void beginning(Design& design) {
    design.resume = {
        {"puzzlesolved1"_at < 1, "zoom52"},
        {beaconShines && "puzzlesolved5"_at < 1, "iner4"}, // he is on his way home
    };
    design.stories = {{.label = "zoom52", .art = "Stext_mc", .pages = {"start1"},
                       .flag = "puzzlesolved1", .next = "main1"}};
}

void goal(Design& design) {
    design.objective = {.done = beaconShines, .closedFlag = "puzzlesolved5", .opensAfter = beaconTime};
    design.milestones = {
        "puzzle1"_at >= 1,  // book found
        "puzzle2"_at >= 2,  // round key found
        "puzzle3"_at >= 1,  // nests seen
        "puzzle4"_at >= 2,  // clover key found
        "puzzle5"_at >= 3,  // chip found
        "puzzle6"_at >= 2,  // chip reader found
        "puzzle7"_at >= 2,  // briefcase found
        "ipuzzle1"_at >= 1, // book read
        "ipuzzle2"_at >= 2, // chip in the reader
        "ipuzzle3"_at >= 3, // diary found
        "ipuzzle5"_at >= 1, // diary read
        beaconShines,
    };
    design.step = 8.33;
    design.rating = schemeA;
}

} // namespace

Design design() {
    Design design;
    design.number = 9;
    design.startItem = Laptop;
    design.rooms = rooms();
    design.views = views();
    design.spots = {{"zoom1"}, {"zoom2", "puzzle2"_at >= 2}, {"zoom3", "puzzle3"_at >= 1},
                    {"zoom4"}, {"zoom5"}, {"zoom6"}, {"zoom7"}};
    design.inspect = inspect();
    design.itemLooks = {{"ipuzzle2"_at >= 1, {{"reader", "2"}}}, // has its chip
                        {"ipuzzle4"_at >= 2, {{"screen", "dock"}}}, // the laptop's
                        {"ipuzzle4"_at >= 3, {{"screen", "beacon"}}},
                        {beaconShines, {{"screen", "lit"}}}};
    design.drops = drops();
    design.usedUp = usedUp();
    design.hints = hints();
    design.laterHints = laterHints();
    beginning(design);
    goal(design);
    return design;
}

} // namespace quellmoor::level_09

QUELLMOOR_LEVEL(quellmoor::level_09::design())
