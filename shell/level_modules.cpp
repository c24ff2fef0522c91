/*
 * Gets a level's art and code and hands them over as one LevelModule. Shipped levels are opened
 * straight from the game's folders; later ones are downloaded, go through unpackModule into the
 * cache and are opened from there. Both ways meet in open, which reports either onLoaded or
 * onFailed.
 */
#include "shell/level_modules.h"

#include "platform/debug_log.h"
#include "platform/signed_archive.h"
#include "shell/shipped_levels.h"

#include <dlfcn.h>

namespace quellmoor::shell {

namespace {

// 64 times 2^20, or 67,108,864 bytes.
constexpr std::size_t largestArchive = 64u << 20;
constexpr int longestFetch = 10 * 60'000; // on a slow line; the player can leave at any time

/// The code stays for the whole run: a late timer or a saved callback may still lead into it.
MakeLevel openCode(const std::filesystem::path& file) {
    // RTLD_NOW makes a missing symbol fail here instead of in the middle of play. RTLD_LOCAL keeps
    // the levels' symbols apart, as each exports the same quellmoorLevel.
    void* code = dlopen(file.c_str(), RTLD_NOW | RTLD_LOCAL);
    void* make = code ? dlsym(code, "quellmoorLevel") : nullptr;
    if (!make) platform::debugLine(std::string("cannot open the level: ") + dlerror());
    return reinterpret_cast<MakeLevel>(make);
}

/// Levels draw with the kit, which they look for next to their own folder.
void offerKit(const std::filesystem::path& kit, const std::filesystem::path& folder) {
    namespace fs = std::filesystem;
    std::error_code error;
    // An old link has to go first, since creating one fails if the name is taken; remove deletes
    // the link, not the kit behind it. The target is absolute because a relative one would be
    // resolved from the link's own folder.
    fs::remove(folder / "kit", error);
    fs::create_directory_symlink(fs::absolute(kit, error), folder / "kit", error);
}

} // namespace

void LevelModules::load(int level, const platform::Lifetime& owner, Events events) {
    const std::string name = "QLM_" + std::to_string(level);
    if (level > OfflineFileCount) return fetch(name, owner, std::move(events));
    // Reports before load returns, unlike a download, so the caller must be ready for its events
    // by then.
    open(name, device_.assets / name, device_.levels / (name + ".so"), events);
}

void LevelModules::fetch(const std::string& name, const platform::Lifetime& owner, Events events) {
    const std::string& folder = device_.settings.gameFolder;
    platform::HttpRequest request{.address = folder.empty() ? "" : folder + name,
                                  .maxBytes = largestArchive,
                                  .maxMilliseconds = longestFetch};
    request.onProgress = [onProgress = events.onProgress](std::size_t arrived, std::size_t all) {
        // Without a known total there is nothing to divide by and no progress is told. 3,000 of
        // 4,000 bytes give 75.
        if (all > 0) onProgress(int(arrived * 100 / all));
    };
    // Copies name and events, because the caller's own are gone when the answer arrives.
    device_.http.get(owner, std::move(request), [=, this](const platform::HttpAnswer& answer) {
        const auto cache = device_.storage.folder() / "levels" / name;
        if (!answer.ok) {
            platform::debugLine("cannot fetch " + name + ": " + answer.problem);
            return events.onFailed();
        }
        if (!platform::unpackModule(answer.body, name, device_.settings.trustedKey, cache))
            return events.onFailed();
        offerKit(device_.assets / "kit", cache.parent_path());
        open(name, cache, cache / (name + ".so"), events);
    });
}

void LevelModules::open(const std::string& name, const std::filesystem::path& art,
                        const std::filesystem::path& code, const Events& events) {
    LevelModule module{std::make_unique<stage::Library>(device_.stage, store_, &shellLibrary_), {}};
    // Art comes first: code once opened stays for the whole run, so none is opened for a level
    // that can't be drawn.
    if (!module.art->addModule(art)) {
        platform::debugLine("no art for " + name);
        return events.onFailed();
    }
    module.make = openCode(code);
    if (!module.make) return events.onFailed();
    events.onLoaded(std::move(module));
}

} // namespace quellmoor::shell
