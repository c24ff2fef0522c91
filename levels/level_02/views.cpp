/*
 * Lays out the close-ups and the windows of bag items as tables of states, each with a test and
 * the things that run in it. Taking, pressing, looking and solving raise the counters that the
 * tests read, and so lead from one state to the next. Clue pictures and locks are fed from the
 * same constants, so a changed code changes both together.
 */
#include "level_framework/face_board.h"
#include "level_framework/keypad.h"
#include "level_framework/level.h"
#include "levels/level_02/codes.h"
#include "levels/level_02/level_02.h"
#include "levels/level_02/steering_game.h"

namespace quellmoor::level_02 {

using namespace level;

namespace {

const Test chartSeen = "puzzle7"_at >= 1;

// The book lists the places 3, 1, 4, 2 with the digits 1, 4, 8, 7. Sorted by place they read 4718,
// the code checked here. The clue counts as seen with ipuzzle5 at 2, which the open page sets.
Run consoleKeypad() {
    return keypad({.code = std::string(consoleCode),
                   .solved = {.key = "puzzle4", .value = 4, .show = "a5"},
                   .clue = {"ipuzzle5"_at >= 2, clueMissing},
                   .wrongMessage = wrongCode});
}

// The console's state a8 sets puzzle4 to 8 as it shows this code, which is why the clue is tied to
// that value.
Run cabinetKeypad() {
    return keypad({.code = std::string(cabinetCode),
                   .solved = {.key = "puzzle6", .value = 2, .show = "a3"},
                   .clue = {"puzzle4"_at >= 8, clueMissing},
                   .wrongMessage = wrongCode});
}

/// Two tiles on one rail exchange their faces.
Run starLock() {
    FaceBoardDesign board{.start = firstFaces(),
                          .goal = starChart(),
                          .solved = {"puzzle5", 2, "boxopen"},
                          .clue = {chartSeen, clueMissing},
                          .places = "puzz65.a",
                          .resetButton = "reset_btn"};
    // Rails have to be listed from both ends, as tiles does: 1 names 2, and 2 names 1.
    for (const Tile& tile : tiles) board.neighbours.push_back(tile.neighbours);
    return faceBoard(board);
}

// The test beside a state holds once that state is passed. With puzzle4 at 5 those of a1 to a5
// hold and a6, the steering game, is the first that does not. The test of a5 already holds at 4,
// so that state is reached through the keypad's show.
View console() {
    return {"zoom4", "zm4_mc", "mc4",
            {{"a1", "puzzle4"_at >= 1, {Open{"puzzle4", "clicknew1"}}},
             {"a2", "puzzle4"_at >= 2,
              {Press{.clip = "mc4a", .key = "puzzle4", .value = 2, .show = "a3", .onClick = true}}},
             {"a3", "puzzle4"_at >= 3, {Open{"puzzle4", "clicknew1"}}},
             {"a4", "puzzle4"_at >= 4, {consoleKeypad()}},
             {"a5", "puzzle4"_at >= 4, {Seen{"puzzle4", 5}}},
             {"a6", "puzzle4"_at >= 6, {puzzle<SteeringGame>()}},
             {"a8", {}, {Seen{"puzzle4", 8}, Clue{"d", cabinetCode}}}}};
}

/// The beacon answers: the tablet's picture plays by itself and the goal is reached at its end.
void playSignal(Level& level) {
    level.enablefalse();
    level.views().stateClip().gotoAndPlay(2);
}

// The level's objective, the night sky of the room and the end of the tablet's hint all wait for
// this flag.
void reachGoal(Level& level) {
    level.progress().set("puzzlesolved9", true);
}

} // namespace

// State a1 of zoom2 and a3 of zoom6 run nothing themselves: a drop of the key or the access card
// raises their counters. In zoom5 the faces are set from firstFaces() as a clue, the same list the
// board starts from.
std::vector<View> closeUps() {
    return {
        {"zoom1", "zm1_mc", "", {{"", {}, {Take{"obj1", penStand, "puzzle1", 1}}}}},
        {"zoom2", "zm2_mc", "mc2",
         {{"a1", "puzzle2"_at >= 1, {}},
          {"a2", {}, {Take{"obj2", robot, "puzzle2", 2}}}}},
        {"zoom3", "zm3_mc", "", {{"", {}, {Take{"obj3", box, "puzzle3", 1}}}}},
        console(),
        {"zoom5", "zm5_mc", "mc5",
         {{"a1", "puzzle5"_at >= 1, {Open{"puzzle5", "clicknew1"}}},
          {"a2", "puzzle5"_at >= 2, {Clue{"puzz65.a", firstFaces()}, starLock()}},
          {"a3", {}, {Take{"obj4", bag, "puzzle5", 3}}}}},
        {"zoom6", "zm6_mc", "mc6",
         {{"a1", "puzzle6"_at >= 1,
           {Press{.clip = "mc6a", .key = "puzzle6", .value = 1, .show = "a2"}}},
          {"a2", "puzzle6"_at >= 2, {cabinetKeypad()}},
          {"a3", "puzzle6"_at >= 3, {}},
          {"a4", {}, {Take{"obj5", tablet, "puzzle6", 4}}}}},
        {"zoom7", "zm7_mc", "", {{"", {}, {Seen{"puzzle7", 1}, Clue{"a", starChart()}}}}},
    };
}

// The box's latches stay out of reach until ipuzzle2 is 2, which is when the robot arm has been
// taken; the arm is then dropped on imc3. The bag needs three clicks, one for each of ipuzzle4 1
// to 3, before the card can be taken.
std::vector<View> windows() {
    const auto click = [](const char* key) { return Open{key, "clicknew1"}; };
    return {
        {"iner1", "zmInv_1", "imc1",
         {{"a1", "ipuzzle1"_at >= 1, {click("ipuzzle1")}},
          {"a2", {}, {Take{"iobj1", key, "ipuzzle1", 2}}}}},
        {"iner2", "zmInv_2", "imc2",
         {{"a1", "ipuzzle2"_at >= 1, {click("ipuzzle2")}},
          {"a2", {}, {Take{"iobj2", robotArm, "ipuzzle2", 2}}}}},
        {"iner3", "zmInv_3", "imc3",
         {{"a1", "ipuzzle3"_at >= 1, {Cover{"latches", "ipuzzle2"_at >= 2, latchesTooDeep}}},
          {"a2", {}, {Take{"iobj3", book, "ipuzzle3", 2}}}},
         {{"11", "lever"}, {"26", "lever"}, {"43", "lever"}, {"60", "lever"}, {"66", "boxopen"}}},
        {"iner4", "zmInv_4", "imc4",
         {{"a1", "ipuzzle4"_at >= 1, {click("ipuzzle4")}},
          {"a2", "ipuzzle4"_at >= 2, {click("ipuzzle4")}},
          {"a3", "ipuzzle4"_at >= 3, {click("ipuzzle4")}},
          {"a4", {}, {Take{"iobj4", accessCard, "ipuzzle4", 4}}}}},
        {"iner5", "zmInv_5", "imc5",
         {{"a1", "ipuzzle5"_at >= 1, {click("ipuzzle5")}},
          {"a2", {}, {Seen{"ipuzzle5", 2}, Clue{"flag", bookOrder}, Clue{"d", bookDigits()}}}}},
        {"iner6", "zmInv_6", "imc6",
         {{"a1", "puzzlesolved9"_at >= 1, {Do{playSignal}}},
          {"a2", {}, {Do{reachGoal}}}}},
    };
}

} // namespace quellmoor::level_02
