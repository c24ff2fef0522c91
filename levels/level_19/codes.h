#pragma once

#include <array>

/// The answers of the lift house. Locks compare with them, clue pictures are made from them.
namespace quellmoor::level_19 {

/// What the lift sings, from the lowest line (1) up to 6. It stands over the gate and opens the
/// locker. None is a 1, on which the locker's notes begin.
inline constexpr std::array song{3, 5, 6, 4, 2};

/// The signs that light up under the finished picture: star, mountain, sun, flame.
inline constexpr std::array landings{3, 8, 1, 6};

/// The panes of the picture on the wall, place by place, once it is whole.
inline constexpr std::array picture{4, 6, 5, 3, 2, 1};

} // namespace quellmoor::level_19
