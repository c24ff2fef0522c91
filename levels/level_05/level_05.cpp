/*
 * Puts the whole design of the level together and hands it to QUELLMOOR_LEVEL. The tables work on
 * one another through numbered flags: a drop, a take or a solved puzzle raises one, and tests on
 * it change the room's pictures, end a state of a close-up, use up items and count milestones.
 * Waking the arm starts the film that opens the way to the plug, and putting the plug in place
 * meets the objective.
 */
#include "levels/level_05/design_parts.h"

#include "level_framework/level.h"
#include "levels/level_05/codes.h"

// The lock keeper's house, an hour before sunrise. The keeper has gone upstream to look for the
// water. The otter knows more about it: he sleeps on the plug.

namespace quellmoor::level_05 {

using namespace level;

namespace {

// puzzle7a and puzzle10a are the keys of the two films in house(), so these tests turn true later
// than armAwake and plugged, which start the films.
const Test hatchOpen = "puzzle7a"_at >= 1, sluiceOpen = "puzzle10a"_at >= 1;

// Rows for one clip go from the lowest value to the highest, because they hold together: at
// puzzle2 = 2 both the a2 and the a3 row of mc2 apply, and a3 is wanted. In the same way the row
// with "out" has to follow the a5 row. zoom9 is gone before the hatch opens and again after the
// plug is taken. The two messages on door5.chain have tests that exclude each other.
Room house() {
    return {.label = "main1",
            .art = "MainBg1_mc",
            .looks = {
                {"puzzle1"_at >= 1, {}, {"obj1", "zoom1"}},
                {"puzzle2"_at >= 1, {{"mc2", "a2"}}},
                {"puzzle2"_at >= 2, {{"mc2", "a3"}}},
                {"puzzle2"_at >= 3, {}, {"mc2.obj2"}},
                {"puzzle2a"_at >= 1, {}, {"mc2.obj3"}},
                {"puzzle2"_at >= 3 && "puzzle2a"_at >= 1, {}, {"zoom2"}},
                {"puzzle3"_at >= 1, {{"mc3", "a2"}}},
                {"puzzle3"_at >= 2, {}, {"mc3.obj4", "zoom3"}},
                {"puzzle4"_at >= 1, {{"mc4", "a2"}}},
                {"puzzle4"_at >= 2, {}, {"mc4.obj5", "zoom4"}},
                {"puzzle5"_at >= 1, {}, {"obj6", "zoom5"}},
                {"puzzle6"_at >= 1, {{"mc6", "a2"}}},
                {"puzzle6"_at >= 2, {{"mc6", "a3"}}, {"mc6.reset_mc6"}},
                {"puzzle6"_at >= 3, {{"mc6", "a4"}}},
                {"puzzle3a"_at >= 1, {}, {"mc6.obj8", "zoom6"}},
                {"puzzle7"_at >= 1, {{"mc7", "a2"}}},
                {"puzzle7"_at >= 2, {{"mc7", "a3"}}},
                {"puzzle7"_at >= 3, {{"mc7", "a4"}}},
                {armAwake, {{"mc7", "a5"}}, {"zoom7"}},
                {!hatchOpen || "puzzle9"_at >= 1, {}, {"zoom9"}},
                {"puzzle9"_at >= 1, {{"otter", "2"}}, {"obj12"}},
                // While the arm is at work it belongs to the film, from its first step on.
                {armAwake && !hatchOpen, {{"mc7", "out"}, {"ss", "2"}}},
                {plugged && !sluiceOpen, {{"door5", "2"}}},
                {plugged, {}, {"mc7", "otter"}},
            },
            .films = {
                {.clip = "ss", .when = armAwake, .key = "puzzle7a", .sound = "slide"},
                {.clip = "door5", .when = plugged, .key = "puzzle10a", .sound = "dooropen"},
            },
            .chances = {
                {"puzzle6"_at >= 2 && "puzzle6"_at < 3, {Clue{"mc6.q", scattered()}}},
                {"puzzle7"_at >= 1 && "puzzle7"_at < 2, {Clue{"mc7.a", flagsAtFirst()}}},
                {!armAwake, {Say{.message = TooHeavy, .clip = "ss", .onArrival = false},
                             Say{.message = TooHeavy, .clip = "door5.chain", .onArrival = false}}},
                {armAwake && !plugged,
                 {Say{.message = WouldRunOut, .clip = "door5.chain", .onArrival = false}}},
            }};
}

// Where a drop has a test, it is the opposite of the one that ends its state in views.cpp: Crank
// writes puzzle2 = 1, and zoom2 leaves a1 at 1. The Eye on a3 has no key to write, so it brings up
// HandFirst and the arm stays as it is.
std::vector<Drop> drops() {
    return {
        {"zoom2", "a1", Crank, "puzzle2"_at < 1, "mc2", "puzzle2", 1},
        {"zoom4", "a1", Spanner, "puzzle4"_at < 1, "mc4", "puzzle4", 1},
        {"zoom7", "a3", Hand, "puzzle7"_at < 3, "mc7", "puzzle7", 3},
        {.view = "zoom7", .state = "a3", .item = Eye, .target = "mc7", .message = HandFirst},
        {"zoom7", "a4", Eye, !armAwake, "mc7", "puzzle7", 4},
        {"zoom10", "a1", Plug, !plugged, "mc10", "puzzle10", 1},
        {"iner4", "a1", Controller, "ipuzzle4"_at < 1, "imc4", "ipuzzle4", 1},
    };
}

void goal(Design& design) {
    design.objective = {
        .done = plugged, .closedFlag = "puzzle12", .opensAfter = 200, .marksDone = false};
    // Ten entries, which with the step of 10 below come to 100; adding or removing one changes
    // that sum.
    design.milestones = {
        "puzzle1"_at >= 1,                       // crank found
        "puzzle2"_at >= 3 && "puzzle2a"_at >= 1, // basket emptied
        "puzzle3"_at >= 2,                       // spanner found
        "puzzle4"_at >= 2,                       // controller found
        "puzzle5"_at >= 1,                       // paper found
        "puzzle3a"_at >= 1,                      // box behind the map found
        armAwake,
        flagsSeen,
        "puzzle9"_at >= 1, // plug found
        plugged,
    };
    design.step = 10;
    design.rating = schemeB;
}

} // namespace

Design design() {
    Design design{.number = 5};
    design.rooms = {house()};
    design.views = views();

    design.inspect = {{Logbook, "iner1"}, {Paper, "iner2"}, {Box, "iner3"}, {LimpHand, "iner4"}};
    design.itemLooks = {{"ipuzzle4"_at >= 1, {{"palm", "2"}}}};
    design.drops = drops();
    // An item goes when its last use is over: the Logbook at puzzle7 = 2, the value the flag lock
    // writes, the Box at ipuzzle3 = 2, when the limp hand is out of it.
    design.usedUp = {{"puzzle7"_at >= 2, Logbook},
                     {"puzzle6"_at >= 3, Paper},
                     {"ipuzzle3"_at >= 2, Box},
                     {"ipuzzle4"_at >= 2, LimpHand}};

    design.spots = {{"zoom1"}, {"zoom5"}, {"zoom3"}, {"zoom4"}, {"zoom2"},
                    {"zoom6"}, {"zoom7"}, {"zoom9"}, {"zoom10"}};
    design.hints = hints();

    goal(design);
    // Skipping writes the same puzzle6 = 3 as the solved map, so the room, the close-up and the
    // using up of the Paper follow as they do after solving.
    design.skips = {{.id = 4, .view = "zoom6", .state = "a3", .key = "puzzle6", .solved = 3,
                     .offered = harboursSeen, .sound = "slide"}};
    return design;
}

} // namespace quellmoor::level_05

QUELLMOOR_LEVEL(quellmoor::level_05::design())
