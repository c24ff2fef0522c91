/*
 * Describes the ice house: a chain of four close-ups along the warm pipe, the picture, the blocks
 * and the gate, and two windows of the bag. Progress counters decide which step a view shows, what
 * the room looks like and which close-ups can be reached. The room and the gate's close-up share
 * one list of furniture, so a change made elsewhere shows in both. The picture on the wall and the
 * lid of the box share one pattern.
 */
#include "level_framework/face_board.h"
#include "levels/level_10/codes.h"
#include "levels/level_10/design_parts.h"

namespace quellmoor::level_10 {

using namespace level;

namespace {

const Test always;

/// What stands in the ice house; the room and the close-up of the gate both show all of it. The
/// warmth runs from the stove through the pipe and thaws one thing after the other.
std::vector<Look> furniture() {
    // An earlier stage stays true when a later one is reached: with puzzle1 at 2 the first two
    // rows both hold. The row for a3 must therefore come after the row for a2.
    return {
        {"puzzle1"_at >= 1, {{"mc1", "a2"}}},
        {stoveBurns, {{"mc1", "a3"}, {"pipe.warm1", "2"}}},
        {flapOpen, {{"mc2", "a2"}, {"pipe.warm2", "2"}}},
        {wheelTurned, {{"mc3", "a2"}, {"pipe.warm3", "2"}}},
        {"puzzle4"_at >= 1, {{"mc4", "a2"}}},
        {tabFound, {}, {"mc4.obj1"}},
        {pictureSeen, {{"mc5", "a2"}}},
        {"puzzle6"_at >= 1, {{"mc6", "a2"}}},
        {"puzzle6"_at >= 2, {{"mc6", "a3"}}},
        {boxFound, {}, {"mc6.obj2"}},
    };
}

std::vector<Look> iceGateAndSpots() {
    // A close-up is reachable only while it has something to give. With the stove burning and the
    // flap shut, zoom1 is gone, zoom2 is there and zoom3 still waits for the flap.
    return {
        {stoveBurns, {}, {"ice2"}},
        {flapOpen, {}, {"ice3"}},
        {wheelTurned, {}, {"ice4"}},
        {lockFound && "puzzle7"_at < 1, {{"mc7.found", "2"}}},
        {"puzzle7"_at >= 1, {{"mc7", "a2"}}},
        {gateOpen, {{"mc7", "a3"}}},
        {stoveBurns, {}, {"zoom1"}},
        {!stoveBurns || flapOpen, {}, {"zoom2"}},
        {!flapOpen || wheelTurned, {}, {"zoom3"}},
        {!wheelTurned || tabFound, {}, {"zoom4"}},
        {boxSolved, {}, {"zoom5"}},
        {boxFound, {}, {"zoom6"}},
        {!lockFound || gateOpen, {}, {"zoom7"}},
    };
}

/// The lump of ice over this melts before the player's eyes, once. A counter of its name tells.
Do thaw(const std::string& ice) {
    // The name is captured by value, because this runs after thaw() has returned. The counter is
    // set as the melting starts, so the next visit finds the lump gone.
    return {[ice](Level& level) {
        const stage::Clip lump = level.views().part(ice);
        if (level.progress().number(ice) > 0) return lump.gotoAndStop("gone");
        level.progress().set(ice, 1);
        lump.play();
    }};
}

std::vector<View> warmWay() {
    // The second step of zoom1 offers nothing itself: dropping the fire chip there, as the level's
    // drops say, sets puzzle1 to 2 and completes it. Each view repeats by hand the parts of the
    // pipe and the ice that earlier steps have changed, since it has its own art.
    return {
        {"zoom1", "zm1_mc", "mc1", {
            {"a1", "puzzle1"_at >= 1, {Open{"puzzle1", "slide"}}},
            {"a2", stoveBurns},
            {"a3", {}, {Lead{"zoom2"}}},
        }, {{"22", "fire"}}},
        {"zoom2", "zm2_mc", "mc2", {
            {"a1", flapOpen, {Look{always, {{"pipe.warm1", "2"}}}, thaw("ice2"),
                              Open{"puzzle2", "slide"}}},
            {"a2", {}, {Look{always, {{"pipe.warm2", "2"}}, {"ice2"}}, thaw("ice3")}},
        }},
        {"zoom3", "zm3_mc", "mc3", {
            {"a1", wheelTurned, {Look{always, {{"damper", "a2"}, {"pipe.warm2", "2"}}},
                                 Open{"puzzle3", "clicknew1"}}},
            {"a2", {}, {Lead{"zoom4"}}},
        }},
        {"zoom4", "zm4_mc", "mc4", {
            {"a1", "puzzle4"_at >= 1, {Look{always, {{"stove", "a3"}, {"pipe.warm1", "2"},
                                                       {"pipe.warm3", "2"}}},
                                        thaw("ice4"), Open{"puzzle4", "slide"}}},
            {"a2", {}, {Look{always, {}, {"ice4"}}, Take{"obj1", Tab, "puzzle4", 2}}},
        }},
    };
}

std::vector<Offer> besideTheGate() {
    std::vector<Offer> seen{Clue{"mc5.t", tilesInPlace}, Look{"puzzle7"_at < 1, {{"found", "2"}}},
                            Open{"puzzle7", "clicknew1"}};
    // The same looks as in the room are added behind the gate's own offers, so the stove or the
    // blocks seen beside the gate stand as the player left them.
    for (const Look& look : furniture()) seen.push_back(look);
    return seen;
}

std::vector<View> otherCloseUps() {
    // The blocks take two openings before the box appears: puzzle6 at 0 shows a1, at 1 a2 and at 2
    // a3, and taking the box sets the 3 that boxFound asks for.
    return {
        {"zoom5", "zm5_mc", "mc5", {
            {"a1", pictureSeen, {Clue{"t", tilesInPlace}, Open{"puzzle5", "clicknew1"}}},
            {"a2"},
        }},
        {"zoom6", "zm6_mc", "mc6", {
            {"a1", "puzzle6"_at >= 1, {Open{"puzzle6", "clicknew1"}}},
            {"a2", "puzzle6"_at >= 2, {Open{"puzzle6", "slide"}}},
            {"a3", {}, {Take{"obj2", StorageBox, "puzzle6", 3}}},
        }},
        {"zoom7", "zm7_mc", "mc7", {
            {"a1", "puzzle7"_at >= 1, besideTheGate()},
            {.label = "a2", .done = gateOpen, .finale = true},
            {"a3"},
        }, {{"84", "gate"}}},
    };
}

/// The nine tiles on the lid of the storage box.
Run lid() {
    // One push each of n12, n11 and n10 solves it. In the top row n12 turns Snowflake, Fir, Fir
    // into Fir, Snowflake, Fir, as the last tile comes round to the front.
    return faceBoard({.start = tilesAstray,
                      .goal = tilesInPlace,
                      .solved = {"ipuzzle2", 2, "slide"},
                      .clue = {.seen = pictureSeen, .waits = true},
                      .places = "a",
                      .rings = arrows});
}

std::vector<View> windows() {
    // Taking the frost chip sets ipuzzle2 to 3, which is boxEmpty, and with that the level counts
    // the storage box as used up.
    return {
        {"iner1", "zmInv_1", "imc1", {
            {"a1", "ipuzzle1"_at >= 1, {Open{"ipuzzle1", "clicknew1"}}},
            {"b", lockFound, {Open{"ipuzzle1", "scan"}}},
            {"a2"},
        }, {{"a", "scan"}, {"c", "scan"}}},
        {"iner2", "zmInv_2", "imc2", {
            {"a1", "ipuzzle2"_at >= 1, {Open{"ipuzzle2", "clicknew1"}}},
            {"a2", boxSolved, {Say{UnknownPicture, !pictureSeen}, lid()}},
            {"a3", {}, {Take{"obj3", FrostChip, "ipuzzle2", 3}}},
        }},
    };
}

} // namespace

std::vector<Room> rooms() {
    return {{.label = "main1",
             .art = "MainBg1_mc",
             .looks = joined({furniture(), iceGateAndSpots()}),
             .chances = {{always, {Clue{"mc5.t", tilesInPlace}}}}}};
}

std::vector<View> views() { return joined({warmWay(), otherCloseUps(), windows()}); }

std::vector<Spot> spots() {
    // The picture stays in the room until the box is solved, so that the player can look again.
    // Its spot therefore carries its own test, pictureSeen.
    return {{"zoom1"}, {"zoom2"}, {"zoom3"}, {"zoom4"},
            {"zoom5", pictureSeen}, {"zoom6"}, {"zoom7"}};
}

} // namespace quellmoor::level_10
