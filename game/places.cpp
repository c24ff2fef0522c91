/*
 * Derives the folders from the running program's path, taking the source tree's assets if none lie
 * beside it.
 */
#include "game/places.h"

namespace quellmoor {

Places findPlaces() {
    std::error_code error;
    const auto program = std::filesystem::read_symlink("/proc/self/exe", error).parent_path();
    if (std::filesystem::is_directory(program / "assets", error))
        return {program / "assets", program / "levels"};
    return {QUELLMOOR_SOURCE "/assets", program / "levels"};
}

} // namespace quellmoor
