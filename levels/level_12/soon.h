#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_12 {

/// Something that a view does by itself a moment after it has reached a state. The player waits for
/// it; if the view is left all the same, it does not happen.
class Soon : public level::Puzzle {
public:
    Soon(level::Level& level, double milliseconds, void (*happen)(level::Level&))
        : time_(level.stage()) {
        level.enablefalse();
        time_.after(milliseconds, [&level, happen] { happen(level); });
    }

private:
    stage::Scope time_;
};

inline level::Run soon(double milliseconds, void (*happen)(level::Level&)) {
    return {[=](level::Level& level) {
        return std::make_unique<Soon>(level, milliseconds, happen);
    }};
}

} // namespace quellmoor::level_12
