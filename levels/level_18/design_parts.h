#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_18 {

// Ada's laboratory, table by table.

enum Item { Knob = 1, Powder, Scanner, Diary, Wires, Laptop };

enum Message { AnswerUnknown = 2, OtherKeys = 4, SomethingMissing, StillAsleep, SparkFirst };

using namespace level::literals;

// What has been reached, where several tables ask for it
inline const level::Test cupboardEmpty = "puzzle4"_at >= 2 && "puzzle4a"_at >= 1;
inline const level::Test satchelEmpty = "puzzle7"_at >= 2 && "puzzle7a"_at >= 1;
inline const level::Test currentFlows = "puzzle2"_at >= 5; // from the mill to the leaf lock
inline const level::Test woodScanned = "puzzle8"_at >= 3;
inline const level::Test leavesSeen = "puzzle9"_at >= 2;
inline const level::Test fernOpen = "puzzle5"_at >= 5;
inline const level::Test marblesHome = "puzzle6"_at >= 2;
inline const level::Test diaryRead = "ipuzzle1"_at >= 2;
inline const level::Test heartAwake = "puzzle10"_at >= 4;
/// Both halves of the map can be reached.
inline const level::Test mapFound = "puzzle3"_at >= 4 && marblesHome;

level::Room room();
std::vector<level::View> views();
std::vector<level::Drop> drops();

std::vector<level::Spot> spots();
std::vector<level::HintRule> hints();

} // namespace quellmoor::level_18
