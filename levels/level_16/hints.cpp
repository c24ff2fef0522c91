/*
 * Chooses hints for the wagon from the level's counters. Each test near the top names something
 * still undone, and the tables list such tests in the order in which the steps depend on each
 * other, ending with the step at hand. A player who tries a late lock early is thus led back to
 * the first gap. Moving a row changes which gap is named first.
 */
#include "levels/level_16/design_parts.h"

namespace quellmoor::level_16 {

using namespace level;

namespace {

// Spots of the room, in the order in which hints lead to them
enum Spot { Hairpins = 1, Cabinet, Case, BirdHouse, Door, Wagon, Coffer };

const Test always;
// One counter can answer two questions: with puzzle5 at 4 the magnifier is taken, as 4 is not
// below 3, but the door is still shut, as 4 is below 5.
const Test pinsUnseen = "puzzle1"_at < 1, boxNotFound = "puzzle2"_at < 3,
           ringInBox = "ipuzzle1"_at < 2,
           earringsMixed = "puzzle3"_at < 4, keyNotFound = "puzzle4"_at < 2,
           magnifierNotFound = "puzzle5"_at < 3, ringUnread = "ipuzzle2"_at < 2,
           doorShut = "puzzle5"_at < 5;

// ringInBox is true from the start, so the first row also asks that the box be in hand. The ring
// is suggested only once the magnifier is there to read it.
std::vector<HintRule> roomHints() {
    return {
        {"main1", "", !boxNotFound && ringInBox, UseItem{LittleBox, 11}},
        {"main1", "", !ringInBox && !magnifierNotFound && ringUnread, UseItem{Ring, 12}},
    };
}

// The cabinet's dial sends the player to the hairpins first, and explains itself only when they
// have been seen.
std::vector<HintRule> firstLocks() {
    return {
        {"zoom1", "", boxNotFound, GoTo{Cabinet, 22}},

        {"zoom2", "a1", always, PointAt{"mc2"}},
        {"zoom2", "a2", pinsUnseen, GoTo{Hairpins, 21}},
        {"zoom2", "a2", always, Tell{"hintDial", 41}},
        {"zoom2", "a3", boxNotFound, PointAt{"obj1"}},

        {"zoom3", "a2", always, PointAt{"ww"}},
        {"zoom3", "a3", always, PointAt{"zoom41"}},
        {"zoom3", "", earringsMixed, PointAt{"mc3"}},
        {"zoom41", "", always, Tell{"hintMemory", 42}},

        {"zoom4", "a2", keyNotFound, PointAt{"obj4"}},
    };
}

// State a2 waits for the key, so its list walks the whole way to the bird house. State a5 tests
// ipuzzle1 below 1 instead of ringInBox: the door's dial asks only that ipuzzle1 has reached 1,
// and the ring may still lie in the box.
std::vector<HintRule> wagonDoor() {
    return joined({
        {{"zoom5", "a1", always, PointAt{"mc5"}}},
        hintsIn("zoom5", "a2", {{pinsUnseen, GoTo{Hairpins, 21}},
                                {boxNotFound, GoTo{Cabinet, 22}},
                                {earringsMixed, GoTo{Case, 23}},
                                {keyNotFound, GoTo{BirdHouse, 24}},
                                {always, UseItem{Key, 14}}}),
        {{"zoom5", "a3", always, PointAt{"obj5"}}, {"zoom5", "a4", always, PointAt{"mc5"}}},
        hintsIn("zoom5", "a5", {{pinsUnseen, GoTo{Hairpins, 21}},
                                {boxNotFound, GoTo{Cabinet, 22}},
                                {"ipuzzle1"_at < 1, UseItem{LittleBox, 11}},
                                {always, Tell{"hintLock", 44}}}),
    });
}

// The coffer has the longest chain and names the door twice, once for the magnifier and once for
// opening it. With puzzle5 at 3 and the earlier steps done, the unread ring comes first, and only
// after it the shut door.
std::vector<HintRule> lastLocks() {
    return joined({
        hintsIn("zoom6", "a5", {{pinsUnseen, GoTo{Hairpins, 21}},
                                {boxNotFound, GoTo{Cabinet, 22}},
                                {ringInBox, UseItem{LittleBox, 11}},
                                {ringUnread, UseItem{Ring, 12}},
                                {always, Tell{"hintKeys", 45}}}),
        {{"zoom6", "a7", always, Tell{"hintTiles", 46}},
         {"zoom6", "a8", always, GoTo{Coffer, 27}},
         {"zoom6", "", always, PointAt{"mc6"}},
         {"zoom7", "a1", always, PointAt{"mc7"}}},
        hintsIn("zoom7", "a2", {{pinsUnseen, GoTo{Hairpins, 21}},
                                {boxNotFound, GoTo{Cabinet, 22}},
                                {ringInBox, UseItem{LittleBox, 11}},
                                {earringsMixed, GoTo{Case, 23}},
                                {keyNotFound, GoTo{BirdHouse, 24}},
                                {magnifierNotFound, GoTo{Door, 25}},
                                {ringUnread, UseItem{Ring, 12}},
                                {doorShut, GoTo{Door, 25}},
                                {"puzzle6"_at < 7, GoTo{Wagon, 26}},
                                {always, Tell{"hintStones", 48}}}),
        {{"zoom7", "a3", always, PointAt{"obj6"}}},
    });
}

// With the ring out, the box's window glows the way back if it was opened from the door or if
// puzzle5 is below 2; otherwise a shut door is named as the goal. The ring's window does not ask
// for hairpins or cabinet, since whoever holds the ring has both behind him.
std::vector<HintRule> windowHints() {
    return joined({
        {{"iner1", "a1", always, PointAt{"imc1"}},
         {"iner1", "a2", ringInBox, PointAt{"obj2"}},
         {"iner1", "", "puzzle5"_at < 2 || openedFrom("zoom5"), GlowBack{}},
         {"iner1", "", doorShut, GoTo{Door, 25}},
         {"iner2", "a1", always, PointAt{"imc2"}}},
        hintsIn("iner2", "a2", {{earringsMixed, GoTo{Case, 23}},
                                {keyNotFound, GoTo{BirdHouse, 24}},
                                {magnifierNotFound, GoTo{Door, 25}},
                                {always, UseItem{Magnifier, 15}}}),
        {{"iner2", "", "puzzle6"_at < 4 || openedFrom("zoom6"), GlowBack{}},
         {"iner2", "", always, GoTo{Wagon, 26}}},
    });
}

} // namespace

// Each view's rules sit in one list only, so a new rule belongs beside the others of its view,
// where its place among them counts.
std::vector<HintRule> hints() {
    return joined({roomHints(), firstLocks(), wagonDoor(), lastLocks(), windowHints()});
}

} // namespace quellmoor::level_16
