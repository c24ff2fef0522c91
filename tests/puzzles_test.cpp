/*
 * Plays the level framework's puzzles as a player would, by tapping parts of a panel on a
 * simulated stage. A table pairs each puzzle with a row of taps and tells whether they solve it;
 * further tests look at moments in between, such as input during a movement or the look of a wrong
 * answer. open builds a fresh level around one puzzle, tap waits for the panel before each touch,
 * and the result is read from the level's progress. Time passes only through stage.advance, so a
 * test that taps without it acts within a single moment.
 */
#include "fake_host.h"
#include "level_framework/button_code.h"
#include "level_framework/face_board.h"
#include "level_framework/keypad.h"
#include "level_framework/line_board.h"
#include "level_framework/piece_board.h"
#include "level_framework/wheel_lock.h"
#include "shed_level.h"
#include "stage/finder.h"
#include "stage/offscreen.h"

#include <gtest/gtest.h>

#include <sstream>

namespace quellmoor {
namespace {

using namespace level;

// Solving writes 1 under this key, which tap reads back at its end.
const Solved done{"puzzle9", 1};

/// A panel with all kinds of parts: places and wheels q1 ... q4 of six frames, buttons n1 ... n4,
/// wires l1 ... l4, and more buttons. Each puzzle is played on it alone.
class Puzzles : public testing::Test {
protected:
    Puzzles() {
        shared.addModule(QUELLMOOR_TESTS "/../assets/736_CUI");
        // This library falls back on the shared one, so the test art needs to hold only what is
        // special to it.
        assets.addModule(QUELLMOOR_TESTS "/art/level");
    }

    void open(const level::Run& run, int clue = 1, const char* view = "zoom5") {
        Design design = shed::design();
        // The puzzle is put in two places: the level's large one, seen in "zoom41", and a small
        // view of its own. That view has two states, and only "a1" carries the puzzle, so reaching
        // "a2" shows that it was solved.
        design.largePuzzle->puzzle = run;
        design.views.push_back({"zoom5", "zm5_mc", "mc5", {{"a1", {}, {run}}, {"a2"}}});
        // Without this the new level would be built while the old one still lives, as the
        // assignment frees the old one last.
        game.reset();
        game = std::make_unique<Level>(host, assets, std::move(design));
        stage.root().add(game->root());
        // Set before the view is shown, so the puzzle meets the clue from the start.
        game->progress().set("clue", clue);
        game->show(view);
        stage.advance(20);
    }
    /// Taps one after the other, each as soon as the panel answers. Tells whether that solved it.
    bool tap(const std::string& names) {
        std::istringstream each(names);
        for (std::string name; each >> name;) {
            // Waits at most 100 times 50 milliseconds. If the panel still takes no input, the tap
            // is made anyway and its effect shows in the result.
            for (int i = 0; i < 100 && !game->gameMc().takesInput(); ++i) stage.advance(50);
            const auto place = stage::Finder(stage).tapPlace(clip(name));
            EXPECT_TRUE(place) << name;
            if (!place) return false;
            stage.pointerDown(*place);
            stage.pointerUp(*place);
            stage.advance(20);
        }
        // Leaves time for the last movement and the step to the next state.
        stage.advance(2500);
        return game->progress().number("puzzle9") == 1;
    }
    stage::Clip clip(const std::string& name) const {
        // Looks only inside the panel, so equal names elsewhere in the level are not found by
        // mistake.
        return stage::Finder(stage).find("mc5." + name);
    }
    // One digit for each of the four parts, which is enough because their frames end at 6.
    std::string frames(const std::string& name) const {
        std::string shown;
        for (int i = 1; i <= 4; ++i)
            shown += std::to_string(clip(name + std::to_string(i)).frame());
        return shown;
    }

