#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_17 {

// The museum of the moor, table by table.

enum Item {
    Remote = 1,
    Battery,
    LoadedRemote,
    Box,
    DropKey,
    Statue,
    BoxCap = 8,
    Tab,
    StarKey,
    Camera,
    Chip
};

enum Message { UnknownCode = 2, WrongCode = 4, SomethingMissing = 5 };

/// What the locks need to have been seen: the lantern's picture, the film on the tab, the box's lid.
inline const level::Test pictureSeen = level::At{"puzzle3"} >= 3;
inline const level::Test filmSeen = level::At{"ipuzzle3"} >= 2;
inline const level::Test lidSeen = level::At{"ipuzzle6"} >= 1;

inline const level::Test springFound = level::At{"ipuzzle5"} >= 2;

std::vector<level::Room> rooms();
std::vector<level::View> views();

std::vector<level::HintRule> hints();
std::vector<level::LaterHint> laterHints();

} // namespace quellmoor::level_17
