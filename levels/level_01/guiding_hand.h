#pragma once

#include "levels/level_01/tutorial_tips.h"
#include "stage/scope.h"

namespace quellmoor::level_01 {

/// Shows a beginner what a tip means: it taps on a thing, or carries an item to where it belongs,
/// over and over. Taps go through it.
class GuidingHand {
public:
    explicit GuidingHand(level::Level& level);

    void show(const Tip& tip);
    void hide();

private:
    void move(const Tip& tip);
    stage::Clip target(const std::string& name) const;
    /// Where an item of the bag lies, or the arrow that brings it into sight.
    stage::Point placeOf(int item) const;

    level::Level& level_;
    stage::OwnedClip hand_;
    stage::OwnedClip carried_; // a picture of the item on its way
    stage::Scope time_;
};

} // namespace quellmoor::level_01
