#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_09 {

/// Without the nests nobody knows what to do with the wheels.
inline const level::Test nestsSeen = level::At{"puzzle3"} >= 1;

/// The briefcase: four wheels that turn both ways. Once they have all been right, its padlock can be
/// pressed open.
class CaseLock : public level::Puzzle {
public:
    explicit CaseLock(level::Level& level);

private:
    void turn(const stage::Clip& button, int wheel, int direction);
    void check();
    void open();

    level::Level& level_;
    stage::Scope time_;
};

} // namespace quellmoor::level_09
