#pragma once

#include "stage/scope.h"

namespace quellmoor::level {

class Level;

/// Short words to the player near the bottom of the picture, such as what a lock still needs.
class MessageStrip {
public:
    explicit MessageStrip(Level& level);

    /// Shows the level's text "message<number>". A newer message replaces an older one but doesn't
    /// lengthen its time.
    void Mcfun(int number, int milliseconds = 2000);
    void hide();

private:
    Level& level_;
    stage::OwnedClip strip_;
    stage::Scope time_;
};

} // namespace quellmoor::level
