#pragma once

#include "level_framework/riddle.h"

namespace quellmoor::level_20 {

/// The plate with twenty-five basins: a drop is led through the one channel that reaches the lily. A
/// step beside it, and all water runs back.
class WaterMaze : public level::Riddle {
public:
    explicit WaterMaze(level::Level& level);

    /// How each basin looks at first: the channel's first one holds the drop.
    static std::vector<int> dryBasins();

private:
    enum Look { Dry = 1, Drop, Wet };

    void dryUp();
    void tap(int basin);
    void flow();
    stage::Clip basin(int number) const { return part("puz27.n", number); }

    int reached_ = 0; // steps along the channel
    int asked_ = 0;   // ... that the player has tapped; a quick one is ahead of the drop
};

} // namespace quellmoor::level_20
