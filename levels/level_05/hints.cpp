/*
 * Builds the hint table of the lock keeper's house: which place, item or clip the player is
 * pointed to in a given view and state. Lists of steps stand at the top so that views can share
 * them, and hintsIn turns such a list into rules for one view and state. Several tests can hold at
 * the same moment, so whatever is still to be fetched stands before the always rule of its state.
 * hints() joins four tables that have no view in common.
 */
#include "levels/level_05/design_parts.h"

namespace quellmoor::level_05 {

using namespace level;

namespace {

// Counted from 1 in the order of design.spots in level_05.cpp: MapSpot is 6, and zoom6 is the
// sixth entry there. A spot moved in one list has to move in the other.
enum Spot {
    BootSpot = 1,
    PaperSpot,
    ToolboxSpot,
    PumpSpot,
    WellSpot,
    MapSpot,
    ArmSpot,
    NicheSpot
};

const Test always;

// Hints of one id are paid once: 20 and a spot, or 1 and an item.
GoTo back(int spot) { return {spot, 20 + spot}; }
// With 10 added, items from 10 upwards would run into the ids of back(): Plug is 12 and would get
// 22, which belongs to PaperSpot. With 100 it gets 112, while Box, 8, gets 18.
UseItem use(int item) { return {item, item < 10 ? 10 + item : 100 + item}; }

const std::vector<HintStep> toTheBox{
    {"puzzle5"_at < 1, back(PaperSpot)},
    {!harboursSeen, use(Paper)},
    {"puzzle3a"_at < 1, back(MapSpot)},
    {"ipuzzle3"_at < 2, use(Box)},
};
const std::vector<HintStep> toTheLogbook{
    {"puzzle1"_at < 1, back(BootSpot)},
    {"puzzle2"_at < 3, back(WellSpot)},
    {!flagsSeen, use(Logbook)},
};
const std::vector<HintStep> toTheController{
    {"puzzle3"_at < 2, back(ToolboxSpot)},
    {"puzzle4"_at < 2, back(PumpSpot)},
};
const std::vector<HintStep> toTheHand = joined({toTheBox, toTheController, {
    {"ipuzzle4"_at < 2, use(LimpHand)},
}});
// The niche with the plug opens after the arm is awake, so all that the arm needs comes first:
// flags, hand and the eye from the well.
const std::vector<HintStep> toThePlug = joined({toTheBox, toTheLogbook, toTheController, {
    {"ipuzzle4"_at < 2, use(LimpHand)},
    {"puzzle2a"_at < 1, back(WellSpot)},
    {!armAwake, back(ArmSpot)},
    {"puzzle9"_at < 1, back(NicheSpot)},
}});

// The limp hand is proposed from puzzle4 = 2 on, the value written when the controller is taken.
std::vector<HintRule> roomHints() {
    return hintsIn("main1", "", {
        {!harboursSeen, use(Paper)},
        {!flagsSeen, use(Logbook)},
        {"ipuzzle3"_at < 2, use(Box)},
        {"puzzle4"_at >= 2 && "ipuzzle4"_at < 2, use(LimpHand)},
    });
}

std::vector<HintRule> closeUpHints() {
    return {
        {"zoom1", "", "puzzle1"_at < 1, PointAt{"obj1"}},

        {"zoom2", "a1", "puzzle1"_at < 1, back(BootSpot)},
        {"zoom2", "a1", always, use(Crank)},
        {"zoom2", "a2", always, PointAt{"mc2"}},
        {"zoom2", "a3", "puzzle2"_at < 3, PointAt{"obj2"}},
        {"zoom2", "a3", "puzzle2a"_at < 1, PointAt{"obj3"}},

        {"zoom3", "a1", always, PointAt{"mc3"}},
        {"zoom3", "a2", "puzzle3"_at < 2, PointAt{"obj4"}},

        {"zoom4", "a1", "puzzle3"_at < 2, back(ToolboxSpot)},
        {"zoom4", "a1", always, use(Spanner)},
        {"zoom4", "a2", "puzzle4"_at < 2, PointAt{"obj5"}},

        {"zoom5", "", "puzzle5"_at < 1, PointAt{"obj6"}},

        {"zoom6", "a1", always, PointAt{"mc6"}},
        {"zoom6", "a2", always, PointAt{"mc6"}},
        {"zoom6", "a3", "puzzle5"_at < 1, back(PaperSpot)},
        {"zoom6", "a3", !harboursSeen, use(Paper)},
        {"zoom6", "a3", always, Tell{"hintMap", 41}},
        {"zoom6", "a4", "puzzle3a"_at < 1, PointAt{"obj8"}},

        {"zoom9", "", "puzzle9"_at < 1, PointAt{"obj12"}},
    };
}

std::vector<HintRule> armHints() {
    return joined({
        {{"zoom7", "a1", always, PointAt{"mc7"}}},
        hintsIn("zoom7", "a2", toTheLogbook),
        {{"zoom7", "a2", puzzleRight, PointAt{"lock1"}},
         {"zoom7", "a2", always, Tell{"hintFlags", 42}}},
        hintsIn("zoom7", "a3", toTheHand),
        {{"zoom7", "a3", always, use(Hand)},
         {"zoom7", "a4", "puzzle2a"_at < 1, back(WellSpot)},
         {"zoom7", "a4", always, use(Eye)}},
        hintsIn("zoom10", "a1", toThePlug),
        {{"zoom10", "a1", always, use(Plug)}},
    });
}

// If the logbook or the paper was opened from the puzzle it helps with, GlowBack is enough;
// otherwise the rule after it leads to that puzzle's spot.
std::vector<HintRule> windowHints() {
    return joined({
        {{"iner1", "a1", always, PointAt{"imc1"}},
         {"iner1", "a2", openedFrom("zoom7"), GlowBack{}},
         {"iner1", "a2", always, back(ArmSpot)},

         {"iner2", "a1", always, PointAt{"imc2"}},
         {"iner2", "a2", openedFrom("zoom6"), GlowBack{}},
         {"iner2", "a2", always, back(MapSpot)},

         {"iner3", "a1", always, PointAt{"imc3"}},
         {"iner3", "a2", "ipuzzle3"_at < 2, PointAt{"obj9"}}},

        hintsIn("iner4", "a1", toTheController),
        {{"iner4", "a1", always, use(Controller)},
         {"iner4", "a2", "ipuzzle4"_at < 2, PointAt{"obj10"}}},
    });
}

} // namespace

std::vector<HintRule> hints() {
    return joined({roomHints(), closeUpHints(), armHints(), windowHints()});
}

} // namespace quellmoor::level_05
