#pragma once

#include <filesystem>

namespace quellmoor {

/// Where the game's own files lie: beside the program once installed, else in the source tree.
struct Places {
    std::filesystem::path assets;
    std::filesystem::path levels;
};
Places findPlaces();

} // namespace quellmoor
