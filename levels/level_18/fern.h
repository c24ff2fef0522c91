#pragma once

#include "level_framework/riddle.h"

namespace quellmoor::level_18 {

/// Fourteen leaflets that roll up and open at a touch, until the fern looks like its dried sister.
class Fern : public level::Riddle {
public:
    explicit Fern(level::Level& level);

private:
    void touch(const stage::Clip& leaflet);
};

} // namespace quellmoor::level_18
