#include "level_framework/face_board.h"
#include "levels/level_17/codes.h"
#include "levels/level_17/design_parts.h"

// The museum of the moor, at midnight under a full moon. Its greatest treasure, the oldest picture of
// the spring, is missing from its frame. A marble frog keeps it, and the secret, too.

namespace quellmoor::level_17 {

using namespace level;

namespace {

std::vector<Drop> drops() {
    return {
        {"zoom3", "a2", LoadedRemote, "puzzle3"_at < 2, "hit1", "puzzle3", 2},
        {"zoom5", "a2", StarKey, "puzzle5"_at < 2, "hit1", "puzzle5", 2},
        {"zoom6", "a2", DropKey, "puzzle6"_at < 2, "hit1", "puzzle6", 2},
        {"iner1", "a2", Battery, "ipuzzle1"_at < 2, "imc1", "ipuzzle1", 2},
    };
}

std::vector<UsedUp> usedUp() {
    return {
        {"ipuzzle1"_at >= 4, Remote},
        {"ipuzzle2"_at >= 4 && "ipuzzle2a"_at >= 1, Box},
        {"ipuzzle4"_at >= 2, Tab},
        {"puzzle5"_at >= 4, BoxCap},
        {"ipuzzle4"_at >= 3, Statue},
        {springFound, Chip},
    };
}

/// Eight ponds under the statue's plinth, joined by streams. A frog swims to the pond that is free.
std::unique_ptr<Puzzle> frogPonds(Level& level) {
    for (std::size_t i = 0; i < frogsAtHome.size(); ++i) // their rims tell who lives there
        level.views().part("w", int(i) + 1).gotoAndStop(frogsAtHome[i]);
    return std::make_unique<FaceBoard>(
        level, FaceBoardDesign{
                   .start = frogsAstray,
                   .goal = frogsAtHome,
                   .places = "i",
                   .neighbours = {{2, 3, 7}, {1, 3}, {1, 2, 4, 5, 6, 8}, {3, 5}, {3, 4, 7}, {7, 3},
                                  {1, 5, 8, 6}, {3, 7}},
                   .gap = nobody,
                   .bends = {{1, 7, "w9"}, {5, 7, "w12"}},
                   .slideTime = 700,
                   .glow = {.colour = "#ffffff", .blur = 10},
               });
}

void goal(Design& design) {
    design.objective = {.done = springFound, .closedFlag = "puzzlesolved5", .marksDone = false,
                        .sound = "objective"};
    design.milestones = {
        "puzzle1"_at >= 1,  // remote found
        "puzzle2"_at >= 1,  // battery found
        pictureSeen,
        "puzzle4"_at >= 2,  // box found
        "puzzle5"_at >= 5,  // star cabinet opened
        "puzzle6"_at >= 4,  // statue found
        "ipuzzle1"_at >= 4, // remote loaded
        "ipuzzle2"_at >= 4 && "ipuzzle2a"_at >= 1, // box emptied
        filmSeen,
        "ipuzzle4"_at >= 3, // camera found
        springFound,
        lidSeen,
    };
    design.step = 8.33;
    design.rating = schemeB;
}

} // namespace

Design design() {
    const Test always;
    Design design;
    design.number = 17;
    design.rooms = rooms();
    design.views = views();
    design.spots = {{"zoom1"}, {"zoom2"}, {"zoom3"},         {"zoom4"},
                    {"zoom5"}, {"zoom6"}, {"zoom7", always}, {"zoom8", always}};
    design.inspect = {{Remote, "iner1"}, {Box, "iner2"},    {Tab, "iner3"},
                      {Statue, "iner4"}, {Camera, "iner5"}, {BoxCap, "iner6"}};
    design.itemLooks = {{"ipuzzle1"_at >= 2, {{"remote", "2"}}}}; // lit as soon as it has its battery
    design.drops = drops();
    design.usedUp = usedUp();
    // The chip doesn't wait for the end of the film that its picture begins.
    design.afterTake = [](Level& level) { level.bag().inerwindowfun(); };
    design.hints = hints();
    design.laterHints = laterHints();
    design.resume = {{"puzzlesolved6"_at < 1, "zoom52"}};
    design.stories = {{.label = "zoom52", .art = "Stext_mc", .pages = {"story1", "story2"},
                       .flag = "puzzlesolved6", .next = "main1"}};
    design.largePuzzle = {.key = "puzzle6", .solved = 3, .next = "zoom6", .celebrates = {2},
                          .helpText = "helpFrogs", .puzzle = {frogPonds}};
    design.skipLevelSound = false;
    goal(design);
    return design;
}

} // namespace quellmoor::level_17

QUELLMOOR_LEVEL(quellmoor::level_17::design())
