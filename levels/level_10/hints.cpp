/*
 * Builds the hint table for the ice house. Steps that several views lack are kept as pairs of test
 * and hint, used whole where the bare test is enough and by their hint alone where a view needs
 * another condition.
 */
#include "levels/level_10/design_parts.h"

namespace quellmoor::level_10 {

using namespace level;

namespace {

// Starts at 3 so that each value matches its close-up: Gate is 7, as in zoom7.
enum Place { Wheel = 3, Locker, Picture, Blocks, Gate };
const Test always;
const Test fromGate = openedFrom("zoom7");

// The same things are missing in several views. What is paid for one of them is paid for all.
const HintStep turnWheel{!wheelTurned, GoTo{Wheel, 23}};
const HintStep findTab{!tabFound, GoTo{Locker, 24}};
const HintStep scanGate{!lockFound, UseItem{Tab, 12}};
const HintStep seePicture{!pictureSeen, GoTo{Picture, 25}};
const HintStep findBox{!boxFound, GoTo{Blocks, 26}};
const HintStep emptyBox{!boxEmpty, UseItem{StorageBox, 13}};

std::vector<HintRule> roomHints() {
    // The room has no row for finding the tab, so the scan must ask for tabFound itself. At the
    // gate findTab stands before scanGate and does that work.
    return {
        {"main1", "", !boxFound, findBox.hint},
        {"main1", "", !pictureSeen, seePicture.hint},
        {"main1", "", tabFound && !lockFound, scanGate.hint},
        {"main1", "", !boxEmpty, emptyBox.hint},
    };
}

std::vector<HintRule> closeUpHints() {
    // At the gate, gateOpen comes before the chain, or its last row would still ask for the frost
    // chip. With the tab found and ipuzzle1 at 1, findTab fails and scanGate asks for the Tab.
    return joined({
        hintsIn("zoom1", "", {{"puzzle1"_at < 1, PointAt{"mc1"}},
                              {!stoveBurns, UseItem{FireChip, 11}}}),
        hintsIn("zoom2", "", {{!flapOpen, PointAt{"mc2"}}}),
        hintsIn("zoom3", "", {{!wheelTurned, PointAt{"mc3"}}}),
        hintsIn("zoom4", "", {turnWheel,
                              {"puzzle4"_at < 1, PointAt{"mc4"}},
                              {!tabFound, PointAt{"obj1"}}}),
        hintsIn("zoom5", "", {{!pictureSeen, PointAt{"mc5"}},
                              findBox,
                              {!boxSolved, UseItem{StorageBox, 13}}}),
        hintsIn("zoom6", "", {{"puzzle6"_at < 2, PointAt{"mc6"}},
                              {!boxFound, PointAt{"obj2"}}}),
        hintsIn("zoom7", "", {{"puzzle7"_at < 1, PointAt{"mc7"}},
                              {gateOpen, GlowBack{}},
                              findTab, scanGate, seePicture, findBox, emptyBox,
                              {always, UseItem{FrostChip, 14}}}),
    });
}

std::vector<HintRule> windowHints() {
    // Holds from the very start, even before the box is found, until the frost chip is taken. That
    // is why the rows in iner1 ask for the picture and the box first.
    const Test boxFull = !boxEmpty;
    return {
        {"iner1", "", !lockFound, PointAt{"imc1"}},
        {"iner1", "", boxFull && !pictureSeen, seePicture.hint},
        {"iner1", "", boxFull && !boxFound, findBox.hint},
        {"iner1", "", boxFull, Later{"puzzlesolved5"}},
        {"iner1", "", fromGate, GlowBack{}},
        {"iner1", "", always, GoTo{Gate, 27}},

        {"iner2", "", "ipuzzle2"_at < 1, PointAt{"imc2"}},
        {"iner2", "", !boxSolved && !pictureSeen, seePicture.hint},
        {"iner2", "", !boxSolved, Tell{"hintTiles", 41}},
        {"iner2", "", boxFull, PointAt{"obj3"}},
    };
}

} // namespace

std::vector<HintRule> hints() { return joined({roomHints(), closeUpHints(), windowHints()}); }

} // namespace quellmoor::level_10
