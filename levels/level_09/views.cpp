/*
 * Describes the room, its close-ups and the windows of the bag as data for the framework. A view
 * runs through labelled steps, each with a test that tells when it is done and with offers, many
 * of which work on the counter that test asks. The looks of the room and the hints read the same
 * counters, so a value changed in one place has to change in the others. Clues and locks draw on
 * shared constants, which keeps a picture and the lock it explains in agreement.
 */
#include "level_framework/keypad.h"
#include "level_framework/wheel_lock.h"
#include "levels/level_09/codes.h"
#include "levels/level_09/design_parts.h"
#include "levels/level_09/dial_lock.h"
#include "levels/level_09/highlight.h"

namespace quellmoor::level_09 {

using namespace level;

namespace {

// Milliseconds for which the message about the working reader stays.
constexpr int readerTime = 3000;

/// The reader has its chip, but lies in its case still.
const Test readerLeft = "ipuzzle2"_at >= 1 && "ipuzzle2"_at < 2;

/// The briefcase: four wheels that turn both ways.
Run caseLock() {
    // The answer is copied from eggs, the same values that zoom3 shows in the nests. Solving sets
    // ipuzzle3 to 2, which completes the second step of iner3 and brings up the diary.
    return openLock({.answer = {eggs.begin(), eggs.end()},
                     .solved = {"ipuzzle3", 2, "boxopen"},
                     .clue = {nestsSeen},
                     .backFrom = 1,
                     .onFrom = 5,
                     .glow = highlight});
}

Run nameLock() {
    // The level comes in as an argument and nothing is captured, so this can still run long after
    // nameLock() has returned. The diary leaves the bag here because the name was its last use.
    const auto opened = [](Level& level) {
        level.bag().visiblefalse(Diary);
        level.views().moveOn();
    };
    return laptop(falconsName, {.key = "ipuzzle4", .value = 2, .then = opened}, {}, "clicknew1");
}

std::vector<View> closeUps() {
    // The counter picks the step. For the safe, puzzle5 at 0 gives a1, at 1 the dials of a2 and at
    // 2 the open safe of a3, where taking the chip sets 3. A last step has no test of its own, so
    // the view rests there.
    return {
        {"zoom1", "zm1_mc", "", {{"", {}, {Take{"obj1", Book, "puzzle1", 1}}}}},
        {"zoom2", "zm2_mc", "mc2", {
            {"a1", "puzzle2"_at >= 1, {Open{"puzzle2", "box"}}},
            {"a2", {}, {Take{"obj3", RoundKey, "puzzle2", 2}}},
        }},
        {"zoom3", "zm3_mc", "", {{"", {}, {Seen{"puzzle3", 1}, Clue{"nests.e", eggs}}}}},
        {"zoom4", "zm4_mc", "mc4", {
            {"a1", "puzzle4"_at >= 1, {Open{"puzzle4", "boxhit"}}},
            {"a2", {}, {Take{"obj4", CloverKey, "puzzle4", 2}}},
        }},
        {"zoom5", "zm5_mc", "mc5", {
            {"a1", "puzzle5"_at >= 1, {Open{"puzzle5", "clicknew1"}}},
            {"a2", "puzzle5"_at >= 2, {Cover{"t2", bookRead, UnknownCode}, puzzle<DialLock>()}},
            {"a3", {}, {Take{"obj5", Chip, "puzzle5", 3}}},
        }},
        {"zoom6", "zm6_mc", "mc6", {
            {"a1", "puzzle6"_at >= 1, {Cover{"t2", "puzzle2"_at >= 2, SomethingMissing}}},
            {"a2", {}, {Take{"obj6", ChipReader, "puzzle6", 2}}},
        }},
        {"zoom7", "zm7_mc", "mc7", {
            {"a1", "puzzle7"_at >= 1, {Cover{"t2", "puzzle4"_at >= 2, SomethingMissing}}},
            {"a2", {}, {Take{"obj7", BriefCase, "puzzle7", 2}}},
        }},
    };
}

std::vector<View> windows() {
    // The two covers in the third step of iner4 share the states of the reader between them. With
    // ipuzzle2 at 0 only t2 is in the way, as something is missing; at 1 only t3, as the reader
    // still lies in its case; at 2 neither. The closing message lasts beaconTime, the same span
    // the objective waits before it opens.
    return {
        {"iner1", "zmInv_1", "imc1", {
            {"a1", "ipuzzle1"_at >= 1, {Open{"ipuzzle1", "book"}}},
            {"a2", {}, {Clue{"c", std::string(ringLetters) + std::string(ringNumbers)}}},
        }},
        {"iner2", "zmInv_2", "imc2", {
            {"a1", "ipuzzle2"_at >= 1, {Cover{"t2", "puzzle5"_at >= 3, SomethingMissing}}},
            {"a2", "ipuzzle2"_at >= 2, {
                Say{.message = ReaderWorks, .milliseconds = readerTime},
                Take{"obj8", LoadedReader, "ipuzzle2", 2},
            }},
            {"a3"},
        }},
        {"iner3", "zmInv_3", "imc3", {
            {"a1", "ipuzzle3"_at >= 1, {Open{"ipuzzle3", "clicknew1"}}},
            {"a2", "ipuzzle3"_at >= 2, {Clue{"a", std::vector{6, 6, 6, 6}}, // as it was shut
                                        Cover{"t", nestsSeen, EggsUncounted}, caseLock()}},
            {"a3", {}, {Take{"obj9", Diary, "ipuzzle3", 3}}},
        }},
        {"iner4", "zmInv_4", "imc4", {
            {"a1", "ipuzzle4"_at >= 1, {Open{"ipuzzle4", "clicknew1"}}},
            {"a2", "ipuzzle4"_at >= 2, {Cover{"t", "ipuzzle5"_at >= 1, UnknownCode},
                                        nameLock()}},
            {"a3", "ipuzzle4"_at >= 3, {Cover{"t2", "ipuzzle2"_at >= 1, SomethingMissing},
                                        Cover{"t3", !readerLeft, ReaderWorks}}},
            {.label = "a4", .done = "ipuzzle4"_at >= 4, // and he comes home
             .offers = {Press{"r2", "ipuzzle4", 4, "clicknew1"}}, .finale = true},
            {"a5", {}, {Say{.message = BeaconShines, .milliseconds = beaconTime}}},
        }, {{"52", "objmove"}, {"184", "door"}}},
        {"iner5", "zmInv_5", "imc5", {
            {"a1", "ipuzzle5"_at >= 1, {Open{"ipuzzle5", "book"}}},
            {"a2", {}, {Clue{"c", falconsName}}},
        }},
    };
}

} // namespace

std::vector<Room> rooms() {
    // Rows add up, so the later stage of a thing must stand below the earlier one. With puzzle5 at
    // 2 both the row for 1 and the row for 2 hold, and mc5.safe has to end on a3. Names in the
    // third braces are taken out of the room, as the chip and zoom5 are at 3.
    return {{"main1", "MainBg1_mc", {
        {{}, {{"nests", "far"}}}, // too far to count the eggs
        {"puzzle1"_at >= 1, {}, {"obj1", "zoom1"}},
        {"puzzle2"_at >= 1, {{"mc2", "a2"}}},
        {"puzzle2"_at >= 2, {}, {"mc2.obj3", "zoom2"}},
        {"ipuzzle3"_at >= 2 && nestsSeen, {}, {"zoom3"}},
        {"puzzle4"_at >= 1, {{"mc4", "a2"}}},
        {"puzzle4"_at >= 2, {}, {"mc4.obj4", "zoom4"}},
        {"puzzle5"_at >= 1, {{"mc5.safe", "a2"}}},
        {"puzzle5"_at >= 2, {{"mc5", "a2"}, {"mc5.safe", "a3"}}},
        {"puzzle5"_at >= 3, {}, {"mc5.safe.obj5", "zoom5"}},
        {"puzzle6"_at >= 1, {{"mc6", "a2"}}},
        {"puzzle6"_at >= 2, {}, {"mc6.obj6", "zoom6"}},
        {"puzzle7"_at >= 1, {{"mc7", "a2"}}},
        {"puzzle7"_at >= 2, {}, {"mc7.obj7", "zoom7"}},
        {"ipuzzle4"_at < 4, {}, {"beam"}}, // the beacon's light falls past the window
    }}};
}

std::vector<View> views() { return joined({closeUps(), windows()}); }

} // namespace quellmoor::level_09
