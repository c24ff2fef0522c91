#pragma once

#include "game/game.h"
#include "platform/local_adverts.h"
#include "platform/local_game_services.h"
#include "stage/finder.h"

#include <filesystem>
#include <memory>
#include <optional>

namespace quellmoor {

/// A device without a screen on which the whole game runs as fast as it can. Its storage folder
/// outlives the game, so that a game can be ended at any moment and started again.
class TestMachine {
public:
    explicit TestMachine(std::filesystem::path storageFolder);
    ~TestMachine();

    /// Starts the game anew, without asking the one that runs.
    void restart();
    /// Empties the storage, as on a new device.
    void wipe();

    /// Prepares a player who has come as far as this level, and starts the game.
    void unlock(int level);

    void wait(double milliseconds);
    bool hasQuit() const { return run_->quit; }

    shell::ShellRoot& game() { return *run_->game; }
    stage::Stage& stage() { return run_->stage; }
    stage::Finder finder() { return stage::Finder(run_->stage); }
    platform::LocalAdverts& adverts() { return run_->adverts; }
    platform::RecordingLinks& links() { return run_->links; }
    /// What lies on the disk now.
    platform::Value stored(const std::string& file) const;
    void passDays(double days) { date_ += days * 24 * 3600 * 1000; }

private:
    /// Everything that ends with the program.
    struct Run {
        Run(TestMachine& machine);

        platform::Clock clock;
        stage::Stage stage{clock};
        platform::SilentAudio audio;
        platform::Storage storage;
        platform::Settings settings;
        std::unique_ptr<platform::Http> http = platform::makeHttp();
        platform::RecordingLinks links;
        platform::RecordingAnalytics analytics;
        platform::LocalAdverts adverts{clock};
        platform::LocalGameServices gameServices;
        platform::NoPush push;
        bool quit = false;
        std::optional<shell::Device> device;
        std::unique_ptr<shell::ShellRoot> game;
    };

    std::filesystem::path folder_;
    double date_ = 1.8e12;
    std::unique_ptr<Run> run_;
};

} // namespace quellmoor
