#pragma once

#include <array>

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

} // namespace quellmoor::level_01
