#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_03 {

// The peat cutters' barn, table by table.

enum Item {
    Notepad = 1,
    Screwdriver,
    Tape,
    Book,
    Handle,
    BirchBox,
    Leg,
    Tin,
    Spanner,
    Wheel,
    Hip
};

enum Message {
    NoAir = 1,
    LooseNut = 3,
    Torn = 6,
    LooseScrews,
    PagesUnread,
    LookCloser,
    BookUnread,
    PlateFirst
};

/// Tilda has her leg, her hip and her wheel.
inline const level::Test tildaWhole =
    level::At{"puzzle10"} >= 1 && level::At{"puzzle11"} >= 1 && level::At{"puzzle12"} >= 2;

level::Room barn();
std::vector<level::View> views();

std::vector<level::Inspect> inspect();
std::vector<level::Drop> drops();
std::vector<level::UsedUp> usedUp();

std::vector<level::HintRule> hints();
std::vector<level::LaterHint> laterHints();

} // namespace quellmoor::level_03
