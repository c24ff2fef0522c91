#pragma once

#include "shell/device.h"
#include "shell/level_game.h"
#include "stage/art_store.h"
#include "stage/library.h"

#include <filesystem>
#include <functional>
#include <memory>

namespace quellmoor::shell {

/// A level's art and the function that makes the level.
struct LevelModule {
    std::unique_ptr<stage::Library> art;
    MakeLevel make = nullptr;
};

/// Finds the levels' modules: in the game's own folders, or, for later levels, in the remote folder.
/// What comes from there is only opened once its signature was found good.
class LevelModules {
public:
    LevelModules(Device& device, stage::ArtStore& store, const stage::Library& shellLibrary)
        : device_(device), store_(store), shellLibrary_(shellLibrary) {}

    struct Events {
        std::function<void(LevelModule)> onLoaded;
        std::function<void()> onFailed;
        std::function<void(int)> onProgress; // per cent
    };
    /// Loads until the owner ends; then nothing is heard of it any more.
    void load(int level, const platform::Lifetime& owner, Events events);

private:
    void fetch(const std::string& name, const platform::Lifetime& owner, Events events);
    void open(const std::string& name, const std::filesystem::path& art,
              const std::filesystem::path& code, const Events& events);

    Device& device_;
    stage::ArtStore& store_;
    const stage::Library& shellLibrary_;
};

} // namespace quellmoor::shell
