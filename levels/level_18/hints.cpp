/*
 * Decides which hint fits the player's progress, and lists the spots that hints can send the
 * player to. A rule joins a view, a state label and a progress test to a hint; the step lists
 * leave out view and state, and hintsIn supplies them, so that several states share one chain.
 * Where a state has both conditional rules and an `always` rule, the `always` rule comes last as
 * the fallback. Keep that order when adding rules, because the tests overlap.
 */
#include "levels/level_18/design_parts.h"

namespace quellmoor::level_18 {

using namespace level;

namespace {

// These numbers are the places in the list that spots() returns, counted from 1: Screen is 5 and
// the fifth entry there is zoom9. Add or move a spot in both, or hints lead to the wrong table.
enum Spots { KnobSpot = 1, Mill, Cupboard, Slice, Screen, Leaves, FernSpot, MarbleSpot, Satchel,
             Panel, Heart, Cable };

const Test always;
// Holds just while the mill stands at 4, before the press on the cable in the room writes 5. It
// must stay above toTheCurrent, which is built from it: objects in one file are initialised in the
// order of their definitions.
const Test cableWaits = "puzzle2"_at >= 4 && "puzzle2"_at < 5;

// Several of these can hold at once: with the knob found and nothing else taken, both the cupboard
// and the satchel rule do, and the cupboard stands first. The slice waits for both containers to
// be emptied and for the current.
std::vector<HintRule> roomHints() {
    const Test knobFound = "puzzle1"_at >= 1, lockOpen = "puzzle3"_at >= 4;
    return {
        {"main1", "", knobFound && !cupboardEmpty, GoTo{Cupboard, 19}},
        {"main1", "", knobFound && !satchelEmpty, GoTo{Satchel, 21}},
        {"main1", "", cableWaits, GoTo{Cable, 2}},
        {"main1", "", !woodScanned && cupboardEmpty && satchelEmpty && currentFlows,
         GoTo{Slice, 20}},
        {"main1", "", !fernOpen && lockOpen, GoTo{FernSpot, 20}},
        {"main1", "", currentFlows && leavesSeen && !lockOpen, GoTo{Leaves, 20}},
        {"main1", "", woodScanned && fernOpen && cupboardEmpty && mapFound && !diaryRead,
         UseItem{Diary, 37}},
    };
}

/// To the current, which both the leaf lock and the heart want.
const std::vector<HintStep> toTheCurrent{
    {"puzzle1"_at < 1, GoTo{KnobSpot, 1}},
    {"puzzle2"_at < 4, GoTo{Mill, 3}},
    {cableWaits, GoTo{Cable, 3}},
};

/// To the order of the leaves.
const std::vector<HintStep> toTheLeaves{
    {!cupboardEmpty, GoTo{Cupboard, 4}},
    {!woodScanned, GoTo{Slice, 5}},
    {!leavesSeen, GoTo{Screen, 6}},
};

// State a1 of zoom3 needs no `always` rule: it lasts until puzzle2 reaches 5, and toTheCurrent
// covers the values below that, with Mill under 4 and Cable at 4. In a4 the left half of the map
// is already in view, so marblesHome is enough there, where zoom6 asks for mapFound.
std::vector<HintRule> leftSide() {
    return joined({{
        {"zoom1", "", "puzzle1"_at < 1, PointAt{"obj1"}},

        {"zoom2", "a1", "puzzle1"_at < 1, GoTo{KnobSpot, 1}},
        {"zoom2", "a1", always, UseItem{Knob, 35}},
        {"zoom2", "a2", always, PointAt{"knob"}},
        {"zoom2", "a3", always, PointAt{"hit1"}},
        {"zoom2", "a4", always, PointAt{"hit2"}},
        {"zoom2", "a5", always, GoTo{Cable, 2}},

        {"zoom4", "a1", always, PointAt{"mc4"}},
        {"zoom4", "a2", "puzzle4a"_at < 1, PointAt{"obj3"}},
        {"zoom4", "a2", always, PointAt{"obj2"}},
        {"zoom4", "a3", !satchelEmpty, PointAt{"mc4"}},
    }, hintsIn("zoom3", "a1", toTheCurrent), {
        {"zoom3", "a2", always, PointAt{"mc3"}},
    }, hintsIn("zoom3", "a3", toTheLeaves), {
        {"zoom3", "a3", always, Tell{"hintLeaves", 41}},
        {"zoom3", "a4", marblesHome && heartAwake && "puzzle11"_at < 4, GoTo{Heart, 13}},

        {"zoom5", "a1", "puzzle4"_at < 2, GoTo{Cupboard, 7}},
        {"zoom5", "a1", always, UseItem{Powder, 36}},
        {"zoom5", "a2", always, PointAt{"mc5"}},
        {"zoom5", "a3", always, Tell{"hintKeys", 42}},
        {"zoom5", "a4", always, PointAt{"mc5"}},
        {"zoom5", "a5", always, Tell{"hintFern", 43}},
    }});
}

// At the panel, a2 wants the satchel emptied because the wires come from it. By a3 the wires are
// in place and just the diary matters, so that state asks for puzzle7 alone, then for the reading,
// and only then tells about the wires.
std::vector<HintRule> rightSide() {
    return {
        {"zoom6", "a1", "puzzle4"_at < 2, GoTo{Cupboard, 7}},
        {"zoom6", "a1", always, GoTo{FernSpot, 8}},
        {"zoom6", "a2", always, PointAt{"zoom41"}},
        {"zoom6", "a3", always, PointAt{"mc6"}},
        {"zoom6", "a4", mapFound && heartAwake && "puzzle11"_at < 4, GoTo{Heart, 14}},
        {"zoom41", "", always, Tell{"hintMarbles", 45}},

        {"zoom7", "a1", always, PointAt{"mc7"}},
        {"zoom7", "a2", "puzzle7"_at < 2, PointAt{"obj4"}},
        {"zoom7", "a2", "puzzle7a"_at < 1, PointAt{"obj5"}},

        {"zoom8", "a1", always, PointAt{"mc8"}},
        {"zoom8", "a2", "puzzle4a"_at < 1, GoTo{Cupboard, 4}},
        {"zoom8", "a2", always, UseItem{Scanner, 37}},

        {"zoom9", "a1", "puzzle4a"_at < 1, GoTo{Cupboard, 9}},
        {"zoom9", "a1", always, GoTo{Slice, 10}},
        {"zoom9", "a2", "puzzle3"_at < 4, GoTo{Leaves, 11}},

        {"iner1", "a1", always, PointAt{"imc1"}},
        {"iner1", "a2", openedFrom("zoom10"), GlowBack{}},
        {"iner1", "a2", !heartAwake, GoTo{Panel, 12}},

        {"zoom10", "a1", always, PointAt{"mc10"}},
        {"zoom10", "a2", !satchelEmpty, GoTo{Satchel, 17}},
        {"zoom10", "a2", always, UseItem{Wires, 39}},
        {"zoom10", "a3", "puzzle7"_at < 2, GoTo{Satchel, 17}},
        {"zoom10", "a3", !diaryRead, UseItem{Diary, 38}},
        {"zoom10", "a3", always, Tell{"hintWires", 46}},
    };
}

// State a4 walks through what the map depends on: current, leaves, leaf lock, fern, marbles. Once
// none of these rules holds, puzzle3 is at least 4 and the marbles are home, which is just what
// mapFound asks, so hintPath comes last.
std::vector<HintRule> heartHints() {
    return joined({{
        {"zoom11", "a1", always, PointAt{"mc11"}},
        {"zoom11", "a2", !cupboardEmpty, GoTo{Cupboard, 15}},
        {"zoom11", "a2", !satchelEmpty, GoTo{Satchel, 15}},
        {"zoom11", "a2", !diaryRead, UseItem{Diary, 38}},
        {"zoom11", "a2", always, GoTo{Panel, 16}},
        {"zoom11", "a3", always, PointAt{"mc11"}},
    }, hintsIn("zoom11", "a4", toTheCurrent), hintsIn("zoom11", "a4", toTheLeaves), {
        {"zoom11", "a4", "puzzle3"_at < 4, GoTo{Leaves, 11}},
        {"zoom11", "a4", !fernOpen, GoTo{FernSpot, 8}},
        {"zoom11", "a4", !marblesHome, GoTo{MarbleSpot, 16}},
        {"zoom11", "a4", always, Tell{"hintPath", 44}},
        {"zoom11", "a5", always, PointAt{"obj6"}},
    }});
}

} // namespace

// The test beside a spot holds when there is nothing to do there. For the cable that is the case
// both before the mill reaches 4 and after the current flows, hence the negation.
std::vector<Spot> spots() {
    return {{"zoom1"},
            {"zoom2", "puzzle2"_at >= 4},
            {"zoom4", cupboardEmpty},
            {"zoom8", woodScanned},
            {"zoom9", leavesSeen},
            {"zoom3", "puzzle3"_at >= 4},
            {"zoom5", fernOpen},
            {"zoom6", marblesHome},
            {"zoom7"},
            {"zoom10"},
            {"zoom11"},
            {"mc2.w1", !cableWaits}};
}

std::vector<HintRule> hints() {
    return joined({leftSide(), rightSide(), roomHints(), heartHints()});
}

} // namespace quellmoor::level_18
