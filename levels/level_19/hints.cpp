/*
 * Builds the hint table of the lift house, one row for each view, state and condition together
 * with the action to offer. Where several rows share a state, the conditional ones come first and
 * the unconditional fallback last, so a reordered row can hide another. The conditions read the
 * same progress keys that the views and drops write, and hints() joins the partial tables.
 */
#include "levels/level_19/design_parts.h"

namespace quellmoor::level_19 {

using namespace level;

namespace {

// Spots of the room, in the order in which hints lead to them
enum Spot { Ledge = 1, Chest, Cabinet, Picture, Buttons };

const Test always;
// The key counts as missing until puzzle2 is 2: at 1 the chest is merely open and the key still
// lies in it.
const Test noSpanner = "puzzle1"_at < 1, noKey = "puzzle2"_at < 2;

std::vector<HintRule> cabinet() {
    return {
        {"zoom3", "a1", noKey, GoTo{Chest, 22}},
        {"zoom3", "a1", always, UseItem{Key, 21}},
        {"zoom3", "a2", noSpanner, GoTo{Ledge, 12}},
        {"zoom3", "a2", always, UseItem{Spanner, 11}},
        {"zoom3", "a3", always, PointAt{"mc3"}},
        {"zoom3", "a4", always, Tell{"hintLinks", 401}},
    };
}

// State a1 needs earlier work, so its rows ask for it in playing order. With the spanner taken and
// puzzle2 at 1, the first row fails and the second leads to the chest. Once all three are done, a1
// has no row left.
std::vector<HintRule> picture() {
    return joined({
        hintsIn("zoom4", "a1", {{noSpanner, GoTo{Ledge, 12}},
                                {noKey, GoTo{Chest, 22}},
                                {!linksMade, GoTo{Cabinet, 32}}}),
        {{"zoom4", "a2", always, PointAt{"t1"}},
         {"zoom4", "a3", "puzzle5"_at < 2, GoTo{Buttons, 52}},
         {"zoom41", "", always, Tell{"hintTiles", 403}}},
    });
}

// The same chain as for the picture, one link longer, and closed by a text once nothing is
// missing.
std::vector<HintRule> buttons() {
    return joined({
        {{"zoom5", "a1", always, PointAt{"mc5"}}},
        hintsIn("zoom5", "a2", {{noSpanner, GoTo{Ledge, 12}},
                                {noKey, GoTo{Chest, 22}},
                                {!linksMade, GoTo{Cabinet, 32}},
                                {!pictureWhole, GoTo{Picture, 42}},
                                {always, Tell{"hintButtons", 402}}}),
    });
}

} // namespace

// The locker is suggested in the room only between finding it and taking the box out of it.
std::vector<HintRule> hints() {
    return joined({
        {{"main1", "", "puzzle6"_at >= 2 && !boxFound, UseItem{Locker, 31}},

         {"zoom1", "", noSpanner, PointAt{"obj1"}},
         {"zoom2", "a1", always, PointAt{"mc2"}},
         {"zoom2", "a2", noKey, PointAt{"obj2"}}},
        cabinet(), picture(), buttons(),
        {{"zoom6", "a2", "puzzle6"_at < 2, PointAt{"obj3"}},

         {"iner1", "a1", always, PointAt{"imc1"}},
         {"iner1", "a2", always, Tell{"hintLocker", 403}}, // paid together with the picture's
         {"iner1", "a3", !boxFound, PointAt{"obj4"}}},
    });
}

} // namespace quellmoor::level_19
