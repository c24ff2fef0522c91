/*
 * Sets up the depot's room, its close-ups and the yard's board. The dark half ends at puzzle4 = 4:
 * powerOn starts the film in the room and lets zoom5 to zoom9 appear. From there the yard
 * (puzzle8) and the charging (puzzle9) go on side by side and meet in zoom9. Board, plan and the
 * small pictures in the room are filled from the same two arrays in codes.h, so a change there
 * reaches them together.
 */
#include "level_framework/face_board.h"
#include "levels/level_06/codes.h"
#include "levels/level_06/design_parts.h"

namespace quellmoor::level_06 {

using namespace level;

namespace {

/// The yard's board: a tram moves to the free place beside it, and the track behind it closes.
Run yardBoard() {
    // Neighbours are numbered from 1, and a tram stays on its own track. Cell 5 gives (5 - 1) % 3
    // = 1, the middle, with 4 and 6 beside it; cell 6 gives 2, the right end, with just 5. This
    // relies on Left, Middle and Right being 0, 1 and 2.
    std::vector<std::vector<int>> beside;
    for (int cell = 1; cell <= int(atNight.size()) * places; ++cell) {
        const int place = (cell - 1) % places;
        beside.push_back(place == Left     ? std::vector{cell + 1}
                         : place == Middle ? std::vector{cell - 1, cell + 1}
                                           : std::vector{cell - 1});
    }
    std::vector<int> goal = cells(atNight);
    // The first track at night is 2 1 2 and becomes 0 1 0. Its tram starts at the left, 1 2 2, and
    // its move leaves 6 1 2, so a goal that still asked for the 2 could not be met.
    for (int& cell : goal)
        if (cell != Tram) cell = 0; // free or closed, it doesn't matter
    // A closed place is no gap, so a tram can't go back, and a wrong move calls for the reset
    // button. The third track starts as 2 1 2, free on both sides of the tram, so the player has
    // to choose the place as well.
    return faceBoard({.start = cells(inTheEvening),
                      .goal = goal,
                      .solved = {"puzzle8", 3},
                      .clue = {planSeen, PlanMissing, true},
                      .neighbours = beside,
                      .gap = Free,
                      .choosesGap = true,
                      .leftBehind = Closed,
                      .resetButton = "reset",
                      .glow = {.blur = 20}});
}

void tellThatTracksAreClear(Level& level) { level.messages().Mcfun(TracksClear); }

/// By the light of the lantern.
std::vector<View> inTheDark() {
    // In zoom4 the carrier dropped on a2 writes 2 and the lever l1 writes 3; showing a4 then
    // writes 4, which is powerOn, before it leads to main1.
    return {
        {"zoom1", "zm1_mc", "", {{"", {}, {Take{"obj1", GlassPiece, "puzzle1", 1}}}}},
        {"zoom2", "zm2_mc", "", {{"", {}, {Take{"obj2", BrokenCarrier, "puzzle2", 1}}}}},
        {"zoom3", "zm3_mc", "mc3", {
            {"a1", "puzzle3"_at >= 1},
            {"a2", "puzzle3"_at >= 2, {Open{"puzzle3", "clicknew1"}}},
            {"a3", {}, {Take{"obj3", CopperWire, "puzzle3", 3}}},
        }, {{"2", "cut"}}},
        {"iner1", "zmInv_1", "imc1", {
            {"a1", "ipuzzle1"_at >= 1},
            {"a2", {}, {Take{"obj4", MendedCarrier, "ipuzzle1", 2}}},
        }, {{"7", "screw"}}},
        {"zoom4", "zm4_mc", "mc4", {
            {"a1", "puzzle4"_at >= 1, {Open{"puzzle4", "locker"}}},
            {"a2", "puzzle4"_at >= 2, {Say{SomethingMissing}}},
            {"a3", "puzzle4"_at >= 3, {Press{.clip = "l1", .key = "puzzle4", .value = 3,
                                             .sound = "lever", .onClick = true}}},
            {"a4", {}, {Seen{"puzzle4", 4}, Lead{.view = "main1", .delay = 200}}},
        }, {{"28", "boxhit"}}},
    };
}

/// Number 6 wants to be charged, and its way out to be clear. Either may come first.
std::vector<View> inTheLight() {
    // If the yard is ready first, the test of a3 in zoom9 holds already and the view goes from a2
    // straight to a4. Otherwise a3 writes puzzle9 = 3 and says TracksBlocked; solving the board
    // then leads to zoom9, where a4 writes the 4 that counts as charged. Below 3 that Lead has no
    // effect, since the charger is not waiting yet.
    return {
        {"zoom5", "zm5_mc", "mc5", {
            {"a1", "puzzle5"_at >= 1, {Open{"puzzle5", "drawer"}}},
            {"a2", {}, {Take{"obj5", Key, "puzzle5", 2}}},
        }},
        {"zoom6", "zm6_mc", "mc6", {
            {"a1", "puzzle6"_at >= 1, {Say{SomethingMissing}}},
            {"a2", {}, {Take{"obj6", ChargingPortal, "puzzle6", 2}}},
        }},
        {"zoom7", "zm7_mc", "mc7", {
            {"a1", "puzzle7"_at >= 1, {Clue{"t", cells(atNight)}, Open{"puzzle7", "clicknew1"}}},
            {"a2", {}, {Seen{"puzzle7", 2}}},
        }},
        {"zoom8", "zm8_mc", "mc8", {
            {"a1", "puzzle8"_at >= 1, {Press{"hit1", "puzzle8", 1, "clicknew1", "a2"}}},
            {"a2", "puzzle8"_at >= 2, {Clue{"q", cells(inTheEvening)},
                                       Open{"puzzle8", "clicknew1"}}},
            {"a3", "puzzle8"_at >= 3, {Say{PlanMissing, !planSeen}, yardBoard()}},
            {"a4", {}, {Seen{"puzzle8", 4}, Clue{"q", cells(atNight)}, Do{tellThatTracksAreClear},
                        Lead{"zoom9", 300, "puzzle9"_at >= 3}}},
        }},
        {"zoom9", "zm9_mc", "mc9", {
            {"a1", "puzzle9"_at >= 1, {Say{SomethingMissing}}},
            {"a2", "puzzle9"_at >= 2, {Open{"puzzle9", "clicknew1"}}},
            {"a3", yardReady, {Seen{"puzzle9", 3}, Say{TracksBlocked}}},
            {"a4", {}, {Seen{"puzzle9", 4}}},
        }, {{"12", "boxhit"}, {"29", "charge"}}},
    };
}

// Tied to a clip and not to arrival: the three ihit clips answer with it in the dark, and powerOn
// takes them out of the room.
Say tooDark(const std::string& clip) {
    return {.message = TooDark, .clip = clip, .onArrival = false};
}

} // namespace

std::vector<Room> rooms() {
    // The two clues for mc8.t exclude each other: the evening's places from puzzle8 = 2, the
    // night's from 4. There is no row for puzzle9 = 3, so mc9 stays at a3 while the tracks are
    // blocked.
    return {{.label = "main1", .art = "MainBg1_mc", .looks = {
        {!powerOn, {}, {"zoom5", "zoom6", "zoom7", "zoom8", "zoom9"}},
        {powerOn, {{"mbg1", "2"}}, {"ihit", "ihit1", "ihit2"}},
        {"puzzle1"_at >= 1, {}, {"obj1", "glint", "zoom1"}},
        {"puzzle2"_at >= 1, {}, {"obj2", "zoom2"}},
        {"puzzle3"_at >= 1, {{"mc3", "a2"}}},
        {"puzzle3"_at >= 2, {{"mc3", "a3"}}},
        {"puzzle3"_at >= 3, {}, {"mc3.obj3", "zoom3"}},
        {"puzzle4"_at >= 1, {{"mc4", "a2"}}},
        {"puzzle4"_at >= 2, {{"mc4", "a3"}}},
        {"puzzle4"_at >= 3, {{"mc4", "a4"}}, {"zoom4"}},
        {"puzzle5"_at >= 1, {{"mc5", "a2"}}},
        {"puzzle5"_at >= 2, {}, {"mc5.obj5", "zoom5"}},
        {"puzzle6"_at >= 1, {{"mc6", "a2"}}},
        {"puzzle6"_at >= 2, {}, {"mc6.obj6", "zoom6"}},
        {"puzzle7"_at >= 1, {{"mc7.chart", "a2"}}},
        {"puzzle8"_at >= 1, {{"mc8", "a2"}}},
        {"puzzle8"_at >= 2, {}, {"mc8.shutter"}},
        {yardReady, {{"mc8", "a3"}}, {"zoom7", "zoom8"}},
        {"puzzle9"_at >= 1, {{"mc9", "a2"}}},
        {"puzzle9"_at >= 2, {{"mc9", "a3"}}},
        {"puzzle9"_at >= 4, {{"mc9", "a4"}}, {"zoom9"}},
        {"puzzlesolved3"_at >= 1, {}, {"tram", "breath"}}, // it has driven out
    }, .films = {
        {.clip = "dark", .when = powerOn, .key = "lightsOn", .sound = "power", .delay = 200},
    }, .chances = {
        {!powerOn, {tooDark("ihit"), tooDark("ihit1"), tooDark("ihit2")}},
        {"puzzle7"_at >= 1, {Clue{"mc7.chart.t", cells(atNight)}}},
        {"puzzle8"_at >= 2 && !yardReady, {Clue{"mc8.t", cells(inTheEvening)}}},
        {yardReady, {Clue{"mc8.t", cells(atNight)}}},
    }}};
}

std::vector<View> views() { return joined({inTheDark(), inTheLight()}); }

} // namespace quellmoor::level_06
