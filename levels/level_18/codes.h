#pragma once

#include <array>
#include <utility>

namespace quellmoor::level_18 {

// Every answer of the hollow oak. The locks check them, and the pictures that give them away are
// filled from them.

/// Leaves of the leaf lock, in the order in which they are pressed. All differ.
inline constexpr std::array leafOrder{6, 1, 4, 8};

/// Keys of the fern cabinet that Ada's fingers touched.
inline constexpr std::array touchedKeys{2, 4, 6, 9};

/// How the fern wants to be: 1 for a leaflet that is rolled up, 2 for an open one. The left side
/// from below comes first, then the right one.
inline constexpr std::array openFern{2, 1, 2, 2, 1, 2, 1, 1, 2, 2, 1, 1, 2, 1};

/// The two contacts that each wire joins.
inline constexpr std::array<std::pair<int, int>, 4> wires{{{1, 9}, {6, 8}, {2, 7}, {3, 4}}};

/// The way over the panes before the heart of the oak, which lie in rows of eight.
inline constexpr std::array way{33, 34, 26, 18, 19, 27, 28, 20, 12, 4,
                                5,  6,  14, 15, 23, 22, 30, 38, 37};
inline constexpr int panes = 40, panesInRow = 8;

} // namespace quellmoor::level_18
