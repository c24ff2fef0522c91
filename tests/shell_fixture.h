#pragma once

#include "shell/shell_root.h"
#include "tests/tap.h"
#include "tests/test_device.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <map>
#include <optional>
#include <string>
#include <unistd.h>
#include <vector>

namespace quellmoor {

/// Answers from a table of pages; a question mark and what follows it don't count.
class TableHttp : public platform::Http {
public:
    void get(const platform::Lifetime& owner, platform::HttpRequest request,
             Handler onAnswer) override {
        asked.push_back(request.address.substr(0, request.address.find('?')));
        waiting_.push_back({owner, asked.back(), std::move(onAnswer)});
    }
    void poll() override {
        for (const auto& [owner, address, onAnswer] : std::exchange(waiting_, {})) {
            if (owner.expired()) continue;
            const auto page = pages.find(address);
            onAnswer({page != pages.end(), page != pages.end() ? page->second : "", "no such page"});
        }
    }
    bool busy() const override { return !waiting_.empty(); }

    std::map<std::string, std::string> pages;
    std::vector<std::string> asked;

private:
    struct Request {
        std::weak_ptr<const void> owner;
        std::string address;
        Handler onAnswer;
    };
    std::vector<Request> waiting_;
};

/// Writes down what the shell asks of the economy.
struct NotedEconomy : shell::Economy {
    using Callback = shell::ResultCallback;
    using Wanted = shell::StillWanted;

    explicit NotedEconomy(std::vector<std::string>& notes) : notes(notes) {}
    void InitAdverts() override { notes.push_back("InitAdverts"); }
    void titleEntered() override { notes.push_back("titleEntered"); }
    void mapEntered() override { notes.push_back("mapEntered"); }
    void networkChanged(bool) override {}
    void levelEnded() override { notes.push_back("levelEnded"); }
    void hidePanels() override { notes.push_back("hidePanels"); }
    bool panelOpen() const override { return false; }
    void updateCoins() override {}
    void stateReplaced() override {}
    void earnCoins(int) override { notes.push_back("earnCoins"); }
    void CallReward() override { notes.push_back("CallReward"); }
    int takeSpentCount(int) override { return 20; }
    void deductHintPuzzleCoins(Callback, int, int, int, Wanted) override {}
    void reduceHint(Callback, int, int, int) override {}
    void deductSkipPuzzleCoins(int, int, Callback, Wanted) override {}
    void reduceSkip(int, int, Callback) override {}
    void skipThisLevel(int, Callback, Wanted) override {}

    std::vector<std::string>& notes;
};

/// Writes down what the shell asks of the online services.
struct NotedOnline : shell::Online {
    explicit NotedOnline(std::vector<std::string>& notes) : notes(notes) {}
    void startPromotion() override { notes.push_back("startPromotion"); }
    void CheckPlayGamesServices() override { notes.push_back("CheckPlayGamesServices"); }
    void showPromotion() override {}
    void ComingSoon() override { notes.push_back("ComingSoon"); }
    void setUpPush() override { notes.push_back("setUpPush"); }
    void askFun1(const std::string& address) override { notes.push_back("ask " + address); }
    void closeAsk() override {}
    void login() override { notes.push_back("login"); }
    void SwitchBetweenAccounts() override { notes.push_back("SwitchBetweenAccounts"); }
    void CheckSnapShots() override { notes.push_back("CheckSnapShots"); }
    void showLeaderBoard() override { notes.push_back("showLeaderBoard"); }
    void AutoSave() override { notes.push_back("AutoSave"); }
    void submitScore() override { notes.push_back("submitScore"); }
    void xmlfun() override {}

    std::vector<std::string>& notes;
};

/// The game on a folder of its own, played with the pointer. `launch` starts it anew from what it has
/// saved, as after a kill. Tests of the subsystems put their own into `subsystems` first.
class ShellTest : public testing::Test {
protected:
    ShellTest() {
        makeModules();
        settings.storePage = "https://example.org/quellmoor";
        settings.makerPage = "https://example.org/maker";
        settings.supportMail = "help@example.org";
        for (int game = 1; game <= 5; ++game)
            settings.moreGames.push_back({"game " + std::to_string(game),
                                          "https://example.org/" + std::to_string(game)});
    }
    ~ShellTest() override {
        stop();
        std::filesystem::remove_all(folder);
    }

