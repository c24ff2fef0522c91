#include "levels/level_11/design_parts.h"

// A travelling theatre, stuck in the reeds on an evening full of lanterns. Behind its curtain the way
// goes on, and the two wooden hands that the puppeteer left behind know how to open it.

namespace quellmoor::level_11 {

using namespace level;

namespace {

void story(Design& design) {
    design.resume = {{"puzzlesolved3"_at < 1, "zoom51"}, {"puzzlesolved1"_at < 1, "zoom52"}};
    design.stories = {
        {.label = "zoom51", .art = "cut_mc", .pages = {"intro1"}, .flag = "puzzlesolved3",
         .next = "zoom52", .skips = false},
        {.label = "zoom52", .art = "Stext_mc", .pages = {"story1", "story2"},
         .flag = "puzzlesolved1", .next = "main1"},
    };
}

void goal(Design& design) {
    // The hands are only half the way: the end comes when the curtain opens.
    design.objective = {.done = handsFound, .closedFlag = "puzzle45a", .next = "",
                        .marksDone = false, .sound = "objective"};
    design.milestones = {
        playbillSeen,
        boxFound,
        "puzzle3"_at >= 1, // red hand found
        "puzzle4"_at >= 1, // book found
        "puzzle5"_at >= 3, // blue hand found
        deskSolved,
        chipFound,
        "ipuzzle2"_at >= 5, // the whole shadow play seen
        bookRead,
        blueSignsSeen,
    };
    design.finished = deskSolved;
    design.step = 10;
    design.rating = schemeB;
}

} // namespace

Design design() {
    Design design{.number = 11};
    design.rooms = {room()};
    design.views = views();
    design.inspect = {{Box, "iner1"}, {RedHand, "iner2"}, {Book, "iner3"}, {BlueHand, "iner4"}};
    design.itemLooks = {{"ipuzzle2"_at >= 1, {{"medallion", "2"}}}}; // in the red hand
    design.drops = {{"iner2", "a1", Chip, "ipuzzle2"_at < 1, "imc2", "ipuzzle2", 1}};
    design.usedUp = {{chipFound, Box},
                     {"puzzle5"_at >= 2, Book},
                     {"puzzle6"_at >= 2, RedHand},
                     {deskSolved, BlueHand}};
    design.spots = {{"zoom3"}, {"zoom4"}, {"zoom1", playbillSeen}, {"zoom2"}, {"zoom5"}, {"zoom6"}};
    design.hints = hints();
    design.laterHints = laterHints();
    design.messageSound = true;
    story(design);
    goal(design);
    return design;
}

} // namespace quellmoor::level_11

QUELLMOOR_LEVEL(quellmoor::level_11::design())
