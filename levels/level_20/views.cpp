/*
 * Describes the spring house: the room, its close-ups, the secret box with its layers, and the
 * drops that join items to them. Everything communicates through progress keys: an action or a
 * drop raises a key, and the tests beside the states, looks and drops react to it. The values of
 * one key form a sequence shared by all these tables and by the hints, so a step cannot be
 * renumbered in one place alone. Answers come from codes.h, which fills both the locks and their
 * clues.
 */
#include "level_framework/button_code.h"
#include "level_framework/face_board.h"
#include "level_framework/level.h"
#include "level_framework/wheel_lock.h"
#include "levels/level_20/codes.h"
#include "levels/level_20/design_parts.h"
#include "levels/level_20/water_maze.h"

namespace quellmoor::level_20 {

using namespace level;

namespace {

const stage::Glow chosen{.blur = 10, .inner = true};

// ---- close-ups

std::vector<View> closeUps() {
    // All five buttons belong to the answer and the order is free, so the player has to light each
    // lily once. Solving sets puzzle3 to 3, which ends state a3; seeing a4 then makes it 4.
    const Run lilies = buttonCode({.answer = {1, 2, 3, 4, 5},
                                   .buttons = 5,
                                   .solved = {"puzzle3", 3, "", "", 100},
                                   .anyOrder = true,
                                   .litStays = true,
                                   .click = "clicknew1"});
    // The batteries have a key each, so they can be taken in any order; puzzle1 also records the
    // opening, which is why its battery sets 2. The board is full as soon as puzzle10 is set,
    // because drops() fills the beds in order and that one last. In the lotus, puzzle5 becomes 1
    // on opening, 2 through the four streams, 3 with the sleeping box and 4 when the secret box is
    // taken. The film zoom51 sets puzzlesolved3 and leads back here by way of zoom54; without the
    // test on that flag it would start again.
    return {
        {"zoom1", "zm1_mc", "mc1", { // the chest
            {"a1", "puzzle1"_at >= 1, {Open{"puzzle1", "clicknew1"}}},
            {"a2", {}, {Take{"obj2", Battery, "puzzle1", 2}, Take{"obj3", Battery, "puzzle1a", 1},
                        Take{"obj4", Battery, "puzzle1b", 1}, Take{"obj5", Battery, "puzzle1c", 1}}},
        }},
        {"zoom2", "zm2_mc", "mc2", { // four beds for batteries
            {"a1", "puzzle10"_at >= 1, {Look{"puzzle7"_at >= 1, {{"s1", "2"}}},
                                        Look{"puzzle8"_at >= 1, {{"s2", "2"}}},
                                        Look{"puzzle9"_at >= 1, {{"s3", "2"}}},
                                        Look{"puzzle10"_at >= 1, {{"s4", "2"}}}}},
            {"a2", {}, {Seen{"puzzle2", 2}, Lead{"zoom3"}}},
        }},
        {"zoom3", "zm3_mc", "mc3", { // the lamps above them
            {"a1", "puzzle3"_at >= 1, {Open{"puzzle3", "clicknew1"}}},
            {"a2", "puzzle3"_at >= 2, {Press{.clip = "click", .key = "puzzle3", .value = 2,
                                             .onClick = true}}},
            {"a3", "puzzle3"_at >= 3, {lilies}},
            {"a4", {}, {Seen{"puzzle3", 4}}},
        }},
        {"zoom4", "zm4_mc", "mc4", { // the shell
            {"a1", "puzzle4"_at >= 1},
            {"a2", "puzzle4"_at >= 2, {Open{"puzzle4", "clicknew1"}}},
            {"a3", {}, {Take{"obj6", SleepingBox, "puzzle4", 3}}},
        }},
        {"zoom5", "zm5_mc", "mc5", { // the lotus; its disc leads on to the four streams
            {"a1", "puzzle5"_at >= 1, {Open{"puzzle5", "clicknew1"}}},
            {"a2", "puzzle5"_at >= 2},
            {"a3", "puzzle5"_at >= 3},
            {"a4", {}, {Look{{}, {{"moonbeam", "2"}}},
                        Lead{.view = "zoom51", .when = "puzzlesolved3"_at < 1},
                        Take{"obj7", SecretBox, "puzzle5", 4}}},
        }},
    };
}

// ---- the box, layer by layer

/// A chosen tile stays chosen when it is tapped again.
class Tiles : public FaceBoard {
public:
    using FaceBoard::FaceBoard;

private:
    void choseAgain() override {}
};
// The design is captured by value, since the board is only made when the returned Run is used,
// long after the caller's temporary is gone.
Run tiles(const FaceBoardDesign& design) {
    return {[design](Level& level) { return std::make_unique<Tiles>(level, design); }};
}

// Needs three signs from the given index on: from 3, the chip signs give 5, 4, 6.
std::vector<int> half(const std::vector<int>& signs, int from) {
    return {signs.begin() + from, signs.begin() + from + 3};
}

// One key, ipuzzle1, counts through the box: 1 opened, 2 maze done, 3 pink chip taken, 4 tiles
// seen, 5 tiles right, 6 button taken, 7 button placed, 8 day and night right, 9 cube box taken,
// 10 cube box placed, 11 song right, 12 last layer seen. The green chip has a key of its own, so
// the two chips can be taken in either order. For the song card puzzle20 takes over.
View secretBox() {
    const Test chipsIn = "puzzle22"_at >= 1 && "puzzle23"_at >= 1;
    // These are both the boards' starting positions and the clues drawn on the same clips, so the
    // two agree. Tiles only change places, so a start must hold the same signs as its goal: atDusk
    // and daybreak each have four 1s, four 2s and two 3s.
    const std::vector<int> signsAtFirst{1, 2, 3, 4, 5, 6}, atDusk{1, 1, 1, 1, 3, 3, 2, 2, 2, 2};
    const Run signs = tiles({.start = signsAtFirst,
                             .goal = chipSigns,
                             .solved = {"ipuzzle1", 5, "", "", 500},
                             .places = "s.r",
                             .slideTime = 700,
                             .click = "",
                             .glow = chosen});
    // The list at index 0 belongs to place 1. The ten places form a row in which a tile can only
    // change with the one beside it, so place 1 reaches 2 alone and place 5 reaches 4 and 6. A
    // longer row needs a longer list.
    const Run dayAndNight = tiles({.start = atDusk,
                                   .goal = daybreak,
                                   .solved = {"ipuzzle1", 8, "", "", 500},
                                   .places = "p.r",
                                   .neighbours = {{2}, {1, 3}, {2, 4}, {3, 5}, {4, 6},
                                                  {5, 7}, {6, 8}, {7, 9}, {8, 10}, {9}},
                                   .resetButton = "p.reset_btn",
                                   .slideTime = 700,
                                   .click = "",
                                   .glow = chosen});
    // The start has one entry for each note, all 1. The parentheses matter: they ask for that many
    // entries, while braces would list the two values themselves.
    const Run pipes = openLock({.answer = song,
                                .solved = {"ipuzzle1", 11, "boxopen", "", 500},
                                .turning = Turning::Taps,
                                .openButton = "",
                                .start = std::vector<int>(song.size(), 1),
                                .everyFrame = true,
                                .pauses = false,
                                .click = "clicknew1",
                                .glow = chosen});
    // The test of a4 holds for a moment only. When the second chip goes in, puzzle26 is still 0,
    // so a4 is over and a5 appears. Seeing a5 sets puzzle26 to 1, which makes the test of a4 fail
    // again until ipuzzle1 reaches 5; from then on the arrows lead back and forth between the
    // chips and the tiles. The right arrow is hidden before that, so nobody can reach the tiles
    // without both chips.
    return {"iner1", "zmInv_1", "imc1", {
        {"a1", "ipuzzle1"_at >= 1, {Open{"ipuzzle1", "clicknew1"}}},
        {"a2", "ipuzzle1"_at >= 2, {Clue{"puz27.n", WaterMaze::dryBasins()}, puzzle<WaterMaze>()}},
        {"a3", "ipuzzle1"_at >= 3 && "ipuzzle1a"_at >= 1, {Take{"obj8", PinkChip, "ipuzzle1", 3},
                                                           Take{"obj9", GreenChip, "ipuzzle1a", 1}}},
        // Two pages: once the tiles have been seen, the player leafs between them and the chips.
        {"a4", "ipuzzle1"_at >= 5 || (chipsIn && "puzzle26"_at < 1), {
            Look{"puzzle22"_at >= 1, {{"b1", "2"}}},
            Look{"puzzle23"_at >= 1, {{"b2", "2"}}},
            Look{"puzzle26"_at < 1, {}, {"rightarrow"}},
            Clue{"b1.c", half(chipSigns, 0)},
            Clue{"b2.c", half(chipSigns, 3)},
            Press{.clip = "rightarrow", .sound = "", .show = "a5", .onClick = true},
        }},
        {"a5", "ipuzzle1"_at >= 5, {
            Seen{"ipuzzle1", 4},
            Seen{"puzzle26", 1},
            Clue{"s.r", signsAtFirst},
            signs,
            Press{.clip = "leftarrow", .sound = "", .show = "a4", .onClick = true},
        }},
        {"a6", "ipuzzle1"_at >= 6, {Take{"obj10", Button, "ipuzzle1", 6}}},
        {"a7", "ipuzzle1"_at >= 7},
        {"a8", "ipuzzle1"_at >= 8, {Clue{"m", daybreak}, Clue{"p.r", atDusk}, dayAndNight}},
        {"a9", "ipuzzle1"_at >= 9, {Take{"obj11", CubeBox, "ipuzzle1", 9}}},
        {"a10", "ipuzzle1"_at >= 10},
        {"a11", "ipuzzle1"_at >= 11, {Clue{"note", song}, pipes}},
        {"a12", "ipuzzle1"_at >= 11, {Seen{"ipuzzle1", 12}}},
        {"a13", "puzzle20"_at >= 1, {Open{.key = "puzzle20", .sound = "clicknew1", .clip = "last"}}},
        {"a14", {}, {Take{"obj12", SongCard, "puzzle20", 2}}},
    }};
}

/// It wakes in the last film, and stays awake.
void showSpring(Level& level) {
    // The flag belongs to the story zoom53 and is kept as progress, so each later drawing of the
    // room shows the spring awake too.
    if (level.progress().number("puzzlesolved6") >= 1)
        level.views().instance().gotoAndStop("awake");
}

} // namespace

// Rows for the same clip go from the lowest value to the highest, since all lower ones still hold.
// With puzzle3 at 4, mc3 is given a2, a3 and a4 in turn and has to end on a4. Batteries and beds
// have separate rows because each follows its own key, while zoom1 goes only when all four
// batteries are out.
std::vector<Room> rooms() {
    return {{.label = "main1", .art = "MainBg1_mc", .looks = {
        {"puzzle1"_at >= 1, {{"mc1", "a2"}}},
        {"puzzle1"_at >= 2, {}, {"mc1.obj2"}},
        {"puzzle1a"_at >= 1, {}, {"mc1.obj3"}},
        {"puzzle1b"_at >= 1, {}, {"mc1.obj4"}},
        {"puzzle1c"_at >= 1, {}, {"mc1.obj5"}},
        {batteriesTaken, {}, {"zoom1"}},
        {"puzzle7"_at >= 1, {{"mc2.s1", "2"}}},
        {"puzzle8"_at >= 1, {{"mc2.s2", "2"}}},
        {"puzzle9"_at >= 1, {{"mc2.s3", "2"}}},
        {"puzzle10"_at >= 1, {{"mc2.s4", "2"}}},
        {"puzzle2"_at >= 2, {{"mc2", "a2"}}},
        {"puzzle3"_at >= 1, {{"mc3", "a2"}}},
        {"puzzle3"_at >= 2, {{"mc3", "a3"}}},
        {"puzzle3"_at >= 3, {{"mc3", "a4"}}},
        {"puzzle3"_at < 4, {}, {"zoom5", "shine"}},
        {"puzzle3"_at >= 4, {{"l1", "2"}, {"l2", "2"}, {"l3", "2"}, {"l4", "2"}, {"l5", "2"}},
         {"zoom2"}},
        {"puzzle4"_at >= 1, {{"mc4", "a2"}}},
        {"puzzle4"_at >= 2, {{"mc4", "a3"}}},
        {"puzzle4"_at >= 3, {}, {"mc4.obj6", "zoom4"}},
        {"puzzle5"_at >= 1, {{"mc5", "a2"}}},
        {"puzzle5"_at >= 2, {{"mc5", "a3"}}},
        {"puzzle5"_at >= 3, {{"mc5", "a4"}, {"moonbeam", "2"}}},
        {"puzzle5"_at >= 4, {}, {"mc5.obj7", "zoom5"}},
    }, .drawn = showSpring}};
}

std::vector<View> views() { return joined({closeUps(), {secretBox()}}); }

std::vector<Drop> drops() {
    // A battery goes into the next free bed, wherever on the board it is let go.
    const auto bed = [](const char* key, const char* place) {
        // The four rows differ only in key and place. At first all their tests hold and the first
        // row takes the battery; once puzzle7 is 1 that row drops out and the next battery falls
        // to puzzle8.
        return Drop{.view = "zoom2", .state = "a1", .item = Battery, .when = At{key} < 1,
                    .target = "mc2", .key = key, .value = 1, .sound = "hintsnd", .stays = true,
                    .aim = place};
    };
    // The order of the beds must stay, as the board counts as full when puzzle10 is set. Each chip
    // has its own key and aim, so either can go in first. The other drops move a shared key on by
    // one step, as when the sleeping box takes puzzle5 from 2 to 3, and their tests fail once that
    // step is made.
    return {
        bed("puzzle7", "s1"),
        bed("puzzle8", "s2"),
        bed("puzzle9", "s3"),
        bed("puzzle10", "s4"),
        {"zoom4", "a1", Chip, "puzzle4"_at < 1, "mc4", "puzzle4", 1, "hintsnd"},
        {"zoom5", "a3", SleepingBox, "puzzle5"_at < 3, "mc5", "puzzle5", 3, "hintsnd"},
        {.view = "iner1", .state = "a4", .item = PinkChip, .when = "puzzle22"_at < 1,
         .target = "imc1", .key = "puzzle22", .value = 1, .sound = "hintsnd", .stays = true,
         .aim = "b1"},
        {.view = "iner1", .state = "a4", .item = GreenChip, .when = "puzzle23"_at < 1,
         .target = "imc1", .key = "puzzle23", .value = 1, .sound = "hintsnd", .stays = true,
         .aim = "b2"},
        {"iner1", "a7", Button, "ipuzzle1"_at < 7, "hit1", "ipuzzle1", 7, "hintsnd"},
        {"iner1", "a10", CubeBox, "ipuzzle1"_at < 10, "hit2", "ipuzzle1", 10, "hintsnd"},
    };
}

} // namespace quellmoor::level_20
