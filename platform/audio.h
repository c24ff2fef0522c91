#pragma once

#include <filesystem>
#include <memory>
#include <string>
#include <vector>

namespace quellmoor::platform {

/// Plays sound files. A missing file plays nothing. What is endless is music: it is read while it plays,
/// so it starts at once however long it is, and a new piece takes the place of the one before.
class Audio {
public:
    static constexpr int endless = -1;

    virtual ~Audio() = default;

    /// Plays a sound from its start.
    virtual void play(const std::filesystem::path& file, double volume = 1, int repeats = 0) = 0;
    virtual void stopAll() = 0;
};

/// Through the machine's speakers; silent, with a debug line, on a machine without any.
std::unique_ptr<Audio> openSpeakers();

/// Plays nothing and remembers what it was asked for.
class SilentAudio : public Audio {
public:
    struct Sound {
        std::filesystem::path file;
        double volume;
        int repeats;

        std::string name() const { return file.stem().string(); }
    };

    void play(const std::filesystem::path& file, double volume, int repeats) override;
    void stopAll() override { playing_.clear(); }

    const std::vector<std::string>& played() const { return played_; }
    void forget() { played_.clear(); }
    /// What is heard now; short effects count until all sounds are stopped.
    const std::vector<Sound>& playing() const { return playing_; }

private:
    std::vector<std::string> played_;
    std::vector<Sound> playing_;
};

} // namespace quellmoor::platform
