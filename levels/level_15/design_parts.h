#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_15 {

// The ferry landing, table by table.

enum Item { Remote = 1, Chip, Box, Joystick, MendedJoystick, RedHand, GreenHand };

enum Message { ClueMissing = 2, SomethingMissing = 5 };

std::vector<level::Room> rooms();
std::vector<level::View> views();
std::vector<level::HintRule> hints();

} // namespace quellmoor::level_15
