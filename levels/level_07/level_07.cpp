#include "levels/level_07/design_parts.h"

// The glass house of the bog plants, at high noon. Three doors stand one behind the other, each
// kept by a plant, and behind them lies what the rain machine lacks. Only rain opens the sundew's
// bud.

namespace quellmoor::level_07 {

using namespace level;

namespace {

void goal(Design& design) {
    design.objective = {.done = seedAwake, .closedFlag = "puzzlesolved5", .opensAfter = 2000,
                        .marksDone = false, .sound = "objcomplete"};
    design.milestones = {
        pitcherPulled,
        cardFound && tabFound,
        trapPressed,
        chipFound,
        butterwortPaid,
        wireFound,
        "puzzle7"_at >= 3, // chip fitted
        "puzzle8"_at >= 3, // wire fitted
        seedAwake,
    };
    design.step = 12;
    design.rating = schemeB;
}

} // namespace

Design design() {
    Design design{.number = 7};
    design.rooms = rooms();
    design.views = views();
    design.inspect = {{Tab, "iner1"}};
    design.drops = {
        {"zoom5", "a2", AccessCard, "puzzle5"_at < 2, "mc5", "puzzle5", 2, "hintsnd"},
        {"zoom7", "a2", Chip, "puzzle7"_at < 2, "mc7", "puzzle7", 2, "hintsnd"},
        {"zoom8", "a2", Wire, "puzzle8"_at < 2, "mc8", "puzzle8", 2, "hintsnd"},
    };
    design.usedUp = {{caseOpen, Tab}};
    design.spots = spots();
    design.hints = hints();
    design.resume = {{"puzzlesolved1"_at < 1, "zoom52"}, {"puzzle45"_at < 1, "zoom45"}};
    design.stories = {{.label = "zoom52", .art = "Stext_mc", .pages = {"story1"},
                       .flag = "puzzlesolved1", .next = "main1"}};
    design.messageSound = true;
    goal(design);
    return design;
}

} // namespace quellmoor::level_07

QUELLMOOR_LEVEL(quellmoor::level_07::design())
