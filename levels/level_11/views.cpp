/*
 * Builds the close-ups, the windows for carried items and the room as tables of labelled states.
 * The test beside a label tells when that state is over, and the actions in the row raise the
 * named counts that such tests read. Three helpers supply the locks for the trunk, the dancers'
 * case and the curtain desk. Clue pictures and lock answers are filled from the same constants, so
 * a changed code changes both. Close-ups, windows and room share nothing but those counts, so a
 * count raised in one is a condition in another.
 */
#include "level_framework/keypad.h"
#include "level_framework/line_board.h"
#include "level_framework/wheel_lock.h"
#include "levels/level_11/codes.h"
#include "levels/level_11/design_parts.h"

namespace quellmoor::level_11 {

using namespace level;

namespace {

// ---- clues

/// A place for a sign shows the first one on frame 2.
std::vector<int> shown(std::vector<int> signs) {
    // The list came in by value, so the answer that the locks compare with keeps its own numbers.
    // Signs 1 and 4 become frames 2 and 5.
    for (int& sign : signs) ++sign;
    return signs;
}

// ---- locks

Run trunkLock() {
    // The answer is the same company that zoom1 puts on its pictures. Solving raises puzzle2 to 2,
    // which is the test that ends state a2 of zoom2 and uncovers the box in a3.
    return openLock({.answer = {company.begin(), company.end()},
                     .solved = {"puzzle2", 2, "slide"},
                     .clue = {playbillSeen, UnknownMasks},
                     .backFrom = 5,
                     .everyFrame = true,
                     .pauses = false});
}

// Both dances are drawn on one set of wires, and the book's window turns the same wires and dances
// into its pictures. The value 2 has to agree with the test on a2 of zoom5.
Run danceFloors() {
    return lineBoard({.wires = floorWires(),
                      .pegs = studs,
                      .lines = {foxDance, frogDance},
                      .solved = {.key = "puzzle5", .value = 2, .sound = "slide", .delay = 500},
                      .clue = {bookRead, UnknownDances}});
}

/// The desk's keys sleep until its hand has told the signs.
Run deskKeys(const std::vector<int>& signs, const Test& told, int solved) {
    // Both rounds at the desk come through here and differ in three things: the signs, the test
    // that wakes the keys and the value that puzzle6 reaches. The red hand's round ends at 2 and
    // the blue hand's at 3.
    return keypad({.pictures = signs,
                   .keyCount = butterfly,
                   .solved = {"puzzle6", solved},
                   .clue = {told, KeysAsleep, true},
                   .keys = "n",
                   .firstKey = 1,
                   .display = "a",
                   .clear = {"resetbtn"},
                   .enter = "enter"});
}

// ---- close-ups and windows

std::vector<View> closeUps() {
    // Each count climbs in the order of the labels. For the trunk, puzzle2 is 1 when it has been
    // opened, 2 when the lock is solved and 3 when the box is taken. The red and blue rounds of
    // zoom6 pair their keys with a Look on the same test, so the sleeping picture and the keys
    // change together. A new step in between means renumbering the tests here, in the room and in
    // the design.
    return {
        {"zoom1", "zm1_mc", "", {{"", {}, {Seen{"puzzle1", 1}, Clue{"m", company}}}}},
        {"zoom2", "zm2_mc", "mc2", {
            {"a1", "puzzle2"_at >= 1, {Open{"puzzle2", "clicknew1"}}},
            {"a2", "puzzle2"_at >= 2, {Say{UnknownMasks, !playbillSeen, "lock1"}, trunkLock()}},
            {"a3", {}, {Take{"obj1", Box, "puzzle2", 3}}},
        }},
        {"zoom3", "zm3_mc", "", {{"", {}, {Take{"obj3", RedHand, "puzzle3", 1}}}}},
        {"zoom4", "zm4_mc", "", {{"", {}, {Take{"obj4", Book, "puzzle4", 1}}}}},
        {"zoom5", "zm5_mc", "mc5", {
            {"a1", "puzzle5"_at >= 1, {Open{"puzzle5", "clicknew1"}}},
            {"a2", "puzzle5"_at >= 2, {danceFloors()}},
            {"a3", {}, {Take{"obj5", BlueHand, "puzzle5", 3}}},
        }},
        {"zoom6", "zm6_mc", "mc6", {
            {"a1", "puzzle6"_at >= 1, {Open{"puzzle6", "clicknew1"}}},
            {"a2", "puzzle6"_at >= 2, {Look{redSignsSeen, {}, {"asleep"}},
                                       deskKeys(redSigns, redSignsSeen, 2)}},
            {"a3", deskSolved, {Look{blueSignsSeen, {}, {"asleep"}},
                                deskKeys(blueSigns, blueSignsSeen, 3)}},
            {"a4", {}, {Lead{"main1", 400}}},
        }},
    };
}

/// A tap on the red hand's shadow play shows its next picture.
Press nextShadow(const std::string& label) {
    return {.clip = "imc2", .show = label, .onClick = true};
}

// State a1 of the red hand has no action, because it waits for the chip to be dropped on it, which
// sets ipuzzle2 to 1. The pictures then run from a2 to a5 and back to a2, raising the count to 5
// on the first round. The red signs stand in a4 alone.
std::vector<View> windows() {
    return {
        {"iner1", "zmInv_1", "imc1", {
            {"a1", "ipuzzle1"_at >= 1, {Open{"ipuzzle1", "wooden_box"}}},
            {"a2", chipFound, {Take{"obj2", Chip, "ipuzzle1", 2}}},
            {"a3"},
        }},
        {"iner2", "zmInv_2", "imc2", {
            {"a1", "ipuzzle2"_at >= 1},
            {"a2", {}, {Seen{"ipuzzle2", 2}, nextShadow("a3")}},
            {"a3", {}, {Seen{"ipuzzle2", 3}, nextShadow("a4")}},
            {"a4", {}, {Seen{"ipuzzle2", 4}, Clue{"s", shown(redSigns)}, nextShadow("a5")}},
            {"a5", {}, {Seen{"ipuzzle2", 5}, nextShadow("a2")}},
        }},
        {"iner3", "zmInv_3", "imc3", {
            {"a1", bookRead, {Open{"ipuzzle3", "clicknew1"}}},
            {"a2", {}, {Clue{"fox.l", wireFrames(floorWires(), foxDance)},
                        Clue{"frog.l", wireFrames(floorWires(), frogDance)}}},
        }},
        {"iner4", "zmInv_4", "imc4", {
            {"a1", blueSignsSeen, {Open{"ipuzzle4", "clicknew1"}}},
            {"a2", {}, {Clue{"s", shown(blueSigns)}}},
        }},
    };
}

} // namespace

std::vector<View> views() { return joined({closeUps(), windows()}); }

// The tests use "at least", so several rows for one clip can hold together: with puzzle6 at 2, the
// rows for a2 and a3 both do, and the furthest state is listed last. Both door entries wait for
// the solved desk and share puzzle7, the second with value 2 and the way on to zoom55.
Room room() {
    return {"main1", "MainBg1_mc", {
        {"puzzle2"_at >= 1, {}, {"mc2.curtain1", "mc2.curtain2", "mc2.tassel"}}, // the trunk
        {"puzzle2"_at >= 2, {{"mc2", "a3"}}},
        {boxFound, {}, {"mc2.obj1", "zoom1", "zoom2"}},
        {"puzzle3"_at >= 1, {}, {"obj3", "zoom3"}},
        {"puzzle4"_at >= 1, {}, {"obj4", "zoom4"}},
        {"puzzle5"_at >= 1, {}, {"mc5.door1", "mc5.door2"}}, // the dancers' case
        {"puzzle5"_at >= 2, {{"mc5", "a3"}}},
        {"puzzle5"_at >= 3, {}, {"mc5.obj5", "zoom5"}},
        {"puzzle6"_at >= 1, {{"mc6", "a2"}}}, // the curtain desk
        {"puzzle6"_at >= 1 && redSignsSeen, {}, {"mc6.asleep"}},
        {"puzzle6"_at >= 2, {{"mc6", "a3"}}},
        {"puzzle6"_at >= 2 && blueSignsSeen, {}, {"mc6.asleep"}},
        {deskSolved, {{"mc6", "a4"}}},
    }, {
        {.clip = "door7", .when = deskSolved, .key = "puzzle7", .sound = "slide", .delay = 400},
        // The curtain is open: now the lanterns light up along the way.
        {.clip = "door7", .when = deskSolved, .key = "puzzle7", .value = 2, .sound = "finale",
         .to = "a3", .leadsTo = "zoom55", .pause = 1200},
    }, {
        {deskSolved, {Clue{"mc6.a", shown(blueSigns)}}},
    }};
}

} // namespace quellmoor::level_11
