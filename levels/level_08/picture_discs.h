#pragma once

#include "level_framework/riddle.h"

#include <array>

namespace quellmoor::level_08 {

/// The picture on the cabinet's door, with three discs cut out of it and turned. A tap chooses a disc,
/// and the buttons in the corners turn it until it fits in again.
class PictureDiscs : public level::Riddle {
public:
    explicit PictureDiscs(level::Level& level);

private:
    void choose(int disc);
    void turn(int direction);

    int chosen_ = 0;
    std::array<int, 3> steps_; // clockwise from upright; may go round more than once
};

} // namespace quellmoor::level_08
