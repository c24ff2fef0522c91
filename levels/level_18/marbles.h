#pragma once

#include "level_framework/design.h"

namespace quellmoor::level_18 {

/// The game on the wall: four marbles, twelve stones, and passages between four little squares.
level::LargePuzzle marbles();

} // namespace quellmoor::level_18
