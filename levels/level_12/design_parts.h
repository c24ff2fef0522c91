/*
 * Numbers the level's items and messages and declares the hint rules that its design takes.
 */
#pragma once

#include "level_framework/design.h"

namespace quellmoor::level_12 {

enum Item { Book = 1, Charger, Remote, FlatBattery, Battery, LoadedRemote };
enum Message { UnknownPrices = 1, UnknownLine, BatteryIsFlat = 6 };

std::vector<level::HintRule> hints();

} // namespace quellmoor::level_12
