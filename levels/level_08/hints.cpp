/*
 * Chooses the hint for the state a close-up is in, and for the main room. Rules for one state run
 * from the first thing still missing to the answer itself, with an unconditional row at the end. A
 * new rule therefore belongs above that row.
 */
#include "levels/level_08/design_parts.h"

namespace quellmoor::level_08 {

using namespace level;

namespace {

// The values are one-based positions in spots(): Chart is 4, and zoom7 is the fourth row there.
// Keep the two orders equal.
enum Place { Chair = 1, Mat, Drawer, Chart, Receiver, Terminal, Cabinet, Panel };

const Test always;
const Test openedAtReceiver = openedFrom("zoom5");

/// The panel and the receiver above it are one place to go to.
std::vector<HintStep> toReceiver(const Test& when) {
    // With the panel unmended both rows can hold, so the panel has to come first.
    return {{when && !panelMended, GoTo{Panel, 5}}, {when, GoTo{Receiver, 5}}};
}

std::vector<HintRule> closeUpHints() {
    return {
        {"zoom1", "", "puzzle1"_at < 1, PointAt{"obj1"}},
        {"zoom2", "", "puzzle2"_at < 1, PointAt{"obj2"}},
        {"zoom3", "a1", always, PointAt{"mc3"}},
        {"zoom3", "", "puzzle3"_at < 2, PointAt{"obj3"}},
        {"zoom3", "", "puzzle3a"_at < 1, PointAt{"obj4"}},

        {"zoom4", "a1", "puzzle3"_at < 2, GoTo{Drawer, 3}},
        {"zoom4", "a1", always, UseItem{Screwdriver, 31}},
        {"zoom4", "a2", !toolsFound, GoTo{Drawer, 1}},
        {"zoom4", "a2", always, UseItem{Tape, 32}},
        {"zoom4", "a3", "puzzle2"_at < 1, GoTo{Mat, 1}},
        {"zoom4", "a3", always, UseItem{Chip, 33}},

        {"zoom5", "a3", "puzzle1"_at < 1, GoTo{Chair, 1}},
        {"zoom5", "a3", !bookRead, UseItem{Book, 4}},
        {"zoom5", "a3", puzzleRight, PointAt{"lock1"}},
        {"zoom5", "a3", always, Tell{"hintWaves", 41}},
        {"zoom5", "a4", "puzzle6"_at >= 1, GoTo{Terminal, 6}},

        {"zoom7", "", "puzzle6"_at >= 4, GoTo{Terminal, 6}},

        {"zoom8", "a2", always, PointAt{"mc8"}},
        {"zoom8", "a3", always, Tell{"hintDiscs", 44}},
        {"zoom8", "a4", always, PointAt{"obj5"}},
    };
}

// The chain in a2 follows what the voice depends on: tools, chip, panel, book, receiver. With the
// tools found but puzzle2 at 0, for example, it sends the player to the mat. Once the voice has
// been heard, just the telling of the password is left.
std::vector<HintRule> terminalHints() {
    return joined({
        {{"zoom6", "a1", always, PointAt{"hit"}}},
        hintsIn("zoom6", "a2", joined({
            {{!toolsFound, GoTo{Drawer, 1}}, {"puzzle2"_at < 1, GoTo{Mat, 1}}},
            toReceiver(!panelMended),
            {{"puzzle1"_at < 1, GoTo{Chair, 1}}, {!bookRead, UseItem{Book, 4}}},
            toReceiver(!voiceHeard),
            {{always, Tell{"hintVoice", 42}}},
        })),
        {{"zoom6", "a3", "puzzle6"_at < 3, PointAt{"a1"}},
         {"zoom6", "a3", always, PointAt{"a2"}},
         {"zoom6", "a4", always, PointAt{"hit"}},
         {"zoom6", "a5", !chartSeen, GoTo{Chart, 1}},
         {"zoom6", "a5", always, Tell{"hintHeron", 43}},
         {"zoom6", "a6", always, PointAt{"Btn"}}},
    });
}

// If the receiver has no power yet, or the book was opened at the receiver, the way on is back
// out. Otherwise the book points to the receiver.
std::vector<HintRule> bookHints() {
    return joined({
        {{"iner1", "a1", always, PointAt{"imc1"}},
         {"iner1", "a2", "puzzle5"_at < 1 || openedAtReceiver, GlowBack{}}},
        hintsIn("iner1", "a2", toReceiver(always)),
    });
}

} // namespace

std::vector<Spot> spots() {
    return {{"zoom1"}, {"zoom2"}, {"zoom3"}, {"zoom7", chartSeen}, {"zoom5", voiceHeard},
            {"zoom6", "puzzle6"_at >= 6}, {"zoom8"}, {"zoom4", always}};
}

std::vector<HintRule> hints() {
    // The room's own two rules wait for the book, the chip, both tools and the chart, and then put
    // reading the book before mending the panel.
    const Test allFound = "puzzle1"_at >= 1 && "puzzle2"_at >= 1 && toolsFound && chartSeen;
    return joined({
        {{"main1", "", allFound && !bookRead, UseItem{Book, 4}},
         {"main1", "", allFound && !panelMended, GoTo{Panel, 5}}},
        closeUpHints(), terminalHints(), bookHints(),
    });
}

} // namespace quellmoor::level_08
