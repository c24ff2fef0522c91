#pragma once

#include "stage/scope.h"

namespace quellmoor::level {

class Level;

/// Draws hints: soft lights over the thing itself, and a hand that leads from the bag to a target.
/// They never take input, so a tap on a lit thing reaches the thing.
class HintGlows {
public:
    explicit HintGlows(Level& level);

    void build();
    void clear();
    /// Only out of sight: an item that the player has to scroll to stays sought.
    void hide();

    void spot(int number);
    void pointAt(const stage::Clip& clip);
    void back();
    /// An item of the bag, with the way to its target when the present view has one. Out of sight,
    /// the arrow that leads to it is lit instead.
    void item(int item);

    void bagScrolled();
    bool handMoving() const { return handMoving_; }

private:
    /// The place in a large thing that the drawing marks, or else its middle.
    stage::Point aimAt(const stage::Clip& thing, const std::string& mark = "aim") const;
    void light(stage::OwnedClip& glow, stage::Point at);

    Level& level_;
    stage::OwnedClip glow_;
    stage::OwnedClip itemGlow_;
    stage::OwnedClip hand_;
    stage::Scope time_;
    int sought_ = 0; // an item that the player still has to scroll to
    bool handMoving_ = false;
};

} // namespace quellmoor::level
