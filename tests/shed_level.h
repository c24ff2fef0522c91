#pragma once

#include "level_framework/level.h"
#include "level_framework/wheel_lock.h"

/// A little level, written as every level is: a shed whose door wants a key and two nuts.
namespace quellmoor::shed {

using namespace level;

enum Item { Key = 1, Nut, Letter };
enum Spot { BoxSpot = 1, DoorSpot, LockSpot };

/// The code of the locked case. The letter gives it away.
inline constexpr std::string_view code = "32";

/// The shed's machine: one button.
class Machine : public Puzzle {
public:
    explicit Machine(Level& level) {
        level.views().part("solve").onClick([&level](const auto&) { level.puzzleView().solved(); });
    }
};

inline std::vector<Room> rooms() {
    return {
        {"main1", "MainBg1_mc", {{"puzzle5"_at >= 1, {}, {"zoom2"}}},
         // The machine opens the way out, before the player's eyes.
         {{.clip = "door", .when = "puzzle5"_at >= 2, .key = "puzzle6"}},
         {{"puzzle6"_at < 1, {Say{.message = 1, .clip = "door", .onArrival = false}}}}},
        {"main2", "MainBg2_mc", {{"puzzle4"_at >= 1, {}, {"zoom4"}}}},
    };
}

inline std::vector<View> views() {
    const Run lock = openLock({.answer = {code[0] - '0', code[1] - '0'},
                               .solved = {.key = "puzzle3", .value = 1, .delay = 300},
                               .clue = {"ipuzzle1"_at >= 1},
                               .wrongMessage = 1});
    return {
        {"zoom1", "zm1_mc", "mc1", { // a box with two nuts
            {"a1", "puzzle1"_at >= 1, {Open{"puzzle1"}}},
            {"a2", {}, {Take{"obj1", Nut, "puzzle1a", 1}, Take{"obj2", Nut, "puzzle1b", 1}}},
        }},
        {"zoom2", "zm2_mc", "mc2", { // the door, behind which the machine stands
            {"a1", "puzzle2"_at >= 1},
            {"a2", "puzzle2a"_at >= 2},
            {"a3"},
        }},
        {"zoom3", "zm3_mc", "mc3", { // a locked case with the key
            {"a1", "puzzle3"_at >= 1, {lock}},
            {"a2", {}, {Take{"obj3", Key, "puzzle3", 2}}},
        }},
        {.label = "zoom4",
         .art = "zm4_mc",
         .states = {{"", {}, {Take{"obj4", Letter, "puzzle4", 1}}}},
         .back = "main2"},
        {"iner1", "zmInv_1", "imc1", { // the letter tells how to set the lock
            {"a1", "ipuzzle1"_at >= 1, {Open{"ipuzzle1"}}},
            {"a2", {}, {Clue{"c", code}}},
        }},
    };
}

inline std::vector<Drop> drops() {
    return {
        {"zoom2", "a1", Key, "puzzle2"_at < 1, "mc2", "puzzle2", 1},
        // After the first nut the door waits for the other.
        {.view = "zoom2", .state = "a2", .item = Nut, .when = "puzzle2a"_at < 1, .target = "mc2",
         .key = "puzzle2a", .value = 1, .stays = true},
        {"zoom2", "a2", Nut, "puzzle2a"_at < 2, "mc2", "puzzle2a", 2},
    };
}

/// The key, or else the way to it.
inline const std::vector<HintStep> withTheKey{{{}, UseItem{Key, 12}}, {{}, GoTo{LockSpot, 13}}};

inline std::vector<HintRule> hints() {
    return joined({hintsIn("zoom2", "a1", withTheKey), {
        {"main1", "", "puzzle2"_at < 1, UseItem{Key, 11}},
        {"zoom1", "a1", {}, PointAt{"mc1"}},
        {"zoom1", "", {}, GlowBack{}},
        {"zoom3", "a1", {}, Tell{"turns", 14}},
        {"iner1", "a1", {}, PointAt{"imc1"}},
        {"iner1", "a2", "puzzle2"_at < 1, Later{"keyHint"}},
        {"iner1", "a2", {}, Later{"nutHint"}},
        {"zoom41", "", {}, GoTo{BoxSpot, 15}},
    }});
}

inline std::vector<Story> stories() {
    return {
        {.label = "zoom52", .art = "Stext_mc", .pages = {"start1"}, .flag = "puzzlesolved1",
         .next = "main1"},
        {.label = "zoom53", .art = "Stext_mc", .pages = {"end1"}, .flag = "puzzlesolved4",
         .next = "zoom55"},
    };
}

inline Design design() {
    Design design{.number = 77, .stackItem = Nut};
    design.rooms = rooms();
    design.views = views();

    design.inspect = {{Letter, "iner1"}};
    design.itemLooks = {{"ipuzzle1"_at >= 1, {{"seal", "2"}}}};
    design.remarks = {{Nut, 2}, {Letter, 1}};
    design.drops = drops();

    design.spots = {{"zoom1"}, {"zoom2"}, {"zoom3"}};
    design.hints = hints();
    design.laterHints = {{"keyHint", Key, 16, {}, true}, {"nutHint", Nut, 17}};

    design.resume = {{"puzzlesolved1"_at < 1, "zoom52"}, {"puzzle45"_at < 1, "zoom45"}};
    design.savedLabelFirst = true;
    design.stories = stories();
    design.objective = {.done = "puzzle6"_at >= 1, .closedFlag = "puzzlesolved5", .next = "zoom53"};
    design.milestones = {"puzzle3"_at >= 2, "puzzle2"_at >= 1, "puzzle6"_at >= 1};
    design.step = 33.3;
    design.rating = schemeA;

    design.largePuzzle = {.key = "puzzle5", .solved = 2, .next = "main1", .celebrates = {0, 1},
                          .helpText = "press", .puzzle = puzzle<Machine>()};
    return design;
}

} // namespace quellmoor::shed
