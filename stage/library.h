#pragma once

#include "stage/art_store.h"
#include "stage/stage.h"

#include <filesystem>
#include <string>
#include <vector>

namespace quellmoor::stage {

/// The asset classes, texts and sounds that some part of the game may use, by name. A level's library
/// stands on the shell's: what the level doesn't define itself, it finds there.
class Library {
public:
    Library(Stage& stage, ArtStore& store, const Library* shared = nullptr);

    /// Adds a module's folder. False when there is no such folder.
    bool addModule(const std::filesystem::path& folder);
    /// Forgets the modules and their art; what is on the stage stays whole.
    void clear();

    /// A new instance of an asset class; an empty clip and a debug line when nobody defines it.
    OwnedClip create(const std::string& className) const;
    bool has(const std::string& className) const { return !findFile(className + ".svg").empty(); }

    std::string text(std::string_view key) const { return text(key, stage_.language()); }
    std::string text(std::string_view key, std::string_view language) const;

    /// A sound's file; empty when there is none.
    std::filesystem::path sound(const std::string& name) const;

    Stage& stage() const { return stage_; }

private:
    std::filesystem::path findFile(const std::filesystem::path& name) const;

    Stage& stage_;
    ArtStore& store_;
    const Library* shared_;
    std::vector<std::filesystem::path> folders_;
};

} // namespace quellmoor::stage
