/*
 * Lays out the landing as tables: close-ups, the windows of two items, and the room that mirrors
 * their progress. A state's action raises a named counter, the state's test on that counter ends
 * it, and the room's rows read the same counters to change or remove clips. Some steps are raised
 * elsewhere, by the drops and the disc riddle set up in level_15.cpp. A changed value must
 * therefore be changed in the tests, the hints and the drops alike.
 */
#include "level_framework/face_board.h"
#include "level_framework/wheel_lock.h"
#include "levels/level_15/codes.h"
#include "levels/level_15/design_parts.h"

namespace quellmoor::level_15 {

using namespace level;

namespace {

std::vector<View> closeUps() {
    // Solving sets puzzle3 to 3, which ends state a3 of zoom3. The lock and the flag pictures
    // below read the same signalFlags, so a new code needs a change only there.
    const Run flagLock = openLock({.answer = {signalFlags.begin(), signalFlags.end()},
                                   .solved = {"puzzle3", 3, "boxopen"},
                                   .clue = {"puzzle2"_at >= 2, ClueMissing},
                                   .turning = Turning::Chosen,
                                   .marks = "q",
                                   .start = {1, 1, 1, 1},
                                   .everyFrame = true,
                                   .pauses = false});
    // A state without an action waits for a drop: in zoom5 the two hands and the mended joystick
    // bring puzzle5 to 1, 2 and 3, then the presses to 4 and 5. In zoom4 the press on t names no
    // counter; puzzle4 reaches 1 through the disc riddle behind zoom41. Where two things lie
    // together, as in zoom1 and zoom3, each has its own counter, because either may be taken
    // first.
    return {
        {"zoom1", "zm1_mc", "mc1", {
            {"a1", "puzzle1"_at >= 1, {Open{"puzzle1", "clicknew1"}}},
            {"a2", {}, {Take{"obj1", Remote, "puzzle1", 2}, Take{"obj1a", Chip, "puzzle1a", 1}}},
        }},
        {"zoom2", "zm2_mc", "mc2", {
            {"a1", "puzzle2"_at >= 1, {Say{SomethingMissing, "puzzle1"_at < 1}}},
            {"a2", "puzzle2"_at >= 2, {Press{"t", "puzzle2", 2}}},
            {"a3", {}, {Clue{"flags.f", signalFlags}}},
        }, {{"18", "winch"}}},
        {"zoom3", "zm3_mc", "mc3", {
            {"a1", "puzzle3"_at >= 1, {Open{"puzzle3", "tarpaulin"}}},
            {"a2", "puzzle3"_at >= 2, {Press{"t", "puzzle3", 2}}},
            {"a3", "puzzle3"_at >= 3, {flagLock}},
            {"a4", {}, {Clue{"a", signalFlags}, Take{"obj3", Box, "puzzle3", 4},
                        Take{"obj3a", Joystick, "puzzle3a", 1}}},
        }},
        // The wheel of the buoy's hatch turns, but four geared discs hold it.
        {"zoom4", "zm4_mc", "mc4", {
            {"a1", "puzzle4"_at >= 1, {Press{"t"}}},
            {"a", "puzzle4"_at >= 1, {Lead{"zoom41"}}},
            {"a2", {}, {Take{"obj4", GreenHand, "puzzle4", 2}}},
        }},
        // The crane. With one hand it holds out the other arm, with both it opens its console.
        {"zoom5", "zm5_mc", "mc5", {
            {"a1", "puzzle5"_at >= 1},
            {"a2", "puzzle5"_at >= 2},
            {"a3", "puzzle5"_at >= 3},
            {"a4", "puzzle5"_at >= 4, {Press{"t1", "puzzle5", 4}}},
            {"a5", "puzzle5"_at >= 5, {Press{"t2", "puzzle5", 5, "lever"}}},
            {"a6", {}, {Seen{"puzzle5", 6}, Lead{"main1"}}},
        }, {{"14", "objmove"}, {"32", "cupboard"}}},
    };
}

std::vector<View> windows() {
    // Entries are hollows 1 to 7, the seventh being the middle, which touches all the others. Two
    // hollows are empty, so a creature can have a choice: at the start the coral in hollow 4 has
    // gaps beside it in both 5 and 7. The neighbour lists must stay mutual, or a move could not be
    // taken back.
    const Run creatures = faceBoard({
        .start = creaturesAstray,
        .goal = creaturesAtHome,
        .solved = {.key = "ipuzzle1", .value = 2, .sound = "boxopen", .delay = 400},
        .neighbours = {{2, 6, 7}, {1, 3, 7}, {2, 4, 7}, {3, 5, 7}, {4, 6, 7}, {1, 5, 7},
                       {1, 2, 3, 4, 5, 6}},
        .gap = nobody,
        .choosesGap = true,
        .glow = {.colour = "#ffffff", .blur = 16},
    });
    // State a2 of iner2 waits for the chip to be dropped, which sets ipuzzle2 to 2. Taking the
    // mended joystick sets 4, the value at which level_15.cpp counts the broken one as used up.
    return {
        {"iner1", "zmInv_1", "imc1", {
            {"a1", "ipuzzle1"_at >= 1, {Press{"t", "ipuzzle1", 1}}},
            {"a2", "ipuzzle1"_at >= 2, {creatures}},
            {"a3", {}, {Take{"iobj1", RedHand, "ipuzzle1", 3}}},
        }},
        {"iner2", "zmInv_2", "imc2", {
            {"a1", "ipuzzle2"_at >= 1, {Press{"r1", "ipuzzle2", 1, ""}}},
            {"a2", "ipuzzle2"_at >= 2},
            {"a3", "ipuzzle2"_at >= 3, {Press{"r2", "ipuzzle2", 3, ""}}},
            {"a4", {}, {Take{"iobj2", MendedJoystick, "ipuzzle2", 4}}},
        }},
    };
}

} // namespace

// Several rows for one clip can hold at once, so the later stage must stand later: with puzzle3 at
// 3, mc3 is given a2, a3 and at last a4. A close-up goes when nothing is left to do there; zoom1
// and zoom3 wait for both their items. The clip named door follows the crane's counter, puzzle5.
std::vector<Room> rooms() {
    return {{"main1", "MainBg1_mc", {
        {"puzzle1"_at >= 1, {{"mc1", "a2"}}},
        {"puzzle1"_at >= 2, {}, {"mc1.obj1"}},
        {"puzzle1a"_at >= 1, {}, {"mc1.obj1a"}},
        {"puzzle1"_at >= 2 && "puzzle1a"_at >= 1, {}, {"zoom1"}},
        {"puzzle2"_at >= 1, {{"mc2", "a2"}}},
        {"puzzle2"_at >= 2, {{"mc2", "a3"}}},
        {"puzzle3"_at >= 1, {{"mc3", "a2"}}},
        {"puzzle3"_at >= 2, {{"mc3", "a3"}}},
        {"puzzle3"_at >= 3, {{"mc3", "a4"}}, {"zoom2"}},
        {"puzzle3"_at >= 4, {}, {"mc3.obj3"}},
        {"puzzle3a"_at >= 1, {}, {"mc3.obj3a"}},
        {"puzzle3"_at >= 4 && "puzzle3a"_at >= 1, {}, {"zoom3"}},
        {"puzzle4"_at >= 1, {{"mc4", "a2"}}},
        {"puzzle4"_at >= 2, {}, {"mc4.obj4", "zoom4"}},
        {"puzzle5"_at >= 1, {{"door", "a2"}}},
        {"puzzle5"_at >= 2, {{"door", "a6"}, {"door.t", "19"}}},
        {"puzzle5"_at >= 3, {{"door.t", "27"}}},
        {"puzzle5"_at >= 4, {{"door.t", "39"}}},
        {"puzzle5"_at >= 5, {{"door", "a3"}}},
        {"puzzle5"_at >= 6, {}, {"zoom5"}},
    }, {
        {.clip = "door", .when = "puzzle5"_at >= 6, .key = "puzzlesolved3", .sound = "crane",
         .to = "a4"},
    }, {
        {"puzzle2"_at >= 2, {Clue{"mc2.flags.f", signalFlags}}},
        {"puzzle3"_at >= 3, {Clue{"mc3.a", signalFlags}}},
    }}};
}

std::vector<View> views() { return joined({closeUps(), windows()}); }

} // namespace quellmoor::level_15
