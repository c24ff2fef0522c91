#include "levels/level_03/design_parts.h"

// A barn at the edge of the soft ground, on a bright morning. Tilda could carry the player across,
// if her leg, her hip and her wheel were where they belong. A handbook tells where, but has to be
// mended first, and the peat cutters locked away what they were fond of.

namespace quellmoor::level_03 {

using namespace level;

namespace {

void story(Design& design) {
    design.resume = {{"puzzlesolved1"_at < 1, "zoom52"}};
    design.stories = {
        {.label = "zoom52", .art = "Stext_mc", .pages = {"start"}, .flag = "puzzlesolved1",
         .next = "main1"},
        {.label = "zoom53", .art = "Etext_mc", .pages = {"end"}, .flag = "puzzlesolved2",
         .next = "cong", .delay = 50, .plays = true},
    };
}

void goal(Design& design) {
    design.objective = {.done = tildaWhole, .closedFlag = "puzzlesolved5", .next = "zoom53",
                        .opensAfter = 900, .marksDone = false};
    design.milestones = {
        "puzzle1"_at >= 1,                       // screwdriver found
        "puzzle2"_at >= 1,                       // tape found
        "puzzle3"_at >= 2 && "puzzle3a"_at >= 1, // drawer empty
        "puzzle4"_at >= 1,                       // birch box found
        "puzzle5"_at >= 2,                       // tin found
        "puzzle6"_at >= 1,                       // animals seen
        "puzzle7"_at >= 1,                       // spanner found
        "puzzle8"_at >= 3,                       // pump works
        "puzzle9"_at >= 2,                       // wheel found
        "puzzle10"_at >= 1,                      // leg fitted
        "puzzle11"_at >= 1,                      // hip fitted
        "puzzle12"_at >= 2,                      // wheel fitted
    };
    design.step = 8.35;
    design.rating = schemeB;
}

} // namespace

Design design() {
    Design design{.number = 3, .startItem = Notepad};
    design.rooms = {barn()};
    design.views = views();
    design.spots = {{"zoom1"},  {"zoom2"},  {"zoom3"}, {"zoom4"},
                    {"zoom5"},  {"zoom6", "puzzle6"_at >= 1}, {"zoom7"}, {"zoom8"},
                    {"zoom9"},  {"zoom10"}, {"zoom11"}, {"zoom12"}};
    design.inspect = inspect();
    design.drops = drops();
    design.usedUp = usedUp();
    design.hints = hints();
    design.laterHints = laterHints();
    story(design);
    goal(design);
    return design;
}

} // namespace quellmoor::level_03

QUELLMOOR_LEVEL(quellmoor::level_03::design())
