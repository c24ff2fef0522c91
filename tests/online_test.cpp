/*
 * Lets simulated phones save, load, change accounts and lose their connection, and compares the
 * levels on the device, those in the account's saved game and the question on the screen. Work
 * with the cloud needs game time, so a run() has to follow the call that begins it; signIn(),
 * save() and answer() contain theirs. Later tests cover the login, the scores, the number of
 * released levels and push messages.
 */
#include "tests/online_fixture.h"

namespace quellmoor {

using platform::Value;

namespace {
// found also comes up when the cloud is ahead but the player asked for the check himself, or when
// the game here belongs to another account.
constexpr int found = 1, cloudAhead = 2; // frames of the question about the cloud
} // namespace

/// The question on the screen, as its frame; 0 when there is none.
int question(const Phone& phone) {
    const stage::Clip popup = phone.shown("Placeholder_sync");
    return popup ? popup["cloud_alert"].frame() : 0;
}

// The button only makes the choice; the alert's yes confirms it, and the run afterwards gives the
// transfer time to finish.
void answer(Phone& phone, const std::string& button) {
    phone.tap("Placeholder_sync", {button});
    phone.tap("Placeholder_sync", {"alert", "yes"});
    phone.run(3000);
}

using CloudSaves = OnlineTest;

TEST_F(CloudSaves, TwoDevicesShareOneGame) {
    const auto first = phone("first"), second = phone("second");
    first->play(3);
    first->signIn();
    EXPECT_EQ(cloudLevels(), 3) << "an account without a saved game gets one";

    second->signIn();
    EXPECT_EQ(second->levels(), 3) << "a new device takes over what is in the cloud";
    EXPECT_EQ(question(*second), 0);
    second->play(4);
    second->save();
    EXPECT_EQ(cloudLevels(), 4);

    // This device still has 3 levels and the cloud has 4 by now, so the save must stop and ask
    // instead of writing.
    first->save();
    EXPECT_EQ(question(*first), cloudAhead);
    EXPECT_EQ(first->shown("Placeholder_sync")["lvl_count"].text(), "4");
    EXPECT_EQ(first->shown("Placeholder_sync")["lvl_count_local"].text(), "3");
    EXPECT_EQ(cloudLevels(), 4) << "overwritten before the player has answered";
    answer(*first, "LoadcloudSave");
    EXPECT_EQ(first->levels(), 4);
    // 400 is 100 coins for each of the second device's 4 levels, so more than the level count came
    // over.
    EXPECT_EQ(first->shell.state.totalCoins(), 400);
    EXPECT_EQ(question(*first), 0);

    // The player may look at any time, and keep what is here.
    second->play(5);
    second->save();
    first->shell.online->CheckSnapShots();
    first->run(1000);
    EXPECT_EQ(question(*first), found);
    EXPECT_FALSE(first->shown("Placeholder_RT"));
    first->tap("Placeholder_sync", {"LoadlocalSave"});
    first->tap("Placeholder_sync", {"btnClose"}); // he leaves the choice open and comes back to it
    EXPECT_EQ(question(*first), 0);
    first->shell.online->CheckSnapShots();
    first->run(1000);
    // The choice made before closing is still waiting, so yes alone confirms it: the 4 levels here
    // replace the 5 in the cloud.
    first->tap("Placeholder_sync", {"alert", "yes"});
    first->run(3000);
    EXPECT_EQ(first->levels(), 4);
    EXPECT_EQ(cloudLevels(), 4);

    const auto restarted = phone("first");
    EXPECT_EQ(restarted->levels(), 4) << "what was taken over is on the disk";
}

TEST_F(CloudSaves, KeepWhatAnotherDeviceSavedInBetween) {
    const auto first = phone("first"), second = phone("second");
    first->play(2);
    first->signIn();
    second->signIn();
    // At every moment of the first device's save, the second one saves more.
    for (int moment = 0; moment < 20; ++moment) {
        // The second device is one level ahead of the first in each round, and the first is one
        // ahead of what the round before left in the cloud: after 2 and 3 come 4 and 5. So both
        // have something new to save.
        first->play(2 + 2 * moment);
        second->play(3 + 2 * moment);
        first->shell.online->AutoSave();
        // The first device stands still while the second saves, so that whole save falls into this
        // one moment, 0 to 950 ms after the start.
        first->run(moment * 50);
        second->save();
        first->run(5000);
        EXPECT_EQ(cloudLevels(), second->levels()) << "after " << moment * 50 << " ms";
        if (question(*first)) first->tap("Placeholder_sync", {"btnClose"});
    }
}

TEST_F(CloudSaves, SurviveACutAtEveryStep) {
    struct Case {
        const char* name;
        int here, there; // completed levels on the device and in the cloud, -1: no saved game
        void (*start)(Phone&);
    };
    const Case cases[] = {
        {"automatic save", 5, 2, [](Phone& phone) { phone.shell.online->AutoSave(); }},
        {"first save", 5, -1, [](Phone& phone) { phone.shell.online->AutoSave(); }},
        {"load by the player", 2, 5, [](Phone& phone) { phone.shell.online->CheckSnapShots(); }},
        {"change of account", 5, 2, [](Phone& phone) {
             phone.shell.online->SwitchBetweenAccounts();
         }},
    };
    for (const auto& [name, here, there, start] : cases) {
        // Cuts fall at 75, 225 and so on up to 975, midway between multiples of 150, so that they
        // hit the gaps between answers and not the answers themselves.
        for (int cut = 75; cut < 1000; cut += 150) { // an answer takes 150
            SCOPED_TRACE(std::string(name) + ", cut after " + std::to_string(cut) + " ms");
            std::filesystem::remove_all(folder);
            const auto device = phone("device");
            device->shell.state.CloudCheck1 = true;
            device->play(here);
            device->signIn();
            if (there >= 0)
                setCloud("anna", R"({"tcoin":1,"totalCoins":1,"LearderValue":)" +
                                     std::to_string(there) + "}");
            start(*device);
            device->run(cut);
            device->services.setReachable(false);
            device->run(15'000);

            // A cut may leave the cloud with the old game or the new one, but nothing else, and
            // must not touch the device.
            EXPECT_EQ(device->levels(), here);
            EXPECT_TRUE(cloudLevels() == std::max(there, 0) || cloudLevels() == here);
            if (device->shown("Placeholder_RT")) device->tap("Placeholder_RT", {"btnClose"});
            EXPECT_GT(device->shell["saveMc"].position().x, 1300) << "still says it is saving";

            // With the connection back, everything works as if nothing had happened.
            if (question(*device)) device->tap("Placeholder_sync", {"btnClose"});
            device->services.setReachable(true);
            device->signIn();
            device->save();
            // Both directions end at 5: with 5 here and 2 in the cloud the save writes 5, while
            // with 2 here and 5 there it leaves the cloud alone and asks.
            EXPECT_EQ(cloudLevels(), 5);
            EXPECT_EQ(question(*device), here < there ? cloudAhead : 0);
        }
    }
}

TEST_F(CloudSaves, BeginOnlyIfTheNetworkAnswersSoon) {
    setCloud("anna", R"({"tcoin":7,"LearderValue":3})");
    // Without this page the server reads the probe and stays silent. It won't answer that request
    // later either, so only a new one can succeed once the page is back.
    server.pages.erase("HEAD /probe");
    const auto device = phone("device");
    device->signIn();
    device->run(1000);
    server.pages["HEAD /probe"] = page("200 OK", "");
    device->run(3000);
    EXPECT_EQ(device->levels(), 0) << "the game changed under the player's hands";
    device->save();
    EXPECT_EQ(question(*device), cloudAhead);
}

TEST_F(CloudSaves, KeepTwoPlayersGamesApart) {
    setCloud("ben", R"({"tcoin":7,"totalCoins":7,"LearderValue":3})");
    const auto device = phone("device");
    device->play(5);
    device->signIn();
    EXPECT_EQ(cloudLevels("anna"), 5);

    device->play(6);
    device->shell.online->AutoSave(); // still under way when Anna leaves
    device->services.choose("ben");
    device->shell.online->SwitchBetweenAccounts();
    device->run(3000);
    device->save();
    // 6 levels here against Ben's 3 would look like progress, but they are Anna's, so the save has
    // to ask before it writes.
    EXPECT_EQ(question(*device), found);
    EXPECT_EQ(cloudLevels("ben"), 3) << "Anna's game took the place of Ben's";
    answer(*device, "LoadcloudSave");
    EXPECT_EQ(device->levels(), 3);

    device->services.choose("anna");
    device->shell.online->SwitchBetweenAccounts();
    device->run(3000);
    device->save();
    EXPECT_EQ(question(*device), cloudAhead);
    answer(*device, "LoadcloudSave");
    // Both 5 and 6 are right, depending on whether the save begun before the switch got through.
    EXPECT_GE(device->levels(), 5);
    EXPECT_EQ(cloudLevels("ben"), 3);
}

TEST_F(CloudSaves, ReplaceWhatIsNoGame) {
    // The long filler is correct JSON with a tcoin, so its five million characters alone rule it
    // out; the row of brackets tries very deep nesting.
    const struct {
        std::string data;
        bool usable;
    } cases[] = {
        {"", false},
        {"not JSON", false},
        {"[1, 2]", false},
        {R"({"LearderValue":9})", false}, // the next start would empty such a state
        {std::string(100'000, '['), false},
        {R"({"tcoin":1,"filler":")" + std::string(5'000'000, 'x') + "\"}", false},
        {R"({"tcoin":1})", true},
        {R"({"tcoin":1,"LearderValue":["many"]})", true},
    };
    const auto device = phone("device");
    device->play(4);
    device->signIn();
    for (const auto& [data, usable] : cases) {
        SCOPED_TRACE(data.substr(0, 50));
        setCloud("anna", data);
        device->shell.online->CheckSnapShots();
        device->run(1000);
        EXPECT_EQ(question(*device), found);
        // The usable games show 0 as well, because their LearderValue is missing or no number. The
        // count can't tell the two kinds apart; only an attempt to load can.
        EXPECT_EQ(device->shown("Placeholder_sync")["lvl_count"].text(), "0");
        if (usable) {
            device->tap("Placeholder_sync", {"btnClose"});
            continue;
        }
        answer(*device, "LoadcloudSave"); // there is nothing to take
        EXPECT_TRUE(device->shown("Placeholder_RT")["txt2"].visible());
        EXPECT_EQ(device->levels(), 4);
        device->tap("Placeholder_RT", {"btnClose"});
        device->shell.online->CheckSnapShots();
        device->run(1000);
        answer(*device, "LoadlocalSave");
        EXPECT_EQ(cloudLevels(), 4);
    }
}

using Account = OnlineTest;

TEST_F(Account, SignsInByItselfFromTheSecondLaunchOn) {
    for (const int launch : {1, 2}) {
        const auto device = phone("device");
        device->shell.state.SessionNumber = launch;
        device->shell.online->CheckPlayGamesServices();
        device->run(1000);
        EXPECT_EQ(device->services.isSignedIn(), launch == 2);
    }
}

TEST_F(Account, IsAskedForByWhatNeedsIt) {
    const auto device = phone("device");
    // Without a sign-in an automatic save writes nothing, while the leaderboard, which the player
    // opens himself, brings up the login.
    device->shell.online->AutoSave();
    device->run(1000);
    EXPECT_TRUE(cloud("anna").isNull());
    device->shell.online->showLeaderBoard();
    device->tap("Placeholder_login", {"loginBtn"});
    device->run(1000);
    EXPECT_TRUE(device->services.isSignedIn());
    EXPECT_FALSE(device->shown("Placeholder_login"));

    device->play(3);
    device->shell.online->submitScore();
    device->shell.online->showLeaderBoard();
    device->run(1000);
    // The same holder now shows the scores instead of the login. Only one account has submitted,
    // so the second row stays hidden.
    const stage::Clip panel = device->shown("Placeholder_login");
    EXPECT_EQ(panel["row1"]["levels"].text(), "3");
    EXPECT_TRUE(panel["row1"].visible());
    EXPECT_FALSE(panel["row2"].visible());
    device->tap("Placeholder_login", {"close_btn"});
    EXPECT_FALSE(device->shown("Placeholder_login"));
}

TEST_F(OnlineTest, NumberOfReleasedLevelsComesFromTheServer) {
    const std::string shipped = std::to_string(shell::OfflineFileCount);
    // The first Release counts, 12 of 12 and 13. An id that is missing, negative, no number or too
    // big for 64 bits falls back to the shipped count. So does the file padded with 100,000
    // spaces, though its id of 25 would be fine.
    const struct {
        std::string file;
        std::string released;
    } cases[] = {
        {R"(<any><Release id="25"/></any>)", "25"},
        {R"(<any><Release id="12"/><Release id="13"/></any>)", "12"},
        {R"(<any><Release id="many"/></any>)", shipped},
        {R"(<any><Release id="-3"/></any>)", shipped},
        {R"(<any><Release id="99999999999999999999"/></any>)", shipped},
        {R"(<any><Release/></any>)", shipped},
        {"no XML", shipped},
        {R"(<any><Release id="25"/>)" + std::string(100'000, ' ') + "</any>", shipped},
        {std::string(5'000, '<'), shipped},
    };
    for (const auto& [file, released] : cases) {
        SCOPED_TRACE(file.substr(0, 60));
        // Otherwise a good number stored by an earlier case would still be there when a bad file
        // has to yield the shipped one.
        std::filesystem::remove_all(folder);
        server.pages["GET /Comingsoon.xml"] = page("200 OK", file);
        const auto device = phone("device");
        device->shell.online->ComingSoon();
        device->run(500);
        EXPECT_EQ(device->shell.state.ReleasedLevels(), released);
        // This phone isn't told to fetch the file, so the number has to come from what the first
        // one stored.
        EXPECT_EQ(phone("device")->shell.state.ReleasedLevels(), released) << "after a restart";
    }
}

TEST_F(OnlineTest, PushAsksUntilThePlayerDecides) {
    using Authorisation = platform::Push::Authorisation;
    const auto device = phone("device");
    const auto setUpWith = [&](Authorisation authorisation) {
        device->push.decide(authorisation);
        device->shell.online->setUpPush();
    };
    setUpWith(Authorisation::undetermined);
    EXPECT_TRUE(device->push.isAsking());
    setUpWith(Authorisation::authorised);
    EXPECT_TRUE(device->push.isRegistered());
    EXPECT_EQ(device->push.setup().categories.at(0).actions.at(1).identifier, "DELETE_IDENTIFIER");
    setUpWith(Authorisation::denied);
    // decide() clears the question and leaves the choice open again, so askPlayer() would set it
    // anew; isAsking() stays false only if setUpPush() remembers the no and doesn't call it.
    setUpWith(Authorisation::undetermined);
    EXPECT_FALSE(device->push.isAsking()) << "asked again after a no";
}

} // namespace quellmoor
