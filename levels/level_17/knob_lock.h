#pragma once

#include "level_framework/riddle.h"

namespace quellmoor::level_17 {

/// The tab's three dials. A tap turns one on; its button sleeps until a dial has gone all the way
/// round.
class KnobLock : public level::Riddle {
public:
    explicit KnobLock(level::Level& level);

private:
    void turn(const stage::Clip& dial);
    void wake();
    void enter();

    bool awake_ = false;
};

} // namespace quellmoor::level_17
