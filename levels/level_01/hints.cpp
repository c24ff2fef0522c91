/*
 * Builds the table that turns a view, a state label within it and a test on the player's progress
 * into one hint action. The tests are named once at the top and shared by many rows. Rows for the
 * same view and label overlap, from the first missing thing to the last step, and an `always` row
 * stands last in its group.
 */
#include "levels/level_01/design_parts.h"

namespace quellmoor::level_01 {

using namespace level;

namespace {

// The numbers follow the order of `design.spots`, counted from 1: `OttoSpot` is 4, and the fourth
// entry there is zoom4. Reorder both together.
enum Spot { BriefCaseSpot = 1, BoxSpot, CableSpot, OttoSpot };

const Test always;
// Found and emptied are separate counters. With `puzzle1` at 1 and `ipuzzle1` at 1 the case is
// found and opened, but still counts as not empty until `ipuzzle1` reaches 2.
const Test caseNotFound = "puzzle1"_at < 1, caseNotEmpty = "ipuzzle1"_at < 2;
const Test boxNotFound = "puzzle2"_at < 1, boxNotEmpty = "ipuzzle2"_at < 2;
const Test cableNotFound = "puzzle3"_at < 1, scrollUnread = "ipuzzle3"_at < 1;

const Test cameFromOtto = openedFrom("zoom4");

} // namespace

std::vector<HintRule> hints() {
    // Under zoom4, a4, with the case emptied, the box found and `ipuzzle2` at 1, the first row
    // that holds is the one that uses the box.
    return {
        {"main1", "", !caseNotFound && caseNotEmpty, UseItem{BriefCase, 4}},
        {"main1", "", !boxNotFound && !caseNotEmpty && boxNotEmpty, UseItem{Box, 4}},
        {"main1", "", !boxNotEmpty && scrollUnread, UseItem{Scroll, 18}},

        {"zoom1", "", caseNotFound, PointAt{"obj1"}},

        {"zoom2", "", boxNotFound, PointAt{"obj2"}},

        {"zoom3", "", cableNotFound, PointAt{"obj3"}},

        {"zoom4", "a1", caseNotFound, GoTo{BriefCaseSpot, 1}},
        {"zoom4", "a1", "puzzle8"_at < 1, UseItem{BriefCase, 21}},
        {"zoom4", "a1", always, UseItem{RobotHand, 71}},
        {"zoom4", "a2", "puzzle4"_at < 2, PointAt{"obj4"}},

        {"zoom4", "a3", cableNotFound, GoTo{CableSpot, 3}},
        {"zoom4", "a3", always, UseItem{Cable, 34}},
        {"zoom4", "a4", caseNotFound, GoTo{BriefCaseSpot, 1}},
        {"zoom4", "a4", caseNotEmpty, UseItem{BriefCase, 21}},
        {"zoom4", "a4", boxNotFound, GoTo{BoxSpot, 1}},
        {"zoom4", "a4", boxNotEmpty, UseItem{Box, 31}},
        {"zoom4", "a4", scrollUnread, UseItem{Scroll, 81}},
        {"zoom4", "a4", always, Tell{"matchHint", 41}},
        {"zoom4", "a5", always, UseItem{Fuse, 35}},
        {"zoom4", "a6", always, UseItem{AccessCard, 31}},

        {"zoom5", "a1", "puzzle5"_at >= 1, GlowBack{}},
        {"zoom5", "a1", caseNotFound, GoTo{BriefCaseSpot, 1}},
        {"zoom5", "a1", caseNotEmpty, UseItem{BriefCase, 22}},
        {"zoom5", "a1", boxNotFound, GoTo{BoxSpot, 2}},
        {"zoom5", "a1", cableNotFound, GoTo{CableSpot, 3}},
        {"zoom5", "a1", "puzzle4"_at < 6, GoTo{OttoSpot, 4}},

        {"iner1", "a1", always, PointAt{"imc1"}},
        {"iner1", "a2", "puzzle7"_at < 1, PointAt{"obj5"}},
        {"iner1", "a2", "puzzle8"_at < 1, PointAt{"obj6"}},

        {"iner2", "a1", caseNotFound, GoTo{BriefCaseSpot, 1}},
        {"iner2", "a1", "puzzle7"_at < 1, Later{"puzzle6"}},
        {"iner2", "a1", always, UseItem{Screwdriver, 36}},
        {"iner2", "a2", boxNotEmpty, PointAt{"iobj2"}},

        {"iner3", "", scrollUnread, PointAt{"imc3"}},
        {"iner3", "", cameFromOtto, GlowBack{}},
        {"iner3", "", "puzzle4"_at >= 3 && "puzzle4"_at < 4, GoTo{OttoSpot, 4}},
    };
}

// The key must match the one in the `Later` row of iner2.
std::vector<LaterHint> laterHints() { return {{"puzzle6", BriefCase, 22}}; }

} // namespace quellmoor::level_01
