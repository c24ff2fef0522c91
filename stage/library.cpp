/*
 * Resolves asset names to files and texts by asking the module folders in the order they were
 * added, then the shared library. The first match wins, so a level's own asset hides the shell's
 * of the same name. Only folder paths are kept here; loading is left to the store.
 */
#include "stage/library.h"

#include "platform/debug_log.h"

namespace quellmoor::stage {

Library::Library(Stage& stage, ArtStore& store, const Library* shared)
    : stage_(stage), store_(store), shared_(shared) {}

bool Library::addModule(const std::filesystem::path& folder) {
    std::error_code error;
    // With an error code, a folder that can't be examined counts as absent instead of throwing.
    if (!std::filesystem::is_directory(folder, error)) return false;
    folders_.push_back(folder);
    return true;
}

void Library::clear() {
    // The store must be told first, while the list of folders still exists.
    for (const auto& folder : folders_) store_.drop(folder);
    folders_.clear();
}

std::filesystem::path Library::findFile(const std::filesystem::path& name) const {
    std::error_code error;
    for (const auto& folder : folders_)
        if (std::filesystem::is_regular_file(folder / name, error)) return folder / name;
    return shared_ ? shared_->findFile(name) : std::filesystem::path();
}

OwnedClip Library::create(const std::string& className) const {
    const auto file = findFile(className + ".svg");
    if (file.empty()) {
        platform::debugLine("no asset class \"" + className + "\"");
        return {};
    }
    return stage_.create(store_.load(file));
}

std::string Library::text(std::string_view key, std::string_view language) const {
    for (const auto& folder : folders_)
        if (const auto texts = store_.texts(folder); texts->has(key)) return texts->get(key, language);
    // The last library in the chain reports a missing text and returns the key itself, so the
    // caller has something to show.
    if (shared_) return shared_->text(key, language);
    platform::debugLine("no text: " + std::string(key));
    return std::string(key);
}

std::filesystem::path Library::sound(const std::string& name) const {
    auto file = findFile(std::filesystem::path("sounds") / (name + ".ogg"));
    if (file.empty()) platform::debugLine("no sound \"" + name + "\"");
    return file;
}

} // namespace quellmoor::stage
