/*
 * Leads the player through the tram depot by hints, in two tables split where the power comes on,
 * since the room keeps zoom5 to zoom9 out until then. Where a view waits for an item, its steps go
 * along the chain that yields the item, from the first thing needed to the last.
 */
#include "levels/level_06/design_parts.h"

namespace quellmoor::level_06 {

using namespace level;

namespace {

// Spots of the room, in the order in which hints lead to them
enum SpotNumber { Sill = 1, Bench, Bundle, FuseBox, Drawer, Strongbox, Plan, YardBoard, Charger };

const Test always;
// These turn false when the thing has been taken, so !noWire means that the wire is found. It
// takes puzzle3 = 3, as 1 and 2 belong to the earlier states of zoom3.
const Test noGlass = "puzzle1"_at < 1, noBrokenCarrier = "puzzle2"_at < 1, noWire = "puzzle3"_at < 3,
           notMended = "ipuzzle1"_at < 2, noKey = "puzzle5"_at < 2, noPortal = "puzzle6"_at < 2;

// Shared, so that the way to the glass is hint 1 and the way to the wire hint 2 in whichever view
// they come up.
const HintStep glass{noGlass, GoTo{Sill, 1}}, wire{noWire, GoTo{Bundle, 2}};

std::vector<HintRule> inTheDark() {
    return joined({
        {{"main1", "", notMended && !noWire && !noBrokenCarrier, UseItem{BrokenCarrier, 7}},
         {"zoom1", "", noGlass, PointAt{"obj1"}},
         {"zoom2", "", noBrokenCarrier, PointAt{"obj2"}}},
        hintsIn("zoom3", "a1", {glass, {always, UseItem{GlassPiece, 36}}}),
        {{"zoom3", "a2", always, PointAt{"mc3"}},
         {"zoom3", "a3", noWire, PointAt{"obj3"}}},
        hintsIn("iner1", "a1", {glass, wire, {always, UseItem{CopperWire, 31}}}),
        {{"iner1", "a2", notMended, PointAt{"obj4"}},
         {"zoom4", "a1", always, PointAt{"mc4"}}},
        hintsIn("zoom4", "a2", {glass, {noBrokenCarrier, GoTo{Bench, 3}}, wire,
                                {notMended, UseItem{BrokenCarrier, 31}},
                                {always, UseItem{MendedCarrier, 32}}}),
        {{"zoom4", "a3", always, PointAt{"l1"}}},
    });
}

// zoom9 has no always rule for a3: once the plan is seen and the yard is ready, that state is
// over.
std::vector<HintRule> inTheLight() {
    return joined({
        {{"zoom5", "a1", always, PointAt{"mc5"}},
         {"zoom5", "a2", noKey, PointAt{"obj5"}}},
        hintsIn("zoom6", "a1", {{noKey, GoTo{Drawer, 4}}, {always, UseItem{Key, 33}}}),
        {{"zoom6", "a2", noPortal, PointAt{"obj6"}},
         {"zoom7", "a1", always, PointAt{"mc7"}},
         {"zoom7", "a2", "puzzle8"_at < 3, GoTo{YardBoard, 8}},
         {"zoom8", "a1", always, PointAt{"hit1"}},
         {"zoom8", "a2", always, PointAt{"mc8"}}},
        hintsIn("zoom8", "a3", {{!planSeen, GoTo{Plan, 5}}, {always, Tell{"hintTracks", 44}}}),
        hintsIn("zoom9", "a1", {{noKey, GoTo{Drawer, 8}}, {noPortal, GoTo{Strongbox, 9}},
                                {always, UseItem{ChargingPortal, 34}}}),
        {{"zoom9", "a2", always, PointAt{"mc9"}}},
        hintsIn("zoom9", "a3", {{!planSeen, GoTo{Plan, 9}}, {!yardReady, GoTo{YardBoard, 6}}}),
    });
}

} // namespace

// zoom7 has its own test because the room keeps its clip until yardReady, although the spot is
// finished at planSeen.
std::vector<Spot> spots() {
    return {{"zoom1"}, {"zoom2"},           {"zoom3"}, {"zoom4"}, {"zoom5"},
            {"zoom6"}, {"zoom7", planSeen}, {"zoom8"}, {"zoom9"}};
}

std::vector<HintRule> hints() { return joined({inTheDark(), inTheLight()}); }

} // namespace quellmoor::level_06
