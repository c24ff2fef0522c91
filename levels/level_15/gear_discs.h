#pragma once

#include "level_framework/riddle.h"

#include <array>

namespace quellmoor::level_15 {

/// The hatch of the buoy: four discs, and buttons that turn two of them at a time. It opens when
/// every disc has a notch under its bolt.
class GearDiscs : public level::Riddle {
public:
    explicit GearDiscs(level::Level& level);

private:
    void press(int button);
    void arrived(int disc);
    bool notchUnderBolt(int disc) const;

    std::array<int, 4> turns_{}; // degrees
};

} // namespace quellmoor::level_15
