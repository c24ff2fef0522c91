/*
 * Declares the level's item numbers and the functions that supply its tables of rooms, views, item
 * rules and hints, from which `design()` assembles the level.
 */
#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_01 {

// The weather station, table by table.

enum Item { AccessCard = 1, BriefCase, Box, Cable, Fuse, Screwdriver, RobotHand, Scroll };

std::vector<level::Room> rooms();
std::vector<level::View> views();

std::vector<level::Inspect> inspect();
std::vector<level::Drop> drops();
std::vector<level::UsedUp> usedUp();
void afterTake(level::Level& level);

std::vector<level::HintRule> hints();
std::vector<level::LaterHint> laterHints();

} // namespace quellmoor::level_01
