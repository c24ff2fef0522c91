/*
 * Plays the shed, a small level design, on a stage whose time the tests move on, mostly with the
 * pointer. LevelTest builds the level from a stored state and offers the steps: let time pass,
 * tap, lift, drag and read. Expert adds the way to the end from anywhere, and Hints measures what
 * a hint costs and lights. Stage, libraries and host belong to the fixture and outlast the single
 * game, so coins and purchases carry over from one `enter` to the next unless a test sets them
 * back.
 */
#include "fake_host.h"
#include "shed_level.h"
#include "stage/finder.h"
#include "tests/tap.h"

#include <gtest/gtest.h>

namespace quellmoor {
namespace {

using level::Level;
using stage::Clip;
using stage::Point;

/// The shed, played with the pointer. `enter` goes on from what has been reached, as after a kill.
class LevelTest : public testing::Test {
protected:
    LevelTest() {
        shared.addModule(QUELLMOOR_TESTS "/../assets/736_CUI");
        assets.addModule(QUELLMOOR_TESTS "/art/level");
    }

    void enter(level::Design design = shed::design()) {
        // A running game is the source of the progress, and `state` counts only when there is
        // none. The copy is taken before the reset ends the level that holds it.
        const auto reached = game ? game->levelState().copy() : state;
        // The old level goes before the new one is built, so that the two never share the stage.
        game.reset();
        game = std::make_unique<Level>(host, assets, std::move(design));
        stage.root().add(game->root());
        game->getAccess(reached);
        game->show("start");
        run(100);
        // The entry "saved" decides which button the start page offers.
        tap(reached.has("saved") ? "btnContinue" : "btnPlay");
    }
    /// In the middle of play, with these counters and items.
    void enterAt(const std::string& view,
                 std::initializer_list<std::pair<const char *, int>> counters,
                 const std::vector<int>& items = {}) {
        // "saved" leads enter() through btnContinue to the view in labelname. The counters come
        // afterwards and may replace what is set here.
        state = platform::Value::record(
            {{"saved", "saved"}, {"labelname", view}, {"puzzlesolved1", true}, {"puzzle45", 1}});
        for (const auto& [key, value] : counters) state.set(key, value);
        auto slots = platform::Value::list(), frames = platform::Value::list();
        // Fills the slots from 1 without a gap: the items 5 and 9 give the slots 1, 2 and the
        // frames 5, 9.
        for (std::size_t i = 0; i < items.size(); ++i) {
            slots.push(int(i) + 1);
            frames.push(items[i]);
        }
        state.set("invShownHint", slots);
        state.set("invFrameHint", frames);
        // Without this, enter() would go on from the old game and ignore `state`.
        game.reset();
        enter();
    }

    void run(double milliseconds) { stage.advance(milliseconds); }
    Clip clip(const std::string& name) const { return stage::Finder(stage).find(name); }
    bool seen(const std::string& name) const { return stage::Finder(stage).seen(clip(name)); }
    bool canTap(const std::string& name) const {
        return seen(name) && stage::Finder(stage).tapPlace(clip(name)).has_value();
    }
    /// What a player does who sees it: waits until it can be tapped, and taps.
    void tap(const std::string& name) {
        // Waits for up to 100 steps of 50 milliseconds, which is 5 seconds of the stage's time.
        for (int i = 0; i < 100 && !canTap(name); ++i) run(50);
        const auto place = stage::Finder(stage).tapPlace(clip(name));
        // A failure leaves only this function; the caller goes on unless it asks
        // HasFatalFailure(), as finish() does.
        ASSERT_TRUE(place) << name << " on " << label() << ": "
                           << stage::Finder(stage).obstacle(name);
        calmTap(stage, *place);
        run(20);
    }
    std::string slotOf(int item) const { return "i" + std::to_string(game->bag().slotOf(item)); }
    // Leaves the pointer down, so that a test can let something happen while the item is in the
    // air. The caller has to release it, as drag() does.
    void lift(int item, Point to) {
        for (int i = 0; i < 100 && !canTap(slotOf(item)); ++i) run(50);
        stage.pointerDown(clip(slotOf(item)).bounds().centre());
        stage.pointerMove(to);
        run(20);
    }
    void drag(int item, const std::string& target) {
        lift(item, clip(target).bounds().centre());
        stage.pointerUp(clip(target).bounds().centre());
        run(20);
    }
    std::string label() const { return game->viewLabel(); }
    int reached(const char* counter) const { return game->progress().number(counter); }

