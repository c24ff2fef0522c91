#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_09 {

// The birdwatcher's lodge, table by table.

enum Item {
    Laptop = 1,
    Book,
    RoundKey,
    CloverKey,
    Chip,
    ChipReader,
    BriefCase,
    LoadedReader,
    Diary
};

/// Milliseconds in which the light is seen before the goal is told.
inline constexpr int beaconTime = 1500;

enum Message {
    UnknownCode = 2,
    SomethingMissing = 5,
    BeaconShines,
    ReaderWorks,
    PasswordFirst,
    EggsUncounted
};

/// Without the nests nobody knows what to do with the briefcase's wheels.
inline const level::Test nestsSeen = level::At{"puzzle3"} >= 1;

std::vector<level::Room> rooms();
std::vector<level::View> views();

std::vector<level::Inspect> inspect();
std::vector<level::Drop> drops();
std::vector<level::UsedUp> usedUp();

std::vector<level::HintRule> hints();
std::vector<level::LaterHint> laterHints();

} // namespace quellmoor::level_09
