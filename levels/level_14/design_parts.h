#pragma once

#include "level_framework/design.h"

namespace quellmoor::level_14 {

// The photographer's houseboat, table by table.

enum Item { Remote = 1, Camera, Battery, Chip };

enum Message { OnlyGuessing = 1 };

/// The slide and the camera's picture together tell the signs of the film cupboard.
inline const level::Test kitesKnown = level::At{"puzzle3"} >= 3 && level::At{"ipuzzle1"} >= 2;

std::vector<level::Room> rooms();
std::vector<level::View> views();
std::vector<level::Spot> spots();
std::vector<level::HintRule> hints();

} // namespace quellmoor::level_14
