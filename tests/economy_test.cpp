/*
 * Plays hints, skips, rewards, adverts and daily gifts through the shell and checks the purse, the
 * answers the level got and the saved file. A test launches to the title, enters the level and
 * sets the purse, then asks through the level's host and taps in the pop-ups; `answers` and
 * `wanted` are the two ends of that talk. The large table begins each case with an empty save
 * folder, while the tests after it follow longer stories across several launches.
 */
#include "economy/economy.h"
#include "tests/fake_level.h"
#include "tests/shell_fixture.h"

namespace quellmoor {

using shell::State;

/// Buys and earns as a player does. The level says what it wants; all answers it gets are noted.
class EconomyTest : public ShellTest {
protected:
    EconomyTest() { subsystems.economy = economy::makeEconomy; }

    // Files the purse as well, because cases in which nothing is paid still expect their coins on
    // disk, such as the 4 left when a hint is declined.
    void give(int coins) {
        shell().state.totalCoins = coins;
        shell().state.MainStorage();
    }
    void enterLevel() {
        if (!shell().states.at(State::gameselection)) shell().states.show(State::gameselection);
        tap({"TGame1", "levelmc", "levels_panel_mc", "levelpanel", "lpan", "a1"});
        run(5000);
        // The next line dereferences the level, so without one the step ends here.
        ASSERT_TRUE(shell().level);
        level().show("main1");
    }
    // The cast holds only while the loaded level is the one that quellmoorLevel makes in the
    // tests, a FakeLevel.
    FakeLevel& level() { return static_cast<FakeLevel&>(*shell().level.operator->()); }

    shell::ResultCallback answer() {
        // Each answer adds a word and a space, so two granted requests read "yes yes " and an
        // empty string means that nothing was answered at all.
        return [this](bool granted) { answers += granted ? "yes " : "no "; };
    }
    shell::StillWanted stillWanted() {
        // Looks at `wanted` when it is asked, not when it is made, so that a case can change its
        // mind while a pop-up or a film is open.
        return [this] { return wanted; };
    }
    void hint(int id, int kind = 0) {
        level().host.deductHintPuzzleCoins(answer(), 1, id, kind, stillWanted());
    }
    void skipPuzzle() { level().host.deductSkipPuzzleCoins(1, 1, answer(), stillWanted()); }
    /// As in every level, the answer leads to the end.
    void skipLevel() {
        const auto result = [this](bool granted) {
            answer()(granted);
            if (granted) level().complete(0, 100);
        };
        level().host.skipThisLevel(1, result, stillWanted());
    }

    void tapHint(const char* button) { tap({"Hmc1", "panel", "mcHintPuzzle", button}); }
    void tapPuzzle(const char* button) { tap({"Smc1", "panel", "mcSkipPuzzle", button}); }
    void tapLevel(const char* button) { tap({"Lskip", "panel", "mcSkiplevel", button}); }
    void tapShop(const char* button) { tap({"earnmc1", "panel", "shop", button}); }
    void tapGift(const char* button) { tap({"BonusMc", "box", button}); }

    bool isOpen(const char* holder) { return !shell()[holder].added().empty(); }
    /// Watches the film that has been asked for.
    void watch(double seconds = 12) {
        // Twelve seconds are enough for a film to pay; a case passes 5 to close it too early.
        run(seconds * 1000);
        tap({"advertmc", "film", "close"});
        run(200);
    }
    void nextDay() {
        // 25 hours are more than a full day. After the new launch the tests find the gift at the
        // title within 4 seconds.
        date += 25 * 3'600'000;
        launchToTitle();
        run(4000);
    }

