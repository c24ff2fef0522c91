/*
 * Checks the start-up of the shell: the order of its states, what a launch saves, what happens
 * when the player leaves on the way and what happens when a module is absent. launchTo() stops at
 * a chosen state and launchToTitle() goes all the way. Within a test the launches share their
 * saves, so an earlier launch decides what a later one finds.
 */
#include "platform/debug_log.h"
#include "tests/shell_fixture.h"

#include <algorithm>

namespace quellmoor {

using shell::State;
using Names = std::vector<std::string>;

class ShellStart : public ShellTest {
protected:
    /// Starts the game and goes on until it shows a state.
    void launchTo(State state) {
        launch();
        // Goes frame by frame, so that a state lasting only a moment is not stepped over. The
        // comparison needs State to list its values in the order of the start-up; going past the
        // wanted state, or running out of time, fails the ASSERT below.
        for (double time = 0; shell().states.current() < state && time < startUpTime; time += frame)
            run(frame);
        ASSERT_EQ(shell().states.current(), state);
    }
};

TEST_F(ShellStart, StepsThroughTheStartUpToTheLanguageChooserAndTheTitle) {
    platform::DebugCapture lines;
    launch();
    run(startUpTime);
    Names states;
    // Takes the seven characters of the prefix away: "shell: Title" becomes "Title".
    for (const auto& line : lines.lines())
        if (line.starts_with("shell: ")) states.push_back(line.substr(7));
    EXPECT_EQ(states, (Names{"", "declaration", "purchase", "ganalytics", "admob", "promote",
                             "coremob", "preloader", "Title", "LangBg"}));
    EXPECT_EQ(notes, (Names{"InitAdverts", "startPromotion", "CheckPlayGamesServices", "ComingSoon",
                            "setUpPush"}));
    EXPECT_EQ(run_->analytics.events.front().first, platform::Analytics::appOpen);
    // Seeing the chooser is not enough. The mark is still absent while the chooser is open and is
    // there once it has been closed.
    EXPECT_TRUE(saved()["LangPanelSaw"].isNull());

    tap({"Langmc1", "languagepanel_mc1", "l4"});
    EXPECT_EQ(run_->stage.language(), "german");
    tap({"Langmc1", "languagepanel_mc1", "close_btn"});
    EXPECT_EQ(shell().states.current(), State::Title);
    for (const char* key : {"LangPanelSaw", "IEntered"}) EXPECT_TRUE(saved()[key].asBool()) << key;
    EXPECT_EQ(saved()["tcoin"].asInt(), 50);
    EXPECT_EQ(saved()["Langstr"].asText(), "4");

    launch();
    run(startUpTime);
    EXPECT_EQ(shell().states.current(), State::Title) << "the chooser comes up by itself only once";
    EXPECT_EQ(run_->stage.language(), "german");
}

TEST_F(ShellStart, CountsLaunchesToFive) {
    // The sixth launch reads 5 again, since the count stops there.
    for (const int atPromotion : {1, 2, 3, 4, 5, 5}) {
        launchTo(State::purchase);
        EXPECT_EQ(shell().state.SessionNumber(), atPromotion);
        run(startUpTime);
        if (atPromotion == 1) tap({"Langmc1", "languagepanel_mc1", "close_btn"});
    }
}

TEST_F(ShellStart, ALaunchThatNeverReachedTheTitleLeavesNothingBehind) {
    launchTo(State::ganalytics);
    shell().state.totalCoins = 7;
    // Saved before the title was reached, so the 7 must not survive: the next launch has the
    // starting 50. The same call after the title keeps even a 0.
    shell().state.MainStorage();
    launchToTitle();
    EXPECT_EQ(shell().state.totalCoins(), 50);

    shell().state.totalCoins = 0;
    shell().state.MainStorage();
    launchToTitle();
    EXPECT_EQ(shell().state.totalCoins(), 0) << "no coins are worth remembering too";
}

TEST_F(ShellStart, AwayDuringTheStartUp) {
    const struct {
        State state;
        bool quits;
    } cases[] = {{State::launch, true},     {State::declaration, true}, {State::purchase, true},
                 {State::ganalytics, false}, {State::admob, false},      {State::promote, false},
                 {State::coremob, false},    {State::Title, false}};
    // One launch up to the title uses up the language chooser, which would otherwise stand in
    // place of the title after run(startUpTime).
    launchToTitle();
    for (const auto& [state, quits] : cases) {
        SCOPED_TRACE(labelOf(state));
        launchTo(state);
        game->deActivate();
        EXPECT_EQ(run_->quit, quits);
        if (quits) continue;
        run(startUpTime);
        EXPECT_EQ(shell().states.current(), State::Title) << "the start-up goes on underneath";
        // At the title the player leaves twice before coming back; a single tap on continu must
        // still be enough.
        if (state == State::Title) game->deActivate();
        EXPECT_TRUE(run_->audio.playing().empty()) << "no music while nobody is there";
        tap({"popupMc1", "popup_mc", "continu"});
        EXPECT_FALSE(shown(at({"popupMc1", "popup_mc"})));
        EXPECT_EQ(run_->audio.playing().back().name(), "Mainsound");
    }
}

TEST_F(ShellStart, AModuleThatCannotBeLoadedIsTriedAgainAndThenThePlayerDecides) {
    for (const std::string module : {"736LEVELS_panel", "736_CUI"}) {
        SCOPED_TRACE(module);
        const auto aside = folder / "aside";
        // Moving the folder away makes the loading fail; moving it back below lets yes_btn1
        // succeed within the same run.
        std::filesystem::rename(assets / module, aside);
        launch();
        // The extra three seconds leave room for the repeated attempts, after which the message
        // appears.
        run(startUpTime + 3000);
        const stage::Clip message = at({"ConfirmPopupClip"});
        ASSERT_TRUE(shown(message));
        tap({"ConfirmPopupClip", "no_btn1"});
        EXPECT_TRUE(run_->quit);

        game->deActivate();
        tap({"popupMc1", "popup_mc", "continu"}); // which starts the music
        std::filesystem::rename(aside, assets / module);
        tap({"ConfirmPopupClip", "yes_btn1"});
        run(1000);
        const auto& heard = run_->audio.playing();
        // The music already plays from continu, and the start-up that now goes on to the title
        // must not start it a second time.
        EXPECT_EQ(std::ranges::count(heard, "Mainsound", &platform::SilentAudio::Sound::name), 1);
        EXPECT_FALSE(shown(message));
        EXPECT_TRUE(shell().states.past(State::preloader));
    }
}

} // namespace quellmoor
