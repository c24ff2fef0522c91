/*
 * Builds whole simulated phones that share one local web server and one folder of cloud accounts,
 * so a test can play several devices against each other. Accounts passes requests on to the store
 * of the account signed in, Phone wraps a game shell and moves its time on with run(), and
 * OnlineTest owns the folder, server and settings that phones are made from. While one phone runs,
 * the others stand still, which lets a test place one device's work in the middle of another's.
 */
#pragma once

#include "economy/economy.h"
#include "services/online.h"
#include "shell/shell.h"
#include "tests/little_server.h"
#include "tests/tap.h"
#include "tests/test_device.h"

#include <gtest/gtest.h>

#include <cstdlib>
#include <filesystem>
#include <map>
#include <memory>

namespace quellmoor {

/// Game services with several accounts. All devices on the same folder see the same accounts.
class Accounts : public platform::GameServices {
public:
    Accounts(platform::Clock& clock, std::filesystem::path folder)
        : clock_(clock), folder_(std::move(folder)) {
        // signedIn_ already names this account, so it must exist before now() is first used; at()
        // would throw otherwise.
        choose("anna");
    }

    /// Who signs in from now on.
    void choose(const std::string& name) {
        // A name chosen again keeps its services object and whatever state that holds; only a new
        // name makes one.
        auto& services = accounts_[name];
        if (!services)
            services = std::make_unique<platform::LocalGameServices>(clock_, folder_ / name);
        chosen_ = name;
    }
    void setReachable(bool reachable) {
        // Reaches just the accounts chosen so far; one added later starts with its own default.
        for (auto& [name, services] : accounts_) services->setReachable(reachable);
    }

    Availability availability() const override { return now().availability(); }
    void showProblem() override {}
    void start(const platform::Lifetime& owner, Handler<bool> handler) override {
        now().start(owner, handler);
    }
    bool isSignedIn() const override { return now().isSignedIn(); }
    void signIn(const platform::Lifetime& owner, Handler<bool> handler) override {
        // The switch takes effect here, at the request and not at the answer. After choose("ben")
        // the calls still go to Anna's account until signIn().
        signedIn_ = chosen_;
        now().signIn(owner, handler);
    }
    void signOut(const platform::Lifetime& owner, Handler<bool> handler) override {
        now().signOut(owner, handler);
    }
    void loadPlayer(const platform::Lifetime& owner,
                    Handler<std::optional<platform::Player>> handler) override {
        // The name is captured now, so an answer that comes after a change of account still bears
        // the name it was asked for.
        now().loadPlayer(owner, [handler, name = signedIn_](const auto& player) {
            handler(player ? std::optional(platform::Player{name, name, name}) : std::nullopt);
        });
    }
    void submitScore(const std::string& board, std::int64_t score) override {
        now().submitScore(board, score);
    }
    void loadScores(const std::string& board, const platform::Lifetime& owner,
                    Handler<std::optional<std::vector<platform::Score>>> handler) override {
        now().loadScores(board, owner, handler);
    }
    void listSavedGames(const platform::Lifetime& owner,
                        Handler<std::optional<std::vector<std::string>>> handler) override {
        now().listSavedGames(owner, handler);
    }
    void openSavedGame(const std::string& name, const platform::Lifetime& owner,
                       Handler<std::optional<platform::SavedGame>> handler) override {
        now().openSavedGame(name, owner, handler);
    }
    void saveGame(const platform::SavedGame& game, const platform::Lifetime& owner,
                  Handler<platform::SaveAnswer> handler) override {
        now().saveGame(game, owner, handler);
    }

private:
    platform::LocalGameServices& now() const { return *accounts_.at(signedIn_); }

    platform::Clock& clock_;
    std::filesystem::path folder_;
    std::map<std::string, std::unique_ptr<platform::LocalGameServices>> accounts_;
    std::string chosen_;
    std::string signedIn_ = "anna";
};

/// A device with the game at its title. Its saved state outlives it.
class Phone : public TestDevice<Accounts> {
public:
    static constexpr double frame = 1000.0 / platform::Clock::frameRate;

