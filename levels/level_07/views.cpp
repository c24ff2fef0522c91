/*
 * Describes level 7 as tables: the close-up views with their states, and the one room that mirrors
 * them. A state carries the test that ends it and the things it offers, and most offers move a
 * numbered progress key forward. The room reads the same keys, so its pictures follow what was
 * done from close by. Some steps come from the drops in level_07.cpp instead, which raise puzzle5,
 * puzzle7 and puzzle8 to 2.
 */
#include "level_framework/wheel_lock.h"
#include "levels/level_07/codes.h"
#include "levels/level_07/design_parts.h"

namespace quellmoor::level_07 {

using namespace level;

namespace {

/// The plants that keep the doors, and what stands behind these.
std::vector<View> doors() {
    // The lock's answer and the clue picture in iner1 are both made from blossomsInPots, so a
    // change to that constant reaches both. UnknownBlossoms is tied to ipuzzle1, which is 0 until
    // the tab has been opened.
    const Run blossoms = openLock({.answer = {blossomsInPots.begin(), blossomsInPots.end()},
                                   .solved = {"puzzle11", 1},
                                   .clue = {"ipuzzle1"_at >= 1, UnknownBlossoms},
                                   .wheels = "front.a",
                                   .buttons = "front.n",
                                   .openButton = "front.lock1"});
    // A state's test has to match the value its own offer writes, or the view would not move on.
    // With puzzle1 at 1, a1 is done and a2 is showing; pulling makes it 2, and a3 then records 3.
    // In zoom5, a2 offers nothing that raises puzzle5: dropping the access card there does.
    return {
        {"zoom1", "zm1_mc", "mc1", {
            {"a1", "puzzle1"_at >= 1, {Open{"puzzle1", "clicknew1"}}},
            {"a2", "puzzle1"_at >= 2, {Open{"puzzle1", "pull"}}},
            {"a3", {}, {Seen{"puzzle1", 3}, Lead{"main1"}}},
        }},
        {"zoom2", "zm2_mc", "mc2", {
            {"a1", pitcherPulled, {Seen{"puzzle2", 1}, Say{NoHandle}}},
            {"a2", {}, {Take{"obj1", AccessCard, "puzzle10", 1}, Take{"obj2", Tab, "puzzle2a", 1}}},
        }},
        {"zoom3", "zm3_mc", "mc3", {
            {"a1", "puzzle3"_at >= 1, {Open{"puzzle3", "yawn"}}},
            {"a2", "puzzle3"_at >= 2, {Open{"puzzle3", "chomp"}}},
            {"a3", {}, {Seen{"puzzle3", 3}, Lead{"main1"}}},
        }},
        {"zoom4", "zm4_mc", "mc4", {
            {"a1", trapPressed, {Seen{"puzzle4", 1}, Say{NoHandle}}},
            {"a2", caseOpen, {Seen{"puzzle4", 2}, Cover{"front.screen", photoSeen, UnknownBlossoms},
                              blossoms}},
            {"a3", {}, {Take{"obj3", Chip, "puzzle4", 3}}},
        }, {{"s1", "slide"}}},
        {"zoom5", "zm5_mc", "mc5", {
            {"a1", "puzzle5"_at >= 1, {Open{"puzzle5", "objmove"}}},
            {"a2", "puzzle5"_at >= 2, {Say{.message = CardMissing, .when = !chipFound,
                                           .onArrival = false}}},
            {"a3", "puzzle5"_at >= 3, {Open{"puzzle5", "clicknew1"}}},
            {"a4", {}, {Seen{"puzzle5", 4}, Lead{"main1"}}},
        }},
        {"zoom6", "zm6_mc", "mc6", {
            {"a1", butterwortPaid, {Seen{"puzzle6", 1}, Say{NoHandle}}},
            {"a2", {}, {Take{"obj4", Wire, "puzzle12", 1}}},
        }},
        {"iner1", "zmInv_1", "imc1", {
            {"a1", "ipuzzle1"_at >= 1, {Open{"ipuzzle1", "clicknew1"}}},
            {"a2", {}, {Seen{"ipuzzle1", 2}, Clue{"c", blossomsInPots}}},
        }},
    };
}

/// Its brain and its heart mended, the machine only wants its wheel turned.
std::vector<View> rainMachine() {
    // The a2 states offer nothing, because the dropped chip or wire raises the key to 2. Arriving
    // at a3 makes it 3, the value the milestones in level_07.cpp wait for, and leads on from zoom7
    // to zoom8 to zoom9.
    return {
        {"zoom7", "zm7_mc", "mc7", {
            {"a1", "puzzle7"_at >= 1, {Open{"puzzle7", "cupboard"}}},
            {"a2", "puzzle7"_at >= 2},
            {"a3", {}, {Seen{"puzzle7", 3}, Lead{"zoom8"}}},
        }},
        {"zoom8", "zm8_mc", "mc8", {
            {"a1", "puzzle8"_at >= 1, {Open{"puzzle8", "cupboard"}}},
            {"a2", "puzzle8"_at >= 2},
            {"a3", {}, {Seen{"puzzle8", 3}, Lead{"zoom9"}}},
        }},
        {"zoom9", "zm9_mc", "mc9", {
            {.label = "a1", .done = "puzzle9"_at >= 1, .offers = {Open{"puzzle9", "screw"}},
             .finale = true},
            {"a2", {}, {Seen{"puzzle9", 2}, Say{HeadTurns}}},
        }, {{"rain", "rain"}, {"seed", "seed"}}},
    };
}

} // namespace

// Rows for one key run from low values to high, since a value of 2 meets the >= 1 row as well and
// the later picture has to win. The hatch and the cover have an upper bound instead: they stand
// open just while the value is 1, until the missing part is dropped in.
std::vector<Room> rooms() {
    return {{.label = "main1", .art = "MainBg1_mc", .looks = {
        {"puzzle1"_at >= 1, {{"mc1", "a2"}}},
        {"puzzle1"_at >= 2, {{"mc1", "a3"}}},
        {pitcherPulled, {}, {"zoom1"}},
        {cardFound, {}, {"mcc.obj1"}},
        {tabFound, {}, {"mcc.obj2"}},
        {cardFound && tabFound, {}, {"zoom2"}},
        {"puzzle3"_at >= 1, {{"mc3", "a2"}}},
        {"puzzle3"_at >= 2, {{"mc3", "a3"}}},
        {trapPressed, {}, {"zoom3"}},
        {chipFound, {}, {"mcc1.obj3", "zoom4"}},
        {"puzzle5"_at >= 1, {{"mc5.plant", "a2"}}},
        {"puzzle5"_at >= 2, {{"mc5.plant", "a3"}}},
        {"puzzle5"_at >= 3, {{"mc5", "a4"}}},
        {butterwortPaid, {}, {"zoom5"}},
        {wireFound, {}, {"mcc2.obj4", "zoom6"}},
        {"puzzle7"_at >= 1 && "puzzle7"_at < 2, {{"machine.hatch", "open"}}},
        {"puzzle8"_at >= 1 && "puzzle8"_at < 2, {{"machine.cover", "open"}}},
        {seedAwake, {{"bloom", "awake"}}},
    }, .films = {
        // Each door opens before the player's eyes. The last row shows the case behind the second.
        {.clip = "mcc", .when = pitcherPulled, .key = "puzzle7a", .sound = "doorsound",
         .delay = 300},
        {.clip = "mcc1", .when = trapPressed, .key = "puzzle8a", .sound = "doorsound",
         .delay = 300},
        {.clip = "mcc2", .when = butterwortPaid, .key = "puzzle9a", .sound = "doorsound",
         .delay = 300},
        {.clip = "mcc1", .when = caseOpen, .key = "puzzle8a", .to = "a3"},
    }, .chances = {{seedAwake, {Lead{"zoom55"}}}}}};
}

// The labels in these tables are used by name elsewhere: level_07.cpp sends the tab to iner1 and
// its drops to zoom5, zoom7 and zoom8.
std::vector<View> views() { return joined({doors(), rainMachine()}); }

} // namespace quellmoor::level_07
