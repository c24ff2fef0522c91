#pragma once

#include "stage/scope.h"

namespace quellmoor::level {

class Level;

/// Tells the player what the level is about, and at last that it is done.
class ObjectivePanel {
public:
    explicit ObjectivePanel(Level& level);

    /// The button in the strip along the top.
    void levelobjfun();
    /// The first visit of the room, and the first after the goal was met, open the panel.
    void roomEntered();
    void open();
    /// Opens after a pause with its own sound, with input off until then.
    void openSoon(int milliseconds);
    bool isOpen() const { return panel_.onStage(); }

private:
    void close();

    Level& level_;
    stage::OwnedClip panel_;
    stage::Scope time_;
};

} // namespace quellmoor::level
