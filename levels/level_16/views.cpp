/*
 * Builds the places of the level as data: close-ups and item windows as chains of states, and one
 * room with rules that redraw it. Progress lives in numbered keys such as puzzle2, which locks,
 * takes and drops raise; the tests here read them to choose a state, a look or a message. Room and
 * close-ups read the same keys, so a number changed in one has to change in the other, and in the
 * goals, drops and used-up items of the design as well.
 */
#include "level_framework/button_code.h"
#include "level_framework/face_board.h"
#include "level_framework/keypad.h"
#include "levels/level_16/codes.h"
#include "levels/level_16/design_parts.h"
#include "levels/level_16/door_dial.h"
#include "levels/level_16/lamp_dial.h"

namespace quellmoor::level_16 {

using namespace level;

namespace {

/// The picture of the magpie in sixteen tiles; the last one is no tile but the gap.
const std::vector<int> scattered{14, 13, 1, 16, 15, 12, 4, 5, 7, 8, 3, 2, 6, 9, 10, 11};
/// The gap and the plain tile may end in either corner on the right.
const std::vector<int> inOrder{15, 14, 13, 0, 12, 4, 5, 2, 6, 7, 8, 3, 9, 10, 11, 0};
/// Hung up again, the picture has no gap.
const std::vector<int> whole{15, 14, 13, 1, 12, 4, 5, 2, 6, 7, 8, 3, 9, 10, 11, 1};

/// Whatever the player taps, he learns what he lacks.
Say missing(Message message, Test when) {
    return {.message = message, .when = std::move(when), .onArrival = false};
}

// The answer is the engraving itself, the same list that iner2 shows as pictures, so lock and clue
// change together. The clue test asks for ipuzzle2 at 2, which the magnifier's drop writes, and is
// the exact opposite of the test on the message beside it in a5.
Run letterPunches() {
    return keypad({.pictures = {engraving.begin(), engraving.end()},
                   .keyCount = 38,
                   .solved = {.key = "puzzle6", .value = 5, .sound = "boxopen",
                              .then = [](Level& level) {
                                  // Solving writes 5 to puzzle6, the number that ends a5. The clip
                                  // k1 gets its second frame first, while the view still stands at
                                  // the punches.
                                  level.views().part("mc12.k1").gotoAndStop(2);
                                  level.views().moveOn();
                              }},
                   .clue = {.seen = "ipuzzle2"_at >= 2, .waits = true},
                   .keys = "mc12.n",
                   .firstKey = 1,
                   .display = "mc12.a",
                   .clear = {"mc12.resetbtn", "mc12.x1"},
                   .enter = "mc12.enter",
                   .click = "clicknew1"});
}

/// The whole wood feels it, and the magpie takes a bow.
void stoneFree(Level& level) {
    // Belongs to a4 of zoom7, the state after puzzle7 has reached 3, which is also the number the
    // objective waits for.
    for (const char* each : {"finale", "magpie"}) level.views().part(each).gotoAndPlay(2);
}

// The test beside a state tells when it is over, and an empty test marks the last one. With
// puzzle2 at 1, a1 of zoom2 is over and a2 is not, so a2 shows, just as the room's rule for 1 puts
// mc2 on a2. The thing that ends a state must write the number its test asks for: LampDial writes
// 2, and the take in a3 writes 3.
std::vector<View> closeUps() {
    // Some states are ended from outside this table. In zoom3, a3 has nothing to do because the
    // earrings puzzle writes 3 to puzzle3; in zoom5, a2 waits for the key's drop to write 2. In a7
    // of zoom6 the board takes its start from the list that a6 shows as a clue, so the tiles don't
    // jump between the two states.
    return {
        {"zoom1", "zm1_mc", "", {{"", {}, {Seen{"puzzle1", 1}, Clue{"pins.p", hairpins}}}}},
        {"zoom2", "zm2_mc", "mc2", {
            {"a1", "puzzle2"_at >= 1, {Open{"puzzle2", "cupboard"}}},
            {"a2", "puzzle2"_at >= 2, {missing(PinsUnseen, "puzzle1"_at < 1), puzzle<LampDial>()}},
            {"a3", {}, {Take{"obj1", LittleBox, "puzzle2", 3}}},
        }},
        // The case with the earrings; its bell calls the magpie, who lives in the next view.
        {"zoom3", "zm3_mc", "mc3", {
            {"a1", "puzzle3"_at >= 1, {Open{"puzzle3", "box"}}},
            {"a2", "puzzle3"_at >= 2, {Press{"ww", "puzzle3", 2, "slide"}}},
            {"a3", "puzzle3"_at >= 3},
            {"a4", "puzzle3"_at >= 4, {Open{"puzzle3", "bell"}}},
            {"a5", {}, {Lead{"zoom4"}}},
        }},
        {"zoom4", "zm4_mc", "mc4", {
            {"a1", "puzzle4"_at >= 1, {Unfold{"puzzle4", "puzzle3"_at >= 4}}},
            {"a2", {}, {Take{"obj4", Key, "puzzle4", 2}}},
        }, {{"a", "slide"}}},
        {"zoom5", "zm5_mc", "mc5", {
            {"a1", "puzzle5"_at >= 1, {Open{"puzzle5", "slide"}}},
            {"a2", "puzzle5"_at >= 2, {missing(NeedsKey, "puzzle4"_at < 2)}},
            {"a3", "puzzle5"_at >= 3, {Take{"obj5", Magnifier, "puzzle5", 3}}},
            {"a4", "puzzle5"_at >= 4, {Open{"puzzle5", "slide"}}},
            {"a5", "puzzle5"_at >= 5, {missing(ClueMissing, "ipuzzle1"_at < 1),
                                       puzzle<DoorDial>()}},
            {"a6", {}, {Lead{"zoom6"}}},
        }},
        {"zoom6", "zm6_mc", "mc6", {
            {"a1", "puzzle6"_at >= 1, {Unfold{"puzzle6", "puzzle5"_at >= 4}}},
            {"a2", "puzzle6"_at >= 2, {Open{"puzzle6", "objmove"}}},
            {"a3", "puzzle6"_at >= 3, {Open{"puzzle6", "cupboard"}}},
            {"a4", "puzzle6"_at >= 4, {Open{"puzzle6", "boxhit"}}},
            {"a5", "puzzle6"_at >= 5, {missing(ClueMissing, "ipuzzle2"_at < 2), letterPunches()}},
            {"a6", "puzzle6"_at >= 6, {Clue{"q", scattered}, Open{"puzzle6", "slide"}}},
            {"a7", "puzzle6"_at >= 7, {faceBoard({.start = scattered, .goal = inOrder,
                                                  .solved = {"puzzle6", 7, "objcom"}, .gap = 16,
                                                  .click = "clicknew1"})}},
            {"a8", {}, {Clue{"q", whole}, Clue{"s", favourites}}},
        }},
        {"zoom7", "zm7_mc", "mc7", {
            {"a1", "puzzle7"_at >= 1, {Open{"puzzle7", "leaves"}}},
            {"a2", "puzzle7"_at >= 2, {buttonCode({
                .answer = {favourites.begin(), favourites.end()}, .buttons = 12,
                .solved = {"puzzle7", 2, "boxopen"},
                .clue = {"puzzle6"_at >= 7, FavouritesUnknown, true}, .click = "puz1",
                .glow = {.colour = "#00ff00", .blur = 20}})}},
            {"a3", "puzzle7"_at >= 3, {Clue{"a", glowingStones()},
                                        Take{"obj6", StoneBox, "puzzle7", 3}}},
            {"a4", {}, {Do{stoneFree}}},
        }},
    };
}

// The little box opens iner1 and the ring opens iner2. The box stays in the bag until the ring is
// taken and the door is open, so its marks can be looked up as long as the door needs them. In
// iner2 it is the magnifier's drop that ends a2.
std::vector<View> windows() {
    return {
        {"iner1", "zmInv_1", "imc1", {
            {"a1", "ipuzzle1"_at >= 1, {Open{"ipuzzle1", "box"}}},
            {"a2", {}, {Clue{"m", doorMarks}, Take{"obj2", Ring, "ipuzzle1", 2}}},
        }},
        {"iner2", "zmInv_2", "imc2", {
            {"a1", "ipuzzle2"_at >= 1, {Open{"ipuzzle2", "objmove"}}},
            {"a2", "ipuzzle2"_at >= 2},
            {"a3", {}, {Clue{"s", pictures(engraving)}}},
        }},
    };
}

// Three rules share this test so that they switch together: at 5 the door takes its second look,
// mc5 and zoom5 go, and mc6 appears.
const Test doorOpen = "puzzle5"_at >= 5;

} // namespace

// Several rules for one clip can hold at once: with puzzle2 at 2, both the rule for 1 and the rule
// for 2 do, and the later a3 has to prevail over a2. Keep the numbers of a key rising down the
// list. The clues at the end follow the same order, with the whole picture after the scattered
// one.
std::vector<Room> rooms() {
    // A spot that is open only for a while is hidden by two tests joined with "or". So zoom41 can
    // be reached from the first visit to the earrings until puzzle3 is 3, and zoom4 from puzzle3
    // at 4 until the key is taken.
    return {{"main1", "MainBg1_mc", {
        {{}, {{"mc1", "far"}}}, // too far to see how the hairpins lie
        {"puzzle2"_at >= 1, {{"mc2", "a2"}}},
        {"puzzle2"_at >= 2, {{"mc2", "a3"}}, {"zoom1"}},
        {"puzzle2"_at >= 3, {}, {"mc2.obj1", "zoom2"}},
        {"puzzle3"_at >= 1, {{"mc3", "a2"}}},
        {"puzzle3"_at >= 2, {{"mc3", "a3"}}},
        {"puzzle3"_at >= 3, {{"mc3", "a4"}}},
        {"puzzle3"_at >= 4, {{"mc3", "a5"}}, {"zoom3"}},
        {"puzzle41"_at < 1 || "puzzle3"_at >= 3, {}, {"zoom41"}},
        // The magpie is at home with the key, or on her branch.
        {"puzzle4"_at >= 1, {{"mc4", "a2"}, {"magpie", "away"}}},
        {"puzzle4"_at >= 2, {{"mc4", "empty"}, {"magpie", "here"}}},
        {"puzzle3"_at < 4 || "puzzle4"_at >= 2, {}, {"zoom4"}},
        {"puzzle5"_at >= 1, {{"mc5", "a2"}}},
        {"puzzle5"_at >= 2, {{"mc5", "a3"}}},
        {"puzzle5"_at >= 3, {{"mc5", "a4"}}},
        {"puzzle5"_at >= 4, {{"mc5", "a5"}}},
        {doorOpen, {{"door", "2"}}, {"mc5", "zoom5"}},
        {!doorOpen, {}, {"mc6"}},
        {!doorOpen || "puzzle7"_at >= 2, {}, {"zoom6"}},
        {"puzzle6"_at >= 1, {{"mc6", "a2"}}},
        {"puzzle6"_at >= 2, {{"mc6", "a3"}}},
        {"puzzle6"_at >= 3, {{"mc6", "a4"}}},
        {"puzzle6"_at >= 4, {{"mc6", "a5"}}},
        {"puzzle6"_at >= 5, {{"mc6", "a6"}}},
        {"puzzle6"_at >= 6, {{"mc6", "a7"}}},
        {"puzzle6"_at >= 7, {{"mc6", "a8"}}},
        {"puzzle7"_at >= 1, {{"mc7", "a2"}}},
        {"puzzle7"_at >= 2, {{"mc7", "a3"}}},
        {"puzzle7"_at >= 3, {{"mc7", "a4"}}, {"zoom7"}},
    }, {}, {
        {"puzzle3"_at < 4, {Say{.message = NobodyHome, .clip = "mc4", .onArrival = false}}},
        {"puzzle6"_at >= 6, {Clue{"mc6.q", scattered}}},
        {"puzzle6"_at >= 7, {Clue{"mc6.q", whole}, Clue{"mc6.s", favourites}}},
        {"puzzle7"_at >= 2, {Clue{"mc7.a", glowingStones()}}},
    }}};
}

// The labels are matched as text by drops, spots, skips and inspected items, so rename them
// everywhere together.
std::vector<View> views() { return joined({closeUps(), windows()}); }

} // namespace quellmoor::level_16
