#pragma once

#include "stage/stage.h"

#include <functional>
#include <optional>
#include <string>
#include <vector>

namespace quellmoor::stage {

/// Finds things on the stage by name, the way a player would reach them. For tests and tools.
class Finder {
public:
    explicit Finder(const Stage& stage) : stage_(stage) {}

    /// Clips with this name, the uppermost first. "mc5.obj5" is an obj5 somewhere inside an mc5.
    std::vector<Clip> all(const std::string& path) const;
    /// The uppermost that is visible, or else any.
    Clip find(const std::string& path) const;

    /// Somewhere on the screen where a tap reaches the clip or something in it.
    std::optional<Point> tapPlace(const Clip& clip) const;
    /// Visible itself and in everything that holds it, and at least partly on the screen.
    bool seen(const Clip& clip) const;
    /// Why a tap can't reach it.
    std::string obstacle(const std::string& path) const;

private:
    const Stage& stage_;
};

} // namespace quellmoor::stage
