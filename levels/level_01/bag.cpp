/*
 * Describes by lists how this level's things are used: which open a window, where each can be
 * dropped and when it is spent. The drops on zoom4 share the counter puzzle4, which they take from
 * 1 to 6.
 */
#include "levels/level_01/design_parts.h"

namespace quellmoor::level_01 {

using namespace level;

std::vector<Inspect> inspect() { return {{BriefCase, "iner1"}, {Box, "iner2"}, {Scroll, "iner3"}}; }

std::vector<Drop> drops() {
    return {
        {"zoom4", "a1", RobotHand, "puzzle4"_at < 1, "r", "puzzle4", 1, "boxopen"},
        {"zoom4", "a3", Cable, "puzzle4"_at < 4, "r2", "puzzle4", 3, "boxhit", 300},
        {"zoom4", "a5", Fuse, "puzzle4"_at < 5, "r3", "puzzle4", 5, "boxhit", 200},
        {"zoom4", "a6", AccessCard, "puzzle4"_at < 6, "r4", "puzzle4", 6, "scan", 400},
        {"iner2", "a1", Screwdriver, "ipuzzle2"_at < 1, "r", "ipuzzle2", 1},
    };
}

std::vector<UsedUp> usedUp() {
    return {
        {"ipuzzle1"_at >= 2, BriefCase},
        {"ipuzzle2"_at >= 2 || "puzzle4"_at >= 4, Box},
        {"puzzle4"_at >= 4, Scroll},
    };
}

void afterTake(Level& level) {
    Progress& progress = level.progress();
    // Both counters are needed, and reaching 2 here is what spends the BriefCase.
    if (progress.number("puzzle7") >= 1 && progress.number("puzzle8") >= 1)
        progress.raise("ipuzzle1", 2);
}

} // namespace quellmoor::level_01
