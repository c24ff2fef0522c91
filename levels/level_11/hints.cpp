/*
 * Builds the hints of the theatre, for the room, the close-ups and the windows of the bag, and the
 * follow-ups that some of them name. Rows run from the first thing a step lacks to the step
 * itself, so their order is part of the meaning. The desk brings two trails together, the red
 * signs and the blue ones, and its hints lead back along each.
 */
#include "levels/level_11/design_parts.h"

namespace quellmoor::level_11 {

using namespace level;

namespace {

// These are not the numbers of the close-ups: the book from the Crate, 2, is taken in zoom4, and
// the box from the Trunk, 4, in zoom2.
enum Spot { RedStool = 1, Crate, Playbill, Trunk, DancersCase, Desk };

const Test always;
const Test fromDesk = openedFrom("zoom6");

/// What lies in the bag and waits to be looked at comes before anything new in the room.
std::vector<HintRule> roomHints() {
    // The red hand is held back until the chip is found, because its window asks for the chip
    // first. Its limit is 5 and not redSignsSeen, which already holds at 4.
    return hintsIn("main1", "", {
        {boxFound && !chipFound, UseItem{Box, 101}},
        {"ipuzzle2"_at < 5 && "puzzle3"_at >= 1 && chipFound, UseItem{RedHand, 103}},
        {"puzzle4"_at >= 1 && !bookRead, UseItem{Book, 104}},
        {"puzzle5"_at >= 3 && !blueSignsSeen, UseItem{BlueHand, 105}},
    });
}

std::vector<HintRule> closeUpHints() {
    // The second step of the desk follows the red trail, the third the blue one. With the red
    // hand, the playbill and the box in order but ipuzzle1 at 1, the first three red rows fail and
    // the Box is named, since the chip is still in it.
    return joined({{
        {"zoom1", "", always, GoTo{Trunk, 24}},

        {"zoom2", "a1", always, PointAt{"mc2"}},
        {"zoom2", "a2", !playbillSeen, GoTo{Playbill, 23}},
        {"zoom2", "a2", puzzleRight, PointAt{"lock1"}},
        {"zoom2", "a2", always, Tell{"hintWheels", 41}},
        {"zoom2", "a3", !boxFound, PointAt{"obj1"}},

        {"zoom3", "", "puzzle3"_at < 1, PointAt{"obj3"}},

        {"zoom4", "", "puzzle4"_at < 1, PointAt{"obj4"}},

        {"zoom5", "a1", always, PointAt{"mc5"}},
        {"zoom5", "a2", "puzzle4"_at < 1, GoTo{Crate, 22}},
        {"zoom5", "a2", !bookRead, UseItem{Book, 14}},
        {"zoom5", "a2", always, Tell{"hintSteps", 42}},
        {"zoom5", "a3", "puzzle5"_at < 3, PointAt{"obj5"}},

        {"zoom6", "a1", always, PointAt{"mc6"}},
    }, hintsIn("zoom6", "a2", {
        {"puzzle3"_at < 1, GoTo{RedStool, 21}},
        {!playbillSeen, GoTo{Playbill, 23}},
        {!boxFound, GoTo{Trunk, 24}},
        {!chipFound, UseItem{Box, 11}},
        {!redSignsSeen, UseItem{RedHand, 13}},
        {always, Tell{"hintRed", 43}},
    }), hintsIn("zoom6", "a3", {
        {"puzzle4"_at < 1, GoTo{Crate, 22}},
        {!bookRead, UseItem{Book, 14}},
        {"puzzle5"_at < 3, GoTo{DancersCase, 25}},
        {!blueSignsSeen, UseItem{BlueHand, 15}},
        {always, Tell{"hintBlue", 44}},
    })});
}

std::vector<HintRule> windowHints() {
    // A player who came from the desk is shown the way back before any row sends him on through
    // the room. In iner2 this comes after the row for ipuzzle2 below 5, so the hand is finished
    // first.
    return {
        {"iner1", "a1", always, PointAt{"imc1"}},
        {"iner1", "a2", always, PointAt{"obj2"}},

        {"iner2", "a1", !playbillSeen, GoTo{Playbill, 23}},
        {"iner2", "a1", !boxFound, GoTo{Trunk, 24}},
        {"iner2", "a1", !chipFound, Later{"ans1"}},
        {"iner2", "a1", always, UseItem{Chip, 12}},
        {"iner2", "", "ipuzzle2"_at < 5, PointAt{"imc2"}},
        {"iner2", "", fromDesk, GlowBack{}},
        {"iner2", "", "puzzle4"_at < 1, GoTo{Crate, 22}},
        {"iner2", "", !bookRead, Later{"bookLater"}},
        {"iner2", "", "puzzle5"_at < 3, GoTo{DancersCase, 25}},
        {"iner2", "", always, GoTo{Desk, 26}},

        {"iner3", "a1", always, PointAt{"imc3"}},
        {"iner3", "", fromDesk, GlowBack{}},
        {"iner3", "", always, GoTo{DancersCase, 25}},

        {"iner4", "a1", always, PointAt{"imc4"}},
        {"iner4", "", fromDesk, GlowBack{}},
        {"iner4", "", "puzzle3"_at < 1, GoTo{RedStool, 21}},
        {"iner4", "", !playbillSeen, GoTo{Playbill, 23}},
        {"iner4", "", !boxFound, GoTo{Trunk, 24}},
        {"iner4", "", redSignsSeen && "puzzle6"_at < 2, GoTo{Desk, 26}},
        {"iner4", "", !chipFound, Later{"boxLater"}},
        {"iner4", "", !redSignsSeen, Later{"handLater"}},
    };
}

} // namespace

std::vector<HintRule> hints() { return joined({roomHints(), closeUpHints(), windowHints()}); }

std::vector<LaterHint> laterHints() {
    // Both boxLater and ans1 lead to the Box, but ans1 also carries the test that the chip is
    // still to be found. The names must match those given to Later above.
    return {
        {"boxLater", Box, 11},
        {"handLater", RedHand, 13},
        {"bookLater", Book, 14},
        {"ans1", Box, 11, !chipFound, true},
    };
}

} // namespace quellmoor::level_11
