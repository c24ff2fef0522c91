/*
 * Describes the room and its close views as data: which art they show, which progress value ends
 * each state and what the player can take, open or read there. The counter `puzzle4` runs through
 * all of Otto's repair, so the room's looks and the states of zoom4 must agree on its values. The
 * screen and the scroll draw on the same table of pairs. Code runs only on entering the room and
 * for the matching puzzle.
 */
#include "levels/level_01/codes.h"
#include "levels/level_01/design_parts.h"
#include "levels/level_01/match_puzzle.h"

namespace quellmoor::level_01 {

using namespace level;

namespace {

constexpr double wakingTime = 1800; // Otto is seen awake before he turns to the door

/// A room that is shown once the door stands open leads on to the end.
void leaveWhenDone(Level& level) {
    if (level.progress().number("puzzle5") < 1) return;
    // Tested before the counter is raised, so the sound plays only the first time; the other way
    // round it would never be heard.
    if (level.progress().number("puzzle45") < 2) level.playsound("Objective_snd");
    level.progress().raise("puzzle45", 2);
    level.show("zoom55");
}

} // namespace

std::vector<Room> rooms() {
    // Several looks hold at once. With `puzzle4` at 3 the rows from 1, 2 and 3 all fit and name a2
    // and then a3 for mc4, so the furthest state has to stand last.
    return {{
        .label = "main1",
        .art = "MainBg1_mc",
        .looks =
            {
                {"puzzle1"_at >= 1, {}, {"obj1", "zoom1"}},
                {"puzzle2"_at >= 1, {}, {"obj2", "zoom2"}},
                {"puzzle3"_at >= 1, {}, {"obj3", "zoom3"}},
                {"puzzle4"_at >= 1, {{"mc4", "a2"}}},
                {"puzzle4"_at >= 2, {}, {"mc4.obj4"}},
                {"puzzle4"_at >= 3, {{"mc4", "a3"}}},
                {"puzzle4"_at >= 4, {{"mc4", "a4"}}},
                {"puzzle4"_at >= 5, {{"mc4", "a5"}}},
                {"puzzle4"_at >= 6, {{"mc4.awake", "2"}, {"mc5", "a2"}}, {"zoom4"}},
            },
        .chances = {{"puzzle4"_at < 6, {Say{.message = 1, .clip = "mc5", .onArrival = false}}}},
        .entered = leaveWhenDone,
    }};
}

std::vector<View> views() {
    const std::vector<FrameSound> screwsAndLid{
        {"8", "screw"}, {"24", "screw"}, {"40", "screw"}, {"56", "screw"}, {"72", "wood"}};
    // A state's test tells when it is over, so the values climb by one along zoom4: with `puzzle4`
    // at 3, a1 to a3 are done and a4 is the current one. Taking the fuse raises the counter
    // itself, to 2, and the matching puzzle sets 4. The cover in a4 lifts on the same condition
    // under which `matchPuzzle` returns a puzzle, `ipuzzle3` at 1 or more; change both together.
    // Opening the case or the scroll only ends its first state, and the contents belong to the
    // second.
    return {
        {"zoom1", "zm1_mc", "", {{"", {}, {Take{"obj1", BriefCase, "puzzle1", 1}}}}},
        {"zoom2", "zm2_mc", "", {{"", {}, {Take{"obj2", Box, "puzzle2", 1}}}}},
        {"zoom3", "zm3_mc", "", {{"", {}, {Take{"obj3", Cable, "puzzle3", 1}}}}},

        // Otto's chest
        {"zoom4", "zm4_mc", "mc4",
         {
             {"a1", "puzzle4"_at >= 1, {}}, // a hand is missing
             {"a2", "puzzle4"_at >= 2, {Take{"obj4", Fuse, "puzzle4", 2}}},
             {"a3", "puzzle4"_at >= 3, {}}, // a cable is missing
             {"a4", "puzzle4"_at >= 4, {Cover{"t2", "ipuzzle3"_at >= 1, 6}, Run{matchPuzzle}}},
             {"a5", "puzzle4"_at >= 5, {}}, // the fuse is missing
             {"a6", "puzzle4"_at >= 6, {}}, // he asks for the card
             {"a7", {}, {Lead{"zoom5", wakingTime}}},
         }},
        {"zoom5", "zm5_mc", "mc5",
         {
             {.label = "a1", .done = "puzzle5"_at >= 1,
              .offers = {Unfold{"puzzle5", "puzzle4"_at >= 6}}, .finale = true},
             {"a2"},
         },
         {{"2", "door"}}},

        {"iner1", "zmInv_1", "imc1",
         {
             {"a1", "ipuzzle1"_at >= 1, {Open{"ipuzzle1", "box"}}},
             {"a2", {}, {Take{"obj5", Screwdriver, "puzzle7", 1},
                      Take{"obj6", RobotHand, "puzzle8", 1}}},
         }},
        {"iner2", "zmInv_2", "imc2",
         {
             {"a1", "ipuzzle2"_at >= 1, {}}, // screwed up
             {"a2", {}, {Take{"iobj2", Scroll, "ipuzzle2", 2}}},
         },
         screwsAndLid},
        {"iner3", "zmInv_3", "imc3",
         {
             {"a1", "ipuzzle3"_at >= 1, {Open{"ipuzzle3", "scroll"}}},
             {"a2", {},
              {Clue{"light", signs(&Pair::light)}, Clue{"creature", signs(&Pair::creature)}}},
         }},
    };
}

} // namespace quellmoor::level_01
