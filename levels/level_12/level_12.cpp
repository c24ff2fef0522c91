/*
 * Puts the post office together from a room, nine views, the drops from the bag and the call
 * board, and hands them over as one Design. Named counts tie the parts: a view or a drop raises
 * one, and the room's rows, the hints and the later states test it. The road runs from the sign
 * and the book to the strongbox, then by charger, battery and remote to the telegraph, whose
 * telegram gives the line for the door. Answers and clue pictures both come from codes.h.
 */
#include "level_framework/level.h"
#include "level_framework/wheel_lock.h"
#include "levels/level_12/call_board.h"
#include "levels/level_12/clues.h"
#include "levels/level_12/codes.h"
#include "levels/level_12/design_parts.h"
#include "levels/level_12/door_board.h"

/// The old post office on the moor, on a foggy morning: its telegraph is silent and its door shut.
namespace quellmoor::level_12 {

using namespace level;

namespace {

/// The door board shows the line from the telegram.
const Test lineDrawn = "puzzle7"_at >= 2;

// ---- clues

/// The strongbox's code takes both the sign on the wall and the page in the book.
void noteCode(Level& level) {
    // Called from the sign and from the book's window, since either may be seen last. Whichever
    // comes second finds both counts high enough and raises ipuzzle5, the strongbox's clue test.
    const Progress& progress = level.progress();
    if (progress.number("puzzle1") >= 1 && progress.number("ipuzzle1") >= 2)
        level.progress().raise("ipuzzle5", 1);
}

// ---- the room

Room postOffice() {
    // Rows repeat the state of the close-ups for a player who comes back. The box goes straight to
    // a4 at puzzle3 of 2, because a3 in the close-up merely passes while the shutter opens.
    // Charger and remote can be taken in either order, so zoom3 is hidden when both counts say so.
    // The sign is filled as Far here, and its own close-up fills it again as Near.
    return {"main1",
            "MainBg1_mc",
            {
                {"puzzle2"_at >= 1, {}, {"obj1", "zoom2"}},
                {"puzzle3"_at >= 1, {{"mc3.box", "a2"}}},
                {"puzzle3"_at >= 2, {{"mc3.box", "a4"}}},
                {"puzzle3"_at >= 4 || "puzzle3a"_at >= 1, {{"mc3", "a2"}, {"mc3.box", "a5"}}},
                {"puzzle3"_at >= 4, {}, {"zoom1"}},
                {"puzzle3"_at >= 5, {}, {"mc3.box.obj2"}},
                {"puzzle3a"_at >= 1, {}, {"mc3.box.obj4"}},
                {"puzzle3"_at >= 5 && "puzzle3a"_at >= 1, {}, {"zoom3"}},
                {"puzzle4"_at >= 1, {{"mc4", "a2"}}},
                {"puzzle4"_at >= 2, {}, {"mc4.obj3", "zoom4"}},
                {"puzzle5"_at >= 1, {{"mc5", "a2"}}},
                {"puzzle5"_at >= 2, {{"mc5", "a3"}}},
                {"puzzle5"_at >= 3, {{"mc5", "a4"}}},
                {"puzzle5"_at >= 4, {{"mc5", "a5"}}},
                {"puzzle5"_at >= 5, {}, {"mc5.iobj1", "zoom5"}},
                {"puzzle6"_at >= 1, {{"mc6", "a2"}}},
                {"puzzle6"_at >= 2, {{"mc6", "a3"}}},
                {"puzzle6"_at >= 3, {{"mc6", "a4"}, {"mc6.telegram", "out"}}},
                {"puzzle7"_at >= 1, {}, {"mc7.cover", "mc7.doorbtn"}},
            },
            // Once the line has been drawn the door opens by itself, and the level ends.
            {{.clip = "door", .when = lineDrawn, .key = "puzzle9", .sound = "boxopen",
              .leadsTo = "zoom55", .pause = 1200}},
            {{"puzzle6"_at >= 3, {Clue{"mc6.telegram.route.l", wireFrames(wires, doorLine)}}},
             {lineDrawn, {Clue{"mc7.puz.l", wireFrames(wires, doorLine)}}}},
            [](Level& level) { showPostage(level.views().part("sign"), Distance::Far); }};
}

// ---- close-ups and windows

View sign() {
    // Seen stands before the Do because noteCode reads puzzle1, the count that Seen raises.
    return {"zoom1", "zm1_mc", "", {{"", {}, {Seen{"puzzle1", 1}, Do{[](Level& level) {
                                                  showPostage(level.views().part("sign"));
                                                  noteCode(level);
                                              }}}}}};
}

View counter() { return {"zoom2", "zm2_mc", "", {{"", {}, {Take{"obj1", Book, "puzzle2", 1}}}}}; }

View strongbox() {
    // Each stamp in the book is looked up in the price list: leaf is stamp 4 and costs 9, moon is
    // 1 and costs 4, then 3, 7 and 2 follow, so the wheels must read 9, 4, 3, 7, 2.
    const auto code = boxCode();
    const Run lock = openLock({.answer = {code.begin(), code.end()},
                               .solved = {"puzzle3", 4, "woodbox"},
                               .clue = {"ipuzzle5"_at >= 1, UnknownPrices}});
    // The progress is raised before the view moves on, so a player who leaves at once finds the
    // shutter already open.
    const Do shutterOpen{[](Level& level) {
        level.progress().raise("puzzle3", 3);
        level.views().moveOn("a4");
    }, 100};
    // The steps of puzzle3 are opening, pressing the shutter's button, the shutter itself, the
    // lock and taking the charger. The remote has puzzle3a to itself, because one rising count
    // couldn't tell which of the two things has been taken.
    return {"zoom3",
            "zm3_mc",
            "mc3",
            {
                {"a1", "puzzle3"_at >= 1, {Open{"puzzle3", "clicknew1"}}},
                {"a2", "puzzle3"_at >= 2, {Press{"mc3a", "puzzle3", 2, "numcick", "", true}}},
                {"a3", "puzzle3"_at >= 3, {shutterOpen}},
                {"a4", "puzzle3"_at >= 4, {lock}},
                {"a5", {}, {Take{"obj2", Charger, "puzzle3", 5},
                            Take{"obj4", Remote, "puzzle3a", 1, true}}},
            }};
}

View letterBox() {
    return {"zoom4",
            "zm4_mc",
            "mc4",
            {
                {"a1", "puzzle4"_at >= 1, {Open{"puzzle4", "mailbox"}}},
                {"a2", {}, {Take{"obj3", FlatBattery, "puzzle4", 2}}},
            }};
}

// States a1 and a3 have no action and wait for drops: the charger raises puzzle5 to 1 and the flat
// battery raises it to 3. Opening does steps 2 and 4, and taking the charged battery makes 5.
View charger() {
    return {"zoom5",
            "zm5_mc",
            "mc5",
            {
                {"a1", "puzzle5"_at >= 1},
                {"a2", "puzzle5"_at >= 2, {Open{"puzzle5", "puz2"}}},
                {"a3", "puzzle5"_at >= 3},
                {"a4", "puzzle5"_at >= 4, {Open{"puzzle5", "puz2"}}},
                {"a5", {}, {Take{"iobj1", Battery, "puzzle5", 5}}},
            }};
}

View telegraph() {
    // State a1 waits for the loaded remote to be dropped, and a3 for the call board to raise
    // puzzle6 to 3. In a4 the Look must come before Seen: on the first visit puzzle6 is still 3
    // and the telegram rolls out, and on later visits it is 4 and the telegram is out already.
    return {"zoom6",
            "zm6_mc",
            "mc6",
            {
                {"a1", "puzzle6"_at >= 1},
                {"a2", "puzzle6"_at >= 2, {Press{"remot", "puzzle6", 2, "numcick"}}},
                {"a3", "puzzle6"_at >= 3, {Clue{"zoom41.valley.h", housesInValley()}}},
                {"a4", {}, {Look{"puzzle6"_at >= 4, {{"telegram", "out"}}}, // it rolls out only once
                            Seen{"puzzle6", 4},
                            Clue{"telegram.route.l", wireFrames(wires, doorLine)}}},
            }};
}

// The button uncovers the board, the drawn line raises puzzle7 to 2, and a3 leads back to the
// room, where lineDrawn opens the door. The test asks for at least 2, so it still holds after a3
// has made it 3.
View doorBoard() {
    return {"zoom7",
            "zm7_mc",
            "mc7",
            {
                {"a1", "puzzle7"_at >= 1, {Press{"doorbtn", "puzzle7", 1, "clicknew1", "", true}}},
                {"a2", lineDrawn, {puzzle<DoorBoard>()}},
                {"a3", {}, {Seen{"puzzle7", 3}, Lead{"main1", 400}}},
            }};
}

// Shows which stamps are needed but not their prices. As with the sign, Seen comes before
// noteCode, which needs ipuzzle1 at 2.
View bookWindow() {
    return {"iner1",
            "zmInv_1",
            "imc1",
            {
                {"a1", "ipuzzle1"_at >= 1, {Open{"ipuzzle1", "clicknew1"}}},
                {"a2", {}, {Seen{"ipuzzle1", 2}, Clue{"s", stampsInBook}, Do{noteCode}}},
            }};
}

// State a2 stays until the charged battery is dropped in and raises ipuzzle3 to 2. Then the loaded
// remote can be taken as an item of its own.
View remoteWindow() {
    return {"iner3",
            "zmInv_3",
            "imc3",
            {
                {"a1", "ipuzzle3"_at >= 1, {Open{"ipuzzle3", "puz2"}}},
                {"a2", "ipuzzle3"_at >= 2},
                {"a3", {}, {Take{"iobj2", LoadedRemote, "ipuzzle3", 3}}},
            }};
}

// ---- the bag

std::vector<Drop> drops() {
    // A row names the view and the state in which the item may be dropped, and its test fails once
    // the drop has been made. The last row has a message but no count, so trying the flat battery
    // in the remote changes no progress.
    return {
        {"zoom5", "a1", Charger, "puzzle5"_at < 1, "rr", "puzzle5", 1, "lever"},
        {"zoom5", "a3", FlatBattery, "puzzle5"_at < 3, "mc5", "puzzle5", 3, "puz2"},
        {"zoom6", "a1", LoadedRemote, "puzzle6"_at < 1, "mc6", "puzzle6", 1},
        {"iner3", "a2", Battery, "ipuzzle3"_at < 2, "imc3", "ipuzzle3", 2, "puz2"},
        {.view = "iner3", .state = "a2", .item = FlatBattery, .target = "imc3",
         .message = BatteryIsFlat},
    };
}

// The solved value must stay equal to the one that CallBoard raises, which is also the test that
// ends a3 of the telegraph. The player returns to zoom6, where the telegram waits.
LargePuzzle callBoard() {
    return {.key = "puzzle6",
            .solved = 3,
            .next = "zoom6",
            .helpText = "helpCalls",
            .helpSound = "hintsnd",
            .puzzle = puzzle<CallBoard>()};
}

} // namespace

Design design() {
    Design design{.number = 12};
    design.rooms = {postOffice()};
    design.views = {sign(),      counter(),   strongbox(),  letterBox(),   charger(),
                    telegraph(), doorBoard(), bookWindow(), remoteWindow()};
    // The order is fixed by the numbers in the hints: the fourth spot has to be the strongbox's
    // zoom3.
    design.spots = {{"zoom2"}, {"zoom1", "puzzle1"_at >= 1}, {"zoom4"}, {"zoom3"},
                    {"zoom5"}, {"zoom6", "puzzle6"_at >= 4}, {"zoom7"}};

    design.inspect = {{Book, "iner1"}, {Remote, "iner3"}};
    design.itemLooks = {{"ipuzzle3"_at >= 2, {{"remote", "2"}}}}; // lit by its new battery
    design.drops = drops();
    // The book goes when the strongbox is open, since the code was its last use. The plain remote
    // goes when the loaded one has been taken.
    design.usedUp = {{"puzzle3"_at >= 4, Book}, {"ipuzzle3"_at >= 3, Remote}};
    design.hints = hints();

    design.savedLabelFirst = true;
    // The opening story comes up until puzzle13 is set, which is the flag of that same story.
    design.resume = {{"puzzle13"_at < 1, "zoom50"}};
    design.stories = {{.label = "zoom50", .art = "starttext_mc", .pages = {"story1"},
                       .flag = "puzzle13", .next = "main1", .resumes = true}};
    design.objective = {.done = "puzzle5"_at >= 5, .closedFlag = "puzzle12", .next = "main1",
                        .opensAfter = 0, .marksDone = false, .sound = "objcom"};

    // Each entry tests the last step of its part of the road, such as puzzle5 at 5 for the charged
    // battery in the bag. The drawn line is both the last entry and the test for the end of the
    // level.
    design.milestones = {"puzzle2"_at >= 1, "puzzle1"_at >= 1, "puzzle4"_at >= 2, "puzzle3"_at >= 5,
                         "puzzle5"_at >= 5, "puzzle6"_at >= 4, lineDrawn};
    design.finished = lineDrawn;
    design.step = 14;
    design.rating = schemeB;
    design.largePuzzle = callBoard();
    design.skipLevelSound = false;
    return design;
}

} // namespace quellmoor::level_12

QUELLMOOR_LEVEL(quellmoor::level_12::design())
