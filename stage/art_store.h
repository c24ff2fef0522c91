#pragma once

#include "stage/clip_art.h"

#include <filesystem>
#include <map>
#include <memory>
#include <string>

namespace quellmoor::stage {

/// Reads art files when they are first asked for and keeps them until their module is dropped.
class ArtStore {
public:
    /// The art in a file, with colours exchanged ("#old=#new ..."). Null, with a debug line naming
    /// the file, when it is missing or broken.
    std::shared_ptr<const ClipArt> load(const std::filesystem::path& file,
                                        const std::string& colours = "");

    std::shared_ptr<const Texts> texts(const std::filesystem::path& folder);

    /// Forgets all that came from a folder; what is still on the stage stays whole.
    void drop(const std::filesystem::path& folder);

private:
    std::map<std::pair<std::string, std::string>, std::shared_ptr<const ClipArt>> art_;
    std::map<std::string, std::shared_ptr<const Texts>> texts_;
    int depth_ = 0; // of drawings placed in drawings
};

} // namespace quellmoor::stage
