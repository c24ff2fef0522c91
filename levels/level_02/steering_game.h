#pragma once

#include "level_framework/design.h"
#include "stage/scope.h"

#include <vector>

namespace quellmoor::level_02 {

/// A light that flies to the right by itself and is steered up and down through gaps in walls.
/// A touch sends it back to its start. A run ends with the view.
class SteeringGame : public level::Puzzle {
public:
    explicit SteeringGame(level::Level& level);

private:
    void nninit1();
    void start();
    void steer(double distance);
    void checky();
    void win();

    level::Level& level_;
    stage::Scope run_;
    stage::Clip runner_, startButton_, goal_;
    std::vector<stage::Clip> walls_;
    stage::Point home_;
};

} // namespace quellmoor::level_02