    // The order matters: members are destroyed from the last to the first, so the level goes
    // before the host, libraries, stage and clock it works with.
    platform::Clock clock;
    stage::Stage stage{clock};
    stage::ArtStore art;
    stage::Library shared{stage, art};
    stage::Library assets{stage, art, &shared};
    FakeHost host{stage, shared};
    std::unique_ptr<Level> game;
};

Run codeOn(ButtonCodeDesign design) {
    design.prefix = "q";
    return buttonCode(design);
}

// Four places in a row, counted from 1: the first entry says that place 1 touches only place 2.
const std::vector<std::vector<int>> line{{2}, {1, 3}, {2, 4}, {3}};

// Built before main runs, from top to bottom, so the two constants it uses must stand above it. A
// 0 in a goal accepts any picture: 1 2 3 4 with the first and last exchanged gives 4 2 3 1, which
// meets 4 2 0 0.
const struct {
    const char* what;
    // With a gap of 6, the row 1 2 3 6 becomes 1 2 6 3 after q3 and 1 6 2 3 after q2. The first q1
    // changes nothing, as it isn't beside the gap. The row 1 6 3 3 meets its goal from the start
    // yet counts as unsolved, so a goal is judged only after a move.
    Run run;
    // For the buttons 3 and 1, the taps q3 q2 q3 q1 succeed because the wrong q2 clears the entry.
    // In q2 q3 q3 q1 the second q3 is the wrong one. It clears the entry without counting as a new
    // beginning, so q1 comes too early.
    const char* taps;
    // Wheels leave out their sixth frame unless everyFrame is set. That is why a wheel on 5 goes
    // to 1 with one tap, and why one tap back leads to 5 in the first lock but to 6 in the second.
    bool solved;
} cases[] = {
    {"two pictures exchange",
     faceBoard({.start = {1, 2, 3, 4}, .goal = {4, 2, 0, 0}, .solved = done}),
     "q1 q4", true},
    {"only neighbours do, and a refused pair is forgotten",
     faceBoard({.start = {1, 2, 3, 4}, .goal = {1, 3, 2, 4}, .solved = done, .neighbours = line}),
     "q1 q3 q2 q3", true},
    {"the same picture twice is no choice",
     faceBoard({.start = {1, 2, 3, 4}, .goal = {2, 1, 3, 4}, .solved = done}), "q1 q1 q2", false},
    {"a picture slides into the gap beside it",
     faceBoard({.start = {1, 2, 3, 6}, .goal = {1, 6, 2, 3}, .solved = done, .neighbours = line,
                .gap = 6}),
     "q1 q3 q2", true},
    {"the gap is chosen, and the piece may go on",
     faceBoard({.start = {1, 6, 6, 3}, .goal = {6, 6, 1, 3}, .solved = done, .neighbours = line,
                .gap = 6, .choosesGap = true}),
     "q1 q2 q3", true},
    {"no way back over what was left behind",
     faceBoard({.start = {1, 6, 3, 3}, .goal = {1, 0, 0, 0}, .solved = done, .neighbours = line,
                .gap = 6, .choosesGap = true, .leftBehind = 5}),
     "q1 q2 q1", false},
    {"a ring turns", faceBoard({.start = {1, 2, 3, 4}, .goal = {2, 3, 1, 4}, .solved = done,
                                .rings = {{"n1", {1, 2, 3}}}}),
     "n1 n1", true},
    {"a curved way",
     faceBoard({.start = {1, 2, 3, 6}, .goal = {6, 2, 3, 1}, .solved = done, .gap = 6,
                .bends = {{4, 1, "w1"}}}),
     "q1", true},
    {"judged on demand, and started again when wrong",
     faceBoard({.start = {1, 2, 3, 4}, .goal = {2, 1, 3, 4}, .solved = done,
                .enterButton = "enter"}),
     "q1 q3 enter q1 q2 enter", true},

    {"buttons in order", codeOn({.answer = {3, 1}, .buttons = 4, .solved = done}), "q3 q1", true},
    {"a wrong one begins nothing", codeOn({.answer = {3, 1}, .buttons = 4, .solved = done}),
     "q2 q3 q3 q1", false},
    {"after a wrong one all anew", codeOn({.answer = {3, 1}, .buttons = 4, .solved = done}),
     "q3 q2 q3 q1", true},
    {"buttons in any order",
     codeOn({.answer = {3, 1}, .buttons = 4, .solved = done, .anyOrder = true}), "q1 q3", true},
    {"one twice is not two",
     codeOn({.answer = {3, 1}, .buttons = 4, .solved = done, .anyOrder = true}), "q1 q1", false},
    {"a lit one stays",
     codeOn({.answer = {3, 1}, .buttons = 4, .solved = done, .anyOrder = true, .litStays = true}),
     "q1 q1 q3", true},
    {"a refused set can be completed", codeOn({.answer = {3, 1}, .buttons = 4, .solved = done,
                                               .anyOrder = true, .openButton = "enter"}),
     "q1 enter q3 enter", true},

    {"wheels both ways", openLock({.answer = {2, 5}, .solved = done, .wheels = "q", .backFrom = 3,
                                   .openButton = "enter"}),
     "n1 n4 enter", true},
    {"a chosen wheel", openLock({.answer = {1, 6}, .solved = done, .turning = Turning::Chosen,
                                 .wheels = "q", .openButton = "enter", .everyFrame = true}),
     "n1 q2 n2 enter", true},
    {"tapped wheels open by themselves",
     openLock({.answer = {3, 1}, .solved = done, .turning = Turning::Taps, .wheels = "q",
               .openButton = "", .start = {2, 5}}),
     "q1 q2", true},

    {"pictures typed",
     keypad({.pictures = {3, 1}, .keyCount = 4, .solved = done, .keys = "n", .firstKey = 1,
             .display = "q", .clear = {"reset"}, .enter = "enter"}),
     "n3 enter n2 reset n3 n1 n4 enter", true},
    {"a word", keypad({.code = "BA", .solved = done, .signs = "ABCD", .keys = "n", .firstKey = 1,
                       .display = "word", .oneText = true, .keepsUnfinished = true,
                       .clear = {"reset"}, .enter = "enter"}),
     "n2 enter n1 enter", true},

    {"two lines, each from either end",
     lineBoard({.wires = {{1, 2}, {0, 0}}, .pegs = 2, .lines = {{1, 2}, {1, 2}}, .solved = done}),
     "q1 q4 q2 q3", true},
    {"a line from its beginning only",
     lineBoard({.wires = {{1, 2}, {2, 3}, {3, 4}, {1, 4}}, .pegs = 4, .lines = {{1, 2, 3}},
                .solved = done, .oneWay = true}),
     "q3 q2 q1", false},
    {"a line that is too long",
     lineBoard({.wires = {{1, 2}, {2, 3}, {3, 4}, {1, 4}}, .pegs = 4, .lines = {{1, 2, 3, 4}},
                .solved = done, .longest = 2}),
     "q1 q2 q3 q4", false},

    {"one step", pieceBoard({.links = {{0, 2}, {0, 3}, {0, 4}, {}}, .start = {1, 6, 6, 2},
                             .goal = {0, 1}, .free = 6, .solved = done, .cells = "q"}),
     "q1 n2", true},
    {"as far as it goes", pieceBoard({.links = {{0, 2}, {0, 3}, {0, 4}, {}}, .start = {1, 6, 6, 2},
                                      .goal = {0, 0, 1}, .free = 6, .solved = done, .slides = true,
                                      .cells = "q"}),
     "q1 n2", true},
};

TEST_F(Puzzles, KnowTheirAnswer) {
    for (const auto& each : cases) {
        // Each case gets a new level, so nothing of the last puzzle can help or harm the next.
        open(each.run);
        EXPECT_EQ(tap(each.taps), each.solved) << each.what;
        // The view must agree with the progress: a solved puzzle moves it on, and an unsolved one
        // leaves it where it was.
        EXPECT_EQ(game->views().state(), each.solved ? "a2" : "a1")
            << each.what;
    }
}

TEST_F(Puzzles, WantTheirClueFirst) {
    // Without the clue, a waiting puzzle ignores the taps and stays at 1 2 3 4. The other kind
    // lets the pictures change to 2 1 3 4, which is the goal, but doesn't count it as solved.
    for (const bool waits : {false, true}) {
        const auto run = faceBoard({.start = {1, 2, 3, 4}, .goal = {2, 1, 3, 4}, .solved = done,
                                    .clue = {"clue"_at >= 1, 1, waits}});
        open(run, 0);
        EXPECT_FALSE(tap("q1 q2"));
        EXPECT_EQ(frames("q"), waits ? "1234" : "2134");
        // The refusal must not leave the panel locked.
        EXPECT_TRUE(game->gameMc().takesInput());
        open(run);
        EXPECT_TRUE(tap("q1 q2"));
    }
}

TEST_F(Puzzles, WheelsThatDoNotPauseTurnWithEveryTap) {
    open(openLock({.answer = {6}, .solved = done, .wheels = "q", .openButton = "enter",
                   .pauses = false}));
    // Taps go directly to the stage, since the helper would wait between them. Three taps in the
    // same moment must turn the wheel from 1 to 4, with none lost.
    const stage::Point at = clip("n1").bounds().centre();
    for (int tap = 0; tap < 3; ++tap) {
        stage.pointerDown(at);
        stage.pointerUp(at);
    }
    EXPECT_EQ(clip("q1").frame(), 4);
}

TEST_F(Puzzles, APieceCanBeMovedOnAsSoonAsItStands) {
    open(pieceBoard({.links = {{0, 2}, {0, 3}, {0, 4}, {}}, .start = {1, 6, 6, 2}, .goal = {2},
                     .free = 6, .solved = done, .slides = true, .cells = "q"}));
    // Chooses the piece in the first cell and sends it in the second direction without a pause. It
    // slides over the two free cells and stops before the piece in the fourth, which turns 1 6 6 2
    // into 6 6 1 2.
    for (const char* name : {"q1", "n2"}) {
        const stage::Point at = clip(name).bounds().centre();
        stage.pointerDown(at);
        stage.pointerUp(at);
    }
    // Looks every 10 milliseconds. Input must stay closed for as long as the piece is on its way
    // and be open in the very step in which it arrives.
    while (frames("q") != "6612") {
        EXPECT_FALSE(game->gameMc().takesInput());
        stage.advance(10);
    }
    EXPECT_TRUE(game->gameMc().takesInput());
}

TEST_F(Puzzles, EndTheLargePuzzleToo) {
    // The lock asks for no answer, so its button solves it at once. The delay of 300 milliseconds
    // leaves a time between solving and the end.
    open(openLock({.solved = {.delay = 300}, .openButton = "solve"}), 1, "zoom41");
    const stage::Point button = stage::Finder(stage).find("solve").bounds().centre();
    stage.pointerDown(button);
    stage.pointerUp(button);
    // Leaving during the delay would lose the result, so input is closed from the tap on.
    EXPECT_FALSE(game->gameMc().takesInput()) << "nobody can leave it in vain";
    stage.advance(2500);
    EXPECT_EQ(game->progress().number("puzzle5"), 2);
    EXPECT_EQ(game->viewLabel(), "main1");
}

TEST_F(Puzzles, NoMarkStaysOnAPressedKey) {
    // Nothing follows the solving, so the panel stays open and its keys can still be looked at.
    const Solved keysStay{.key = "puzzle9", .value = 1, .then = nothing};
    open(keypad({.pictures = {3, 1}, .keyCount = 4, .solved = keysStay, .keys = "n", .firstKey = 1,
                 .display = "q", .clear = {}, .enter = "enter"}));
    const stage::Rect key = clip("n1").bounds();
    stage::Offscreen screen;
    const auto besideKey = [&] {
        screen.paint(stage);
        // One pixel left of the key at half its height, where a frame drawn around a pressed key
        // would show.
        return screen.pixel(int(key.x) - 1, int(key.centre().y));
    };
    // Taken before the first tap, as the colour to compare with afterwards.
    const auto unmarked = besideKey();
    EXPECT_TRUE(tap("n3 n1 enter"));
    EXPECT_EQ(besideKey(), unmarked);
}

TEST_F(Puzzles, AWrongAnswerIsSeen) {
    open(keypad({.pictures = {3, 1}, .keyCount = 4, .solved = done, .keys = "n", .firstKey = 1,
                 .display = "q", .clear = {}, .enter = "enter"}));
    tap("n3 n2");
    const stage::Point home = clip("q1").position();
    const stage::Point enter = clip("enter").bounds().centre();
    stage.pointerDown(enter);
    stage.pointerUp(enter);
    // Early enough to catch the display in the middle of its shaking.
    stage.advance(60);
    EXPECT_NE(clip("q1").position().x, home.x);
    // Frame 1 is the empty place and key 3 shows frame 4, so the keys 3 and 2 read as 4 and 3.
    EXPECT_EQ(frames("q"), "4311") << "what was wrong can still be read";
    // By now the display is back in its place and emptied for the next try.
    stage.advance(500);
    EXPECT_EQ(clip("q1").position().x, home.x);
    EXPECT_EQ(frames("q"), "1111");
}

} // namespace
} // namespace quellmoor
