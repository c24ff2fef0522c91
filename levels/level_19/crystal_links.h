#pragma once

#include "level_framework/riddle.h"

namespace quellmoor::level_19 {

/// Six crystals that belong together in pairs, a1 with a2 and so on. Tapping both of a pair
/// joins them by a line, and so does pulling from one to the other.
class CrystalLinks : public level::Riddle {
public:
    explicit CrystalLinks(level::Level& level);

private:
    void tap(const stage::Clip& end);
    void pullTo(const stage::Clip& end);
    void join(const stage::Clip& end);
    void drop();
    stage::Clip lineOf(const stage::Clip& end) const;

    stage::Clip chosen_;
    stage::Clip pressed_; // where the finger went down
    int joined_ = 0;
};

} // namespace quellmoor::level_19
