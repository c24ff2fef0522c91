#pragma once

#include "level_framework/design.h"

namespace quellmoor::level_05 {

// The lock keeper's house, table by table.

enum Item {
    Logbook = 2,
    Eye,
    Spanner,
    Controller,
    Paper,
    Box = 8,
    LimpHand,
    Hand,
    Plug = 12,
    Crank
};

enum Message { TooHeavy = 1, NoClueYet, WouldRunOut, HandFirst };

/// The paper has shown where the boats are at home.
inline const level::Test harboursSeen = level::At{"ipuzzle2"} >= 1;
/// The logbook has shown the five flags.
inline const level::Test flagsSeen = level::At{"ipuzzle1"} >= 1;
/// The mechanical arm has its hand and its eye.
inline const level::Test armAwake = level::At{"puzzle7"} >= 4;
/// The water stays in the canal.
inline const level::Test plugged = level::At{"puzzle10"} >= 1;

std::vector<level::View> views();
std::vector<level::HintRule> hints();

} // namespace quellmoor::level_05
