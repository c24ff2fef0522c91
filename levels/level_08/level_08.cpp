#include "levels/level_08/design_parts.h"

// A listening station on a clear, cold night. Its great dish once heard the spring, and only a locked-up
// laptop remembers from where. Nobody has been on duty for years, but somebody left a voice behind.

namespace quellmoor::level_08 {

using namespace level;

namespace {

void goal(Design& design) {
    design.objective = {.done = laptopTaken, .closedFlag = "puzzlesolved2", .marksDone = false};
    design.milestones = {
        "puzzle1"_at >= 1, // book found
        "puzzle2"_at >= 1, // chip found
        toolsFound,
        panelMended,
        voiceHeard,
        "puzzle6"_at >= 5, // terminal unlocked
        chartSeen,
        bookRead,
        laptopTaken,
        laptopTaken, // counts twice
    };
    design.step = 10;
    design.rating = schemeB;
}

} // namespace

Design design() {
    Design design{.number = 8, .bagSize = 34};
    design.rooms = rooms();
    design.views = views();
    design.inspect = {{Book, "iner1"}};
    design.remarks = {{Tape, TornWire}};
    design.drops = {
        {"zoom4", "a1", Screwdriver, "puzzle4"_at < 1, "mc4", "puzzle4", 1, "screw"},
        {"zoom4", "a2", Tape, "puzzle4"_at < 2, "mc4", "puzzle4", 2, "hintsnd"},
        {"zoom4", "a3", Chip, !panelMended, "mc4", "puzzle4", 3, "hintsnd"},
    };
    design.usedUp = {{voiceHeard, Book}};
    design.spots = spots();
    design.hints = hints();
    design.resume = {{"puzzlesolved1"_at < 1, "zoom52"}};
    design.stories = {{.label = "zoom52", .art = "Stext_mc", .pages = {"start"},
                       .flag = "puzzlesolved1", .next = "main1"}};
    goal(design);
    return design;
}

} // namespace quellmoor::level_08

QUELLMOOR_LEVEL(quellmoor::level_08::design())
