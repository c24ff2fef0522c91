/*
 * Builds the rules that tell, for a view and its state, where the player should go next or which
 * item to use. Named tests say what is still missing, and named steps pair such a test with its
 * action. Lists of steps name the earliest gap first, so that a player who comes to a place too
 * soon can be led back along the level's chain of finds.
 */
#include "levels/level_13/design_parts.h"

namespace quellmoor::level_13 {

using namespace level;

namespace {

// Spots of the room, in the order in which hints lead to them
enum SpotNumber { Coat = 1, Boots, Locker, SteamBox, Mirror, Cabinet, Drawer, Switchboard, Chest };

// Has no condition. Where a state has several rules, this one stands last, behind those that ask
// for something.
const Test always;
// A test holds until its find is made: puzzle3 is 2 when the locker is open but the screwdriver
// still lies in it, hence the limit of 3. cabinetFull covers two finds, the key by puzzle6 and the
// red switch by puzzle6a, and holds while either is left.
const Test bootsUnseen = "puzzle1"_at < 1, tapeNotFound = "puzzle2"_at < 1,
           screwdriverNotFound = "puzzle3"_at < 3, noSteam = "puzzle4"_at < 4,
           mirrorUnread = "puzzle5"_at < 3, keyNotFound = "puzzle6"_at < 3,
           cabinetFull = keyNotFound || "puzzle6a"_at < 1, boxNotFound = "puzzle7"_at < 2,
           switchInBox = "ipuzzle1"_at < 2;

const HintStep boots{bootsUnseen, GoTo{Boots, 1}}, tape{tapeNotFound, GoTo{Coat, 3}},
    screwdriver{screwdriverNotFound, GoTo{Locker, 2}}, steam{noSteam, GoTo{SteamBox, 4}},
    mirror{mirrorUnread, GoTo{Mirror, 5}}, cabinet{cabinetFull, GoTo{Cabinet, 12}},
    drawer{boxNotFound, GoTo{Drawer, 13}}, openBox{switchInBox, UseItem{Box, 34}};

// The box hint asks for the key as well, because the box takes the key before it gives up its
// switch.
std::vector<HintRule> room() {
    return hintsIn("main1", "", {
        {tapeNotFound, GoTo{Coat, 2}},
        {bootsUnseen, GoTo{Boots, 1}},
        {switchInBox && !boxNotFound && !keyNotFound, UseItem{Box, 7}},
    });
}

std::vector<HintRule> dryFeet() {
    return {
        {"zoom1", "", "puzzle3"_at < 2, GoTo{Locker, 14}},
        {"zoom2", "", tapeNotFound, PointAt{"obj1"}},
        {"zoom3", "a1", always, PointAt{"mc3"}},
        {"zoom3", "a2", puzzleRight, PointAt{"lock1"}},
        {"zoom3", "a2", bootsUnseen, GoTo{Boots, 1}},
        {"zoom3", "a2", always, Tell{"hintWheels", 41}},
        {"zoom3", "a3", screwdriverNotFound, PointAt{"obj2"}},
        {"zoom7", "a1", always, PointAt{"mc7"}},
        {"zoom7", "a2", boxNotFound, PointAt{"obj5"}},
    };
}

// The hose wants the screwdriver first and the tape second, so the tape is asked for only from a2
// on.
std::vector<HintRule> steamWay() {
    return joined({
        hintsIn("zoom4", "a1", {boots, screwdriver, {always, UseItem{Screwdriver, 32}}}),
        hintsIn("zoom4", "a2", {tape, {always, UseItem{Tape, 32}}}),
        {{"zoom4", "a3", always, PointAt{"mc4"}}},
        hintsIn("zoom5", "a1", {boots, tape, screwdriver, steam}),
        {{"zoom5", "a2", always, PointAt{"mc5"}},
         {"zoom5", "a3", "puzzle6"_at < 2, GoTo{Cabinet, 11}},
         {"zoom6", "a1", always, PointAt{"mc6"}}},
        hintsIn("zoom6", "a2", {boots, tape, screwdriver, steam, mirror,
                                {always, Tell{"hintButtons", 42}}}),
        {{"zoom6", "a3", keyNotFound, PointAt{"obj3"}},
         {"zoom6", "a3", "puzzle6a"_at < 1, PointAt{"obj4"}}},
    });
}

std::vector<HintRule> power() {
    // The whole way to both switches: the red one lies in the cabinet, the blue one in the box
    // from the drawer. The list for iner1 stops at the key, since the box is already in hand
    // there.
    const std::vector<HintStep> toTheSwitches{boots,   tape,   screwdriver, steam, mirror,
                                              cabinet, drawer, openBox};
    return joined({
        {{"zoom8", "a1", always, PointAt{"mc8"}},
         {"zoom8", "a2", "puzzle8a"_at < 1, UseItem{RedSwitch, 204}},
         {"zoom8", "a2", "puzzle8b"_at < 1, UseItem{BlueSwitch, 206}}},
        hintsIn("zoom8", "a2", toTheSwitches),
        {{"zoom8", "a3", always, PointAt{"mc8"}}},
        hintsIn("zoom9", "a1", toTheSwitches),
        {{"zoom9", "a1", always, GoTo{Switchboard, 40}},
         {"zoom9", "a2", always, PointAt{"zoom41"}},
         {"zoom41", "", always, Tell{"hintFloats", 44}}},
        hintsIn("iner1", "a1", {boots, tape, screwdriver, steam, mirror,
                                {keyNotFound, GoTo{Cabinet, 14}}, {always, UseItem{Key, 31}}}),
        {{"iner1", "a2", switchInBox, PointAt{"obj6"}}},
    });
}

} // namespace

// The order matches SpotNumber: Coat, 1, is zoom2 and Boots, 2, is zoom1. A spot moved here must
// move in the enum, too.
std::vector<Spot> spots() {
    return {{"zoom2"}, {"zoom1", !bootsUnseen}, {"zoom3"}, {"zoom4"}, {"zoom5", !mirrorUnread},
            {"zoom6"}, {"zoom7"}, {"zoom8"}, {"zoom9"}};
}

std::vector<HintRule> hints() {
    return joined({room(), dryFeet(), steamWay(), power()});
}

} // namespace quellmoor::level_13
