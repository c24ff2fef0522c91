#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_16 {

// The goldsmith's wagon, table by table.

enum Item { LittleBox = 1, Ring, Key = 4, Magnifier, StoneBox };

enum Message { NeedsKey = 1, ClueMissing, NobodyHome, PinsUnseen, FavouritesUnknown };

std::vector<level::Room> rooms();
std::vector<level::View> views();
std::vector<level::HintRule> hints();

} // namespace quellmoor::level_16
