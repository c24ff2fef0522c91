/*
 * Holds what this level's sources share: the item and message numbers, one test and the builders
 * of the four tables.
 */
#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_13 {

// The pumping station, table by table.

enum Item { Tape = 1, Screwdriver, Key, RedSwitch, Box, BlueSwitch };

enum Message {
    UnknownAnimals = 1,
    MirrorUnread = 2,
    WrongAnimals = 4,
    SwitchesMissing = 5,
    MirrorDry = 6,
    NoPressure = 7
};

// The close-up zoom8 writes this 4 in its last state.
inline const level::Test pumpRuns = level::At{"puzzle8"} >= 4;

std::vector<level::Room> rooms();
std::vector<level::View> views();
std::vector<level::Spot> spots();
std::vector<level::HintRule> hints();

} // namespace quellmoor::level_13