    // Each name gets a folder of its own, while the accounts folder is the same for all phones. A
    // phone made again under the same name acts as a restart.
    Phone(const std::filesystem::path& folder, const std::string& name,
          const platform::Settings& settings, LittleServer& server)
        : TestDevice({folder / name, folder / "accounts", QUELLMOOR_TESTS "/../assets", folder,
                      settings, nullptr, "1.0", [] { return 0.0; }}),
          server_(server), shell(device) {
        shell.economy = economy::makeEconomy(shell);
        shell.online = services::makeOnline(shell);
        shell.state.restore();
        shell.state.markValid();
        shell.states.show(shell::State::Title);
    }

    void run(double milliseconds) {
        // Game time advances a frame at a time, but requests travel over real sockets, so each
        // frame gives them up to 50 rounds with a sleep of 100 microseconds, at least 5 ms in all,
        // to finish. A part of a frame counts as a whole one, and 0 runs none.
        for (double done = 0; done < milliseconds; done += frame) {
            stage.advance(frame);
            for (int i = 0; i < 50 && http.busy(); ++i) {
                http.poll();
                server_.step();
                ::usleep(100);
            }
        }
    }

    /// The player completes levels up to this one.
    void play(int levels) {
        for (int level = 1; level <= levels; ++level) shell.state.setCompleted(level);
        shell.state.LearderValue = levels;
        // Coins follow from the level, 400 for level 4, so a test can check that more than the
        // level count was carried over.
        shell.state.totalCoins = 100 * levels;
        shell.state.MainStorage();
    }
    void signIn() {
        shell.online->login();
        run(3000);
    }
    void save() {
        shell.online->AutoSave();
        run(3000);
    }

    /// Taps a clip in what a holder shows. Something in front of it fails the test.
    void tap(const std::string& holder, const std::vector<std::string>& path) {
        stage::Clip clip = shown(holder);
        for (const auto& name : path) clip = clip[name];
        tap(clip, path.back());
    }
    void tap(const stage::Clip& clip, const std::string& name) {
        tapMiddle(stage, clip, name);
        run(frame);
    }
    /// What was put into a holder of the shell.
    stage::Clip shown(const std::string& holder) const {
        // The last one added is taken as the one in front; an empty clip tells callers there is
        // none.
        const auto added = shell[holder].added();
        return added.empty() ? stage::Clip() : added.back();
    }

    int levels() const { return shell.state.LearderValue(); }

private:
    LittleServer& server_;

public:
    shell::Shell shell;
};

/// A server of the maker and accounts in the cloud, for as many devices as a test needs.
class OnlineTest : public testing::Test {
protected:
    OnlineTest() {
        ::setenv("no_proxy", "*", 1);
        // Clears what a run that broke off may have left under the same process id.
        std::filesystem::remove_all(folder);
        settings.gameFolder = settings.promotionFolder = server.root + "/";
        settings.probePage = server.root + "/probe";
        // The probe is answered from the start; a test that wants a silent network erases this
        // entry.
        server.pages["HEAD /probe"] = page("200 OK", "");
    }
    ~OnlineTest() override { std::filesystem::remove_all(folder); }

    std::unique_ptr<Phone> phone(const std::string& name) {
        return std::make_unique<Phone>(folder, name, settings, server);
    }

    /// What an account's saved game holds; null when it has none.
    platform::Value cloud(const std::string& account) const {
        const platform::Storage games(folder / "accounts" / account);
        // Read straight from the file, past the state of the devices. Text that is no JSON comes
        // out null too.
        const auto all = games.read("SavedGames.conf").value_or(platform::Value());
        const auto data = all["IronlatchSaveFile"]["data"].asText();
        return platform::Value::fromJson(data).value_or(platform::Value());
    }
    /// Puts something else into it, as another version of the game might.
    void setCloud(const std::string& account, const std::string& data) const {
        platform::Storage games(folder / "accounts" / account);
        const auto game = platform::Value::record({{"data", data}, {"revision", 7}});
        games.write("SavedGames.conf", platform::Value::record({{"IronlatchSaveFile", game}}));
    }
    int cloudLevels(const std::string& account = "anna") const {
        return int(cloud(account)["LearderValue"].asInt());
    }

    // The process id keeps test programs that run at the same time out of each other's folder.
    std::filesystem::path folder = std::filesystem::temp_directory_path() /
                                   ("quellmoor-online-" + std::to_string(::getpid()));
    LittleServer server;
    platform::Settings settings;
};

} // namespace quellmoor
