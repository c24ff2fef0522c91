/*
 * Builds the attic's close-ups and the windows of opened items, with the two locks that stand
 * among them. Each view lists its states in order, and a state ends when its progress key reaches
 * the tested value, raised by a press, a thing taken, a solved lock or an item dropped there.
 * Clues and locks draw on the same values in codes.h, so a changed answer changes its clue too.
 */
#include "level_framework/face_board.h"
#include "level_framework/level.h"
#include "level_framework/wheel_lock.h"
#include "levels/level_04/codes.h"
#include "levels/level_04/design_parts.h"

namespace quellmoor::level_04 {

using namespace level;

namespace {

// Separate from the admire in level_04.cpp: changing one leaves the other as it was.
constexpr int admire = 300;

/// Two landmarks at the ends of one road change places.
Run landmarkBoard() {
    // Place 1 starts with Star and wants Pine, which stands at place 6 on one of its roads, so a
    // single exchange puts it right. The roads connect all ten places, so any order can be
    // reached.
    FaceBoardDesign board{.start = scattered(),
                          .goal = rightPlaces(),
                          .solved = {"puzzle4", 2, "boxopen", "", admire},
                          .clue = {landmarksSeen},
                          .glow = {.colour = "#00ffff", .blur = 20}};
    // Added in the order of places, so that entry n - 1 holds the roads of place n, as in start
    // and goal.
    for (const Place& place : places) board.neighbours.push_back(place.roads);
    return faceBoard(board);
}

/// The case with the pen: four arrows that turn both ways.
Run caseLock() {
    // The answer in numbers is 4, 7, 2, 6, so no arrow is right at its start of 1.
    return openLock({.answer = {winds.begin(), winds.end()},
                     .solved = {"puzzle6", 2, "boxopen"},
                     .clue = {windsSeen},
                     .backFrom = 5,
                     .start = {1, 1, 1, 1},
                     .everyFrame = true,
                     .pauses = false});
}

std::vector<View> closeUps() {
    // States without parts wait for a drop: the meter writes 1 to puzzle5 in zoom5, and the
    // machine button writes 2 to puzzle8 in zoom8. In zoom4 the level's skip also writes 2 to
    // puzzle4, so a3 follows either way.
    return {
        {"zoom1", "zm1_mc", "", {{"", {}, {Take{"obj1", Wire, "puzzle1", 1}}}}},
        {"zoom2", "zm2_mc", "", {{"", {}, {Take{"obj2", BrokenMeter, "puzzle2", 1}}}}},
        {"zoom3", "zm3_mc", "mc3", {
            {"a1", "puzzle3"_at >= 1, {Open{"puzzle3", "clicknew1"}}},
            {"a2", {}, {Take{"obj3", Tablet, "puzzle3", 2}}},
        }},
        {"zoom4", "zm4_mc", "mc4", {
            {"a1", "puzzle4"_at >= 1, {Press{"t", "puzzle4", 1, "blind", "a2"}}},
            {"a2", "puzzle4"_at >= 2, {Say{NoClueYet, !landmarksSeen}, landmarkBoard()}},
            {"a3", {}, {Look{{}, {}, {"skip_btn"}}, Take{"obj4", MeterButton, "puzzle4", 3}}},
        }},
        {"zoom5", "zm5_mc", "mc5", {
            {"a1", "puzzle5"_at >= 1},
            {"a2", {}, {Clue{"txt.c", winds}}},
        }},
        {"zoom6", "zm6_mc", "mc6", {
            {"a1", "puzzle6"_at >= 1, {Open{"puzzle6", "clicknew1"}}},
            {"a2", "puzzle6"_at >= 2, {Say{NoClueYet, !windsSeen}, caseLock()}},
            {"a3", {}, {Clue{"a", winds}, Take{"obj6", CappedPen, "puzzle6", 3}}},
        }},
        {"zoom7", "zm7_mc", "mc7", {
            {"a1", "puzzle7"_at >= 1, {Open{"puzzle7", "box"}}},
            {"a2", {}, {Take{"obj7", Quill, "puzzle7", 2}}},
        }},
        {"zoom8", "zm8_mc", "mc8", {
            {"a1", "puzzle8"_at >= 1, {Open{"puzzle8", "clicknew1"}}},
            {"a2", "puzzle8"_at >= 2},
            {"a3", {}, {Lead{"main1"}}},
        }},
    };
}

std::vector<View> windows() {
    const Look wireFitted{"ipuzzle10"_at >= 1, {{"a1", "a2"}}};
    const Look buttonFitted{"ipuzzle11"_at >= 1, {{"a2", "a2"}}};
    const Do click{[](Level& level) { level.playsound("clicknew1"); }};
    // In iner1, ipuzzle1 goes from 1 to 3 when a4 appears, which marks the meter as repaired, and
    // to 4 when it is taken. In iner4 the button and the notebook have separate keys, so either
    // can be taken first.
    return {
        {"iner1", "zmInv_1", "imc1", {
            {"a1", "ipuzzle1"_at >= 1, {Open{"ipuzzle1", "clicknew1"}}},
            {"a2", "ipuzzle10"_at >= 1 && "ipuzzle11"_at >= 1, {wireFitted, buttonFitted}},
            {"a4", {}, {Seen{"ipuzzle1", 3}, Take{"iobj1", Meter, "ipuzzle1", 4}}},
        }},
        {"iner2", "zmInv_2", "imc2", {
            {"a1", "ipuzzle2"_at >= 1, {Open{"ipuzzle2", "clicknew1"}}},
            {"a2", landmarksSeen, {Press{"t", "ipuzzle2", 2, "", "a3"}}},
            {"a3", {}, {Clue{"q", rightPlaces()}}},
        }},
        {"iner3", "zmInv_3", "imc3", {
            {"a1", "ipuzzle3"_at >= 1, {Press{"t", "ipuzzle3", 1, "", "a2"}}},
            {"a2", {}, {click, Take{"iobj3", Pen, "ipuzzle3", 2}}},
        }},
        {"iner4", "zmInv_4", "imc4", {
            {"a1", "ipuzzle4"_at >= 1, {Press{"t", "ipuzzle4", 1, "quill", "a2"}}},
            {"a2", "ipuzzle4"_at >= 2},
            {"a3", {}, {Take{"iobj4", MachineButton, "ipuzzle4", 3},
                        Take{"iobj4a", Notebook, "ipuzzle4a", 1}}},
        }},
        {"iner5", "zmInv_5", "imc5", {
            {"a1", "ipuzzle5"_at >= 1, {Open{"ipuzzle5", "book"}}},
            {"a2"},
        }},
    };
}

} // namespace

// Hints and drops find these views and their states by name, so a renamed one must be renamed
// there too.
std::vector<View> views() { return joined({closeUps(), windows()}); }

} // namespace quellmoor::level_04
