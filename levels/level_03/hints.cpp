/*
 * Builds the barn's hints from small lists, one group each for the room, the plain close-ups, the
 * parts of Tilda and the windows of the bag. Tests overlap on purpose: each list names what is
 * missing first and what to do with it last, often under a test that holds without condition. Such
 * a line closes its state, and a rule for the same state placed below it would be of no use.
 * Stages are those written by the takes, drops and locks of the level.
 */
#include "levels/level_03/design_parts.h"

namespace quellmoor::level_03 {

using namespace level;

namespace {

// The numbers run with the close-ups and counters: Pump is 8, its view zoom8 and its counter
// puzzle8.
enum Spot { Bench = 1, Churn, Drawer, Shelf, Bin, Signs, Hay, Pump, Locker, Knee, HipJoint, Fork };

const Test always;
// The handbook counts as read at 7, the stage at which the last of its three pages is open to the
// drops.
const Test bookUnread = "ipuzzle2"_at < 3, handbookUnread = "ipuzzle1"_at < 7;

// A place's number serves as the hint's number too, so places use 1 to 12.
GoTo to(Spot spot) { return {spot, spot}; }
// Items are moved up by 100 to keep clear of the places: Book is 4 and gives 104. The Tell hints
// start at 201.
UseItem use(Item item) { return {item, 100 + item}; }

// Sources come before the places that need them: Churn and Hay give tape and spanner for the Pump,
// and the Pump comes before the Locker. Tilda's joints stand last, as they want the handbook and
// parts from elsewhere. Drawer has two things to take, hence its two counters.
std::vector<HintRule> roomHints() {
    return hintsIn("main1", "", {
        {"puzzle1"_at < 1, to(Bench)},
        {"puzzle2"_at < 1, to(Churn)},
        {"puzzle7"_at < 1, to(Hay)},
        {"puzzle4"_at < 1, to(Shelf)},
        {"puzzle3"_at < 2 || "puzzle3a"_at < 1, to(Drawer)},
        {"puzzle5"_at < 2, to(Bin)},
        {"puzzle6"_at < 1, to(Signs)},
        {"puzzle8"_at < 3, to(Pump)},
        {"puzzle9"_at < 2, to(Locker)},
        {bookUnread, use(Book)},
        {handbookUnread, use(Notepad)},
        {"ipuzzle3"_at < 3, use(BirchBox)},
        {"ipuzzle4"_at < 3, use(Tin)},
        {"puzzle10"_at < 1, to(Knee)},
        {"puzzle12"_at < 2, to(Fork)},
        {"puzzle11"_at < 1, to(HipJoint)},
    });
}

// In zoom8 each state asks for the source of its tool first, then for the tool: Hay before the
// spanner in a1, Churn before the tape in a2.
std::vector<HintRule> closeUpHints() {
    return {
        {"zoom1", "", "puzzle1"_at < 1, PointAt{"obj1"}},
        {"zoom2", "", "puzzle2"_at < 1, PointAt{"obj2"}},
        {"zoom3", "a1", always, PointAt{"mc3"}},
        {"zoom3", "", "puzzle3"_at < 2, PointAt{"obj3"}},
        {"zoom3", "", "puzzle3a"_at < 1, PointAt{"obj4"}},
        {"zoom4", "", "puzzle4"_at < 1, PointAt{"obj5"}},
        {"zoom5", "", "puzzle5"_at < 1, PointAt{"mc5"}},
        {"zoom5", "", "puzzle5"_at < 2, PointAt{"obj7"}},
        {"zoom6", "", "puzzle5"_at >= 2 && "ipuzzle4"_at < 2, use(Tin)},
        {"zoom7", "", "puzzle7"_at < 1, PointAt{"obj8"}},

        {"zoom8", "a1", "puzzle7"_at < 1, to(Hay)},
        {"zoom8", "a1", always, use(Spanner)},
        {"zoom8", "a2", "puzzle2"_at < 1, to(Churn)},
        {"zoom8", "a2", always, use(Tape)},
        {"zoom8", "a3", always, PointAt{"mc8"}},

        {"zoom9", "a1", "puzzle7"_at < 1, to(Hay)},
        {"zoom9", "a1", "puzzle2"_at < 1, to(Churn)},
        {"zoom9", "a1", "puzzle8"_at < 3, to(Pump)},
        {"zoom9", "a2", "puzzle9"_at < 2, PointAt{"obj9"}},
    };
}

/// Each part of Tilda wants the handbook read; then comes the way to the part itself.
std::vector<HintRule> tildaHints() {
    const auto fitting = [](const std::string& view, const std::string& state,
                            const std::vector<HintStep>& wayToPart) {
        // The order follows what opens what: the screwdriver from the Bench and the tape from the
        // Churn open the handbook, and the book from the Drawer helps with its path. The whole
        // handbook is asked for, although the leg already fits at stage 5.
        const std::vector<HintStep> reading{
            {"puzzle1"_at < 1, to(Bench)},  {"puzzle2"_at < 1, to(Churn)},
            {"puzzle3"_at < 2, to(Drawer)}, {bookUnread, use(Book)},
            {handbookUnread, use(Notepad)},
        };
        return hintsIn(view, state, joined({reading, wayToPart}));
    };
    // State a1 of zoom12 goes without the reading steps, because unscrewing the plate asks for no
    // page.
    return joined({
        fitting("zoom10", "a1", {{"puzzle4"_at < 1, to(Shelf)},
                                 {"ipuzzle3"_at < 3, use(BirchBox)},
                                 {always, use(Leg)}}),
        fitting("zoom11", "a1", {{"puzzle5"_at < 2, to(Bin)},
                                 {"puzzle6"_at < 1, to(Signs)},
                                 {"ipuzzle4"_at < 3, use(Tin)},
                                 {always, use(Hip)}}),
        hintsIn("zoom12", "a1", {{"puzzle1"_at < 1, to(Bench)}, {always, use(Screwdriver)}}),
        fitting("zoom12", "a2", {{"puzzle7"_at < 1, to(Hay)},
                                 {"puzzle8"_at < 3, to(Pump)},
                                 {"puzzle9"_at < 2, to(Locker)},
                                 {always, use(Wheel)}}),
    });
}

// In iner1 the states a1 to a4 each end with an unconditional line, so the one without a state
// serves the later pages until the handbook is read. The path in a4 needs the book at stage 2
// only, while the rings of iner3 want it at 3.
std::vector<HintRule> windowHints() {
    return {
        {"iner1", "a1", always, PointAt{"imc1"}},
        {"iner1", "a2", "puzzle1"_at < 1, to(Bench)},
        {"iner1", "a2", always, use(Screwdriver)},
        {"iner1", "a3", "puzzle2"_at < 1, to(Churn)},
        {"iner1", "a3", always, use(Tape)},
        {"iner1", "a4", "puzzle3"_at < 2, to(Drawer)},
        {"iner1", "a4", "ipuzzle2"_at < 2, Later{"ans2"}},
        {"iner1", "a4", puzzleRight, PointAt{"key"}},
        {"iner1", "a4", always, Tell{"hintPath", 201}},
        {"iner1", "", handbookUnread, PointAt{"imc1"}},

        {"iner2", "a1", always, PointAt{"imc2"}},
        {"iner2", "a2", always, PointAt{"imc2"}},

        {"iner3", "a1", "puzzle3a"_at < 1, to(Drawer)},
        {"iner3", "a1", always, use(Handle)},
        {"iner3", "a2", "puzzle3"_at < 2, to(Drawer)},
        {"iner3", "a2", bookUnread, Later{"ans2"}},
        {"iner3", "a2", always, Tell{"hintRings", 202}},
        {"iner3", "a3", "ipuzzle3"_at < 3, PointAt{"obj6"}},

        {"iner4", "a1", always, PointAt{"imc4"}},
        {"iner4", "a2", "puzzle6"_at < 1, to(Signs)},
        {"iner4", "a2", always, Tell{"hintTiles", 203}},
        {"iner4", "a3", "ipuzzle4"_at < 3, PointAt{"obj10"}},
    };
}

} // namespace

// The four groups share no view, so they can be joined in any order.
std::vector<HintRule> hints() {
    return joined({roomHints(), closeUpHints(), tildaHints(), windowHints()});
}

// The number 104 is what use(Book) gives, so this hint and the direct one share it.
std::vector<LaterHint> laterHints() { return {{"ans2", Book, 104, bookUnread, true}}; }

} // namespace quellmoor::level_03