    platform::Clock clock;
    stage::Stage stage{clock};
    stage::ArtStore art;
    stage::Library shared{stage, art};
    stage::Library assets{stage, art, &shared};
    FakeHost host{stage, shared};
    platform::Value state = platform::Value::record();
    // Declared last and therefore destroyed first, while the stage, the libraries and the host it
    // uses still exist.
    std::unique_ptr<Level> game;
};

// ---- from the first page to the last, whatever comes between

/// Knows the shed by heart: from anywhere, one touch closer to its end.
class Expert : public LevelTest {
protected:
    // Picks the first counter that is still too low, so the order of the lines is the order of the
    // solution; the letter, for example, has to be read before the lock will open. Since it looks
    // only at the screen and the counters, it can go on from any moment, also after a new start.
    void touch() {
        // While the level takes no input, a touch is just a wait, but finish() counts it all the
        // same.
        if (!game->gameMc().takesInput()) return run(300);
        if (seen("nxtbtn")) return tap("nxtbtn");
        if (seen("downbtn1")) return tap("downbtn1");
        if (reached("puzzle4") < 1) return at("zoom4", [&] { tap("obj4"); });
        if (reached("ipuzzle1") < 1) return at("iner1", [&] { tap("imc1"); });
        if (reached("puzzle1") < 1) return at("zoom1", [&] { tap("mc1"); });
        if (reached("puzzle1a") < 1) return at("zoom1", [&] { tap("obj1"); });
        if (reached("puzzle1b") < 1) return at("zoom1", [&] { tap("obj2"); });
        if (reached("puzzle3") < 1) return at("zoom3", [&] { turnLock(); });
        if (reached("puzzle3") < 2) return at("zoom3", [&] { tap("obj3"); });
        if (reached("puzzle2") < 1) return at("zoom2", [&] { drag(shed::Key, "mc2"); });
        if (reached("puzzle2a") < 2) return at("zoom2", [&] { drag(shed::Nut, "mc2"); });
        if (reached("puzzle5") < 2) return at("zoom41", [&] { tap("solve"); });
        // Everything is done; the end comes by itself in the main room.
        at("main1", [&] { run(500); });
    }
    // Looks at the wheels anew on each call and makes one tap. From the faces 1 and 1 to the code
    // 3 and 2 it takes n1, n1, n2 and then lock1.
    void turnLock() {
        if (clip("mc3.a1").frame() != 3) return tap("n1");
        if (clip("mc3.a2").frame() != 2) return tap("n2");
        tap("lock1");
    }
    // Calls `act` only in the wanted view and otherwise goes one step towards it. The letter's
    // window opens from the bag anywhere, zoom41 lies behind zoom2, and other close views are left
    // for a main room first. If the goal can't be tapped in this room, it must be in the other
    // one.
    template <typename Act>
    void at(const std::string& view, Act act) {
        if (label() == view) return act();
        if (label() == "iner1") return tap("closeBtn");
        if (view == "iner1") return tap(slotOf(shed::Letter));
        if (view == "zoom41" && label() == "zoom2") return tap("zoom41");
        if (!label().starts_with("main")) return tap("downbtn");
        if (canTap(view == "zoom41" ? "zoom2" : view))
            return tap(view == "zoom41" ? "zoom2" : view);
        tap(label() == "main1" ? "main2" : "main1");
    }
    /// The number of touches to the end; 0 when there is none.
    int finish() {
        // Counts from 1, so a level that has already ended gives 1, one that ends after 30 touches
        // gives 31, and 0 is free to mean that there was no end. The limit stops an expert who
        // goes in circles.
        for (int touches = 1; touches < 150; ++touches) {
            if (label() == "cong") return touches;
            touch();
            if (HasFatalFailure()) return 0;
        }
        return 0;
    }
};

TEST_F(Expert, ATableOfViewsIsAWholeLevel) {
    enter();
    EXPECT_EQ(label(), "zoom52");
    EXPECT_GT(finish(), 0);
    EXPECT_EQ(host.stars, 3);
    EXPECT_EQ(host.score, 1000);
    // Minutes and seconds with two digits each, such as 01:00.
    EXPECT_EQ(clip("timeText").text().size(), 5u);
    EXPECT_EQ(host.filed.size(), 0u) << "the next visit begins anew";
}

TEST_F(Expert, EveryMomentCanBeLeft) {
    enter();
    const int touches = finish();
    ASSERT_GT(touches, 20);
    // Leaves the game right after a touch, 400 milliseconds later and 2 seconds later, so that it
    // also ends in the middle of movements and after them.
    for (const double later : {0.0, 400.0, 2000.0})
        for (int moment = 0; moment < touches; ++moment) {
            // Without a game and with an empty state, enter() begins from the very start and not
            // from the round before.
            game.reset();
            state = platform::Value::record();
            enter();
            for (int i = 0; i < moment; ++i) touch();
            run(later);
            const std::string left = label();
            // Ends only the loop over the moments; the next delay is still tried.
            if (left == "cong") break;
            // This time a game is running, so its progress is carried over as after a kill, and
            // the expert must still find the end.
            enter();
            ASSERT_GT(finish(), 0) << "left on " << left << " after " << moment << " touches";
        }
}

// ---- hints

class Hints : public LevelTest {
protected:
    // Gives 0 when the hint was bought before or when there was nothing to sell.
    int costOfHint() {
        const int before = host.coins;
        tap("Bg_hint");
        run(200);
        return before - host.coins;
    }
    /// What is lit, by the middle of its light.
    bool lit(const Clip& thing) const {
        for (const Clip& light : game->holder("hintGlows").added())
            if (thing.bounds().contains(light.position())) return true;
        return false;
    }
};

TEST_F(Hints, CostOnceAndOnlyForWhatTheyShow) {
    enterAt("main1", {});
    EXPECT_EQ(costOfHint(), 5) << "the key isn't in the bag, so the first spot is next";
    EXPECT_TRUE(lit(clip("zoom1")));
    EXPECT_EQ(costOfHint(), 0);

    tap("zoom1");
    EXPECT_EQ(costOfHint(), 0);
    EXPECT_TRUE(lit(clip("mc1")));
    tap("downbtn");

    // Without the key there is nothing to do in zoom2, so the hint leaves the view and points to
    // where the next step is.
    tap("zoom2");
    EXPECT_EQ(costOfHint(), 5);
    EXPECT_EQ(label(), "main1");
    EXPECT_TRUE(lit(clip("zoom3")));
    EXPECT_EQ(*game->levelState()["arrShownHint"].toJson(), "[1,1,3]") << "the spots hinted at";

    // The purchases above are still in host.bought, so these 5 coins are for something that wasn't
    // bought yet.
    enterAt("zoom41", {});
    EXPECT_EQ(costOfHint(), 5);
    EXPECT_TRUE(lit(clip("zoom1"))) << "also the way out of the puzzle was paid for and shown";
    EXPECT_EQ(costOfHint(), 0) << "the same light, asked for from the room";
    EXPECT_TRUE(lit(clip("zoom1")));
}

TEST_F(Hints, TextsStayUntilTheyHaveServed) {
    const auto read = [this] { tap("Hmc"); };
    const auto solve = [this] {
        // Turns the wheels to 3 and 2, the code of the lock. With ipuzzle1 at 1 the clue counts as
        // read, so lock1 will open it.
        for (const char* button : {"n1", "n1", "n2"}) tap(button);
        EXPECT_EQ(costOfHint(), 0);
        EXPECT_TRUE(seen("Hmc.txt")) << "the same words aren't sold again";
        tap("lock1");
    };
    // A text has served when it is read or when the lock it speaks of is open; each way gets its
    // own round.
    for (const std::function<void()>& happens : {std::function<void()>(read), {solve}}) {
        // Without this the second round would find the text already bought, and its hint would
        // cost 0.
        host.bought.clear();
        enterAt("zoom3", {{"ipuzzle1", 1}}, {shed::Letter});
        EXPECT_EQ(costOfHint(), 5);
        // Goes through the goal, the room and another puzzle and back, none of which may take the
        // text away.
        for (const char* elsewhere : {"levelobj", "downbtn1", "downbtn", "zoom1", "mc1", "downbtn", "zoom3"})
            tap(elsewhere);
        EXPECT_GT(reached("puzzle1"), 0) << "another step was taken";
        EXPECT_TRUE(seen("Hmc.txt"));
        happens();
        EXPECT_FALSE(seen("Hmc.txt"));
    }
}

TEST_F(Hints, WaitForTheWindowToClose) {
    enterAt("main1", {{"ipuzzle1", 1}}, {shed::Letter, shed::Key, shed::Nut});
    tap(slotOf(shed::Letter));
    // An open window hides the next step, so the hint only points to the way out and costs nothing
    // yet.
    EXPECT_EQ(costOfHint(), 0);
    EXPECT_TRUE(lit(clip("closeBtn")));
    enter(); // the reminder is a saved one
    tap(slotOf(shed::Letter));
    const int before = host.coins;
    // The first closing serves the reminder: 5 coins are taken and the key's slot is lit. At the
    // second there is no reminder left, so neither happens.
    for (int closed = 0; closed < 2; ++closed) {
        tap("closeBtn");
        EXPECT_EQ(host.coins, before - 5) << "once, and not again";
        EXPECT_EQ(lit(clip(slotOf(shed::Key))), closed == 0);
        tap(slotOf(shed::Letter));
    }
}

TEST_F(Hints, ThatCameTooLateAreNotPaid) {
    struct Case {
        std::function<void()> meanwhile;
        int paid;
    };
    // What may come between asking and paying: nothing, the step itself, the end of the level, or
    // another view. Only the first still wants the hint; in the third the waiting purchase must
    // not reach into a level that is gone.
    for (const Case& each : {Case{[] {}, 5},
                             {[this] { drag(shed::Key, "mc2"); }, 0},
                             {[this] { game.reset(); }, 0},
                             {[this] { game->show("zoom55"); }, 0}}) {
        // An empty purse makes the host keep the purchase until earn(), which leaves room for what
        // happens meanwhile. Of the 20 coins 15 remain if the hint is sold.
        host.coins = 0;
        host.bought.clear();
        enterAt("zoom2", {}, {shed::Key});
        tap("Bg_hint");
        each.meanwhile();
        host.earn(20);
        EXPECT_EQ(20 - host.coins, each.paid);
    }
}

TEST_F(Hints, LeadThroughTheBag) {
    // The key is in the sixth slot, out of sight. The one paid hint leads on by itself from the
    // arrow to the slot and then to the place where the key is used.
    enterAt("zoom2", {}, {4, 5, 6, 7, 8, shed::Key});
    EXPECT_EQ(costOfHint(), 5);
    EXPECT_TRUE(lit(clip("mcDownRight")));
    stage.pointerDown(clip("mcDownRight").bounds().centre());
    run(300);
    stage.pointerUp({640, 384});
    run(500);
    EXPECT_TRUE(lit(clip(slotOf(shed::Key))));
    run(900);
    EXPECT_TRUE(lit(clip("mc2"))) << "the hand has shown the way";
}

// ---- the bag

TEST_F(LevelTest, TheBagRestsOnWholeSlotsWithItemsInThem) {
    const auto above = [&] { // slots above the first that is seen
        const stage::Rect first = clip("Hhit1").bounds();
        const double pitch = clip("Hhit2").bounds().y - first.y;
        // Counts in heights of a slot: if slot 1 lies two of them above the first place that is
        // seen, the result is 2.
        return (first.centre().y - game->bag().slotBounds(1).centre().y) / pitch;
    };
    const auto press = [&](const char* arrow, double milliseconds) {
        stage.pointerDown(clip(arrow).bounds().centre());
        run(milliseconds);
        stage.pointerUp({640, 384});
        // Gives the bag time to come to rest, since the place is measured only then.
        run(1500);
        return above();
    };
    // Seven items with four in sight leave at most 3 slots above, however long the arrow is held.
    // When one item goes, 6 - 4 = 2, and the bag has to move back by itself.
    enterAt("zoom2", {}, {1, 2, 4, 5, 6, 7, 8});
    EXPECT_EQ(press("mcDownRight", 0), 1);
    EXPECT_EQ(press("mcDownRight", 60), 2);
    EXPECT_EQ(press("mcUpLeft", 60), 1);
    EXPECT_EQ(press("mcDownRight", 5000), 3) << "the last items are in sight";
    game->bag().visiblefalse(8);
    run(500);
    EXPECT_EQ(above(), 2);
    EXPECT_EQ(press("mcUpLeft", 5000), 0);
}

TEST_F(LevelTest, AnItemInTheAirAlwaysComesBack) {
    const Point door{500, 400};
    const auto missed = [&] { stage.pointerUp({200, 600}); };
    const auto carriedOff = [&] { stage.pointerMove({2000, 400}); };
    const auto inputEnds = [&] { game->enablefalse(); };
    const auto goalTold = [&] { game->objective().open(); };
    const auto paused = [&] { game->removel(); };
    for (const std::function<void()>& happens :
         {std::function<void()>(missed), {carriedOff}, {inputEnds}, {goalTold}, {paused}}) {
        // Each round gets a new game, so input that was ended or play that was paused doesn't
        // reach the next one.
        enterAt("zoom2", {}, {shed::Key});
        lift(shed::Key, door);
        EXPECT_TRUE(clip("held"));
        happens();
        run(20);
        EXPECT_FALSE(clip("held"));
        stage.pointerUp(door); // nothing is held any more that could be used
        run(20);
        EXPECT_EQ(reached("puzzle2"), 0);
        EXPECT_TRUE(game->bag().slotClip(1).visible());
    }
}

TEST_F(LevelTest, ATapInTheBagUsesNothing) {
    enterAt("zoom2", {}, {shed::Key});
    // Now the tap on the slot also lies over mc2, where the key would fit. Only a real drag may
    // use it.
    clip("mc2").setScale(20); // it reaches behind the bag
    tap(slotOf(shed::Key));
    EXPECT_EQ(reached("puzzle2"), 0);
    drag(shed::Key, "mc2");
    EXPECT_EQ(reached("puzzle2"), 1);
}

TEST_F(LevelTest, RemarksAreOnWhatIsTakenInHand) {
    enterAt("zoom2", {}, {shed::Nut, shed::Letter});
    tap(slotOf(shed::Nut));
    EXPECT_EQ(clip("Mtxt.txt").text(), "It is heavy.");
    tap(slotOf(shed::Letter));
    EXPECT_EQ(label(), "iner1");
    EXPECT_FALSE(seen("Mtxt.txt")) << "it opens instead";
    // The window is already open, so this tap can't open it and brings the remark instead.
    tap(slotOf(shed::Letter));
    EXPECT_EQ(clip("Mtxt.txt").text(), "Something is missing.");
}

TEST_F(LevelTest, EqualThingsShareASlot) {
    enterAt("zoom1", {{"puzzle1", 1}, {"puzzle2", 1}});
    const auto count = [this] { return game->bag().slotClip(1)["txt"].text(); };
    tap("obj1");
    tap("obj2"); // once the first has landed
    run(600);
    EXPECT_EQ(game->bag().count(), 1);
    EXPECT_EQ(count(), "2");
    enter();
    EXPECT_EQ(count(), "2");
    tap("downbtn");
    tap("zoom2");
    // Each use takes one from the pile: the text goes from 2 to 1, and the second use empties the
    // slot.
    drag(shed::Nut, "mc2");
    EXPECT_EQ(count(), "1");
    drag(shed::Nut, "mc2");
    EXPECT_EQ(game->bag().count(), 0);
}

TEST_F(LevelTest, WhatIsDoneToAnItemShowsInTheBag) {
    enterAt("zoom2", {}, {shed::Letter});
    const auto seal = [this] { return game->bag().slotClip(1)["seal"].frame(); };
    EXPECT_EQ(seal(), 1);
    tap(slotOf(shed::Letter));
    tap("imc1");
    EXPECT_EQ(seal(), 2);
    // The change has to come back from the stored state and not only live in the clip.
    enter();
    EXPECT_EQ(seal(), 2);
}

// ---- locks and puzzles

TEST_F(LevelTest, WhatAStateOffersEndsWithIt) {
    enterAt("zoom1", {});
    game->views().moveOn("a2"); // as a paid skip would
    // mc1 can still be tapped, but what it does belongs to the state before a2. It may neither
    // raise puzzle1 nor move the view on.
    tap("mc1");
    run(1000);
    EXPECT_EQ(game->views().state(), "a2");
    EXPECT_EQ(reached("puzzle1"), 0);
    EXPECT_TRUE(canTap("obj1"));
}

TEST_F(LevelTest, ALockWantsItsCodeAndItsClue) {
    enterAt("zoom3", {});
    for (int i = 0; i < 4; ++i) tap("n1");
    EXPECT_EQ(clip("mc3.a1").frame(), 1) << "the last face looks like the first";
    tap("lock1");
    EXPECT_EQ(clip("Mtxt.txt").text(), "Something is missing.");
    // Two taps take the first wheel from 1 to 3 and one takes the second from 1 to 2. The code is
    // right, yet the lock stays shut while ipuzzle1 is 0.
    for (const char* button : {"n1", "n1", "n2", "lock1"}) tap(button);
    EXPECT_EQ(reached("puzzle3"), 0) << "nobody has read the letter";
    // The wheels aren't touched again: the clue alone must make the same code work.
    game->progress().set("ipuzzle1", 1);
    tap("lock1");
    EXPECT_EQ(reached("puzzle3"), 1) << "before anything has moved";
    run(1000);
    EXPECT_TRUE(canTap("obj3"));
}

TEST_F(LevelTest, ASolvedLockMovesNothingElse) {
    enterAt("zoom3", {{"ipuzzle1", 1}}, {shed::Letter});
    for (const char* button : {"n1", "n1", "n2", "lock1"}) tap(button);
    game->progress().set("ipuzzle1", 0); // the letter is shut again
    // The window opens while the lock is still moving. The end of that movement must not push the
    // window out of its state a1, and the lock has to be open behind it.
    game->views().openWindow("iner1");
    run(1000);
    EXPECT_EQ(game->views().state(), "a1");
    tap("closeBtn");
    EXPECT_TRUE(canTap("obj3"));
}

TEST_F(LevelTest, TheLargePuzzleCanBeLeftBegunAnewAndPaid) {
    enterAt("zoom41", {});
    // Keeps hold of the clip from before, which must be gone after the reset: the puzzle is built
    // anew and not just turned back.
    const Clip begun = clip("puz41");
    tap("resetbtn");
    EXPECT_FALSE(begun.exists());
    tap("scont.downbtn");
    EXPECT_EQ(label(), "main1");
    game->show("zoom41");
    tap("skipbtn");
    // A puzzle costs 15 of the 100 coins the host starts with.
    EXPECT_EQ(host.coins, 85);
    EXPECT_EQ(reached("puzzle5"), 2);
    // What is solved can't be paid for a second time.
    EXPECT_FALSE(canTap("skipbtn"));
    run(2000);
    EXPECT_EQ(label(), "main1");
    tap("downbtn1");
    tap("nxtbtn");
    EXPECT_EQ(label(), "zoom55");
}

// ---- around the play

TEST_F(LevelTest, TimeIsCountedOnceAndOnlyInPlay) {
    // The 5 seconds of the break don't count, and the 2 after it make 58 + 2 = 60. If each call of
    // resumePlay() started a clock of its own, they would count double and make 62.
    enterAt("main1", {{"timeCount", 58}});
    game->removel();
    run(5000);
    game->resumePlay();
    game->resumePlay(); // an advert and the pause pop-up may both bring the player back
    run(2050);
    EXPECT_EQ(clip("timeText").text(), "01:00");
    tap("settings_btn");
    // The settings stop the clock as well, so these 3 seconds add nothing.
    run(3000);
    EXPECT_EQ(reached("timeCount"), 60);
}

TEST_F(LevelTest, StarsGoByTime) {
    struct Case {
        int seconds;
        bool skipped;
        int stars, score;
    };
    // The limits belong to the better result: 480 seconds still give three stars and 481 give two,
    // 900 give one and 901 none. A skipped level gets none, however short the time.
    for (const Case& each : {Case{480, false, 3, 1000}, {481, false, 2, 500},
                             {720, false, 2, 500}, {900, false, 1, 250},
                             {901, false, 0, 100}, {10, true, 0, 100}}) {
        host.skipped = each.skipped;
        enterAt("zoom55", {{"timeCount", each.seconds}, {"puzzlesolved91", 1}, {"puzzle5", 2}});
        EXPECT_EQ(label(), "cong") << "the celebration was seen before the game was left";
        EXPECT_EQ(host.stars, each.stars) << each.seconds;
        EXPECT_EQ(host.score, each.score) << each.seconds;
        for (int star = 1; star <= 3; ++star)
            EXPECT_EQ(clip("congMc.st" + std::to_string(star)).visible(), star <= each.stars) << each.seconds;
    }
}

TEST_F(LevelTest, TheGoalLiesOverEverything) {
    enter();
    EXPECT_FALSE(canTap("levelobj")) << "a story comes first";
    tap("nxtbtn");
    for (const char* below : {"levelobj", "Bg_hint", "zoom1"}) EXPECT_FALSE(canTap(below)) << below;
    tap("downbtn1");
    tap("levelobj");
    // The tap on levelobj has already opened the goal. Asking for it once more must not lay a
    // second one, with a second button, on top.
    game->show("zoom45");
    EXPECT_EQ(stage::Finder(stage).all("downbtn1").size(), 1u);
    EXPECT_EQ(clip("downbtn1").frame(), 2) << "to continue, not to begin";
}

} // namespace
} // namespace quellmoor
