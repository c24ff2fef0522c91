/*
 * Plays whole launches of the game against a small server that offers a list of promoted games and
 * a signed module with their pictures. Launches of one test share a device folder, so the kept
 * pictures and the turn of the games carry over from one to the next. What the player would get is
 * read from the button, the link that opens and the event that is reported. Broken lists, unsigned
 * modules and odd links must end in the default offer or in no button.
 */
#include "platform/signed_archive.h"
#include "tests/online_fixture.h"

#include <fstream>

namespace quellmoor {

/// Every promoted game but the third, which is this one, has a page of its own.
class PromotionTest : public OnlineTest {
protected:
    // The keys are a member, so they exist before this body runs. serve needs them to sign the
    // module.
    PromotionTest() {
        settings.trustedKey = keys_.trusted;
        settings.defaultOffer = {"Default", "https://example.org/default"};
        serve(2);
    }

    // Puts up a list and a module that belong together. A changed version makes the game fetch the
    // pictures again and begin with the first.
    void serve(int version) {
        std::string links, ids, names;
        for (int game = 1; game <= 6; ++game) {
            const std::string id = " id" + std::to_string(game) + "=\"";
            links += id + "https://example.org/" + std::to_string(game) + "\"";
            ids += id + (game == 3 ? "app.quellmoor" : "app.other") + "\"";
            names += id + "Game " + std::to_string(game) + "\"";
        }
        serveList("<a><NewLink" + links + "/><PromoID" + ids + "/><GameName" + names +
                  "/><Changed id=\"" + std::to_string(version) + "\"/></a>");

        const auto module = folder / "module";
        std::filesystem::create_directories(module);
        // The picture has six frames, one for each game of the list. The file is closed at the end
        // of this statement, so the packer reads it complete.
        std::ofstream(module / "newRelease.svg")
            << R"(<svg xmlns="http://www.w3.org/2000/svg" xmlns:qm="urn:quellmoor:art" )"
               R"(viewBox="-168 -82 336 164" qm:frames="6"><rect x="-168" y="-82" width="336" )"
               R"(height="164" fill="#45798f"/></svg>)";
        // The module is signed under the same name by which it is requested.
        const auto archive = platform::packModule(module, "NewlyReleased-Land1", keys_.secret);
        server.pages[moduleRequest] = page("200 OK", archive.value_or(""));
    }
    void serveList(const std::string& list) {
        server.pages["GET /NewReleaseAlert-SS.xml"] = page("200 OK", list);
    }

    /// Starts the game up to the moment where the promotion shows, as in a launch of that number.
    std::unique_ptr<Phone> launch(int number = 3) {
        auto device = phone("device");
        device->shell.states.show(shell::State::ganalytics);
        device->shell.state.SessionNumber = number;
        device->shell.online->startPromotion();
        // Gives the list and the pictures time to arrive before the promotion is shown.
        device->run(1000);
        device->shell.online->showPromotion();
        return device;
    }
    /// Taps the offer, says yes and returns the page that opens and the name that is reported.
    static std::string accept(Phone& device) {
        device.tap(device.shell["newReleaseButton"], "newReleaseButton");
        device.tap("askmc", {"yes"});
        // Keeps back from calling back on an empty list. A test then fails with a readable text.
        if (device.links.opened.empty() || device.analytics.events.empty()) return "nothing";
        const auto& [event, parameters] = device.analytics.events.back();
        return device.links.opened.back() + " " + event + " " +
               parameters.at(platform::Analytics::itemId);
    }
    long downloads() const {
        // Counts over the whole test, not just the last launch.
        return std::count(server.asked.begin(), server.asked.end(), moduleRequest);
    }

    static constexpr const char* moduleRequest = "GET /NewlyReleased-Land1";

private:
    platform::SigningKeys keys_ = platform::makeSigningKeys();
};

TEST_F(PromotionTest, ShowsTheGamesInTurn) {
    // In the second launch the server is not even asked, and the default offer takes the place of
    // a promoted game.
    EXPECT_EQ(accept(*launch(2)), "https://example.org/default NEW_RELEASE Default");
    EXPECT_TRUE(server.asked.empty()) << "a new player is left alone";

    // The 3 is left out because it is this game, and after 6 it starts over with 1.
    for (const int game : {1, 2, 4, 5, 6, 1}) {
        const auto device = launch();
        const std::string number = std::to_string(game);
        EXPECT_EQ(device->shown("OutMc").frame(), game);
        EXPECT_FALSE(device->shell["NewDummy"].visible());
        EXPECT_EQ(accept(*device), "https://example.org/" + number + " NEW_RELEASE Game " + number);
    }
    EXPECT_EQ(downloads(), 1) << "the pictures are kept";
    serve(3);
    // Game 1 was the last one shown, so without the new version this would be 2.
    EXPECT_EQ(launch()->shown("OutMc").frame(), 1) << "new pictures begin with the first";
    EXPECT_EQ(downloads(), 2);
}

TEST_F(PromotionTest, FetchesDamagedPicturesAgain) {
    launch();
    // Spoils the kept module behind the game's back. The next launch must notice and download it a
    // second time.
    platform::Storage(folder / "device" / "promotion").writeBytes("NewlyReleased-Land1", "damaged");
    EXPECT_TRUE(launch()->shown("OutMc"));
    EXPECT_EQ(downloads(), 2);
}

TEST_F(PromotionTest, FallsBackToTheDefaultGame) {
    const std::string fallback = "https://example.org/default NEW_RELEASE Default";
    // Copied before it is replaced, so that the second half has a good list and only the module is
    // at fault.
    const std::string list = server.pages["GET /NewReleaseAlert-SS.xml"];
    serveList("<a><Changed/></a>");
    EXPECT_EQ(accept(*launch()), fallback);
    server.pages["GET /NewReleaseAlert-SS.xml"] = list;
    server.pages[moduleRequest] = page("200 OK", "unsigned");
    EXPECT_EQ(accept(*launch()), fallback);
    // Repeated on the same device, since what the failed launch left behind must not change the
    // outcome.
    EXPECT_EQ(accept(*launch()), fallback);

    settings.defaultOffer = {};
    EXPECT_FALSE(launch()->shell["newReleaseButton"].visible()) << "a button that leads nowhere";
}

TEST_F(PromotionTest, NeverLeadsAnywhereButToPages) {
    for (const std::string link : {"mailto:a@example.org", "file:///etc/passwd", "javascript:1"}) {
        serveList("<a><NewLink id1='" + link + "'/><Changed id='2'/></a>");
        // Each link gets a fresh device, so no list, picture or turn from the one before can play
        // a part.
        std::filesystem::remove_all(folder / "device");
        const auto device = launch();
        // The pictures still show. Only the button is missing, so it is the link that was refused.
        EXPECT_TRUE(device->shown("OutMc"));
        EXPECT_FALSE(device->shell["newReleaseButton"].visible()) << link;
    }
}

} // namespace quellmoor
