#include "platform/signed_archive.h"
#include "tests/fake_level.h"
#include "tests/shell_fixture.h"

namespace quellmoor {

using shell::State;
using Path = std::vector<std::string>;

class ShellLevel : public ShellTest {
protected:
    // Simulated milliseconds that carry a load to its end; 1700 of them still leave the loading
    // screen up.
    static constexpr double loadTime = 3000;

    void SetUp() override { launchToTitle(); }

    Path levelButton(int level) const {
        return {"TGame1", "levelmc", "levels_panel_mc", "levelpanel", "lpan",
                "a" + std::to_string(level)};
    }
    /// From the title or the map into a level, up to its play.
    void enter(int level) {
        // On the map this tap is skipped, so both starting points meet at the level button.
        if (shell().states.at(State::Title)) tap({"titlemc", "title_panel_mc", "start_mc"});
        tap(levelButton(level));
        run(loadTime);
        // A fatal failure here returns from enter() only; the calling test goes on with its next
        // line.
        ASSERT_EQ(shell().level.number(), level);
        EXPECT_EQ(play().viewLabel(), "start");
        EXPECT_FALSE(play().pausevar());
    }
    // The unchecked cast holds because every level these tests load is the same fake library.
    // Leaving a level ends the object, so fetch it anew rather than keep the reference.
    FakeLevel& play() { return static_cast<FakeLevel&>(*shell().level.operator->()); }
    /// What both files hold of a level; they must not differ.
    int filedStep(int level) const {
        // Level 1 is looked up as "Game1" in both places. This works for levels 1 to 20 only, and
        // only once something has been saved.
        const std::string game = "Game" + std::to_string(level);
        const auto bucket = storage().read("File1to20.conf");
        EXPECT_EQ((*bucket)[game], saved()["Object1to20"][game]);
        return int((*bucket)[game]["puzzle1"].asInt());
    }
    // The value may belong to any parameter of the event. Events pile up, so a test that expects
    // one to be absent the second time clears the list first.
    bool logged(const std::string& event, const std::string& value) const {
        for (const auto& [name, parameters] : run_->analytics.events)
            for (const auto& parameter : parameters)
                if (name == event && parameter.second == value) return true;
        return false;
    }
};

TEST_F(ShellLevel, ProgressSurvivesEveryWayOut) {
    enter(1);
    EXPECT_TRUE(logged("LEVEL_START", "Lvl_1"));
    // Grows by one each round, from 1 to 5, so a value left over from the round before can't pass
    // for a fresh save.
    int step = 0;
    const struct {
        const char* what;
        std::function<void()> leave;
        State to;
    } ways[] = {
        {"home",
         [&] {
             // No time runs before the files are read, so GotoTitle() itself has to save.
             game->GotoTitle();
             EXPECT_EQ(filedStep(1), step);
         },
         State::Title},
        {"map", [&] { game->GotoLevels(); }, State::gameselection},
        {"back key",
         [&] {
             game->buttonPressed();
             tap({"extmc1", "exit_panel_mc", "exit_btn"});
         },
         State::gameselection},
        {"killed in the background",
         [&] {
             // The file is read before the relaunch, so a save made while the old game stops can't
             // stand in for this one.
             game->deActivate();
             EXPECT_EQ(filedStep(1), step);
             launchToTitle();
         },
         State::Title},
        {"killed after a purchase",
         [&] {
             shell().state.MainStorage();
             launchToTitle();
         },
         State::Title},
    };
    for (const auto& [what, leave, to] : ways) {
        SCOPED_TRACE(what);
        play().show("main1");
        play().reach(++step);
        leave();
        EXPECT_FALSE(shell().level);
        EXPECT_EQ(shell().states.current(), to);
        EXPECT_EQ(run_->audio.playing().back().name(), "Mainsound");
        EXPECT_FALSE(run_->quit);
        // Shows that the step came back, and gives the next round the running level it needs.
        enter(1);
        EXPECT_EQ(play().record["puzzle1"].asInt(), step);
    }
}

TEST_F(ShellLevel, PausesAndResumesPlay) {
    enter(1);
    for (const bool playing : {false, true}) {
        play().show(playing ? "main1" : "start");
        game->deActivate();
        game->deActivate(); // an advert and the device may both report it
        EXPECT_TRUE(play().pausevar());
        // On "start" the level's playing stays true under the pause; on "main1" it turns false.
        EXPECT_EQ(play().playing, !playing);
        // A single tap has to undo both reports.
        tap({"popupMc1", "popup_mc", "continu"});
        EXPECT_TRUE(play().playing);
        EXPECT_EQ(play().pausevar(), !playing) << "the title goes on when the player does";
    }
}

TEST_F(ShellLevel, CompletingOpensTheNextLevel) {
    // Level 2 is closed in a new game; this opens it without completing level 1.
    shell().state.arrWaitingRemove.add(2);
    enter(2);
    play().complete(3, 1000);
    const stage::Clip panel = play().mcGameCong();
    EXPECT_EQ(panel["timeText"].text(), "06:40");
    EXPECT_EQ(panel["txtCoins"].text(), "50");
    EXPECT_EQ(panel["score1"].text(), "1000");
    EXPECT_TRUE(logged("LEVEL_END", "Lvl_2"));
    // The 20 is what NotedEconomy::takeSpentCount() returns.
    EXPECT_TRUE(logged("COINS_SPENT", "20_in_L2"));
    EXPECT_TRUE(noted("CallReward"));
    run(30);
    EXPECT_TRUE(noted("AutoSave"));
    EXPECT_TRUE(saved()["completed"]["Game2"].asBool());
    EXPECT_EQ(saved()["LearderValue"].asInt(), 1);
    EXPECT_EQ(saved()["SstarCount"].asInt(), 3);
    // The entry is the stars plus one, at the level's own number: 3 stars give 4, and the later 1
    // star gives 2.
    EXPECT_EQ(saved()["StarArray"][2].asInt(), 4);

    // Again, with fewer stars
    run_->analytics.events.clear();
    play().complete(1, 250);
    EXPECT_FALSE(logged("COINS_SPENT", "20_in_L2"));
    // The total keeps the better result, although the level's own entry follows the latest one.
    EXPECT_EQ(saved()["SstarCount"].asInt(), 3);
    EXPECT_EQ(saved()["StarArray"][2].asInt(), 2);

    tap(play().mcGameCong()["next_btn"], "next_btn");
    run(loadTime);
    EXPECT_EQ(shell().level.number(), 3);

    // A paid skip counts as completed, without stars and reward
    notes.clear();
    shell().state.levelComplete = true;
    shell().state.lskipvar = true;
    play().complete(0, 100);
    EXPECT_EQ(play().mcGameCong()["score1"].text(), "0");
    EXPECT_FALSE(noted("CallReward"));
    // Level 2 counted once despite its replay, and the skipped level 3 makes two.
    EXPECT_EQ(saved()["LearderValue"].asInt(), 2);
    EXPECT_FALSE(saved()["levelComplete"].asBool());
    game->GotoLevels();
    // Level 3 is completed too, but being the last entered decides its face.
    const int faces[] = {2, 3, 4, 2, 1}; // open, completed, last entered, open, locked
    for (int level = 1; level <= 5; ++level)
        EXPECT_EQ(at(levelButton(level)).frame(), faces[level - 1]) << level;
}

TEST_F(ShellLevel, AsksForAnOpinionAfterSomeLevels) {
    for (const int level : {4, 5, 6, 11}) {
        game->shared_object(level, 0);
        EXPECT_EQ(shown(at({"FeedPanel"})), level == 5 || level == 11) << level;
        // The panel has to be put away here, or it would still be showing at level 6. The one from
        // level 11 stays for the taps below.
        if (level == 5) {
            tap({"FeedPanel", "latr_btn"});
            EXPECT_EQ(at({"contactPage"}).frame(), 1);
            tap({"contactPage", "btnClose"});
        }
    }
    shell().state.ssst = 11;
    tap({"FeedPanel", "email_btn"});
    tap({"RatePanel", "loginBtn"});
    EXPECT_EQ(run_->links.opened.back(), settings.storePage);
    EXPECT_TRUE(logged("RATE", "RetePop_in_L11"));
}

TEST_F(ShellLevel, LockedAndUnreleasedLevelsStayClosed) {
    shell().state.ReleasedLevels = "9";
    // Opens level 10, so that only the release limit of 9 can hold it back.
    shell().state.arrWaitingRemove.add(10);
    tap({"titlemc", "title_panel_mc", "start_mc"});
    tap(levelButton(2));
    EXPECT_TRUE(shown(at({"TGame1", "popup"})));
    tap({"TGame1", "popup", "close_btn"});
    tap(levelButton(10));
    const stage::Clip notice = at({"Placeholder_internet", "internet"});
    EXPECT_EQ(notice.frame(), 2);
    // The notice must outlast a change of screen and still close afterwards.
    game->shell().states.show(State::Title);
    game->shell().states.show(State::gameselection);
    tap({"Placeholder_internet", "internet", "btnClose"});
    EXPECT_TRUE(at({"Placeholder_internet"}).added().empty());
    EXPECT_EQ(shell().states.current(), State::gameselection);
    EXPECT_EQ(shell().state.ssst(), 0);
}

TEST_F(ShellLevel, AFailedLoadOffersAnotherTryAndAWayHome) {
    std::filesystem::rename(levels / "QLM_1.so", levels / "away");
    tap({"titlemc", "title_panel_mc", "start_mc"});
    tap(levelButton(1));
    run(loadTime);
    EXPECT_TRUE(shown(at({"Lloadmc", "Lload_mc", "txtInfo2"})));
    tap({"Lloadmc", "Lload_mc", "homebtn"});
    EXPECT_EQ(shell().states.current(), State::gameselection);

    tap(levelButton(1));
    run(loadTime);
    // The code must be back before the tap, as the level is expected right after it.
    std::filesystem::rename(levels / "away", levels / "QLM_1.so");
    tap({"Lloadmc", "Lload_mc", "refresBtn"});
    EXPECT_EQ(shell().level.number(), 1);
}

TEST_F(ShellLevel, GoingHomeWhileLoadingLeavesNoLevelBehind) {
    tap({"titlemc", "title_panel_mc", "start_mc"});
    tap(levelButton(1));
    run(1700);
    tap({"Lloadmc", "Lload_mc", "homebtn"});
    // Gives the abandoned load more than enough time to finish, had it gone on.
    run(loadTime);
    EXPECT_FALSE(shell().level);
    EXPECT_EQ(shell().states.current(), State::gameselection);
}

TEST_F(ShellLevel, WaitsForTheCommonPanels) {
    const auto aside = folder / "aside";
    std::filesystem::rename(assets / "736_CUI", aside);
    // SetUp() launched with the panels in place, so the game has to start anew without them.
    launch();
    run(startUpTime);
    at({"ConfirmPopupClip"}).setVisible(false); // a player who gets past the question
    shell().states.show(State::gameselection);
    tap(levelButton(1));
    run(loadTime);
    EXPECT_FALSE(shell().level);
    std::filesystem::rename(aside, assets / "736_CUI");
    at({"ConfirmPopupClip"}).setVisible(true);
    // Level 1 isn't tapped again: the entry already asked for goes on once the panels arrive.
    tap({"ConfirmPopupClip", "yes_btn1"});
    run(100);
    EXPECT_EQ(shell().level.number(), 1);
}

TEST_F(ShellLevel, LaterLevelsComeFromTheMakerAndNobodyElse) {
    const auto keys = platform::makeSigningKeys(), foreign = platform::makeSigningKeys();
    const auto module = folder / "module";
    std::filesystem::create_directory(module);
    std::filesystem::copy_file(QUELLMOOR_FAKE_LEVEL, module / "QLM_41.so");
    settings.gameFolder = "https://example.org/levels/";
    settings.trustedKey = keys.trusted;
    auto& page = http.pages["https://example.org/levels/QLM_41"];
    shell().state.ReleasedLevels = "41";
    shell().state.ssst = 41;
    shell().state.lastEntryNo = 41;

    tap({"titlemc", "title_panel_mc", "start_mc"});
    // Both archives hold the same code and differ in the signing key alone. The foreign one goes
    // first, so the loop ends with the level running.
    for (const auto& secret : {foreign.secret, keys.secret}) {
        page = *platform::packModule(module, "QLM_41", secret);
        tap(levelButton(41));
        run(loadTime);
        if (secret == keys.secret) break;
        EXPECT_FALSE(shell().level);
        tap({"Lloadmc", "Lload_mc", "homebtn"});
    }
    ASSERT_EQ(shell().level.number(), 41);
    play().show("main1");
    play().reach(7);
    game->GotoLevels();
    EXPECT_EQ(storage().read("File41to60.conf").value()["Game41"]["puzzle1"].asInt(), 7);
}

TEST_F(ShellLevel, ACloudStateTakesOverWithoutTouchingTheRunningLevel) {
    enter(1);
    play().show("main1");
    play().reach(4);
    // A record with nothing but coins is turned down, and its 999 must not show up later.
    EXPECT_FALSE(shell().adopt(platform::Value::record({{"totalCoins", 999}})));
    EXPECT_TRUE(shell().adopt(platform::Value::record(
        {{"totalCoins", 80}, {"tcoin", 80}, {"ssst", 9}, {"Language", "french"}})));
    EXPECT_EQ(run_->stage.language(), "french");
    EXPECT_EQ(shell().state.lastEntryNo(), 1) << "what the cloud lacks stays";
    game->GotoTitle();
    // Saving after the takeover has to keep both the running level's step and the coins from the
    // cloud.
    EXPECT_EQ(filedStep(1), 4);
    EXPECT_EQ(saved()["totalCoins"].asInt(), 80);

    shell().states.show(State::gameselection);
    shell().adopt(platform::Value::record({{"totalCoins", 90}, {"tcoin", 90}, {"ssst", 0}}));
    // The map is already open, so its coin text has to follow without being entered again.
    EXPECT_EQ(at({"TGame1", "cointxt"}).text(), "90");
}

} // namespace quellmoor
