/*
 * Puts the level together: the room, the views, what can be dropped where, when items leave the
 * bag, the hints and the frame of stories around it. Nearly all of it is data tied together by
 * names of progress counters. A take, a lock or a drop raises a counter, and the tests here and in
 * the other tables read it, so changing a final value means changing its readers too.
 */
#include "levels/level_02/level_02.h"

#include "level_framework/level.h"

namespace quellmoor::level_02 {

using namespace level;

namespace {

// The access card has two entries for zoom6. In a3 it raises puzzle6 to 3, while in a2, where the
// keypad is still unsolved, it only brings the message.
std::vector<Drop> drops() {
    return {
        {.view = "zoom2", .state = "a1", .item = key, .when = "puzzle2"_at < 1,
         .target = "mc2", .key = "puzzle2", .value = 1, .sound = "boxopen"},
        {.view = "zoom6", .state = "a3", .item = accessCard, .when = "puzzle6"_at < 3,
         .target = "mc6", .key = "puzzle6", .value = 3, .sound = "boxopen"},
        {.view = "zoom6", .state = "a2", .item = accessCard, .target = "slot",
         .message = keypadFirst},
        {.view = "iner3", .state = "a1", .item = robotArm, .when = "ipuzzle3"_at < 1,
         .target = "imc3", .key = "ipuzzle3", .value = 1},
    };
}

} // namespace

Design design() {
    Design design{.number = 2};
    design.rooms = {room()};
    design.views = joined({closeUps(), windows()});

    design.inspect = {{penStand, "iner1"}, {robot, "iner2"}, {box, "iner3"},
                      {bag, "iner4"},      {book, "iner5"},  {tablet, "iner6"}};
    design.drops = drops();
    // An item leaves the bag once nothing more depends on it. The book stays longer than its own
    // puzzle, until the console's code is entered, because its page shows the digits.
    design.usedUp = {{"ipuzzle1"_at >= 2, penStand},
                     {"ipuzzle2"_at >= 2, robot},
                     {"ipuzzle3"_at >= 2, box},
                     {"ipuzzle4"_at >= 4, bag},
                     {"puzzle4"_at >= 4, book}};

    design.spots = spots();
    design.hints = hints();
    design.laterHints = laterHints();

    design.savedLabelFirst = true;
    design.resume = {{"puzzle13"_at < 1, "zoom50"}};
    design.stories = {
        {.label = "zoom50", .art = "starttext_mc", .pages = {"start"}, .flag = "puzzle13",
         .next = "main1", .resumes = true},
        {.label = "zoom51", .art = "endtext_mc", .pages = {"end"}, .flag = "puzzle13",
         .next = "zoom55", .resumes = true},
    };
    // The tablet's last state sets puzzlesolved9.
    design.objective = {.done = "puzzlesolved9"_at >= 1, .closedFlag = "puzzle12", .next = "zoom51",
                        .marksDone = false};
    // Each threshold is the last value its counter reaches in this level; a new stage at the end
    // of a puzzle has to raise it here as well.
    design.milestones = {"puzzle1"_at >= 1,  "puzzle2"_at >= 2,  "puzzle3"_at >= 1,
                         "puzzle4"_at >= 8,  "puzzle5"_at >= 3,  "puzzle6"_at >= 4,
                         "puzzle7"_at >= 1,  "ipuzzle1"_at >= 2, "ipuzzle2"_at >= 2,
                         "ipuzzle3"_at >= 2, "ipuzzle4"_at >= 4, "ipuzzle5"_at >= 2};
    design.step = 8;
    design.rating = schemeB;
    // The skip carries the same value, 2, that the solved star lock writes, and is offered only
    // once the chart has been seen.
    design.skips = {{.id = 4, .view = "zoom5", .state = "a2", .key = "puzzle5", .solved = 2,
                     .offered = "puzzle7"_at >= 1}};
    return design;
}

} // namespace quellmoor::level_02

QUELLMOOR_LEVEL(quellmoor::level_02::design())
