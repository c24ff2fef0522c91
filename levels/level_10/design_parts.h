/*
 * Holds what the tables of the level share: the items, one message, and named tests on the
 * progress counters. Views, hints and goal all ask these tests, so a threshold changed here moves
 * them together.
 */
#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_10 {

enum Item { FireChip = 1, Tab, StorageBox, FrostChip };
enum Message { UnknownPicture = 2 };

// How far the player has come
inline const level::Test stoveBurns = level::At{"puzzle1"} >= 2;
inline const level::Test flapOpen = level::At{"puzzle2"} >= 1;
inline const level::Test wheelTurned = level::At{"puzzle3"} >= 1;
inline const level::Test tabFound = level::At{"puzzle4"} >= 2;
inline const level::Test pictureSeen = level::At{"puzzle5"} >= 1;
inline const level::Test boxFound = level::At{"puzzle6"} >= 3;
/// The tab has looked under the frost of the gate.
inline const level::Test lockFound = level::At{"ipuzzle1"} >= 2;
inline const level::Test boxSolved = level::At{"ipuzzle2"} >= 2;
// Between boxSolved at 2 and this at 3, the box lies open with the frost chip still inside.
inline const level::Test boxEmpty = level::At{"ipuzzle2"} >= 3;
inline const level::Test gateOpen = level::At{"puzzle7"} >= 2;

std::vector<level::Room> rooms();
std::vector<level::View> views();
std::vector<level::Spot> spots();
std::vector<level::HintRule> hints();

} // namespace quellmoor::level_10
