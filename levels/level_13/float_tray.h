#pragma once

#include "level_framework/piece_board.h"

namespace quellmoor::level_13 {

/// The tray in the valve chest. A float drifts until something stops it; with each in its own
/// outlet the water finds its way out.
class FloatTray : public level::PieceBoard {
public:
    explicit FloatTray(level::Level& level);
};

} // namespace quellmoor::level_13
