/*
 * Lays out the pumping station as tables: the close-ups with their states, and the room with what
 * it shows at each stage. Progress is kept in numbers such as puzzle3. A close-up goes on to its
 * next state when the test of the present one holds, and parts in the state, or an item dropped on
 * it, raise the number. The room reads the same numbers, so a stage that is renumbered here must
 * also be renumbered in rooms(), in the hints and in the drops.
 */
#include "level_framework/button_code.h"
#include "level_framework/wheel_lock.h"
#include "levels/level_13/codes.h"
#include "levels/level_13/design_parts.h"

namespace quellmoor::level_13 {

using namespace level;

namespace {

const Test bootsSeen = "puzzle1"_at >= 1, mirrorRead = "puzzle5"_at >= 3;

/// A row of clue parts in the room, where they hold even while a film plays.
template <typename Frames>
Look picture(const std::string& parts, const Frames& frames, const Test& when = {}) {
    // Part names count from 1, frames from 0. For the mirror, mc5.b7 gets frame 2, since button 7
    // is pressed first, and mc5.b1 gets frame 1, which is no mark.
    Look look{when};
    for (std::size_t i = 0; i < frames.size(); ++i)
        look.show.emplace_back(parts + std::to_string(i + 1), std::to_string(frames[i]));
    return look;
}

// ---- close-ups

std::vector<View> dryFeet() {
    // The wheels must show 4, 2, 5, 3; then puzzle3 becomes 2, which is what a2 waits for.
    const Run wheels = openLock({.answer = bootAnimals,
                                 .solved = {"puzzle3", 2, "cupboard"},
                                 .clue = {bootsSeen, UnknownAnimals, true},
                                 .wrongMessage = WrongAnimals});
    // The last state of zoom3 and of zoom7 has no test and stays. The find in it writes the number
    // that the hints and the room look for: 3 for the screwdriver, 2 for the box.
    return {
        {"zoom1", "zm1_mc", "", {{"", {}, {Seen{"puzzle1", 1}, Clue{"b", bootAnimals}}}}},
        {"zoom2", "zm2_mc", "", {{"", {}, {Take{"obj1", Tape, "puzzle2", 1}}}}},
        {"zoom3", "zm3_mc", "mc3", {
            {"a1", "puzzle3"_at >= 1, {Open{"puzzle3", "flap"}}},
            {"a2", "puzzle3"_at >= 2, {Cover{"hit1", bootsSeen, UnknownAnimals}, wheels}},
            {"a3", {}, {Take{"obj2", Screwdriver, "puzzle3", 3}}},
        }},
        {"zoom7", "zm7_mc", "mc7", {
            {"a1", "puzzle7"_at >= 1, {Open{"puzzle7", "drawer"}}},
            {"a2", {}, {Take{"obj5", Box, "puzzle7", 2}}},
        }},
    };
}

/// The mended hose sends steam to the mirror, and the mirror tells about the buttons.
std::vector<View> steam() {
    // Shared by a2 and a3, so that the marks are the same while the steam rises and at later
    // visits.
    const Clue marks{"b", fingerMarks()};
    const Run code = buttonCode({.answer = buttonOrder,
                                 .buttons = buttons,
                                 .solved = {"puzzle6", 2, "cupboard", "", 500},
                                 .clue = {mirrorRead, MirrorUnread, true}});
    // The 1 and 2 of puzzle4 come from the drops of screwdriver and tape, not from a part listed
    // here. In a4 two numbers are written: puzzle4 is finished, and puzzle5 becomes 1, without
    // which the mirror would stay in its dry state.
    return {
        {"zoom4", "zm4_mc", "mc4", {
            {"a1", "puzzle4"_at >= 1},
            {"a2", "puzzle4"_at >= 2},
            {"a3", "puzzle4"_at >= 3, {Open{"puzzle4", "valve"}}},
            {"a4", {}, {Seen{"puzzle4", 4}, Seen{"puzzle5", 1}}},
        }, {{"s1", "screw"}, {"s2", "screw"}, {"s3", "screw"}, {"s4", "screw"}}},
        {"zoom5", "zm5_mc", "mc5", {
            {"a1", "puzzle5"_at >= 1, {Say{MirrorDry}}},
            {"a2", "puzzle5"_at >= 2, {marks, Open{"puzzle5", "steam"}}},
            {"a3", {}, {Seen{"puzzle5", 3}, marks}},
        }},
        {"zoom6", "zm6_mc", "mc6", {
            {"a1", "puzzle6"_at >= 1, {Open{"puzzle6", "flap"}}},
            {"a2", "puzzle6"_at >= 2, {Say{MirrorUnread, !mirrorRead}, code}},
            {"a3", {}, {Take{"obj3", Key, "puzzle6", 3}, Take{"obj4", RedSwitch, "puzzle6a", 1}}},
        }},
    };
}

std::vector<View> power() {
    // The blue switch comes from the box, the red one from the cabinet; a2 has its message to say
    // until both are found.
    const Test switchesFound = "ipuzzle1"_at >= 2 && "puzzle6a"_at >= 1;
    // Each switch has its own key because they may go in in either order. One alone turns its part
    // to frame 2 but leaves a2 in place.
    const Test bothFitted = "puzzle8a"_at >= 1 && "puzzle8b"_at >= 1;
    // puzzle8 stays at 1 while the switches are fitted, and a3 writes the 2. The 4 from a4 makes
    // pumpRuns true, which lets zoom9 leave a1 for the floats.
    return {
        {"zoom8", "zm8_mc", "mc8", {
            {"a1", "puzzle8"_at >= 1, {Open{"puzzle8", "cupboard"}}},
            {"a2", bothFitted, {Say{SwitchesMissing, !switchesFound},
                                Look{"puzzle8a"_at >= 1, {{"nb1", "2"}}},
                                Look{"puzzle8b"_at >= 1, {{"nb2", "2"}}}}},
            {"a3", "puzzle8"_at >= 3, {Seen{"puzzle8", 2}, Open{"puzzle8", "lever"}}},
            {"a4", {}, {Seen{"puzzle8", 4}}},
        }},
        {"zoom9", "zm9_mc", "mc9", {
            {"a1", pumpRuns, {Say{NoPressure}}},
            {"a2", {}, {Seen{"puzzle9", 1},
                        Clue{"zoom41.floats.f", floatsAtFirst}, Clue{"zoom41.m", outlets},
                        Lead{.view = "zoom41", .when = "puzzle9a"_at >= 1 && "puzzle9"_at < 2}}},
        }},
        {"iner1", "zmInv_1", "imc1", {
            {"a1", "ipuzzle1"_at >= 1},
            {"a2", {}, {Take{"obj6", BlueSwitch, "ipuzzle1", 2}}},
        }, {{"s1", "boxopen"}}},
    };
}

} // namespace

// Several looks hold at once, so later stages stand further down: with puzzle9 at 2 both rows for
// the floats hold, floatsAtFirst above and outlets below. The looks for nb1 and nb2 end when
// puzzle8 reaches 2, as mc8 then changes to a3. The cabinet holds two finds, so zoom6 is listed
// only under the test that asks for both.
std::vector<Room> rooms() {
    return {{.label = "main1", .art = "MainBg1_mc", .looks = {
        {{}, {{"mc1", "far"}}}, // too far to tell the animals on the boots
        {"puzzle2"_at >= 1, {}, {"mc2.obj1", "zoom2"}},
        {"puzzle3"_at >= 1, {{"mc3", "a2"}}},
        {"puzzle3"_at >= 2, {{"mc3", "a3"}}, {"zoom1"}},
        {"puzzle3"_at >= 3, {}, {"mc3.obj2", "zoom3"}},
        {"puzzle4"_at >= 1, {{"mc4", "a2"}}},
        {"puzzle4"_at >= 2, {{"mc4", "a3"}}},
        {"puzzle4"_at >= 3, {{"mc4", "a4"}}},
        {"puzzle4"_at >= 4, {}, {"zoom4"}},
        {"puzzle5"_at >= 1, {{"mc5", "a2"}}},
        {mirrorRead, {{"mc5", "a3"}}},
        picture("mc5.b", fingerMarks(), mirrorRead),
        {"puzzle6"_at >= 1, {{"mc6", "a2"}}},
        {"puzzle6"_at >= 2, {{"mc6", "a3"}}, {"zoom5"}},
        {"puzzle6"_at >= 3, {}, {"mc6.obj3"}},
        {"puzzle6a"_at >= 1, {}, {"mc6.obj4"}},
        {"puzzle6"_at >= 3 && "puzzle6a"_at >= 1, {}, {"zoom6"}},
        {"puzzle7"_at >= 1, {{"mc7", "a2"}}},
        {"puzzle7"_at >= 2, {}, {"mc7.obj5", "zoom7"}},
        {"puzzle8"_at >= 1, {{"mc8", "a2"}}},
        {"puzzle8a"_at >= 1 && "puzzle8"_at < 2, {{"mc8.nb1", "2"}}},
        {"puzzle8b"_at >= 1 && "puzzle8"_at < 2, {{"mc8.nb2", "2"}}},
        {"puzzle8"_at >= 2, {{"mc8", "a3"}}},
        {"puzzle8"_at >= 3, {{"mc8", "a4"}}},
        {pumpRuns, {{"mc9", "a2"}}, {"zoom8"}},
        picture("mc9.zoom41.floats.f", floatsAtFirst, pumpRuns),
        picture("mc9.zoom41.m", outlets, pumpRuns),
        {"puzzle9"_at >= 2, {{"mc9.zoom41.floats", "2"}}, {"zoom9"}}, // each at its outlet
        picture("mc9.zoom41.floats.f", outlets, "puzzle9"_at >= 2),
    }, .films = {
        // The pump wakes, and later the road comes up out of the flood.
        {.clip = "pump", .when = pumpRuns, .key = "pumpAwake", .sound = "pump", .delay = 300},
        {.clip = "door", .when = "puzzle9"_at >= 2, .key = "roadDry", .sound = "flood",
         .delay = 300, .leadsTo = "zoom55", .pause = 1200},
    }}};
}

std::vector<View> views() { return joined({dryFeet(), steam(), power()}); }

} // namespace quellmoor::level_13
