#include "levels/level_06/design_parts.h"

// The depot of the bog tram, on a night full of lightning. The lights are out, and number 6, the only
// tram that knows the rails through the bog, sleeps under its tarpaulin.

namespace quellmoor::level_06 {

using namespace level;

namespace {

const Test charged = "puzzle9"_at >= 4;

void story(Design& design) {
    design.stories = {
        {.label = "zoom52", .art = "Stext_mc", .pages = {"start1"}, .flag = "puzzlesolved1",
         .next = "main1", .plays = true, .sounds = {{"40", "thunder"}}},
        // Number 6 wakes up and drives out over the bog.
        {.label = "zoom53", .art = "Etext_mc", .pages = {"end1"}, .flag = "puzzlesolved3",
         .next = "zoom55", .delay = 50, .plays = true,
         .sounds = {{"8", "charge"}, {"40", "tarpaulin"}, {"92", "tram"}}},
    };
    design.resume = {{"puzzlesolved1"_at < 1, "zoom52"}};
}

void bag(Design& design) {
    design.inspect = {{BrokenCarrier, "iner1"}};
    design.itemLooks = {{"ipuzzle1"_at >= 1, {{"wire", "2"}}}};
    design.usedUp = {{"ipuzzle1"_at >= 2, BrokenCarrier}};
    design.drops = {
        {"zoom3", "a1", GlassPiece, "puzzle3"_at < 1, "mc3", "puzzle3", 1},
        {"iner1", "a1", CopperWire, "ipuzzle1"_at < 1, "imc1", "ipuzzle1", 1},
        {"zoom4", "a2", MendedCarrier, "puzzle4"_at < 2, "mc4", "puzzle4", 2},
        {"zoom6", "a1", Key, "puzzle6"_at < 1, "mc6", "puzzle6", 1, "locker"},
        {"zoom9", "a1", ChargingPortal, "puzzle9"_at < 1, "mc9", "puzzle9", 1},
    };
}

void goal(Design& design) {
    design.objective = {.done = charged, .closedFlag = "puzzlesolved5", .next = "zoom53",
                        .marksDone = false};
    design.milestones = {
        "puzzle1"_at >= 1,  // glass found
        "puzzle2"_at >= 1,  // broken carrier found
        "puzzle3"_at >= 3,  // wire found
        powerOn,
        "puzzle5"_at >= 2,  // key found
        "puzzle6"_at >= 2,  // charging portal found
        planSeen,
        yardReady,
        charged,
        "ipuzzle1"_at >= 1, // carrier mended
    };
    design.step = 10;
    design.rating = schemeB;
}

} // namespace

Design design() {
    Design design{.number = 6};
    design.rooms = rooms();
    design.views = views();
    design.spots = spots();
    design.hints = hints();
    story(design);
    bag(design);
    goal(design);
    return design;
}

} // namespace quellmoor::level_06

QUELLMOOR_LEVEL(quellmoor::level_06::design())
