/*
 * Lays out the houseboat as tables: the close-ups with their states and locks, and the room that
 * mirrors them. Numbers such as puzzle5 carry the progress. A state gives way to the next when its
 * test on such a number holds, and the number is raised by a part of the state, a solved lock or
 * an item dropped on the view. Locks and clue pictures draw on the same constants, so an answer
 * changed there changes its clue as well.
 */
#include "level_framework/face_board.h"
#include "level_framework/keypad.h"
#include "level_framework/level.h"
#include "level_framework/wheel_lock.h"
#include "levels/level_14/codes.h"
#include "levels/level_14/design_parts.h"

namespace quellmoor::level_14 {

using namespace level;

namespace {

// Goes into the fox board's solved settings, together with the state a4 that follows.
constexpr int admire = 600; // milliseconds in which the whole fox is seen

/// The photographs tell the case's number; in it lie the remote and the camera.
std::vector<View> photographs() {
    // The constant is a string_view, so the lock gets a string made from it.
    const Run numbers = keypad({.code = std::string(photoNumbers),
                                .solved = {"puzzle2", 2, "cupboard"},
                                .clue = {"puzzle1"_at >= 1, OnlyGuessing}});
    return {
        {"zoom1", "zm1_mc", "", {{"", {}, {Seen{"puzzle1", 1}, Clue{"prints.c", photoNumbers}}}}},
        {"zoom2", "zm2_mc", "mc2", {
            {"a1", "puzzle2"_at >= 1, {Open{"puzzle2", "flap"}}},
            {"a2", "puzzle2"_at >= 2, {numbers}},
            {"a3", {}, {Take{"obj1", Remote, "puzzle2", 3}, Take{"obj2", Camera, "puzzle2a", 1}}},
        }},
    };
}

/// Once it has been opened, the camera plays its film at every visit.
void showAgain(Level& level) {
    // Below 1 the camera is still closed, and Open in the same state does the work. From 1 on this
    // plays a1 again, which has no test of its own that would move it along.
    if (level.progress().number("ipuzzle1") < 1) return;
    level.enablefalse();
    level.views().playOn("a1");
}

/// Slide and camera tell the signs of the film cupboard.
std::vector<View> kites() {
    // signsInOrder() looks up each kite of the slide among the painted signs: Square, Diamond,
    // Disc, Triangle give Moon, Cloud, Mountain, Flash, so the wheels must show 5, 4, 2, 6.
    const Run signs = openLock({.answer = signsInOrder(),
                                .solved = {"puzzle4", 2, "lever"},
                                .clue = {kitesKnown, OnlyGuessing}});
    // At the first arrival in a3 of zoom3, puzzle3 is still 2 and the look for the slide does not
    // hold; Seen then writes 3, and later visits find the slide already shown. kitesKnown needs
    // this 3 as well as the 2 that the camera's picture writes.
    return {
        {"zoom3", "zm3_mc", "mc3", {
            {"a1", "puzzle3"_at >= 1},
            {"a2", "puzzle3"_at >= 2, {Press{.clip = "click1", .key = "puzzle3", .value = 2,
                                                .sound = "slide", .delay = 500}}},
            {"a3", {}, {Look{"puzzle3"_at >= 3, {{"slide", "shown"}}}, // it fades in only once
                        Seen{"puzzle3", 3}, Clue{"slide.k", takeOff}}},
        }},
        {"iner1", "zmInv_1", "imc1", {
            {"a1", {}, {Open{"ipuzzle1", "shutter"}, Do{showAgain}}},
            {"a2", {}, {Seen{"ipuzzle1", 2}, Clue{"picture.s", painted}}},
        }},
        {"zoom4", "zm4_mc", "mc4", {
            {"a1", "puzzle4"_at >= 1, {Open{"puzzle4", "curtain"}}},
            {"a2", "puzzle4"_at >= 2, {signs}},
            {"a3", {}, {Take{"obj3", Battery, "puzzle4", 3}}},
        }, {{"s1", "boxopen"}}},
    };
}

/// The great camera keeps the last picture, and the enlarger makes it large.
std::vector<View> lastPicture() {
    // Places 1 to 4 run round the middle, which is 5. Each outer place touches its two neighbours
    // on the ring and the middle, so place 1 has 4, 5 and 2. The links must agree in both
    // directions. The gap starts in the middle and must end there, too, since Gap is the last
    // entry of both lists.
    const Run fox = faceBoard({.start = piecesAtFirst,
                               .goal = foxFace,
                               .solved = {"puzzle5", 3, "boxhit", "a4", admire},
                               .places = "puz41.q",
                               .neighbours = {{4, 5, 2}, {1, 5, 3}, {4, 5, 2}, {1, 5, 3},
                                              {1, 2, 3, 4}},
                               .gap = Gap,
                               .click = "clicknew1"});
    // Three different things move zoom5 from a3 to a6: the fox board writes 3, the dropped battery
    // 4, and the glass wheels, set up as the large puzzle in level_14.cpp, write 5. The enlarger
    // likewise waits in a2 for the chip, whose drop writes 2.
    return {
        {"zoom5", "zm5_mc", "mc5", {
            {"a1", "puzzle5"_at >= 1, {Open{"puzzle5", "curtain"}}},
            {"a2", "puzzle5"_at >= 2, {Open{"puzzle5", "flap"}}},
            {"a3", "puzzle5"_at >= 3, {fox}},
            {"a4", "puzzle5"_at >= 4},
            {"a5", "puzzle5"_at >= 5, {Clue{"zoom41.q", glassesAtFirst}, Clue{"zoom41.r", rims}}},
            {"a6", {}, {Take{"obj4", Chip, "puzzle5", 6}}},
        }},
        {"zoom6", "zm6_mc", "mc6", {
            {"a1", "puzzle6"_at >= 1, {Open{"puzzle6", "flap"}}},
            {"a2", "puzzle6"_at >= 2},
            {"a3", {}, {Seen{"puzzle6", 3}, Lead{"main1", 500}}},
        }},
    };
}

} // namespace

std::vector<Room> rooms() {
    // Holds at exactly 4, when the battery is in and the wheels are still unsolved.
    const Test wheelsShown = "puzzle5"_at >= 4 && "puzzle5"_at < 5;
    // Looks for one part stand in order of their stage, because the tests of earlier stages go on
    // holding. The case is listed as done only when remote and camera are both taken. The chances
    // set the clue pictures for the stages in which they can be seen; the fox's pieces are laid
    // out as at first only while puzzle5 is 2, before the board is solved.
    return {{.label = "main1", .art = "MainBg1_mc", .looks = {
        {"puzzle2"_at >= 1, {{"mc2", "a2"}}},
        {"puzzle2"_at >= 2, {{"mc2", "a3"}}, {"zoom1"}},
        {"puzzle2"_at >= 3, {}, {"mc2.obj1"}},
        {"puzzle2a"_at >= 1, {}, {"mc2.obj2"}},
        {"puzzle2"_at >= 3 && "puzzle2a"_at >= 1, {}, {"zoom2"}},
        {"puzzle3"_at >= 1, {{"mc3", "a2"}}},
        {"puzzle3"_at >= 2, {{"mc3", "a3"}, {"mc3.slide", "shown"}}},
        {"puzzle4"_at >= 1, {{"mc4", "a2"}}},
        {"puzzle4"_at >= 2, {{"mc4", "a3"}}, {"zoom3"}},
        {"puzzle4"_at >= 3, {}, {"mc4.obj3", "zoom4"}},
        {"puzzle5"_at >= 1, {{"mc5", "a2"}}},
        {"puzzle5"_at >= 2, {{"mc5", "a3"}}},
        {"puzzle5"_at >= 3, {{"mc5", "a4"}}},
        {"puzzle5"_at >= 4, {{"mc5", "a5"}}},
        {"puzzle5"_at >= 5, {{"mc5", "a6"}}},
        {"puzzle5"_at >= 6, {}, {"mc5.obj4", "zoom5"}},
        {"puzzle6"_at >= 1, {{"mc6", "a2"}}},
        {"puzzle6"_at >= 2, {{"mc6", "a3"}}},
        {"puzzle6"_at >= 3, {}, {"zoom6"}},
    }, .films = {
        // The fox's last picture comes out of the white, and then the fox itself is at the door.
        {.clip = "print", .when = "puzzle6"_at >= 3, .key = "printMade", .sound = "print",
         .delay = 300},
        {.clip = "door", .when = "puzzle6"_at >= 3, .key = "doorOpen", .sound = "evening",
         .delay = 700, .leadsTo = "zoom55", .pause = 1200},
    }, .chances = {
        {"puzzle5"_at >= 2 && "puzzle5"_at < 3, {Clue{"mc5.puz41.q", piecesAtFirst}}},
        {"puzzle3"_at >= 2, {Clue{"mc3.slide.k", takeOff}}},
        {wheelsShown, {Clue{"mc5.zoom41.q", glassesAtFirst}, Clue{"mc5.zoom41.r", rims}}},
    }}};
}

std::vector<View> views() { return joined({photographs(), kites(), lastPicture()}); }

} // namespace quellmoor::level_14
