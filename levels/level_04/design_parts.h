#pragma once

#include "level_framework/design.h"

namespace quellmoor::level_04 {

// The map maker's attic, table by table.

enum Item {
    Wire = 1,
    BrokenMeter,
    Tablet,
    Notebook,
    MeterButton,
    Quill,
    Meter,
    CappedPen,
    Pen,
    MachineButton
};

enum Message { NoClueYet = 2 };

/// The tablet has shown where the landmarks belong.
inline const level::Test landmarksSeen = level::At{"ipuzzle2"} >= 2;
/// The meter is in its place, and the station tells the winds.
inline const level::Test windsSeen = level::At{"puzzle5"} >= 1;

std::vector<level::View> views();
std::vector<level::HintRule> hints();
std::vector<level::LaterHint> laterHints();

} // namespace quellmoor::level_04
