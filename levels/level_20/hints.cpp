/*
 * Builds the hint table of the spring house from the room, its close-ups and the layers of the
 * secret box. Most tests have the form "key below the value this step sets", so at the start
 * several rows of a view hold at once and their order decides which step comes first. Rows must
 * therefore stay in playing order.
 */
#include "levels/level_20/design_parts.h"

namespace quellmoor::level_20 {

using namespace level;

namespace {

enum Spot { Chest = 1, Board, Shell, Lotus };

// In zoom2 two rows share one test, and only their order puts using a battery before the trip to
// the chest. In zoom5 the row on puzzle4 stands between those on puzzle5: with puzzle5 at 2 and
// puzzle4 at 2, the sleeping box has to be fetched from the shell before it can be used.
std::vector<HintRule> closeUpHints() {
    return {
        {"zoom1", "", "puzzle1"_at < 1, PointAt{"mc1"}},
        {"zoom1", "", "puzzle1"_at < 2, PointAt{"obj2"}},
        {"zoom1", "", "puzzle1a"_at < 1, PointAt{"obj3"}},
        {"zoom1", "", "puzzle1b"_at < 1, PointAt{"obj4"}},
        {"zoom1", "", "puzzle1c"_at < 1, PointAt{"obj5"}},

        {"zoom2", "", "puzzle2"_at < 1, UseItem{Battery, 502}},
        {"zoom2", "", "puzzle2"_at < 1, GoTo{Chest, 21}},

        {"zoom3", "", "puzzle3"_at < 1, PointAt{"mc3"}},
        {"zoom3", "", "puzzle3"_at < 2, PointAt{"click"}},
        {"zoom3", "", "puzzle3"_at < 3, Tell{"hintLights", 41}},

        {"zoom4", "", "puzzle4"_at < 1, UseItem{Chip, 11}},
        {"zoom4", "", "puzzle4"_at < 2, PointAt{"mc4"}},
        {"zoom4", "", "puzzle4"_at < 3, PointAt{"obj6"}},

        {"zoom5", "", "puzzle5"_at < 1, PointAt{"mc5"}},
        {"zoom5", "", "puzzle5"_at < 2, PointAt{"zoom41"}},
        {"zoom5", "", "puzzle4"_at < 3, GoTo{Shell, 23}},
        {"zoom5", "", "puzzle5"_at < 3, UseItem{SleepingBox, 16}},
        {"zoom5", "", "puzzle5"_at < 4, PointAt{"obj7"}},

        {"zoom41", "", "puzzle5"_at < 2, Tell{"hintDisc", 46}},
    };
}

// Most layers need no test, because the state itself tells how far the player is. Layers a3 and a4
// hold two tasks each and ask for them one by one. There is no row for a12, as it ends on the same
// test as a11.
std::vector<HintRule> boxHints() {
    return {
        {"iner1", "a1", {}, PointAt{"imc1"}},
        {"iner1", "a2", {}, Tell{"hintMaze", 42}},
        {"iner1", "a3", "ipuzzle1"_at < 3, PointAt{"obj8"}},
        {"iner1", "a3", {}, PointAt{"obj9"}},
        {"iner1", "a4", "puzzle22"_at < 1, UseItem{PinkChip, 508}},
        {"iner1", "a4", "puzzle23"_at < 1, UseItem{GreenChip, 509}},
        {"iner1", "a4", {}, PointAt{"rightarrow"}},
        {"iner1", "a5", {}, Tell{"hintTiles", 43}},
        {"iner1", "a6", {}, PointAt{"obj10"}},
        {"iner1", "a7", {}, UseItem{Button, 110}},
        {"iner1", "a8", {}, Tell{"hintDay", 44}},
        {"iner1", "a9", {}, PointAt{"obj11"}},
        {"iner1", "a10", {}, UseItem{CubeBox, 111}},
        {"iner1", "a11", {}, Tell{"hintSong", 45}},
        {"iner1", "a13", {}, PointAt{"last"}},
        {"iner1", "a14", "puzzle20"_at < 2, PointAt{"obj12"}},
    };
}

} // namespace

// The room points to the secret box from the moment it is taken until the song card is out of it.
std::vector<HintRule> hints() {
    return joined({
        {{"main1", "", "puzzle5"_at >= 4 && "puzzle20"_at < 2, UseItem{SecretBox, 17}}},
        closeUpHints(),
        boxHints(),
    });
}

} // namespace quellmoor::level_20
