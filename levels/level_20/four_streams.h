#pragma once

#include "level_framework/riddle.h"

#include <vector>

namespace quellmoor::level_20 {

/// The disc in the lotus: four streams of three pearls each run to it. Pearls move along their stream
/// into a gap; only the disc carries them from one stream to another.
class FourStreams : public level::Riddle {
public:
    explicit FourStreams(level::Level& level);

private:
    void move(int cell);
    void exchange();
    void turn(int direction);
    void check();
    int faced() const;
    void setPearl(int cell, int pearl);
    stage::Clip cell(int number) const { return part("i", number); }

    std::vector<int> pearls_; // of cell 1, 2, ...; row by row from the outside to the disc
    int held_;
    double angle_ = 0;
};

} // namespace quellmoor::level_20
