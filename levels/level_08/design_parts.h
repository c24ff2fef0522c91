/*
 * Holds what the level's tables share: item and message numbers, named progress tests, and the
 * builders that design() calls.
 */
#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_08 {

// The listening station, table by table.

enum Item { Book = 1, Chip, Screwdriver, Tape, Laptop };

enum Message { LetterFirst = 1, AnswerUnknown, TornWire = 6 };

using namespace level::literals;

// The drawer's tools have a key each, so they can be taken in either order.
inline const level::Test toolsFound = "puzzle3"_at >= 2 && "puzzle3a"_at >= 1;
inline const level::Test panelMended = "puzzle4"_at >= 3;
inline const level::Test bookRead = "ipuzzle1"_at >= 1;
inline const level::Test voiceHeard = "puzzle5"_at >= 2;
inline const level::Test chartSeen = "puzzle7"_at >= 1;
// This and laptopTaken read the same key, so it stays true once the laptop is gone.
inline const level::Test cabinetOpen = "puzzle8"_at >= 3;
inline const level::Test laptopTaken = "puzzle8"_at >= 4;

std::vector<level::Room> rooms();
std::vector<level::View> views();

std::vector<level::Spot> spots();
std::vector<level::HintRule> hints();

} // namespace quellmoor::level_08