    std::string answers;
    bool wanted = true;
};

TEST_F(EconomyTest, EveryPriceRewardAndRefusal) {
    using Service = platform::LocalAdvert::Service;
    // A hint costs 5 coins, a puzzle 15 and a level 30, and a film brings 10. A hint bought by way
    // of a film therefore takes 4 coins to 4 + 10 - 5 = 9.
    const struct {
        const char* what;
        int before;
        std::function<void()> play;
        int after;
        const char* answers;
    } cases[] = {
        // hints
        {"a hint", 5, [&] { hint(1); }, 0, "yes "},
        {"the same hint again", 12, [&] { hint(1); hint(1); }, 7, "yes yes "},
        {"a spot and an item of one number", 12, [&] { hint(1, 0); hint(1, 1); }, 2, "yes yes "},
        {"a hint without a reason", 50, [&] { wanted = false; hint(1); }, 50, ""},
        {"no hint after all", 4, [&] { hint(1); tapHint("btnClose"); }, 4, ""},
        {"a hint for a film", 4, [&] { hint(1); tapHint("adbtn"); watch(); }, 9, "yes "},
        {"a film that isn't watched to its end", 4,
         [&] { hint(1); tapHint("adbtn"); watch(5); }, 4, ""},
        {"a hint by way of the shop", 4,
         [&] { hint(1); tapHint("btnConfirm"); tapShop("cp1"); watch(); }, 9, "yes "},
        {"a hint that the player no longer needs when the coins are there", 4,
         [&] { hint(1); tapHint("btnConfirm"); wanted = false; tapShop("cp1"); watch(); }, 14, ""},
        {"a hint whose level was left", 4,
         [&] {
             // The level has been left when the film pays, so the waiting hint is neither sold nor
             // answered and the purse ends at 4 + 10 = 14.
             hint(1);
             tapHint("btnConfirm");
             tapShop("closebtn");
             level().host.GotoTitle();
             shell().economy->earnCoins(0);
             tapShop("cp1");
             watch();
         }, 14, ""},

        // skips
        {"a puzzle", 15, [&] { skipPuzzle(); tapPuzzle("btnConfirm"); }, 0, "yes "},
        {"no puzzle after all", 15, [&] { skipPuzzle(); tapPuzzle("btnClose"); }, 15, ""},
        {"a puzzle solved before the player confirms", 15,
         [&] { skipPuzzle(); wanted = false; tapPuzzle("btnConfirm"); }, 15, ""},
        {"a film on the way to a puzzle, which then has to be confirmed", 14,
         [&] { skipPuzzle(); tapPuzzle("btnConfirm"); tapShop("cp1"); watch(); }, 24, ""},
        {"the same, confirmed", 14,
         [&] {
             // Unlike a hint, a puzzle isn't bought by itself once the coins are there: the film
             // makes 14 + 10 = 24, and the second confirmation takes 15 and leaves 9.
             skipPuzzle();
             tapPuzzle("btnConfirm");
             tapShop("cp1");
             watch();
             EXPECT_FALSE(isOpen("earnmc1"));
             tapPuzzle("btnConfirm");
         }, 9, "yes "},
        {"a level", 30, [&] { skipLevel(); tapLevel("btnConfirm"); run(2000); }, 0, "yes "},
        {"a level, whatever moment the game ends at", 30,
         [&] {
             // Looks into the file after each write: the purse may be empty there only if the
             // level is complete there too. Two separate writes would fail here, as a game ended
             // between them would have lost its coins or got the level for nothing.
             shell().state.onWritten = [&](bool) {
                 const auto state = saved();
                 EXPECT_EQ(state["totalCoins"].asInt() == 0, state["completed"]["Game1"].asBool());
             };
             skipLevel();
             tapLevel("btnConfirm");
         }, 0, "yes "},
        {"no level after all", 30, [&] { skipLevel(); tapLevel("btnClose"); }, 30, "no "},
        {"a level that one film doesn't pay", 15,
         [&] {
             // One film makes 15 + 10 = 25, still short of 30, so the shop has to stay open and
             // the request unanswered.
             skipLevel();
             tapLevel("btnConfirm");
             tapShop("cp1");
             watch();
             EXPECT_TRUE(isOpen("earnmc1"));
         }, 25, ""},

        // rewards
        {"the reward of a level, only once", 20,
         [&] {
             // The reward is 5 coins, 20 + 5 = 25, and the file must hold them right after the
             // tap. The second ending with the same stars opens no reward.
             level().complete(3, 1000);
             run(2000);
             tap({"LRwd", "popup", "Reward_btn"});
             EXPECT_EQ(saved()["totalCoins"].asInt(), 25) << "a kill costs nothing";
             run(3000);
             level().complete(3, 1000);
             EXPECT_FALSE(isOpen("LRwd"));
         }, 25, ""},
        {"the reward for an update", 20,
         [&] {
             shell()["rewardPanel"].setVisible(true);
             tap({"rewardPanel", "claim"});
         }, 70, ""},
        {"an advert after a hint", 20,
         [&] {
             // The hint leaves 15 coins and the advert brings 5 back.
             hint(1);
             run(9500); // the pop-up comes and counts down
             watch(6);
         }, 20, "yes "},
        {"no advert after a hint for those who don't want it", 20,
         [&] {
             // Closing the pop-up during its countdown calls the advert off for good, so the purse
             // stays at 15.
             hint(1);
             run(5000);
             tap({"Rew_pop", "cls"});
             run(10'000);
             EXPECT_FALSE(isOpen("advertmc"));
         }, 15, "yes "},
        {"the shop only puts the advert off", 20,
         [&] {
             // While the shop is open the offer must not appear, however long that takes. It comes
             // after the shop is closed and still pays its 5 coins.
             hint(1);
             shell().economy->earnCoins(0);
             run(10'000);
             EXPECT_FALSE(shell()["Rew_pop"].visible());
             tapShop("closebtn");
             run(7000);
             watch(6);
         }, 20, "yes "},
        {"no advert for the rich", 21,
         [&] {
             // With 21 coins, or 16 after the hint, no offer comes, whereas the cases above with
             // 20 and 15 get one.
             hint(1);
             run(5000);
             EXPECT_FALSE(shell()["Rew_pop"].visible());
         }, 16, "yes "},
        {"one advert at a time", 9,
         [&] {
             // The first hint leaves 4 coins. The film for the second makes 14 and pays for it,
             // which leaves 9, and the film from the shop adds 10 for 19. Nothing is added by the
             // offer that was due after the first hint.
             hint(1); // leads to the offer of an advert
             run(4500);
             hint(2);
             tapHint("adbtn"); // and the player asks for another one meanwhile
             watch(); // it pays the hint
             shell().economy->earnCoins(0);
             tapShop("cp1");
             watch();
         }, 19, "yes yes "},
        {"an advert that never answers", 20,
         [&] {
             // The shop shows pros1 while it waits for the service. It must give up by itself
             // within 20 seconds, without paying.
             run_->adverts.rewardedVideo()->setService(Service::silent);
             shell().economy->earnCoins(0);
             tapShop("cp1");
             EXPECT_TRUE(at({"earnmc1", "panel", "shop", "pros1"}).visible());
             run(20'000);
             EXPECT_FALSE(at({"earnmc1", "panel", "shop", "pros1"}).visible());
         }, 20, ""},
    };
    for (const auto& [what, before, play, after, expected] : cases) {
        SCOPED_TRACE(what);
        // The folder goes before the launch, so that no case sees the coins, stars or hints of the
        // one before; `answers` and `wanted` are set back for the same reason.
        std::filesystem::remove_all(saves);
        answers.clear();
        wanted = true;
        launchToTitle();
        enterLevel();
        give(before);
        play();
        EXPECT_EQ(answers, expected);
        EXPECT_EQ(shell().state.totalCoins(), after);
        EXPECT_EQ(saved()["totalCoins"].asInt(), after) << "must be on disk at once";
    }
}

TEST_F(EconomyTest, StoredGamesHoldEverythingThatEverBelongedToThem) {
    using platform::Value;
    // A new game starts with 50 coins, so the first hint can be paid without setting the purse.
    launchToTitle();
    enterLevel();
    hint(1);
    EXPECT_EQ(saved()["SpentCount"][1].asInt(), 5);
    EXPECT_EQ(saved()["Arr_hintUse"], Value::list({1}));
    EXPECT_EQ(saved()["arrcurrentLevel"], Value::list({"", 1}));

    launchToTitle(); // what was spent before doesn't count any more
    enterLevel();
    give(4);
    hint(2);
    tapHint("adbtn");
    watch();
    level().complete(3, 1000);
    const Value state = saved();
    // Names only the 5 coins of this run; together with the hint before the new launch it would be
    // 10.
    EXPECT_EQ(run_->analytics.events.back().second.at("item_id"), "5_in_L1");
    // What the file holds once the level is over: its list of hints is empty again, and so is the
    // record of Game1, as the level hands over an empty one at its end.
    const std::pair<const char*, Value> kept[] = {
        {"currarr", 1},
        {"TLevelSelectNO", 1},
        {"arrcurrentLevel", Value::list({""})},
        {"SstarCount", 3},
        {"Arr_hintUse", Value::list()},
        {"claimstr", 104},
        {"ReadPrivacy", true},
        {"Game1", Value::record()},
        {"data", Value::record({{"currarr", 1}})},
    };
    for (const auto& [key, value] : kept) EXPECT_EQ(state[key], value) << key;
    for (const char* list : {"StarArray", "SpentCount"}) EXPECT_EQ(state[list].size(), 102) << list;
    // Three stars appear as 4 in the entry for level 1, while SstarCount holds the 3 itself.
    EXPECT_EQ(state["StarArray"][1].asInt(), 4);
    EXPECT_EQ(state["SpentCount"][1].asInt(), 0);
    EXPECT_TRUE(state["GtaotalRtime"].isNumber());
}

TEST_F(EconomyTest, AGiftADay) {
    launchToTitle();
    tap({"bonus"});
    tap({"mcGiftNotFound", "btnClose"});
    EXPECT_FALSE(isOpen("BonusMc"));
    run(1000);
    // Less than 24 whole hours are left until the next gift, so the hours read 23.
    EXPECT_EQ(at({"GiftTimer", "Ttxt1"}).text(), "23");

    int coins = 50;
    // Nine days in a row, whose gifts take the purse from 50 to 60, 70, 85 and in the end to 140.
    for (const int gift : {10, 10, 15, 10, 10, 5, 5, 10, 15}) {
        nextDay();
        EXPECT_EQ(at({"BonusMc", "box", "r1"}).text(), std::to_string(gift));
        tapGift("clm");
        // The sum grows inside the check, which is sound because EXPECT_EQ evaluates its arguments
        // once.
        EXPECT_EQ(saved()["totalCoins"].asInt(), coins += gift);
    }
    launchToTitle();
    run(4000);
    EXPECT_FALSE(isOpen("BonusMc")) << "one a day";

    nextDay();
    tapGift("watchAD");
    watch();
    EXPECT_EQ(saved()["totalCoins"].asInt(), coins += 10 + 10) << "a film adds 10 to the gift";
    EXPECT_FALSE(isOpen("BonusMc"));

    // 1e11 milliseconds are about 1157 days, so the last gift now lies far in the future. It must
    // not hold back the next one.
    date -= 1e11; // a clock that was wrong for years is put right
    launchToTitle();
    nextDay();
    EXPECT_TRUE(isOpen("BonusMc"));
}

TEST_F(EconomyTest, ALevelGoesOnInAGameThatWasTakenOver) {
    launchToTitle();
    enterLevel();
    level().reach(3);
    // The adopted game has an empty record of levels. Step 4 can reach the file only if the shell
    // connects the record of the running level with the new state.
    shell().adopt(platform::Value::record(
        {{"tcoin", 7}, {"totalCoins", 7}, {"Object1to20", platform::Value::record()}}));
    level().reach(4);
    shell().state.MainStorage();
    EXPECT_EQ(saved()["Object1to20"]["Game1"]["puzzle1"].asInt(), 4);
    level().complete(3, 1000);
    EXPECT_EQ(level().mcGameCong()["txtCoins"].text(), "7");
    run(2000);
    // The 5 coins of the reward go onto the adopted purse, 7 + 5 = 12, and the level's own page
    // has to show it.
    tap({"LRwd", "popup", "Reward_btn"});
    EXPECT_EQ(level().mcGameCong()["txtCoins"].text(), "12");
}

TEST_F(EconomyTest, AGiftIsPaidOnceEvenWithAFilmOnItsWay) {
    launchToTitle();
    nextDay();
    tapGift("watchAD");
    tapGift("clm");
    watch();
    // The film still adds its 10 after the gift was claimed; a gift paid twice would make 80.
    EXPECT_EQ(shell().state.totalCoins(), 50 + 10 + 10);
}

} // namespace quellmoor
