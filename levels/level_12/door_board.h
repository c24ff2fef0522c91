#pragma once

#include "level_framework/line_board.h"

namespace quellmoor::level_12 {

/// The board beside the door: sixteen porcelain pegs over which the line from the telegram is drawn
/// in one stroke. A row of lamps counts the strokes.
class DoorBoard : public level::LineBoard {
public:
    explicit DoorBoard(level::Level& level);

protected:
    void show() override;
};

} // namespace quellmoor::level_12
