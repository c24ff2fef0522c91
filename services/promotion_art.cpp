/*
 * Keeps one downloaded archive on the device and opens it as a library of clips. A fetched archive
 * is written to the cache and then goes through the same open() as a kept one, so both pass the
 * same checks.
 */
#include "services/promotion_art.h"

#include "platform/signed_archive.h"
#include "shell/remote_file.h"

namespace quellmoor::services {

namespace {
constexpr const char* module = "NewlyReleased-Land1";
constexpr platform::ArchiveLimits limits{.bytes = 16u << 20, .entries = 200};
} // namespace

PromotionArt::PromotionArt(shell::Shell& shell)
    : shell_(shell), cache_(shell.device.storage.folder() / "promotion"),
      library_(shell.device.stage, shell.art) {}

void PromotionArt::discard() { cache_.remove(module); }

void PromotionArt::load_Promotion(std::function<void()> onReady) {
    onReady_ = std::move(onReady);
    if (open()) onReady_();
    else fetch();
}

void PromotionArt::fetch() {
    const auto& folder = shell_.device.settings.promotionFolder;
    platform::HttpRequest request{.address = shell::freshAddress(shell_, folder, module, "?g")};
    shell_.device.http.get(life_, std::move(request), [this](const platform::HttpAnswer& answer) {
        // The order matters: open() reads back what has just been written. If a step fails,
        // onReady_ isn't called.
        if (answer.ok && cache_.writeBytes(module, answer.body) && open()) onReady_();
    });
}

bool PromotionArt::open() {
    const auto archive = cache_.readBytes(module);
    if (!archive) return false;
    const auto folder = cache_.folder() / "art";
    library_.clear();
    const auto& trustedKey = shell_.device.settings.trustedKey;
    // The files join the library only after unpacking has succeeded. Creating the clip then shows
    // that the module really holds the class.
    if (platform::unpackModule(*archive, module, trustedKey, folder, limits) &&
        library_.addModule(folder) && newRelease())
        return true;
    // An archive that failed once would fail at each start; without it the next load fetches.
    discard();
    return false;
}

} // namespace quellmoor::services
