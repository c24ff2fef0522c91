#pragma once

#include "level_framework/design.h"

/// The signal tower: its keeper is gone, and the tablet that lights the beacon is locked away.
/// This is what its design is put together from.
namespace quellmoor::level_02 {

enum Item {
    penStand = 1,
    robot,
    box,
    bag,
    tablet,
    key,
    robotArm,
    book,
    accessCard,
};

/// Messages of the strip at the top.
enum Message { clueMissing = 2, wrongCode = 4, latchesTooDeep, keypadFirst };

level::Room room();
std::vector<level::View> closeUps();
std::vector<level::View> windows();

std::vector<level::Spot> spots();
std::vector<level::HintRule> hints();
std::vector<level::LaterHint> laterHints();

} // namespace quellmoor::level_02
