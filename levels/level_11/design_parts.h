#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_11 {

// The theatre in the reeds, table by table.

enum Item { Box = 1, Chip, RedHand, Book, BlueHand };

enum Message { UnknownMasks = 2, UnknownDances, KeysAsleep };

using namespace level::literals;

// What has been reached, where several tables ask for it
inline const level::Test playbillSeen = "puzzle1"_at >= 1;
inline const level::Test boxFound = "puzzle2"_at >= 3;
inline const level::Test chipFound = "ipuzzle1"_at >= 2;
inline const level::Test redSignsSeen = "ipuzzle2"_at >= 4;
inline const level::Test blueSignsSeen = "ipuzzle4"_at >= 1;
inline const level::Test bookRead = "ipuzzle3"_at >= 1;
inline const level::Test handsFound = "puzzle3"_at >= 1 && "puzzle5"_at >= 3;
inline const level::Test deskSolved = "puzzle6"_at >= 3;

level::Room room();
std::vector<level::View> views();

std::vector<level::HintRule> hints();
std::vector<level::LaterHint> laterHints();

} // namespace quellmoor::level_11
