/*
 * Builds the one room of level 8 and its close-up views, which share progress keys. The main path
 * runs from the panel (puzzle4) to the receiver (puzzle5), the terminal (puzzle6) and the cabinet
 * (puzzle8), and a later place depends on the value an earlier one reached. The answers in codes.h
 * feed the locks and the clue pictures alike, so the two stay in agreement.
 */
#include "level_framework/keypad.h"
#include "level_framework/wheel_lock.h"
#include "levels/level_08/codes.h"
#include "levels/level_08/design_parts.h"
#include "levels/level_08/picture_discs.h"

namespace quellmoor::level_08 {

using namespace level;

namespace {

// Solving raises puzzle5 to 2, which is voiceHeard. The start is silence, the same constant the
// room shows while the receiver has power but isn't solved. No wave of the answer 5, 1, 4, 2, 6 is
// a 3, so no screen is right at the beginning.
Run receiver() {
    return openLock({.answer = {nightWaves.begin(), nightWaves.end()},
                     .solved = {"puzzle5", 2, "voice"},
                     .clue = {bookRead, AnswerUnknown},
                     .turning = Turning::Chosen,
                     .marks = "q",
                     .start = {silence.begin(), silence.end()},
                     .everyFrame = true,
                     .pauses = false});
}

/// The padlock on the screen opens under the finger, before the cabinet comes into view.
void showUnlocking(Level& level) {
    // The Press on the same Btn waits 200 before it leads to zoom8, which leaves time to see frame
    // 2. The clip is captured by value because the handler outlives this function.
    const stage::Clip padlock = level.views().part("lock1");
    level.views().part("Btn").onPress([padlock](const auto&) { padlock.gotoAndStop(2); });
}

// puzzle6 counts through the terminal: 1 after the first press, 2 after the voice's password, 3
// with the letter read, 4 with the second entry chosen, 5 after the heron's password, 6 with the
// cabinet unlocked. State a4 is a page beside this path: a3 shows it and it leads back, so a3
// names a5 as its successor.
View terminal() {
    // Until the letter has been read, a press on the clip wait is answered with LetterFirst.
    // Afterwards Look takes that clip away, and a2 can raise the key to 4.
    const Test letterRead = "puzzle6"_at >= 3;
    return {"zoom6", "zm6_mc", "mc6", {
        {"a1", "puzzle6"_at >= 1, {Press{"hit", "puzzle6", 1}}},
        {"a2", "puzzle6"_at >= 2, {
             laptop(voicePassword, {"puzzle6", 2, "scan"}, {voiceHeard, AnswerUnknown})}},
        {"a3", "puzzle6"_at >= 4, {
            Look{letterRead, {{"a2", "2"}}, {"wait"}},
            Say{.message = LetterFirst, .when = !letterRead, .clip = "wait", .onArrival = false},
            Press{.clip = "a1", .key = "puzzle6", .value = 3, .sound = "numcick", .show = "a4",
                  .onClick = true},
            Press{.clip = "a2", .key = "puzzle6", .value = 4, .sound = "numcick", .show = "a5",
                  .onClick = true},
        }, "a5"},
        {"a4", {}, {Press{.clip = "hit", .sound = "numcick", .show = "a3"}}},
        {"a5", "puzzle6"_at >= 5, {
             laptop(heronPassword, {"puzzle6", 5, "scan"}, {chartSeen, AnswerUnknown})}},
        {"a6", {}, {
            Look{"puzzle6"_at >= 6, {{"lock1", "2"}}},
            Do{showUnlocking},
            Press{.clip = "Btn", .key = "puzzle6", .value = 6, .sound = "numcick", .onClick = true,
                  .delay = 200, .leadsTo = "zoom8"},
        }},
    }};
}

/// While the great dish outside finds the spring, its light fills the room.
void lightUp(Level& level) {
    // The room calls this through its entered hook, so the light plays on entering with puzzle8 at
    // 4.
    if (laptopTaken.holds(level)) level.views().part("dawn").gotoAndPlay(2);
}

} // namespace

std::vector<Room> rooms() {
    // The receiver's film and its lock share puzzle5. The lock writes 2, so voiceHeard implies
    // powered, and the silence clue has to ask for !voiceHeard as well.
    const Test powered = "puzzle5"_at >= 1;
    // A place can be out of reach at both ends of its range: zoom5 is hidden until the panel is
    // mended and again from puzzle6 at 2. The cabinet's zoom8 stays hidden until puzzle6 is 6.
    return {{.label = "main1",
             .art = "MainBg1_mc",
             .looks = {
                 {"puzzle1"_at >= 1, {}, {"obj1", "zoom1"}},
                 {"puzzle2"_at >= 1, {}, {"obj2", "zoom2"}},
                 {"puzzle3"_at >= 1, {{"mc3", "a2"}}},
                 {"puzzle3"_at >= 2, {}, {"mc3.obj3"}},
                 {"puzzle3a"_at >= 1, {}, {"mc3.obj4"}},
                 {toolsFound, {}, {"zoom3"}},
                 {"puzzle4"_at >= 1, {{"mc4", "a2"}}},
                 {"puzzle4"_at >= 2, {{"mc4", "a3"}}},
                 // The receiver above the panel takes over its place.
                 {panelMended, {{"mc4", "a4"}}, {"zoom4"}},
                 {!panelMended || "puzzle6"_at >= 2, {}, {"zoom5"}},
                 {powered, {{"reel1", "2"}, {"reel2", "2"}}},
                 {voiceHeard, {{"mc5", "a4"}, {"mc5.lock1", "2"}}},
                 {"puzzle6"_at >= 1, {{"mc6", "a2"}}},
                 {"puzzle6"_at >= 2, {{"mc6", "a3"}}},
                 {"puzzle6"_at >= 4, {{"mc6", "a5"}}},
                 {"puzzle6"_at >= 5, {{"mc6", "a6"}}, {"zoom7"}},
                 {"puzzle6"_at >= 6, {{"mc6", "6"}}},
                 {"puzzle6"_at < 6, {}, {"zoom8"}},
                 {"puzzle8"_at >= 1, {{"mc8", "a2"}, {"mc8.cabinet", "a2"}}},
                 {"puzzle8"_at >= 2, {{"mc8.cabinet", "a3"}}},
                 {cabinetOpen, {{"mc8", "a4"}, {"mc8.cabinet", "a4"}}, {"zoom6"}},
                 {laptopTaken, {}, {"mc8.cabinet.obj5"}},
             },
             .films = {
                 {.clip = "mc5", .when = panelMended && !voiceHeard, .key = "puzzle5",
                  .sound = "power", .delay = 200, .to = "a3"},
                 {.clip = "finale", .when = laptopTaken, .key = "puzzle9", .sound = "found"},
             },
             .chances = {
                 {powered && !voiceHeard, {Clue{"mc5.a", silence}}},
                 {voiceHeard, {Clue{"mc5.a", nightWaves}, Clue{"mc5.p", voicePassword}}},
             },
             .entered = lightUp}};
}

std::vector<View> views() {
    // No offer in zoom4 moves puzzle4; the three drops in level_08.cpp do, one per state:
    // screwdriver, tape, chip. In zoom8 the key rises by 1 per state: unfolded at 1, opened at 2,
    // discs solved at 3, laptop taken at 4. A value skipped here would leave a state that can't
    // end.
    return {
        {"zoom1", "zm1_mc", "", {{"", {}, {Take{"obj1", Book, "puzzle1", 1}}}}},
        {"zoom2", "zm2_mc", "", {{"", {}, {Take{"obj2", Chip, "puzzle2", 1}}}}},
        {"zoom3", "zm3_mc", "mc3", {
            {"a1", "puzzle3"_at >= 1, {Open{"puzzle3", "draw"}}},
            {"a2", {}, {Take{"obj3", Screwdriver, "puzzle3", 2}, Take{"obj4", Tape, "puzzle3a", 1}}},
        }},
        {"zoom4", "zm4_mc", "mc4", {
            {"a1", "puzzle4"_at >= 1},
            {"a2", "puzzle4"_at >= 2, {Say{TornWire}}},
            {"a3", panelMended},
            {"a4", {}, {Lead{"main1", 500}}},
        }},
        {"zoom5", "zm5_mc", "mc5", {
            {"a1", panelMended, {}, "a3"},
            {"a3", voiceHeard, {receiver()}},
            {"a4", {}, {Clue{"a", nightWaves}, Clue{"p", voicePassword}, Look{{}, {{"lock1", "2"}}}}},
        }},
        terminal(),
        {"zoom7", "zm7_mc", "", {{"", {}, {Seen{"puzzle7", 1}, Clue{"chart.s", heronPassword}}}}},
        {"zoom8", "zm8_mc", "mc8", {
            {"a1", "puzzle8"_at >= 1, {Unfold{"puzzle8", "puzzle6"_at >= 5, "slide"}}},
            {"a2", "puzzle8"_at >= 2, {Open{"puzzle8", "clicknew1"}}},
            {"a3", cabinetOpen, {puzzle<PictureDiscs>()}},
            {"a4", laptopTaken, {Take{"obj5", Laptop, "puzzle8", 4}}},
            {"a5", {}, {Lead{"main1"}}}, // where the dish already turns
        }},
        {"iner1", "zmInv_1", "imc1", {
            {"a1", bookRead, {Open{"ipuzzle1", "clicknew1"}}},
            {"a2", {}, {Clue{"w", nightWaves}}},
        }},
    };
}

} // namespace quellmoor::level_08
