/*
 * Walks through the shell's screens by tapping clips named by their path, and checks what a tap
 * leaves behind: the state shown, links opened, sounds played, data saved and notes from the
 * subsystems. SetUp fills the settings, launches to the title and then empties the notes, so a
 * test begins with none from the start-up. Tests that launch again go on with the same saves,
 * which is how they tell what the game remembers. The table tests run their rows in order, and a
 * row may rely on what the rows above it did.
 */
#include "tests/shell_fixture.h"

namespace quellmoor {

using shell::State;
using Names = std::vector<std::string>;
using Path = std::vector<std::string>;

class ShellScreens : public ShellTest {
protected:
    void SetUp() override {
        settings.socialPages = {{"fbPnx", "https://example.org/people"}};
        settings.copyMails = {"a@example.org", "b@example.org"};
        launchToTitle();
        notes.clear();
    }
    // Empty when no link was opened, so a tap that does nothing fails the comparison instead of
    // reading the back of an empty list.
    std::string lastLink() const { return run_->links.opened.empty() ? "" : run_->links.opened.back(); }

    const Path title = {"titlemc", "title_panel_mc"}, settingsPanel = {"SMmc1", "settingPanels"};
    // Takes the path by value, so title and settingsPanel stay as they are: in(title, "start_mc")
    // gives titlemc, title_panel_mc, start_mc.
    static Path in(Path path, const std::string& name) {
        path.push_back(name);
        return path;
    }
};

// The rows are one walk through the screens: each starts in the state where the row before it
// ended, so a new row has to fit between its neighbours. The ASSERT on the state stops the walk at
// the first wrong turn, before later rows tap clips of another screen.
TEST_F(ShellScreens, ButtonsLeadWhereTheySay) {
    const struct {
        State from;
        Path button;
        State to;
        const char* note; // what a subsystem is asked for
        bool clicks;
    } taps[] = {
        {State::Title, in(title, "earnbtn"), State::Title, "earnCoins", true},
        {State::Title, in(title, "Leadbtn"), State::Title, "showLeaderBoard", false},
        {State::Title, in(title, "setting_mc"), State::settingpanel, "", true},
        {State::settingpanel, in(settingsPanel, "gplayLogin"), State::settingpanel, "login", false},
        {State::settingpanel, in(settingsPanel, "LoadcloudSave"), State::settingpanel,
         "CheckSnapShots", false},
        {State::settingpanel, in(settingsPanel, "LangBtn"), State::LangBg, "", true},
        {State::LangBg, {"Langmc1", "languagepanel_mc1", "close_btn"}, State::settingpanel, "", true},
        {State::settingpanel, in(settingsPanel, "close_btn"), State::Title, "titleEntered", true},
        {State::Title, in(title, "start_mc"), State::gameselection, "mapEntered", true},
        {State::gameselection, {"TGame1", "coinT"}, State::gameselection, "earnCoins", true},
        {State::gameselection, {"TGame1", "Homebtn"}, State::Title, "titleEntered", true},
    };
    for (const auto& [from, button, to, note, clicks] : taps) {
        SCOPED_TRACE(button.back());
        ASSERT_EQ(shell().states.current(), from);
        notes.clear();
        // Forgotten right before the tap, so that played() holds the sounds of this tap alone.
        run_->audio.forget();
        tap(button);
        EXPECT_EQ(shell().states.current(), to);
        // An empty note only means that nothing is looked for; a note left all the same does not
        // fail the row.
        EXPECT_TRUE(!*note || noted(note));
        EXPECT_EQ(run_->audio.played(), clicks ? Names{"clicknew1"} : Names{});
    }
}

// Two switches are tested: bgsnd_btn for the music and btnMute for the other sounds. That closing
// the panel makes no click proves the mute, since the same button clicks in the table above.
TEST_F(ShellScreens, SettingsAreHeardAtOnceAndKept) {
    tap(in(title, "setting_mc"));
    tap(in(settingsPanel, "bgsnd_btn"));
    EXPECT_TRUE(run_->audio.playing().empty());
    tap(in(settingsPanel, "btnMute"));
    run_->audio.forget();
    tap(in(settingsPanel, "close_btn"));
    EXPECT_TRUE(run_->audio.played().empty());

    // The second launch has to find both switches in the saves: nothing is played on the way to
    // the title, and btnMute stands on frame 2 without being touched.
    launchToTitle();
    EXPECT_TRUE(run_->audio.played().empty());
    tap(in(title, "setting_mc"));
    EXPECT_EQ(at(in(settingsPanel, "btnMute")).frame(), 2);
    tap(in(settingsPanel, "bgsnd_btn"));
    EXPECT_EQ(run_->audio.playing().back().name(), "Mainsound");
}

TEST_F(ShellScreens, WaysToTheMaker) {
    tap(in(title, "setting_mc"));
    tap(in(settingsPanel, "rate_mc"));
    EXPECT_EQ(lastLink(), settings.storePage);
    EXPECT_EQ(run_->analytics.events.back().second.at("item_id"), "Setting");
    tap(in(settingsPanel, "fbPnx"));
    EXPECT_EQ(lastLink(), "https://example.org/people");

    tap(in(settingsPanel, "mailPnx"));
    EXPECT_EQ(at({"contactPage"}).frame(), 2);
    tap({"contactPage", "via", "mailPnx"});
    // Only the two ends of the mail are compared, since the device's own details stand between
    // them. Decoded, the tail begins with "Version: 1.0-(32)" and two line breaks.
    EXPECT_TRUE(lastLink().starts_with("mailto:help@example.org?cc=a@example.org,b@example.org&"
                                       "subject=Regarding%20Issue%2FFeedback&body=Device%20OS"))
        << lastLink();
    EXPECT_TRUE(lastLink().ends_with("Version%3A%201.0-%2832%29%0D%0A%0D%0AWrite%20Your%20Issue%20%3A"
                                     "%20%0D%0AFor%20Level%3A%20%0D%0AComment%20%3A%20"))
        << lastLink();
    tap({"contactPage", "btnClose"});

    tap(in(settingsPanel, "pribtn"));
    const Path privacy = {"primc", "privacy_mc"};
    EXPECT_FALSE(shown(at(in(privacy, "prev"))));
    tap(in(privacy, "nxt"));
    // The turn ends between 400 and 600 ms after the tap, and prev appears only then.
    run(400);
    EXPECT_FALSE(shown(at(in(privacy, "prev")))) << "the page is still turning";
    run(200);
    EXPECT_TRUE(shown(at(in(privacy, "prev"))));
    tap({"primc", "privacy_mc", "mc", "ct"});
    // Unlike the mail from the contact page, this one carries its subject and body keys with
    // nothing in them.
    EXPECT_TRUE(lastLink().ends_with("&subject=&body=")) << lastLink();
    tap(in(privacy, "cls"));
    EXPECT_TRUE(at({"primc"}).added().empty());
}

TEST_F(ShellScreens, TellsOnceThatNothingCanBeSaved) {
    // Without its folder a save fails. The first failure brings up the message; after it is
    // dismissed, a second failure stays silent.
    std::filesystem::remove_all(saves);
    shell().state.MainStorage();
    const Path message = {"ConfirmPopupClip"};
    EXPECT_TRUE(shown(at(message)));
    tap(in(message, "no_btn1"));
    shell().state.MainStorage();
    EXPECT_FALSE(shown(at(message)));
    std::filesystem::create_directories(saves);
    shell().state.MainStorage();
    EXPECT_EQ(saved()["totalCoins"].asInt(), 50) << "it never stops trying";
}

TEST_F(ShellScreens, MoreGamesTakeTurnsAcrossLaunches) {
    // The numbers are the frames of the panel in the order of the taps. 0 stands for the turn that
    // shows no panel and asks for the maker's page instead, after which the round begins again at
    // 1.
    for (const int expected : {1, 2, 3, 4, 5, 0, 1}) {
        // A new launch in the middle of the round must go on with 4, so the turn has to come from
        // the saves.
        if (expected == 4) launchToTitle();
        notes.clear();
        tap(in(title, "moreGames"));
        if (expected == 0) {
            EXPECT_TRUE(noted("ask https://example.org/maker"));
            continue;
        }
        EXPECT_EQ(at({"Placeholder_more", "moreGamesNew"}).frame(), expected);
        tap({"Placeholder_more", "moreGamesNew", expected == 2 ? "MoreBtn" : "cls"});
        EXPECT_TRUE(at({"Placeholder_more"}).added().empty());
        if (expected == 3) {
            // Looked at one turn after MoreBtn was tapped: a single link shows that closing the
            // panel on turns 1 and 3 opened nothing.
            EXPECT_EQ(run_->links.opened, Names{"https://example.org/2"});
        }
    }
}

TEST_F(ShellScreens, BackKeyAsksBeforeItQuits) {
    // Each path leads one screen deeper, from the title to the settings to the languages. The
    // first is the title panel itself, where the test already stands, so it is not tapped.
    for (const Path& next : {title, in(title, "setting_mc"), in(settingsPanel, "LangBtn")}) {
        if (next != title) tap(next);
        SCOPED_TRACE(labelOf(shell().states.current()));
        const Path exit = {"extmc1", "exit_panel_mc"};
        game->buttonPressed();
        EXPECT_TRUE(shown(at(exit)));
        // The key is a switch: a second press closes the question again without an answer.
        game->buttonPressed();
        EXPECT_FALSE(shown(at(exit)));
        game->buttonPressed();
        tap(in(exit, "enter_inside"));
        EXPECT_FALSE(run_->quit);
        // enter_inside has closed the panel, so this press opens it once more for exit_btn.
        game->buttonPressed();
        tap(in(exit, "exit_btn"));
        // Puts the flag back to false, or the next screen would begin as if the game had already
        // quit.
        EXPECT_TRUE(std::exchange(run_->quit, false));
    }
}

TEST_F(ShellScreens, PlayersCannotReachTheButtonThatTakesAllCoins) {
    EXPECT_FALSE(shown(at({"reset_btn_all"})));
    at({"reset_btn_all"}).setVisible(true); // as in the makers' own art
    tap({"reset_btn_all"});
    // The test makes no saving call of its own, so the tap alone must have written the empty
    // purse.
    EXPECT_EQ(saved()["totalCoins"].asInt(-1), 0);
}

TEST_F(ShellScreens, NewVersionsAreAnnouncedAndRewarded) {
    settings.promotionFolder = "https://example.org/offers/";
    // A reference to the served page: assigning to it in the loop changes what the next launch
    // downloads.
    auto& page = http.pages["https://example.org/offers/multipleoffers/SeasonalOfferXML.xml"];
    const struct {
        const char* running;
        const char* file;
        bool prompt, reward;
    } launches[] = {
        {"1.7", "<o><G736p3v7 id='1.7'/></o>", false, false}, // never saw the prompt
        {"1.6", "<o><G736p3v7 id='1.7'/></o>", true, false},
        {"1.7", "no xml <", false, false},
        {"1.7", "<o><other id='9'/></o>", false, false},
        {"1.7", "<o><G736p3v7 id='1.7.1'/></o>", false, false},
        {"1.8", "<o><G736p3v7 id='1.7'/></o>", false, false},
        {"1.7", "<o><G736p3v7 id='1.7'/></o>", false, true},
    };
    for (const auto& [running, file, prompt, reward] : launches) {
        SCOPED_TRACE(std::string(running) + " " + file);
        version = running;
        page = file;
        launchToTitle();
        EXPECT_EQ(shown(at({"updatepanel"})), prompt);
        if (prompt) tap({"updatepanel", "closeBtn"});
        // The reward appears with the game selection, not at the title, so the test goes there
        // itself.
        shell().states.show(State::gameselection);
        EXPECT_EQ(shown(at({"rewardPanel"})), reward);
    }
}

} // namespace quellmoor
