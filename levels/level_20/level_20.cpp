#include "level_framework/level.h"
#include "levels/level_20/design_parts.h"
#include "levels/level_20/four_streams.h"

// The spring house, in the last hours of the last night. The spring has fallen asleep. Its song lies
// on a card, the card in a box, and the box opens only here, to somebody who has come all the way.

namespace quellmoor::level_20 {

using namespace level;

namespace {

const Test songFound = "puzzle20"_at >= 2;

void stories(Design& design) {
    design.resume = {
        {"puzzlesolved1"_at < 1, "zoom52"},
        {"puzzle45"_at < 1, "zoom45"},
    };
    design.stories = {
        {.label = "zoom52", .art = "Stext_mc", .pages = {"start1", "start2"},
         .flag = "puzzlesolved1", .next = "main1"},
        // The moon wakes the box ...
        {.label = "zoom51", .art = "cut_mc", .flag = "puzzlesolved3", .next = "zoom54",
         .delay = 200, .plays = true},
        {.label = "zoom54", .art = "Etext_mc", .pages = {"middle1"}, .flag = "puzzlesolved4",
         .next = "zoom5", .delay = 200},
        // ... and the song the spring.
        {.label = "zoom53", .art = "cut_mc2", .pages = {"end1"}, .flag = "puzzlesolved6",
         .next = "zoom57", .skips = false, .plays = true, .sounds = {{"2", "springsong"}}},
        {.label = "zoom57", .art = "Etext_mc2", .pages = {"end2"}, .flag = "puzzle28",
         .next = "zoom55", .delay = 200},
    };
}

void goal(Design& design) {
    design.objective = {.done = songFound, .closedFlag = "puzzlesolved5", .next = "zoom53",
                        .marksDone = false, .sound = "objcomplete"};
    design.milestones = {
        batteriesTaken,
        "puzzle2"_at >= 2, // the board is full
        "puzzle3"_at >= 4, // the lamps shine
        "puzzle4"_at >= 3, // the sleeping box found
        "puzzle5"_at >= 4, // the box is awake
        songFound,
    };
    design.step = 16.7;
    design.rating = schemeB;
}

} // namespace

Design design() {
    Design design{.number = 20, .startItem = Chip, .stackItem = Battery};
    design.rooms = rooms();
    design.views = views();
    design.inspect = {{SecretBox, "iner1"}};
    design.drops = drops();
    design.spots = {{"zoom1"}, {"zoom2"}, {"zoom4"}, {"zoom5"}};
    design.hints = hints();
    design.largePuzzle = {.key = "puzzle5", .solved = 2, .next = "zoom5", .celebrates = {1},
                          .helpText = "helpDisc", .puzzle = puzzle<FourStreams>()};
    stories(design);
    goal(design);
    return design;
}

} // namespace quellmoor::level_20

QUELLMOOR_LEVEL(quellmoor::level_20::design())
