/*
 * Decides which hint to give, from the view the player is in, its state and his progress. Each
 * list runs from the earliest need to the latest, and the first rule that holds has to win,
 * because at the start nearly all of them hold. Hints given inside a window may name another item
 * through a label, which laterHints turns into that item and the test under which it still makes
 * sense.
 */
#include "levels/level_17/design_parts.h"

namespace quellmoor::level_17 {

using namespace level;

namespace {

// The numbers follow the first six spots of the design: Bench is 1 and goes with zoom1 and
// puzzle1, Plinth is 6 and goes with zoom6 and puzzle6.
enum Spot { Bench = 1, Elk, Lantern, Crate, StarCabinet, Plinth };

// A test without a condition, for the last rule of a state. A rule placed below it for the same
// state would not get its turn.
const Test always;
// The box holds two things that may be taken in either order, so each has its own key. With the
// tab taken and the star key left, ipuzzle2 is 4 but ipuzzle2a is 0, and the box still counts as
// full.
const Test remoteLoaded = "ipuzzle1"_at >= 4, boxEmptied = "ipuzzle2"_at >= 4 && "ipuzzle2a"_at >= 1;

// The order is the order of play. With remote and battery found but ipuzzle1 at 2, the hint stays
// on the remote until the loaded one is taken at 4.
std::vector<HintRule> roomHints() {
    return hintsIn("main1", "", {
        {"puzzle1"_at < 1, GoTo{Bench, 3}},
        {"puzzle2"_at < 1, GoTo{Elk, 3}},
        {!remoteLoaded, UseItem{Remote, 4}},
        {!pictureSeen, GoTo{Lantern, 3}},
        {"puzzle4"_at < 2, GoTo{Crate, 3}},
        {!boxEmptied, UseItem{Box, 4}},
        {!filmSeen, UseItem{Tab, 4}},
        {"puzzle5"_at < 5, GoTo{StarCabinet, 3}},
        {"puzzle6"_at < 4, GoTo{Plinth, 3}},
        {"ipuzzle4"_at < 3, UseItem{Statue, 4}},
        {!springFound, UseItem{Camera, 4}},
    });
}

// Where something is lacking, the rules walk back along what it depends on: a2 of zoom5 asks for
// the crate first, then for the star key in the box, and only then for the key to be used. At a
// lock, puzzleRight comes before the general advice, so that a correct setting points to the
// button.
std::vector<HintRule> closeUpHints() {
    return {
        {"zoom1", "", "puzzle1"_at < 1, PointAt{"obj1"}},

        {"zoom2", "", "puzzle2"_at < 1, PointAt{"obj2"}},

        {"zoom3", "a1", always, PointAt{"mc3"}},
        {"zoom3", "a2", "puzzle1"_at < 1, GoTo{Bench, 3}},
        {"zoom3", "a2", "puzzle2"_at < 1, GoTo{Elk, 3}},
        {"zoom3", "a2", !remoteLoaded, UseItem{Remote, 31}},
        {"zoom3", "a2", always, UseItem{LoadedRemote, 31}},
        {"zoom3", "a3", always, PointAt{"t"}},
        {"zoom3", "a4", "puzzle4"_at < 2, GoTo{Crate, 3}},
        {"zoom3", "a4", "ipuzzle2"_at < 4, UseItem{Box, 31}},
        {"zoom3", "a4", !filmSeen, UseItem{Tab, 31}},

        {"zoom4", "a1", always, PointAt{"mc4"}},
        {"zoom4", "a2", "puzzle4"_at < 2, PointAt{"obj4"}},

        {"zoom5", "a1", always, PointAt{"mc5"}},
        {"zoom5", "a2", "puzzle4"_at < 2, GoTo{Crate, 1}},
        {"zoom5", "a2", "ipuzzle2a"_at < 1, UseItem{Box, 31}},
        {"zoom5", "a2", always, UseItem{StarKey, 4}},
        {"zoom5", "a3", always, PointAt{"t"}},
        {"zoom5", "a4", !lidSeen, UseItem{BoxCap, 4}},
        {"zoom5", "a4", puzzleRight, PointAt{"lock1"}},
        {"zoom5", "a4", always, Tell{"hintStars", 41}},
        {"zoom5", "a5", "puzzle5"_at < 5, PointAt{"obj5"}},

        {"zoom6", "a1", always, PointAt{"mc6"}},
        {"zoom6", "a2", "puzzle4"_at < 2, GoTo{Crate, 1}},
        {"zoom6", "a2", "ipuzzle2a"_at < 1, UseItem{Box, 31}},
        {"zoom6", "a2", !lidSeen, UseItem{BoxCap, 31}},
        {"zoom6", "a2", "puzzle5"_at < 5, GoTo{StarCabinet, 1}},
        {"zoom6", "a2", always, UseItem{DropKey, 4}},
        {"zoom6", "a3", always, PointAt{"t"}},
        {"zoom6", "a4", "puzzle6"_at < 4, PointAt{"obj6"}},

        {"zoom41", "", always, Tell{"hintFrogs", 8}},
    };
}

// The lid in iner6 depends on where it was opened. With puzzle5 at 3 it points back if opened from
// zoom5 and to the cabinet otherwise; below 3 it names the cabinet in both cases.
std::vector<HintRule> windowHints() {
    return {
        {"iner1", "a1", always, PointAt{"imc1"}},
        {"iner1", "a2", "puzzle2"_at < 1, GoTo{Elk, 3}},
        {"iner1", "a2", always, UseItem{Battery, 31}},
        {"iner1", "a3", always, PointAt{"t"}},
        {"iner1", "a4", !remoteLoaded, PointAt{"iobj1"}},

        {"iner2", "a1", always, PointAt{"imc2"}},
        {"iner2", "a2", always, Tell{"hintTiles", 41}},
        {"iner2", "a3", always, PointAt{"iobj2"}},
        {"iner2", "a4", "ipuzzle2"_at < 4, PointAt{"iobj2a"}},
        {"iner2", "a4", "ipuzzle2a"_at < 1, PointAt{"iobj2b"}},

        {"iner3", "a1", always, PointAt{"t"}},
        {"iner3", "a2", "puzzle1"_at < 1, GoTo{Bench, 1}},
        {"iner3", "a2", "puzzle2"_at < 1, GoTo{Elk, 1}},
        {"iner3", "a2", !remoteLoaded, Later{"ans2"}},
        {"iner3", "a2", !pictureSeen, GoTo{Lantern, 1}},
        {"iner3", "a2", puzzleRight, PointAt{"e_btn"}},
        {"iner3", "a2", always, Tell{"hintKnobs", 41}},
        {"iner3", "a3", "ipuzzle2a"_at < 1, Later{"ans4"}},
        {"iner3", "a3", "puzzle5"_at < 5, GoTo{StarCabinet, 1}},
        {"iner3", "a3", "puzzle6"_at < 4, GoTo{Plinth, 1}},
        {"iner3", "a3", "ipuzzle4"_at < 2, Later{"ans1"}},

        {"iner4", "a1", always, PointAt{"t"}},
        {"iner4", "a2", "puzzle1"_at < 1, GoTo{Bench, 1}},
        {"iner4", "a2", "puzzle2"_at < 1, GoTo{Elk, 1}},
        {"iner4", "a2", !remoteLoaded, Later{"ans7"}},
        {"iner4", "a2", !pictureSeen, GoTo{Lantern, 1}},
        {"iner4", "a2", "puzzle4"_at < 2, GoTo{Crate, 1}},
        {"iner4", "a2", "ipuzzle2"_at < 4, Later{"ans6"}},
        {"iner4", "a2", !filmSeen, Later{"ans5"}},
        {"iner4", "a2", always, Tell{"hintStatue", 41}},
        {"iner4", "a3", "ipuzzle4"_at < 3, PointAt{"iobj4"}},

        {"iner5", "a1", always, PointAt{"imc5"}},
        {"iner5", "a2", always, PointAt{"iobj5"}},

        {"iner6", "", "ipuzzle2a"_at < 1, Later{"ans3"}},
        {"iner6", "", "puzzle5"_at < 3, GoTo{StarCabinet, 3}},
        {"iner6", "", openedFrom("zoom5"), GlowBack{}},
        {"iner6", "", "puzzle5"_at < 4, GoTo{StarCabinet, 3}},
    };
}

} // namespace

// No view occurs in two of the lists, so only the order inside each one matters.
std::vector<HintRule> hints() { return joined({roomHints(), closeUpHints(), windowHints()}); }

std::vector<LaterHint> laterHints() {
    // Asks for the remote as well as the battery, since the hint is to use the two together.
    const Test batteryFound = "puzzle1"_at >= 1 && "puzzle2"_at >= 1;
    return {
        {"ans1", Statue, 4, "ipuzzle4"_at < 2, true},
        {"ans2", Remote, 12301, batteryFound && !remoteLoaded, true},
        {"ans3", Box, 12301, "puzzle4"_at >= 2 && "ipuzzle2a"_at < 1, true},
        {"ans4", Box, 12301, "ipuzzle2a"_at < 1, true},
        {"ans5", Tab, 12301, "ipuzzle2"_at >= 4 && !filmSeen, true},
        {"ans6", Box, 12301, "puzzle4"_at >= 2 && "ipuzzle2"_at < 4, true},
        {"ans7", Remote, 12301, batteryFound && !remoteLoaded, true},
    };
}

} // namespace quellmoor::level_17
