#pragma once

#include <vector>

namespace quellmoor::level_20 {

// The answers of the spring house. The locks check them, and the pictures that give them away are
// filled from them.

/// The channel from the drop to the lily, basin by basin. The plate is drawn with it.
inline const std::vector<int> channel{1, 2, 3, 8, 13, 12, 19, 24, 25};

/// The signs on the two chips, three on each: fish, lily, moon; leaf, star, drop.
inline const std::vector<int> chipSigns{2, 3, 1, 5, 4, 6};

/// Days to the left, nights to the right, and the spring between them.
inline const std::vector<int> daybreak{2, 2, 2, 2, 3, 3, 1, 1, 1, 1};

/// The song: how high each note stands, and the water in its pipe. None is as low as all are in the
/// beginning.
inline const std::vector<int> song{3, 5, 8, 6, 7, 4, 2, 5};

} // namespace quellmoor::level_20
