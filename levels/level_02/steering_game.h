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
    void crash(const stage::Clip& wall);
    void win();

    level::Level& level_;
    stage::Scope run_, flare_;
    stage::Clip runner_, startButton_, goal_, crash_;
    std::vector<stage::Clip> walls_;
    stage::Point home_;
};

} // namespace quellmoor::level_02
