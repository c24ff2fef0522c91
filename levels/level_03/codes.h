#pragma once

#include "level_framework/line_drawing.h"

#include <array>
#include <vector>

namespace quellmoor::level_03 {

// The answers of the barn. The locks check them, and the pictures that give them away are drawn
// from them.

/// Over nine tussocks, numbered row by row: the only way on which the bog holds.
inline const std::vector<int> safeWay{7, 4, 1, 5, 6, 9};
/// The steps that are short enough. Four slanting ones are drawn on no map.
inline const level::Wires steps{{1, 2}, {2, 3}, {3, 6}, {6, 9}, {8, 9}, {7, 8}, {4, 7},
                                {1, 4}, {2, 5}, {4, 5}, {5, 6}, {5, 8}, {1, 5}, {0, 0},
                                {3, 5}, {0, 0}, {0, 0}, {5, 7}, {5, 9}, {0, 0}};

/// Pictures on the three rings of the birch box, place by place.
inline constexpr std::array ringPictures{4, 7, 5, 1, 3, 6, 2};

/// Animals on the tin, as they hang above the gate.
inline constexpr std::array animals{3, 4, 1, 2};

} // namespace quellmoor::level_03
