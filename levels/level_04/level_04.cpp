#include "levels/level_04/design_parts.h"

#include "level_framework/level.h"
#include "levels/level_04/codes.h"

// An attic under a slanting roof, late in the afternoon. The map maker is out for a walk. One sheet
// of her great map is missing, and Quill, her pocket robot, could draw it again if he had his pen.

namespace quellmoor::level_04 {

using namespace level;

namespace {

/// Milliseconds in which the finished map is seen.
constexpr double admire = 900;

const Test emptyHanded = "ipuzzle4"_at >= 3 && "ipuzzle4a"_at >= 1; // Quill has given all he kept
const Test notebookRead = "ipuzzle5"_at >= 1;
const Test sheetHangs = "puzzle8"_at >= 2;

/// The machine has done its work: nothing leads to it during the visit that sees the sheet rise.
void restWhileTheSheetRises(Level& level) {
    if (sheetHangs.holds(level) && level.progress().number("puzzlesolved3") < 1)
        level.views().part("zoom8").setVisible(false);
}

Room attic() {
    return {.label = "main1",
            .art = "MainBg1_mc",
            .looks = {
                {"puzzle1"_at >= 1, {}, {"obj1", "zoom1"}},
                {"puzzle2"_at >= 1, {}, {"obj2", "zoom2"}},
                {"puzzle3"_at >= 1, {{"mc3", "a2"}}},
                {"puzzle3"_at >= 2, {}, {"mc3.obj3", "zoom3"}},
                {"puzzle4"_at >= 1, {{"mc4.board", "a2"}}},
                {"puzzle4"_at >= 2, {{"mc4", "a2"}, {"mc4.board", "a3"}}},
                {"puzzle4"_at >= 3, {}, {"mc4.board.obj4", "zoom4"}},
                {windsSeen, {{"mc5", "a2"}}},
                {"puzzle6"_at >= 1, {{"mc6.case", "a2"}}},
                {"puzzle6"_at >= 2, {{"mc6", "a2"}, {"mc6.case", "a3"}}, {"zoom5"}},
                {"puzzle6"_at >= 3, {}, {"mc6.case.obj6", "zoom6"}},
                {"puzzle7"_at >= 1, {{"mc7", "a2"}}},
                {"puzzle7"_at >= 2, {}, {"mc7.obj7", "zoom7"}},
                {"puzzle8"_at >= 1, {{"mc8.lid", "2"}}},
                // Quill waits at the map, and thinks of the notebook when only that is missing.
                {!emptyHanded, {}, {"drawing"}},
                {!(emptyHanded && sheetHangs) || notebookRead, {}, {"wish"}},
            },
            .films = {
                {.clip = "mc8", .when = sheetHangs, .key = "puzzlesolved3", .sound = "blind"},
                {.clip = "drawing", .when = sheetHangs && notebookRead, .key = "puzzlesolved4",
                 .sound = "drawing", .leadsTo = "zoom52", .pause = admire},
            },
            .chances = {
                {"puzzle4"_at >= 1 && "puzzle4"_at < 2, {Clue{"mc4.board.q", scattered()}}},
                {windsSeen, {Clue{"mc5.txt.c", winds}}},
                {"puzzle6"_at >= 2, {Clue{"mc6.case.a", winds}}},
            },
            .entered = restWhileTheSheetRises};
}

std::vector<Drop> drops() {
    return {
        {"zoom5", "a1", Meter, !windsSeen, "mc5", "puzzle5", 1},
        {"zoom8", "a2", MachineButton, !sheetHangs, "t", "puzzle8", 2},
        {"iner4", "a2", Pen, "ipuzzle4"_at < 2, "imc4", "ipuzzle4", 2},
        // The meter wants both, in either order.
        {.view = "iner1", .state = "a2", .item = Wire, .when = "ipuzzle10"_at < 1, .target = "imc1",
         .key = "ipuzzle10", .value = 1, .stays = true, .aim = "aimWire"},
        {.view = "iner1", .state = "a2", .item = MeterButton, .when = "ipuzzle11"_at < 1,
         .target = "imc1", .key = "ipuzzle11", .value = 1, .stays = true, .aim = "aimButton"},
    };
}

void goal(Design& design) {
    design.objective = {.done = "ipuzzle4a"_at >= 1, .closedFlag = "puzzlesolved5", .next = "main1",
                        .marksDone = false};
    design.milestones = {
        "puzzle1"_at >= 1,  // wire found
        "puzzle2"_at >= 1,  // broken meter found
        "puzzle3"_at >= 2,  // tablet found
        "puzzle4"_at >= 3,  // button behind the landmarks found
        windsSeen,
        "puzzle6"_at >= 3,  // capped pen found
        "puzzle7"_at >= 2,  // Quill found
        sheetHangs,
        "ipuzzle1"_at >= 3, // meter repaired
        landmarksSeen,
        "ipuzzle3"_at >= 2, // Quill's pen found
        emptyHanded,
        notebookRead,
    };
    design.step = 7.69;
    design.finished = notebookRead && sheetHangs;
    design.rating = schemeB;
}

} // namespace

Design design() {
    Design design{.number = 4};
    design.rooms = {attic()};
    design.views = views();

    design.inspect = {{BrokenMeter, "iner1"}, {Tablet, "iner2"}, {CappedPen, "iner3"},
                      {Quill, "iner4"},       {Notebook, "iner5"}};
    design.itemLooks = {{"ipuzzle1"_at >= 3, {{"meter", "2"}}},
                        {"ipuzzle4"_at >= 1, {{"eyes", "2"}}},
                        {"ipuzzle4"_at >= 2, {{"pen", "2"}}}};
    design.drops = drops();
    design.usedUp = {{"puzzle4"_at >= 2, Tablet},
                     {"ipuzzle1"_at >= 4, BrokenMeter},
                     {"ipuzzle3"_at >= 2, CappedPen},
                     {emptyHanded, Quill}};

    // The machine is hinted at only once its button is found.
    design.spots = {{"zoom1"}, {"zoom2"}, {"zoom3"}, {"zoom4"},
                    {"zoom5"}, {"zoom6"}, {"zoom7"}, {"zoom8", Test()}};
    design.hints = hints();
    design.laterHints = laterHints();

    design.stories = {{.label = "zoom52", .art = "Stext_mc", .pages = {"end1"},
                       .flag = "puzzlesolved6", .next = "zoom55", .skips = false}};
    goal(design);
    design.skips = {{.id = 4, .view = "zoom4", .state = "a2", .key = "puzzle4", .solved = 2,
                     .offered = landmarksSeen}};
    design.skipLevelSound = false;
    return design;
}

} // namespace quellmoor::level_04

QUELLMOOR_LEVEL(quellmoor::level_04::design())
