#pragma once

#include "game/game.h"
#include "stage/finder.h"
#include "tests/test_device.h"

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
    bool hasQuit() const { return run_->device->quit; }

    shell::ShellRoot& game() { return *run_->game; }
    stage::Stage& stage() { return run_->device->stage; }
    stage::Finder finder() { return stage::Finder(run_->device->stage); }
    platform::LocalAdverts& adverts() { return run_->device->adverts; }
    const platform::SilentAudio& audio() const { return run_->device->audio; }
    platform::RecordingLinks& links() { return run_->device->links; }
    /// What lies on the disk now.
    platform::Value stored(const std::string& file) const;
    void passDays(double days) { date_ += days * 24 * 3600 * 1000; }

private:
    /// Everything that ends with the program.
    struct Run {
        Run(TestMachine& machine);

        platform::Settings settings;
        std::optional<TestDevice<>> device;
        std::unique_ptr<shell::ShellRoot> game;
    };

    std::filesystem::path folder_;
    double date_ = 1.8e12;
    std::unique_ptr<Run> run_;
};

} // namespace quellmoor