    /// The game's own modules, and three levels without a game in them.
    void makeModules() {
        namespace fs = std::filesystem;
        fs::remove_all(folder);
        fs::create_directories(assets);
        fs::create_directories(levels);
        for (const auto& module : fs::directory_iterator(QUELLMOOR_TESTS "/../assets")) {
            const auto name = module.path().filename();
            if (module.is_directory() && !name.string().starts_with("QLM_"))
                fs::create_directory_symlink(fs::canonical(module.path()), assets / name);
        }
        for (const std::string level : {"QLM_1", "QLM_2", "QLM_3"}) {
            fs::create_directory(assets / level);
            fs::create_symlink(QUELLMOOR_FAKE_LEVEL, levels / (level + ".so"));
        }
    }

    void stop() {
        game.reset();
        run_.reset();
    }
    void launch() {
        stop();
        run_.emplace(TestDevice<>::Setup{saves, folder / "services", assets, levels, settings, &http,
                                         version, [this] { return date + run_->clock.now(); }});
        game = std::make_unique<shell::ShellRoot>(run_->device, subsystems);
        game->start();
    }
    /// Starts the game and goes to the title, past the chooser of the first launch.
    void launchToTitle() {
        launch();
        run(startUpTime);
        if (shell().states.at(shell::State::LangBg)) tap({"Langmc1", "languagepanel_mc1", "close_btn"});
        ASSERT_EQ(shell().states.current(), shell::State::Title);
    }

    void run(double milliseconds) {
        for (double done = 0; done < milliseconds; done += frame) {
            run_->stage.advance(std::min(frame, milliseconds - done));
            http.poll();
        }
    }

    /// A clip by the names that lead to it. The name of a panel in a holder stands for whatever the
    /// holder shows.
    stage::Clip at(const std::vector<std::string>& path) {
        stage::Clip clip = shell().root;
        for (const auto& name : path) {
            stage::Clip next = clip.find(name);
            if (!next && !clip.added().empty()) next = clip.added().back();
            EXPECT_TRUE(next) << "no " << name;
            clip = next;
        }
        return clip;
    }
    /// Taps a clip where the player sees it. Something in front of it fails the test.
    void tap(const std::vector<std::string>& path) { tap(at(path), path.back()); }
    void tap(const stage::Clip& clip, const std::string& name) {
        tapMiddle(run_->stage, clip, name);
        run(frame);
    }
    /// Whether the player sees the clip.
    static bool shown(stage::Clip clip) {
        if (!clip.onStage()) return false;
        for (; clip; clip = clip.parent())
            if (!clip.visible()) return false;
        return true;
    }

    shell::Shell& shell() { return game->shell(); }
    platform::Storage storage() const { return platform::Storage(saves); }
    platform::Value saved() const {
        return storage().read(shell::MainState::file).value_or(platform::Value());
    }
    bool noted(const std::string& note) const {
        return std::find(notes.begin(), notes.end(), note) != notes.end();
    }

    static constexpr double frame = 1000.0 / platform::Clock::frameRate;
    static constexpr double startUpTime = 16'000;

    /// A new one for every test: code that was loaded from a path once is found there for ever.
    static std::filesystem::path newFolder() {
        static int number = 0;
        return std::filesystem::temp_directory_path() /
               ("quellmoor-" + std::to_string(::getpid()) + "-" + std::to_string(++number));
    }

    std::filesystem::path folder = newFolder();
    std::filesystem::path assets = folder / "modules";
    std::filesystem::path levels = folder / "code";
    std::filesystem::path saves = folder / "saves";
    platform::Settings settings;
    std::string version = "1.0";
    double date = 1'700'000'000'000; // in milliseconds
    TableHttp http;

    std::vector<std::string> notes; // of the stand-ins for the subsystems
    shell::Subsystems subsystems{
        [this](shell::Shell&) { return std::make_unique<NotedEconomy>(notes); },
        [this](shell::Shell&) { return std::make_unique<NotedOnline>(notes); }};

    std::optional<TestDevice<>> run_;
    std::unique_ptr<shell::ShellRoot> game;
};

} // namespace quellmoor
