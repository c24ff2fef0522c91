/*
 * Decides what to hint at next, from the place where the player is and the progress keys. Rules
 * for one view and state run from the most pressing need to a general fallback, so the first that
 * holds is the one meant. Shared chains of steps, such as the way to the meter, are turned into
 * rules for several views by hintsIn, and hints() joins everything in order of precedence. Later
 * steps refer by name to the entries of laterHints().
 */
#include "levels/level_04/design_parts.h"

namespace quellmoor::level_04 {

using namespace level;

namespace {

enum Spot {
    WireSpot = 1,
    MeterSpot,
    ChestSpot,
    BoardSpot,
    StationSpot,
    CaseSpot,
    GlobeSpot,
    MachineSpot
};

const Test always;
const Test wireFitted = "ipuzzle10"_at >= 1, buttonFitted = "ipuzzle11"_at >= 1;
// puzzle6 reaches 3 when the capped pen is taken, and ipuzzle3 reaches 2 when the pen comes out of
// it. Between the two, the capped pen is what to open.
const Test buttonFound = "puzzle4"_at >= 3, penCaseFound = "puzzle6"_at >= 3;
const Test penFound = "ipuzzle3"_at >= 2;

/// The way to a meter that works. What lies in the bag is hinted at later while a window is open.
std::vector<HintStep> toTheMeter(const Hint& readTablet, const Hint& repairMeter) {
    // With wire and broken meter found but puzzle3 at 1, the third step sends the player to the
    // chest. Once the repaired meter is taken (ipuzzle1 at 4), no step holds and the view's own
    // rules take over.
    return {
        {"puzzle1"_at < 1, GoTo{WireSpot, 1}},
        {"puzzle2"_at < 1, GoTo{MeterSpot, 1}},
        {"puzzle3"_at < 2, GoTo{ChestSpot, 1}},
        {!landmarksSeen, readTablet},
        {!buttonFound, GoTo{BoardSpot, 1}},
        {"ipuzzle1"_at < 4, repairMeter},
    };
}
// Has to stay below buttonFound, which it reads while being built: variables in one file are
// initialised from top to bottom.
const auto toTheMeterByBag = toTheMeter(UseItem{Tablet, 4}, UseItem{BrokenMeter, 4});

/// The way to the button that the meter lacks.
const std::vector<HintStep> toTheButton{
    {"puzzle3"_at < 2, GoTo{ChestSpot, 3}},
    {!landmarksSeen, Later{"ans1"}},
    {!buttonFound, GoTo{BoardSpot, 3}},
};

std::vector<HintRule> roomHints() {
    // The tablet is suggested only after the broken meter has been opened (ipuzzle1 of 1). Quill
    // comes up twice: for the machine button until ipuzzle4 is 3, then for the notebook once
    // puzzle8 is 2.
    return hintsIn("main1", "", {
        {windsSeen && !penCaseFound, GoTo{CaseSpot, 3}},
        {"puzzle1"_at >= 1 && "puzzle2"_at >= 1 && !wireFitted, UseItem{BrokenMeter, 4}},
        {"puzzle2"_at >= 1 && landmarksSeen && buttonFound && !buttonFitted,
         UseItem{BrokenMeter, 4}},
        {"puzzle3"_at >= 2 && "ipuzzle1"_at >= 1 && !landmarksSeen, UseItem{Tablet, 4}},
        {penCaseFound && !penFound, UseItem{CappedPen, 4}},
        {"puzzle7"_at >= 2 && penCaseFound && "ipuzzle4"_at < 3, UseItem{Quill, 4}},
        {"ipuzzle4"_at >= 3 && "puzzle8"_at < 2, GoTo{MachineSpot, 3}},
        {"puzzle8"_at >= 2 && "ipuzzle4a"_at < 1, UseItem{Quill, 4}},
        {"ipuzzle4a"_at >= 1 && "ipuzzle5"_at < 1, UseItem{Notebook, 4}},
    });
}

std::vector<HintRule> closeUpHints() {
    // In zoom8 a2 the rules follow the order of the work: with the pen found and puzzle7 at 1, the
    // globe is the first match. The always rules must stay last in their state, or they would hide
    // those below.
    return {
        {"zoom1", "", "puzzle1"_at < 1, PointAt{"obj1"}},

        {"zoom2", "", "puzzle2"_at < 1, PointAt{"obj2"}},

        {"zoom3", "a1", always, PointAt{"mc3"}},
        {"zoom3", "a2", "puzzle3"_at < 2, PointAt{"obj3"}},

        {"zoom4", "a1", always, PointAt{"t"}},
        {"zoom4", "a2", "puzzle3"_at < 2, GoTo{ChestSpot, 3}},
        {"zoom4", "a2", !landmarksSeen, UseItem{Tablet, 31}},
        {"zoom4", "a2", always, Tell{"hintBoard", 41}},
        {"zoom4", "a3", !buttonFound, PointAt{"obj4"}},

        {"zoom5", "a1", always, UseItem{Meter, 4}},
        {"zoom5", "a2", always, GoTo{CaseSpot, 3}},

        {"zoom6", "a1", always, PointAt{"mc6"}},
        {"zoom6", "a2", !windsSeen, GoTo{StationSpot, 1}},
        {"zoom6", "a2", puzzleRight, PointAt{"lock1"}},
        {"zoom6", "a2", always, Tell{"hintLock", 42}},
        {"zoom6", "a3", !penCaseFound, PointAt{"obj6"}},

        {"zoom7", "a1", always, PointAt{"mc7"}},
        {"zoom7", "a2", "puzzle7"_at < 2, PointAt{"obj7"}},

        {"zoom8", "a1", always, PointAt{"mc8"}},
        {"zoom8", "a2", !windsSeen, GoTo{StationSpot, 1}},
        {"zoom8", "a2", !penCaseFound, GoTo{CaseSpot, 1}},
        {"zoom8", "a2", !penFound, UseItem{CappedPen, 4}},
        {"zoom8", "a2", "puzzle7"_at < 2, GoTo{GlobeSpot, 1}},
        {"zoom8", "a2", "ipuzzle4"_at < 3, UseItem{Quill, 4}},
        {"zoom8", "a2", always, UseItem{MachineButton, 4}},
    };
}

std::vector<HintRule> meterHints() {
    const std::vector<HintRule> fitting{
        {"iner1", "a1", always, PointAt{"imc1"}},
        {"iner1", "a2", "puzzle1"_at >= 1 && !wireFitted, UseItem{Wire, 31}},
        {"iner1", "a2", landmarksSeen && buttonFound && !buttonFitted, UseItem{MeterButton, 31}},
        {"iner1", "a2", "puzzle1"_at < 1, GoTo{WireSpot, 3}},
    };
    const std::vector<HintRule> repaired{
        {"iner1", "a4", "ipuzzle1"_at < 4, PointAt{"iobj1"}},
    };
    // Fitting what is already found comes before the search for the button. With the wire fitted
    // and the tablet not yet taken, no fitting rule holds and toTheButton points to the chest.
    return joined({fitting, hintsIn("iner1", "a2", toTheButton), repaired});
}

std::vector<HintRule> windowHints() {
    return {
        {"iner2", "a1", always, PointAt{"imc2"}},
        {"iner2", "a2", always, PointAt{"t"}},
        {"iner2", "a3", openedFrom("zoom4"), GlowBack{}},
        {"iner2", "a3", "puzzle4"_at < 2, GoTo{BoardSpot, 3}},

        {"iner3", "a1", always, PointAt{"t"}},
        {"iner3", "a2", !penFound, PointAt{"iobj3"}},

        {"iner4", "a1", always, PointAt{"t"}},
        {"iner4", "a2", !windsSeen, GoTo{StationSpot, 1}},
        {"iner4", "a2", !penCaseFound, GoTo{CaseSpot, 1}},
        {"iner4", "a2", !penFound, Later{"ans2"}},
        {"iner4", "a2", always, UseItem{Pen, 4}},
        {"iner4", "a3", "ipuzzle4"_at < 3, PointAt{"iobj4"}},
        {"iner4", "a3", "ipuzzle4a"_at < 1, PointAt{"iobj4a"}},

        {"iner5", "a1", always, PointAt{"imc5"}},
    };
}

} // namespace

std::vector<HintRule> hints() {
    // The meter chains must precede closeUpHints() and windowHints(), whose rules for the same
    // states assume that the meter is already repaired and taken.
    return joined({
        roomHints(),
        hintsIn("zoom5", "a1", toTheMeterByBag),
        hintsIn("zoom6", "a2", toTheMeterByBag),
        hintsIn("zoom8", "a2", toTheMeterByBag),
        hintsIn("iner4", "a2", toTheMeter(Later{"ans1"}, Later{"ans4"})),
        closeUpHints(),
        meterHints(),
        windowHints(),
    });
}

std::vector<LaterHint> laterHints() {
    // The test for ans1 doesn't ask whether the tablet is found; the steps that use it check
    // puzzle3 first.
    return {
        {"ans1", Tablet, 12301, !landmarksSeen, true},
        {"ans2", CappedPen, 12301, penCaseFound && !penFound, true},
        {"ans4", BrokenMeter, 12301, buttonFound && "ipuzzle1"_at < 4, true},
    };
}

} // namespace quellmoor::level_04
