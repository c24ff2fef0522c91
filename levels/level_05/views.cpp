/*
 * Describes the close-ups of the house and the windows of the four items that can be looked into.
 * A view is a row of states, and a state is left when its test holds; the parts inside it, or a
 * drop in level_05.cpp, write the flag which that test reads. Puzzles and clues both draw on
 * codes.h, so a change of an answer belongs there.
 */
#include "level_framework/face_board.h"
#include "level_framework/wheel_lock.h"
#include "levels/level_05/codes.h"
#include "levels/level_05/design_parts.h"

namespace quellmoor::level_05 {

using namespace level;

namespace {

/// Milliseconds in which a solved puzzle is seen.
constexpr int admire = 600;

/// The map of the canals: pictures drift into the open water beside them until five boats are home.
Run canalMap() {
    // The 0 in the clue is none of the Messages, which start at 1: zoom6 has a Say of its own for
    // NoClueYet.
    FaceBoardDesign map{.solved = {"puzzle6", 3, "slide", "", admire},
                        .clue = {harboursSeen, 0, true},
                        .gap = OpenWater,
                        .resetButton = "reset_mc6",
                        .click = "clicknew1"};
    map.start = scattered();
    // Goal and neighbours are pushed in the same round, so that both lists keep the order of the
    // harbours. A Dot is no boat's home: its goal becomes 0, which asks for no particular picture.
    for (const Harbour& harbour : harbours) {
        map.goal.push_back(harbour.home == Dot ? 0 : harbour.home);
        map.neighbours.push_back(harbour.canals);
    }
    return faceBoard(map);
}

// flagsAtFirst() also fills the clip "a" in the room and in zoom7, so the lock starts with the
// flags that were seen from outside.
Run flagLock() {
    return openLock({.answer = {flags.begin(), flags.end()},
                     .solved = {"puzzle7", 2, "slide"},
                     .clue = {flagsSeen, 0, true},
                     .turning = Turning::Chosen,
                     .buttons = "m",
                     .start = flagsAtFirst(),
                     .everyFrame = true,
                     .pauses = false,
                     .glow = {.colour = "#00ff00", .blur = 4, .inner = true}});
}

// States without parts, such as a1 of zoom2 or a3 of zoom7, wait for an item to be dropped. The
// two things in zoom2 have a flag each and can be taken in either order. The last states of zoom7
// and zoom10 lead to main1, because the films that armAwake and plugged start belong to that room.
std::vector<View> closeUps() {
    return {
        {"zoom1", "zm1_mc", "", {{"", {}, {Take{"obj1", Crank, "puzzle1", 1}}}}},
        {"zoom2", "zm2_mc", "mc2", {
            {"a1", "puzzle2"_at >= 1},
            {"a2", "puzzle2"_at >= 2, {Open{"puzzle2", "rotate"}}},
            {"a3", {}, {Take{"obj2", Logbook, "puzzle2", 3}, Take{"obj3", Eye, "puzzle2a", 1}}},
        }, {{"a", "slide"}}},
        {"zoom3", "zm3_mc", "mc3", {
            {"a1", "puzzle3"_at >= 1, {Open{"puzzle3", "slide"}}},
            {"a2", {}, {Take{"obj4", Spanner, "puzzle3", 2}}},
        }},
        {"zoom4", "zm4_mc", "mc4", {
            {"a1", "puzzle4"_at >= 1},
            {"a2", {}, {Take{"obj5", Controller, "puzzle4", 2}}},
        }, {{"a", "screw"}, {"c", "screw"}, {"e", "screw"}, {"i", "slide"}}},
        {"zoom5", "zm5_mc", "", {{"", {}, {Take{"obj6", Paper, "puzzle5", 1}}}}},
        {"zoom6", "zm6_mc", "mc6", {
            {"a1", "puzzle6"_at >= 1, {Open{"puzzle6", "clicknew1"}}},
            {"a2", "puzzle6"_at >= 2, {Clue{"q", scattered()}, Open{"puzzle6", "clicknew1"}}},
            {"a3", "puzzle6"_at >= 3, {Say{NoClueYet, !harboursSeen}, canalMap()}},
            {"a4", {}, {Look{{}, {}, {"skip_btn"}}, Take{"obj8", Box, "puzzle3a", 1}}},
        }},
        {"zoom7", "zm7_mc", "mc7", {
            {"a1", "puzzle7"_at >= 1, {Open{"puzzle7", "clicknew1"}}},
            {"a2", "puzzle7"_at >= 2,
             {Say{NoClueYet, !flagsSeen}, Clue{"a", flagsAtFirst()}, flagLock()}},
            {"a3", "puzzle7"_at >= 3},
            {"a4", armAwake},
            {"a5", {}, {Lead{"main1"}}},
        }, {{"b", "slide"}}},
        {"zoom9", "zm9_mc", "", {
            {"", {}, {Look{"puzzle9"_at >= 1, {{"otter", "2"}}}, Take{"obj12", Plug, "puzzle9", 1}}},
        }},
        {"zoom10", "zm10_mc", "mc10", {
            {"a1", plugged},
            {"a2", {}, {Lead{"main1"}}},
        }},
    };
}

// Opening iner1 and iner2 makes flagsSeen and harboursSeen true, the tests that the lock and the
// map have as their clue. iner4 leaves a1 when the Controller is dropped on it; taking the Hand
// then writes ipuzzle4 = 2, which uses up the LimpHand.
std::vector<View> windows() {
    return {
        {"iner1", "zmInv_1", "imc1", {
            {"a1", flagsSeen, {Open{"ipuzzle1", "clicknew1"}}},
            {"a2", {}, {Clue{"f", flags}}},
        }},
        {"iner2", "zmInv_2", "imc2", {
            {"a1", harboursSeen, {Open{"ipuzzle2", "clicknew1"}}},
            {"a2", {}, {Clue{"q", homes()}}},
        }},
        {"iner3", "zmInv_3", "imc3", {
            {"a1", "ipuzzle3"_at >= 1, {Open{"ipuzzle3", "slide"}}},
            {"a2", {}, {Take{"obj9", LimpHand, "ipuzzle3", 2}}},
        }},
        {"iner4", "zmInv_4", "imc4", {
            {"a1", "ipuzzle4"_at >= 1},
            {"a2", {}, {Take{"obj10", Hand, "ipuzzle4", 2}}},
        }},
    };
}

} // namespace

std::vector<View> views() { return joined({closeUps(), windows()}); }

} // namespace quellmoor::level_05
