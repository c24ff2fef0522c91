#pragma once

#include "level_framework/design.h"

namespace quellmoor::level_20 {

// The spring house, table by table.

enum Item {
    Chip = 1,
    Battery,
    SleepingBox = 6,
    SecretBox,
    PinkChip,
    GreenChip,
    Button,
    CubeBox,
    SongCard
};

std::vector<level::Room> rooms();
std::vector<level::View> views();
std::vector<level::Drop> drops();
std::vector<level::HintRule> hints();

/// All four are out of their chest.
inline const level::Test batteriesTaken = level::At{"puzzle1"} >= 2 && level::At{"puzzle1a"} >= 1 &&
                                          level::At{"puzzle1b"} >= 1 && level::At{"puzzle1c"} >= 1;

} // namespace quellmoor::level_20
