#include "levels/level_16/design_parts.h"
#include "levels/level_16/earrings.h"

// A goldsmith's wagon in the birch wood. She is out for mushrooms, and her magpie minds the shop:
// somewhere among all that glitters is the stone for the spring.

namespace quellmoor::level_16 {

using namespace level;

namespace {

const Test stoneFound = "puzzle7"_at >= 3;

/// The wood answers the stone before anybody is told about it.
constexpr int finaleTime = 2400;

void goal(Design& design) {
    design.objective = {.done = stoneFound, .closedFlag = "puzzle12", .opensAfter = finaleTime,
                        .marksDone = false, .sound = "objective1"};
    design.milestones = {
        "puzzle1"_at >= 1, // hairpins seen
        "puzzle2"_at >= 3, // little box found
        "puzzle3"_at >= 4, // earrings sorted
        "puzzle4"_at >= 2, // key found
        "puzzle5"_at >= 5, // wagon open
        "puzzle6"_at >= 7, // picture whole
        stoneFound,
    };
    design.step = 14.3;
    design.rating = schemeA;
}

} // namespace

Design design() {
    Design design{.number = 16};
    design.rooms = rooms();
    design.views = views();
    design.inspect = {{LittleBox, "iner1"}, {Ring, "iner2"}};
    design.drops = {
        {"zoom5", "a2", Key, "puzzle5"_at < 2, "h1", "puzzle5", 2, "boxopen"},
        {"iner2", "a2", Magnifier, "ipuzzle2"_at < 2, "imc2", "ipuzzle2", 2, "hintsnd"},
    };
    design.usedUp = {
        {"puzzle5"_at >= 5 && "ipuzzle1"_at >= 2, LittleBox},
        {"puzzle6"_at >= 5, Ring},
    };
    design.spots = {{"zoom1", "puzzle1"_at >= 1}, {"zoom2", "puzzle2"_at >= 3},
                    {"zoom3", "puzzle3"_at >= 4}, {"zoom4", "puzzle4"_at >= 2},
                    {"zoom5", "puzzle5"_at >= 5}, {"zoom6", "puzzle6"_at >= 7},
                    {"zoom7", stoneFound}};
    design.hints = hints();

    design.resume = {{"puzzle13"_at < 1, "zoom50"}};
    design.stories = {{.label = "zoom50", .art = "starttext_mc", .pages = {"start1", "start2"},
                       .flag = "puzzle13", .next = "main1", .resumes = true}};
    goal(design);

    design.largePuzzle = {.key = "puzzle3", .solved = 3, .next = "zoom3", .celebrates = {2},
                          .helpText = "helpMemory", .helpSound = "clicknew1",
                          .enteredKey = "puzzle41", .puzzle = puzzle<Earrings>()};
    design.skips = {{.id = 4, .view = "zoom6", .state = "a7", .key = "puzzle6", .solved = 7}};
    design.messageSound = true;
    return design;
}

} // namespace quellmoor::level_16

QUELLMOOR_LEVEL(quellmoor::level_16::design())
