/*
 * Builds the hints of the glass house. Steps that several views need are written once, with their
 * ids, and the tables string them together in the order in which one thing depends on another. A
 * list may stop at sending the player to a spot, because the view there has hints for what comes
 * before.
 */
#include "levels/level_07/design_parts.h"

namespace quellmoor::level_07 {

using namespace level;

namespace {

// Spots of the room, in the order in which hints lead to them
enum SpotNumber { Pitcher = 1, FirstDoor, FlyTrap, SecondDoor, Butterwort, ThirdDoor, Machine };

const Test always;

// Ids are 20 plus the spot or 10 plus the item: FlyTrap is 3 and gets 23, Chip is 3 and gets 13.
// card and tab lead to the same door and share 22.
const HintStep pitcher{!pitcherPulled, GoTo{Pitcher, 21}}, card{!cardFound, GoTo{FirstDoor, 22}},
    tab{!tabFound, GoTo{FirstDoor, 22}}, trap{!trapPressed, GoTo{FlyTrap, 23}},
    photo{!photoSeen, UseItem{Tab, 12}}, chip{!chipFound, GoTo{SecondDoor, 24}},
    butterwort{!butterwortPaid, GoTo{Butterwort, 25}}, wire{!wireFound, GoTo{ThirdDoor, 26}};

// The tab is proposed while ipuzzle1 is still 0, which is earlier than !photoSeen: that test holds
// until 2.
std::vector<HintRule> roomHints() {
    return {
        {"main1", "", "ipuzzle1"_at < 1 && cardFound && tabFound && trapPressed, UseItem{Tab, 4}},
        {"main1", "", "puzzle8"_at >= 2 && !seedAwake, GoTo{Machine, 220}},
    };
}

std::vector<HintRule> doorHints() {
    // Holds from the time both plants are done until the case is open. The finished zoom1 and the
    // photograph use it to send the player on to the second door.
    const Test caseNext = pitcherPulled && trapPressed && !caseOpen;
    return joined({
        hintsIn("zoom1", "", {{"puzzle1"_at < 2, PointAt{"mc1"}},
                              {caseNext && "puzzle4"_at < 2, GoTo{SecondDoor, 24}}}),
        hintsIn("zoom2", "", {pitcher, {!cardFound, PointAt{"obj1"}}, {!tabFound, PointAt{"obj2"}}}),
        hintsIn("zoom3", "", {{"puzzle3"_at < 2, PointAt{"mc3"}}}),
        hintsIn("zoom4", "a1", {trap}),
        hintsIn("zoom4", "a2", {pitcher, tab, photo, {puzzleRight, PointAt{"front.lock1"}},
                                {always, Tell{"hintBlossoms", 44}}}),
        hintsIn("zoom4", "a3", {{!chipFound, PointAt{"obj3"}}}),
        hintsIn("zoom5", "a1", {{always, PointAt{"mc5"}}}),
        hintsIn("zoom5", "a2", {pitcher, card, {always, UseItem{AccessCard, 11}}}),
        hintsIn("zoom5", "a3", {{always, PointAt{"mc5"}}}),
        hintsIn("zoom6", "", {pitcher, card, butterwort, {!wireFound, PointAt{"obj4"}}}),
        hintsIn("iner1", "a1", {{always, PointAt{"imc1"}}}),
        hintsIn("iner1", "a2", {{openedFrom("zoom4"), GlowBack{}},
                                {caseNext, GoTo{SecondDoor, 24}}}),
    });
}

// zoom8 asks for the butterwort without pitcher or card, since zoom5 in state a2 begins with these
// two.
std::vector<HintRule> machineHints() {
    return joined({
        hintsIn("zoom7", "a1", {{always, PointAt{"mc7"}}}),
        hintsIn("zoom7", "a2", {trap, pitcher, tab, photo, chip, {always, UseItem{Chip, 13}}}),
        hintsIn("zoom8", "a1", {{always, PointAt{"mc8"}}}),
        hintsIn("zoom8", "a2", {butterwort, wire, {always, UseItem{Wire, 14}}}),
        hintsIn("zoom9", "a1", {{always, PointAt{"wheel"}}}),
    });
}

} // namespace

// zoom2 holds two things, so it is finished when both are found and not at the first.
std::vector<Spot> spots() {
    return {{"zoom1"}, {"zoom2", cardFound && tabFound}, {"zoom3"}, {"zoom4"}, {"zoom5"}, {"zoom6"},
            {"zoom7"}};
}

std::vector<HintRule> hints() { return joined({roomHints(), doorHints(), machineHints()}); }

} // namespace quellmoor::level_07
