/*
 * Chooses advice in two steps. `tipFor` takes the current view and progress and returns a number
 * from the first fitting rule. `tip` turns a number into text and a target for the hand, and swaps
 * in other advice when the player lacks what the tip needs. The number stays the same after a
 * swap, so the overlay frame and the saved marker don't depend on it.
 */
#include "levels/level_01/tutorial_tips.h"

#include "levels/level_01/design_parts.h"

#include <algorithm>

namespace quellmoor::level_01 {

using namespace level;

namespace {

// Numbers run from 6 to 35, between the last page and the blank frame in the tutorial, and are
// unique because `tip` takes the first match. An entry with a target and an item has the item
// carried there; one with only an item has it tapped in the bag.
const std::vector<Tip> tips{
    {6, "tipCase", "zoom1"},
    {7, "tipTake", "obj1"},
    {8, "tipBack", "back"},
    {9, "tipBox", "zoom2"},
    {10, "tipTake", "obj2"},
    {11, "tipBack", "back"},
    {12, "tipCable", "zoom3"},
    {13, "tipTake", "obj3"},
    {14, "tipBack", "back"},
    {15, "tipOpen", "", BriefCase},
    {16, "tipTapOpen", "imc1"},
    {17, "tipTools", "obj5"},
    {18, "tipTools", "obj6"},
    {19, "tipClose", "back"},
    {20, "tipOpen", "", Box},
    {21, "tipUnscrew", "screw", Screwdriver},
    {22, "tipTake", "iobj2"},
    {23, "tipClose", "back"},
    {24, "tipOtto", "zoom4"},
    {25, "tipGiveHand", "r", RobotHand},
    {26, "tipTake", "obj4"},
    {27, "tipPlugCable", "r2", Cable},
    {28, "tipMatch"},
    {29, "tipMore", "", Box},
    {30, "tipMore", "", BriefCase},
    {31, "tipInsertFuse", "r3", Fuse},
    {32, "tipCard", "r4", AccessCard},
    {33, "tipOpen", "", Scroll},
    {34, "tipTapOpen", "imc3"},
    {35, "tipRemember", "back"},
};

/// What the player must have found or read before a tip makes sense, and what is said until then.
struct Need {
    // May occur more than once, when a tip has several needs.
    int frame;
    Test met;
    // Carries the same number as the tip it replaces.
    Tip otherwise;
};

const std::vector<Need>& needs() {
    // The order of the two rows for 28 matters. With `ipuzzle2` at 1 the first fails and sends the
    // player searching. With `ipuzzle2` at 2 and `ipuzzle3` at 0 the first is met, and the second
    // says to open the scroll.
    static const std::vector<Need> table{
        {21, "puzzle7"_at >= 1, {21, "tipSearch", "back"}}, // the screwdriver
        {25, "puzzle8"_at >= 1, {25, "tipSearch", "back"}},  // Otto's hand
        {27, "puzzle3"_at >= 1, {27, "tipSearch", "back"}},  // the cable
        {28, "ipuzzle2"_at >= 2, {28, "tipSearch", "back"}}, // the scroll
        {28, "ipuzzle3"_at >= 1, {28, "tipOpen", "", Scroll}},
    };
    return table;
}

struct Advice {
    std::string view;
    // Left empty, it sets no condition and serves as the last resort for its view.
    Test when;
    int frame;
};

/// The first that fits. The room sends the player to what is still to be found, then to what is
/// still to be opened, then to Otto.
const std::vector<Advice>& advice() {
    // Each test gives only an upper bound and relies on the rows above it. In zoom4 with `puzzle4`
    // at 2, the rows below 1 and below 2 fail and the one below 3 gives tip 27. In the main room
    // the row with 0 stops the search while `ipuzzle1` is under 2 though both tools are taken, so
    // no later advice gets in.
    static const std::vector<Advice> rules{
        {"main1", "puzzle1"_at < 1, 6},
        {"main1", "puzzle2"_at < 1, 9},
        {"main1", "puzzle3"_at < 1, 12},
        {"main1", "ipuzzle1"_at < 2 && "puzzle7"_at < 1, 15},
        {"main1", "ipuzzle1"_at < 2 && "puzzle8"_at < 1, 30},
        {"main1", "ipuzzle1"_at < 2, 0},
        {"main1", "ipuzzle2"_at < 1, 20},
        {"main1", "ipuzzle2"_at < 2, 29},
        {"main1", "ipuzzle3"_at < 1, 33},
        {"main1", "puzzle4"_at < 6, 24},

        {"zoom1", "puzzle1"_at < 1, 7},
        {"zoom1", {}, 8},
        {"zoom2", "puzzle2"_at < 1, 10},
        {"zoom2", {}, 11},
        {"zoom3", "puzzle3"_at < 1, 13},
        {"zoom3", {}, 14},

        {"zoom4", "puzzle4"_at < 1, 25},
        {"zoom4", "puzzle4"_at < 2, 26},
        {"zoom4", "puzzle4"_at < 3, 27},
        {"zoom4", "puzzle4"_at < 4, 28},
        {"zoom4", "puzzle4"_at < 5, 31},
        {"zoom4", "puzzle4"_at < 6, 32},

        {"iner1", "ipuzzle1"_at < 1, 16},
        {"iner1", "puzzle7"_at < 1, 17},
        {"iner1", "puzzle8"_at < 1, 18},
        {"iner1", {}, 19},
        {"iner2", "ipuzzle2"_at < 1, 21},
        {"iner2", "ipuzzle2"_at < 2, 22},
        {"iner2", {}, 23},
        {"iner3", "ipuzzle3"_at < 1, 34},
        {"iner3", {}, 35},
    };
    return rules;
}

} // namespace

const Tip& tip(const Level& level, int frame) {
    // It has neither target nor item, so the guiding hand shows nothing for it. Like the tables it
    // is static, which keeps the returned reference valid.
    static const Tip silence{0, ""};
    for (const Need& need : needs())
        if (need.frame == frame && !need.met.holds(level)) return need.otherwise;
    const auto found = std::ranges::find(tips, frame, &Tip::frame);
    return found == tips.end() ? silence : *found;
}

int tipFor(const Level& level) {
    const std::string view = level.viewLabel();
    for (const Advice& rule : advice())
        if (rule.view == view && rule.when.holds(level)) return rule.frame;
    // Also reached when a view has rows but none fits, such as zoom4 once `puzzle4` is 6.
    return 0;
}

} // namespace quellmoor::level_01
