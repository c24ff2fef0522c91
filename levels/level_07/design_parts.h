/*
 * Names the items, messages and shared tests of the glass house, so that its files read the same
 * flag values for the same step.
 */
#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_07 {

// The glass house, table by table.

enum Item { AccessCard = 1, Tab, Chip, Wire };

// 3 and 4 are left out, so a name added after UnknownBlossoms without a number would become 3.
enum Message { NoHandle = 1, UnknownBlossoms = 2, CardMissing = 5, HeadTurns = 6 };

/// Each door is opened by the plant on its sign.
inline const level::Test pitcherPulled = level::At{"puzzle1"} >= 3;
inline const level::Test trapPressed = level::At{"puzzle3"} >= 3;
inline const level::Test butterwortPaid = level::At{"puzzle5"} >= 4;

// Card and tab have a flag each, so one can be found while the other is still missing.
inline const level::Test cardFound = level::At{"puzzle10"} >= 1;
inline const level::Test tabFound = level::At{"puzzle2a"} >= 1;
inline const level::Test photoSeen = level::At{"ipuzzle1"} >= 2;
inline const level::Test caseOpen = level::At{"puzzle11"} >= 1;
inline const level::Test chipFound = level::At{"puzzle4"} >= 3;
inline const level::Test wireFound = level::At{"puzzle12"} >= 1;

inline const level::Test seedAwake = level::At{"puzzle9"} >= 2;

std::vector<level::Room> rooms();
std::vector<level::View> views();
std::vector<level::Spot> spots();
std::vector<level::HintRule> hints();

} // namespace quellmoor::level_07
