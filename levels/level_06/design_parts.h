/*
 * Gives the level's files one set of item and message numbers and of shared tests, so that views,
 * hints and milestones agree on when a step is done.
 */
#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_06 {

// The tram depot, table by table.

enum Item {
    CopperWire = 3,
    MendedCarrier = 4,
    Key = 5,
    ChargingPortal = 6,
    GlassPiece = 7,
    BrokenCarrier = 8
};

enum Message {
    PlanMissing = 2,
    SomethingMissing = 5,
    TracksClear = 6,
    TracksBlocked = 7,
    TooDark = 8
};

inline const level::Test powerOn = level::At{"puzzle4"} >= 4;
inline const level::Test planSeen = level::At{"puzzle7"} >= 2;
// The solved board writes 3; the 4 follows when the state after it is shown.
inline const level::Test yardReady = level::At{"puzzle8"} >= 4;

std::vector<level::Room> rooms();
std::vector<level::View> views();
std::vector<level::Spot> spots();
std::vector<level::HintRule> hints();

} // namespace quellmoor::level_06
