#include "platform/links.h"
#include "platform/local_adverts.h"
#include "platform/local_game_services.h"

#include <unistd.h>
#include <gtest/gtest.h>

#include <filesystem>

namespace quellmoor::platform {
namespace {

/// Writes down an advert's events in one line.
AdvertEvents writingTo(std::string& log) {
    // The callbacks keep a reference to the text, so it has to outlive the owner they are
    // registered with.
    return {.onLoaded = [&log] { log += "loaded "; },
            .onOpened = [&log] { log += "opened "; },
            .onCountdown = [&log](int seconds) { log += std::to_string(seconds) + " "; },
            .onRewarded = [&log] { log += "rewarded "; },
            .onClosed = [&log] { log += "closed "; },
            .onFailed =
                [&log](AdvertProblem problem) {
                    log += problem == AdvertProblem::unavailable ? "unavailable "
                           : problem == AdvertProblem::noAnswer  ? "silence "
                                                                 : "not-loaded ";
                }};
}

TEST(PlatformAdverts, PayOnlyForTheWholeFilm) {
    using Service = LocalAdvert::Service;
    const struct {
        const char* what;
        Service loading, showing;
        double watched; // milliseconds until the player closes the film
        const char* events;
    } cases[] = {
        {"to the end", Service::works, Service::works, 9000,
         "loaded opened 3 2 1 0 rewarded closed "},
        {"closed early", Service::works, Service::works, 2500, "loaded opened 3 2 1 closed "},
        {"nothing to load", Service::fails, Service::works, 0, "unavailable not-loaded "},
        {"cannot show", Service::works, Service::fails, 0, "loaded unavailable "},
        {"silent load", Service::silent, Service::works, 0, "silence not-loaded "},
        {"silent show", Service::works, Service::silent, 20'000, "loaded silence "},
    };
    // With a film of 3 seconds closed after 2500 milliseconds, the countdown shows 3, 2 and 1, but
    // 0 would come only at 3000. So no reward is given.
    for (const auto& [what, loading, showing, watched, events] : cases) {
        Clock clock;
        LocalAdvert advert(clock, 3);
        std::string log;
        // Declared after the text, so it ends first and no callback can reach a text that is gone.
        const Lifetime owner = newLifetime();
        advert.observe(owner, writingTo(log));
        advert.setService(loading);
        advert.load();
        // Long enough for a silent service to be given up, which writes "silence" before the film
        // is asked for.
        clock.advance(15'000);
        // Loading and showing can fail separately, so the service is switched between the two.
        advert.setService(showing);
        advert.show();
        // The opening time is added so that the milliseconds in the table count from the moment
        // the film opens.
        clock.advance(LocalAdvert::openTime + watched);
        // Called in each case, even where no film is open. Those cases expect no "closed" from it.
        advert.close();
        // Leaves time for events that should not come, such as a second "closed" or a late reward.
        clock.advance(60'000);
        EXPECT_EQ(log, events) << what;
        EXPECT_FALSE(advert.isLoaded()) << what;
    }
}

TEST(PlatformGameServices, ASecondDeviceIsNotOverwrittenUnseen) {
    // The process number keeps test runs at the same time apart. Numbers are used again, so
    // leftovers are removed first.
    const auto folder = std::filesystem::temp_directory_path() /
                        ("quellmoor-game-services-test-" + std::to_string(getpid()));
    std::filesystem::remove_all(folder);
    Clock clock;
    const Lifetime owner = newLifetime();
    LocalGameServices phone(clock, folder);
    LocalGameServices tablet(clock, folder);
    const auto save = [&](LocalGameServices& device, const SavedGame& game) {
        std::optional<SaveAnswer> result;
        device.saveGame(game, owner, [&result](const SaveAnswer& answer) { result = answer; });
        // No answer may come from within the call itself.
        EXPECT_FALSE(result);
        // The callback writes into a local variable, so the answer has to come within this second,
        // before the function returns.
        clock.advance(1000);
        return result.value_or(SaveAnswer());
    };
    const auto stored = [&] {
        std::optional<SavedGame> game;
        phone.openSavedGame("Progress", owner, [&game](const auto& opened) { game = opened; });
        clock.advance(1000);
        return game.value_or(SavedGame());
    };

    EXPECT_EQ(save(phone, {.name = "Progress", .data = "1"}).outcome, SaveOutcome::failed)
        << "saved without a player";
    phone.signIn(owner, {});
    tablet.signIn(owner, {});
    clock.advance(1000);
    EXPECT_EQ(save(phone, {.name = "Progress", .data = "1"}).outcome, SaveOutcome::saved);

    // Both devices start from the same revision. The tablet saves first, which makes the phone's
    // revision outdated, and its own save then meets a conflict.
    SavedGame onPhone = stored();
    SavedGame onTablet = onPhone;
    onTablet.data = "2";
    EXPECT_EQ(save(tablet, onTablet).outcome, SaveOutcome::saved);
    onPhone.data = "3";
    const SaveAnswer late = save(phone, onPhone);
    EXPECT_EQ(late.outcome, SaveOutcome::conflict);
    EXPECT_EQ(stored().data, "2");
    // Taking over the revision from the answer says that the other save has been seen, so the same
    // data now goes through.
    onPhone.revision = late.revision;
    EXPECT_EQ(save(phone, onPhone).outcome, SaveOutcome::saved);
    EXPECT_EQ(stored().data, "3");

    phone.submitScore("levels", 7);
    phone.submitScore("levels", 4);
    // A new object on the same folder can know the score only from disk. The lower 4 that came
    // after the 7 must not have replaced it.
    LocalGameServices restarted(clock, folder);
    std::vector<Score> scores;
    restarted.start(owner, {});
    restarted.loadScores("levels", owner, [&scores](const auto& loaded) {
        scores = loaded.value_or(std::vector<Score>());
    });
    clock.advance(1000);
    // Has to stop the test on failure, since front of an empty list is undefined.
    ASSERT_EQ(scores.size(), 1u);
    EXPECT_EQ(scores.front().value, 7);
    std::filesystem::remove_all(folder);
}

TEST(PlatformLinks, OnlyWellFormedLinksOfKnownKindsLeaveTheGame) {
    const std::vector<std::string> schemes = {"https", "mailto"};
    for (const std::string good :
         {"https://example.com/a?b=c&d#e", "HTTPS://example.com", "mailto:a@b.c"}) {
        EXPECT_TRUE(isAllowedLink(good, schemes)) << good;
    }
    // Spaces, quotes, backticks and line breaks are refused even behind an allowed scheme.
    // "--help" has no scheme and could be taken for an option by a program started with it.
    for (const std::string bad :
         {"", "file:///etc/passwd", "http://example.com", "javascript:x", "--help", ":", "https",
          "https://a b", "https://a\"`id`", "https://a\n"}) {
        EXPECT_FALSE(isAllowedLink(bad, schemes)) << bad;
    }

    // Each UTF-8 byte is escaped by itself, so "ö" becomes %C3%B6, and a line break becomes
    // %0D%0A. The plus is escaped because some programs read it as a space, while the comma
    // between the copies stays.
    const std::string mail = mailLink({.to = "help@example.com",
                                       .copies = {"a@example.com", "b+c@example.com"},
                                       .subject = "Größe & 50%?",
                                       .body = "OS : \nEnd=1"});
    EXPECT_EQ(mail, "mailto:help@example.com?cc=a@example.com,b%2Bc@example.com"
                    "&subject=Gr%C3%B6%C3%9Fe%20%26%2050%25%3F&body=OS%20%3A%20%0D%0AEnd%3D1");
    EXPECT_TRUE(isAllowedLink(mail, schemes));
}

} // namespace
} // namespace quellmoor::platform
