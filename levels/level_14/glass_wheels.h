#pragma once

#include "level_framework/face_board.h"

namespace quellmoor::level_14 {

/// Five wheels of coloured glasses behind the great camera's picture. They overlap, so that a turn
/// of one changes its neighbours, too.
class GlassWheels : public level::FaceBoard {
public:
    explicit GlassWheels(level::Level& level);
};

} // namespace quellmoor::level_14
