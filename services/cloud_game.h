#pragma once

#include "platform/game_services.h"
#include "shell/main_state.h"

#include <algorithm>
#include <cstdint>
#include <functional>
#include <optional>
#include <string>

namespace quellmoor::services {

/// The one saved game that the player's account keeps. It holds the whole main state as JSON.
class CloudGame {
public:
    enum class Load {
        failed,
        created, // there was none; now there is one with the state of this device
        opened,
        damaged, // nothing can be read from it, but it can be replaced
    };

    CloudGame(platform::GameServices& services, shell::MainState& state)
        : services_(services), state_(state) {}

    /// Fetches the saved game afresh.
    void load(std::function<void(Load)> onLoaded);
    /// Replaces it by the state of this device. If another device has saved since the load, that one
    /// stays, and the next load will find it.
    void save(std::function<void()> onDone);
    /// Nobody is signed in any more: drops the saved game and whatever is on its way.
    void forget();

    // What was loaded last
    const platform::Value& record() const { return record_; }
    std::int64_t levels() const { return std::max<std::int64_t>(0, record_["LearderValue"].asInt()); } // completed ones
    std::int64_t coins() const { return std::max<std::int64_t>(0, record_["tcoin"].asInt()); }
    /// Whether the state of this device comes from another account than the saved game.
    bool isForeign() const;

private:
    void listLoaded(const std::optional<std::vector<std::string>>& names);
    void gameOpened(const std::optional<platform::SavedGame>& game);
    void create();
    void end(Load result);
    void store(std::function<void(platform::SaveOutcome)> onStored);
    void stored(std::int64_t revision);

    platform::GameServices& services_;
    shell::MainState& state_;
    platform::Lifetime life_ = platform::newLifetime();
    std::function<void(Load)> onLoaded_;
    std::string player_; // the account's identifier
    platform::SavedGame savedGame_;
    platform::Value record_;
};

} // namespace quellmoor::services
