/*
 * Builds the close-up views as chains of states, and the drops that let items act on them. A state
 * names its label, a test that holds once the state is over, and what the player can do meanwhile.
 * Those actions write progress values, and the values make the tests hold, so a value written in
 * one view can also move another one on. When changing a number, change it alike in the action,
 * the state's test, the room's looks and the hints.
 */
#include "level_framework/button_code.h"
#include "levels/level_18/clues.h"
#include "levels/level_18/codes.h"
#include "levels/level_18/design_parts.h"
#include "levels/level_18/fern.h"
#include "levels/level_18/wire_panel.h"

namespace quellmoor::level_18 {

using namespace level;

namespace {

// Order counts here: 6, 1, 4, 8. The lock waits for leavesSeen, so guessing the leaves before the
// round screen has shown them doesn't open it.
Run leafLock() {
    return buttonCode({.answer = {leafOrder.begin(), leafOrder.end()},
                       .buttons = 9,
                       .solved = {.key = "puzzle3", .value = 3, .show = "a4", .delay = 500},
                       .clue = {.seen = leavesSeen, .waits = true},
                       .click = "clicknew1"});
}

// The prints tell which keys were touched but not in what order, so 2, 4, 6 and 9 count in any
// order.
Run printedKeys() {
    return buttonCode({.answer = {touchedKeys.begin(), touchedKeys.end()},
                       .buttons = 9,
                       .solved = {.key = "puzzle5", .value = 3, .show = "a4", .delay = 100},
                       .wrongMessage = OtherKeys,
                       .anyOrder = true,
                       .click = "clicknew1"});
}

// The player presses the 19 panes from 33 to 37 in order, and the lock waits until both map halves
// can be reached. The function of the same name in clues.cpp is a separate one; both are local to
// their files.
Run wayOverPanes() {
    return buttonCode({.answer = {way.begin(), way.end()},
                       .buttons = panes,
                       .solved = {.key = "puzzle11", .value = 4, .sound = "slide", .delay = 300},
                       .clue = {.seen = mapFound, .waits = true},
                       .prefix = "n",
                       .click = "clicknew1"});
}

View mushrooms() { return {"zoom1", "zm1_mc", "", {{"", {}, {Take{"obj1", Knob, "puzzle1", 1}}}}}; }

// The knob's drop writes 1, and the two presses write 3 and 4. Nothing in this view writes 5: a5
// leads back to the room, where the cable does.
View sparkMill() {
    return {"zoom2", "zm2_mc", "mc2", {
        {"a1", "puzzle2"_at >= 1, {Say{SomethingMissing}}},
        {"a2", "puzzle2"_at >= 2, {Open{"puzzle2", "slide"}}},
        {"a3", "puzzle2"_at >= 3, {Say{.message = SparkFirst, .clip = "knob"},
                                   Press{"hit1", "puzzle2", 3, "puz2", "a4", true}}},
        {"a4", "puzzle2"_at >= 4, {Press{"hit2", "puzzle2", 4, "lever", "a5", true}}},
        {"a5", currentFlows, {Lead{"main1", 300}}},
        {"a6"},
    }};
}

View leafLockView() {
    return {"zoom3", "zm3_mc", "mc3", {
        {"a1", currentFlows, {Say{StillAsleep}}},
        {"a2", "puzzle3"_at >= 2, {Open{"puzzle3", "clicknew1"}}},
        {"a3", "puzzle3"_at >= 3, {Say{AnswerUnknown, !leavesSeen}, leafLock()}},
        {"a4", {}, {Seen{"puzzle3", 4}, Clue{"map.p", mapFields(Half::Left)}}},
    }};
}

// Two items lie here and can be taken in either order, so each has a key of its own; a2 ends only
// when both are gone. The satchel works the same way.
View cupboard() {
    return {"zoom4", "zm4_mc", "mc4", {
        {"a1", "puzzle4"_at >= 1, {Open{"puzzle4", "slide"}}},
        {"a2", cupboardEmpty, {Take{"obj2", Powder, "puzzle4", 2},
                               Take{"obj3", Scanner, "puzzle4a", 1}}},
        {"a3", "puzzle4"_at >= 3, {Open{"puzzle4", "slide"}}},
        {"a4", {}, {Seen{"puzzle4", 4}}},
    }};
}

// Keys bring puzzle5 to 3, opening brings it to 4 and the fern to 5. State a6 then writes 6, which
// still satisfies fernOpen, and wakes the marble case by setting puzzle6 to 1.
View fernCabinet() {
    return {"zoom5", "zm5_mc", "mc5", {
        {"a1", "puzzle5"_at >= 1, {Say{SomethingMissing}}},
        {"a2", "puzzle5"_at >= 2, {Open{"puzzle5", "clicknew1"}}},
        {"a3", "puzzle5"_at >= 3, {Clue{"p", fingerprints()}, printedKeys()}},
        {"a4", "puzzle5"_at >= 4, {Open{"puzzle5", "clicknew1"}}},
        {"a5", fernOpen, {Clue{"g", openFern}, puzzle<Fern>()}},
        {"a6", {}, {Seen{"puzzle5", 6}, Seen{"puzzle6", 1}, Clue{"n", openFern}}},
    }};
}

View marbleCase() {
    return {"zoom6", "zm6_mc", "mc6", {
        {"a1", fernOpen, {Say{StillAsleep}}},
        {"a2", marblesHome, {Lead{.view = "zoom41", .when = "puzzle6a"_at >= 1}}},
        {"a3", "puzzle6"_at >= 3, {Open{"puzzle6", "clicknew1"}}},
        {"a4", {}, {Clue{"map.p", mapFields(Half::Right)}}},
    }};
}

View satchel() {
    return {"zoom7", "zm7_mc", "mc7", {
        {"a1", "puzzle7"_at >= 1, {Open{"puzzle7", "slide"}}},
        {"a2", {}, {Take{"obj4", Diary, "puzzle7", 2}, Take{"obj5", Wires, "puzzle7a", 1}}},
    }};
}

View woodSlice() {
    return {"zoom8", "zm8_mc", "mc8", {
        {"a1", "puzzle8"_at >= 1, {Open{"puzzle8", "clicknew1"}}},
        {"a2", "puzzle8"_at >= 2, {Say{SomethingMissing}}},
        {"a3", {}, {Seen{"puzzle8", 3}, Lead{"zoom9", 200}}},
    }};
}

// Seeing the leaves writes puzzle9 = 2, which is leavesSeen, the condition the leaf lock waits
// for.
View roundScreen() {
    return {"zoom9", "zm9_mc", "mc9", {
        {"a1", woodScanned},
        {"a2", {}, {Seen{"puzzle9", 2}, Clue{"c", dottedLeaves()}}},
    }};
}

// The riddle itself only reaches 3; heartAwake needs the 4 that a4 writes.
View wirePanel() {
    return {"zoom10", "zm10_mc", "mc10", {
        {"a1", "puzzle10"_at >= 1, {Open{"puzzle10", "clicknew1"}}},
        {"a2", "puzzle10"_at >= 2, {Say{SomethingMissing}}},
        {"a3", "puzzle10"_at >= 3, {Say{AnswerUnknown, !diaryRead}, puzzle<WirePanel>()}},
        // The heart awakes in the same moment: a player who leaves now must find it so.
        {"a4", {}, {Seen{"puzzle11", 2}, Seen{"puzzle10", 4}, Lead{"zoom11", 300}}},
    }};
}

// A player who first comes here after the wires are joined finds puzzle11 at 2 and heartAwake
// true, so the tests of a1 and a2 already hold and a3 is the state to play.
View heart() {
    return {"zoom11", "zm11_mc", "mc11", {
        {"a1", "puzzle11"_at >= 1, {Open{"puzzle11", "clicknew1"}}},
        {"a2", heartAwake, {Say{StillAsleep}}},
        {"a3", "puzzle11"_at >= 3, {Open{"puzzle11", "clicknew1"}}},
        {"a4", "puzzle11"_at >= 4, {Say{AnswerUnknown, !mapFound}, Clue{"m", landmarks()},
                                    wayOverPanes()}},
        {"a5", {}, {Take{"obj6", Laptop, "puzzle11", 5}}},
    }};
}

// Reaching a2 makes diaryRead true, which the wire panel waits for. The wires are laid by the same
// code as on the panel, so the page needs clips with the same h and w names.
View diary() {
    return {"iner1", "zmInv_1", "imc1", {
        {"a1", "ipuzzle1"_at >= 1, {Open{"ipuzzle1", "clicknew1"}}},
        {"a2", {}, {Seen{"ipuzzle1", 2},
                    Do{[](Level& level) { layAllWires(level.views().stateClip()); }}}},
    }};
}

} // namespace

std::vector<View> views() {
    return {mushrooms(), sparkMill(), leafLockView(), cupboard(),  fernCabinet(), marbleCase(),
            satchel(),   woodSlice(), roundScreen(),  wirePanel(), heart(),       diary()};
}

// Each test stays below the value that the drop writes, so an item works once. The scanner, for
// example, is accepted while puzzle8 is under 2 and sets it to 2, which ends a2 of zoom8.
std::vector<Drop> drops() {
    return {
        {"zoom2", "a1", Knob, "puzzle2"_at < 1, "mc2", "puzzle2", 1},
        {"zoom5", "a1", Powder, "puzzle5"_at < 1, "mc5", "puzzle5", 1},
        {"zoom8", "a2", Scanner, "puzzle8"_at < 2, "mc8", "puzzle8", 2},
        {"zoom10", "a2", Wires, "puzzle10"_at < 2, "hit1", "puzzle10", 2},
    };
}

} // namespace quellmoor::level_18
