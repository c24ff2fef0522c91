#include "levels/level_19/design_parts.h"
#include "levels/level_19/turning_panes.h"

// The lift house over the old shaft, deep under the moor. The lift is asleep below, with the last box
// on board. It sings as it climbs, and its song opens what it brings.

namespace quellmoor::level_19 {

using namespace level;

namespace {

void tale(Design& design) {
    design.resume = {{"puzzlesolved1"_at < 1, "zoom52"}};
    design.stories = {
        {.label = "zoom52", .art = "Stext_mc", .pages = {"start1"}, .flag = "puzzlesolved1",
         .next = "main1"},
        // The lift takes the player down, and sings.
        {.label = "zoom51", .art = "Etext_mc", .pages = {"end1"}, .flag = "puzzlesolved2",
         .next = "zoom55", .plays = true, .sounds = sung(30, 36)},
    };
}

void goal(Design& design) {
    design.objective = {.done = boxFound, .closedFlag = "puzzlesolved5", .next = "zoom51",
                        .opensAfter = 200};
    design.milestones = {
        "puzzle1"_at >= 1, // spanner found
        "puzzle2"_at >= 2, // key found
        linksMade,
        pictureWhole,
        "puzzle5"_at >= 2, // lift called
        "puzzle6"_at >= 2, // locker found
        boxFound,
    };
    design.step = 14.28;
    design.rating = schemeC;
}

} // namespace

Design design() {
    Design design{.number = 19};
    design.rooms = rooms();
    design.views = views();
    design.inspect = {{Locker, "iner1"}};
    design.itemLooks = {{"ipuzzle1"_at >= 1, {}, {"cover"}}}; // folded away from the locker's notes
    design.drops = {
        {"zoom3", "a1", Key, "puzzle3"_at < 1, "r", "puzzle3", 1, "door", 150},
        {"zoom3", "a2", Spanner, "puzzle3"_at < 2, "r2", "puzzle3", 2},
    };
    design.usedUp = {{boxFound, Locker}};
    design.spots = {{"zoom1", "puzzle1"_at >= 1}, {"zoom2", "puzzle2"_at >= 2},
                    {"zoom3", linksMade},         {"zoom4", pictureWhole},
                    {"zoom5", "puzzle5"_at >= 2}, {"zoom6", "puzzle6"_at >= 2}};
    design.hints = hints();
    tale(design);
    goal(design);
    design.largePuzzle = {.key = "puzzle4", .solved = 2, .next = "zoom4", .celebrates = {2},
                          .helpText = "helpTiles", .helpSound = "clicknew1",
                          .enteredKey = "puzzle41", .puzzle = puzzle<TurningPanes>()};
    // The box has been packed for the journey when the player comes back.
    design.playStarted = [](Level& level) {
        if (boxFound.holds(level)) level.bag().visiblefalse(Box);
    };
    return design;
}

} // namespace quellmoor::level_19

QUELLMOOR_LEVEL(quellmoor::level_19::design())
