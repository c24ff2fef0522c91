#pragma once

#include "stage/scope.h"

namespace quellmoor::level {

class Level;

/// Short words to the player, such as what a lock still needs. They hang over the clock at the top,
/// where no level has anything to press.
class MessageStrip {
public:
    explicit MessageStrip(Level& level);

    /// Shows the level's text "message<number>". A newer message replaces an older one but doesn't
    /// lengthen its time.
    void Mcfun(int number, int milliseconds = 2000);
    void hide();
    /// Milliseconds until the player has had time to read what hangs there.
    double timeLeft() const;

private:
    Level& level_;
    stage::OwnedClip strip_;
    stage::Scope time_;
    double readAt_ = 0; // on the level's clock
};

} // namespace quellmoor::level
