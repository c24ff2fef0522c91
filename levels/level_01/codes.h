#pragma once

#include <array>
#include <vector>

namespace quellmoor::level_01 {

/// The signs on Otto's screen: frames of `Sign`.
enum class Sign { Moon = 1, Lantern, Star, Heron, Moth, Frog };

struct Pair {
    Sign light, creature;
};

/// Which light belongs to which creature. Ada's scroll tells it, Otto's screen asks for it.
inline constexpr std::array pairs{
    Pair{Sign::Moon, Sign::Frog},
    Pair{Sign::Lantern, Sign::Heron},
    Pair{Sign::Star, Sign::Moth},
};

/// One side of the scroll, from top to bottom as it numbers them.
inline std::vector<int> signs(Sign Pair::*side) {
    std::vector<int> frames;
    for (const Pair& pair : pairs) frames.push_back(int(pair.*side));
    return frames;
}

} // namespace quellmoor::level_01
