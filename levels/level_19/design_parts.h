#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_19 {

// The lift house over the old shaft, table by table.

enum Item { Spanner = 1, Key, Locker, Box };

enum Message { OrderUnknown = 2, NeedsSpanner = 3, NeedsKey = 5 };

inline const level::Test linksMade = level::At{"puzzle3"} >= 4, pictureWhole = level::At{"puzzle4"} >= 2,
                         boxFound = level::At{"ipuzzle1"} >= 3;

std::vector<level::Room> rooms();
std::vector<level::View> views();
std::vector<level::HintRule> hints();

/// The lift's song, to be heard while something plays: its first note on frame `from`, the others
/// `apart` frames after each other.
std::vector<level::FrameSound> sung(int from, int apart);

} // namespace quellmoor::level_19
