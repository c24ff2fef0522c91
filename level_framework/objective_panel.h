#pragma once

#include "stage/clip.h"

namespace quellmoor::level {

class Level;

/// Tells the player what the level is about, and at last that it is done.
class ObjectivePanel {
public:
    explicit ObjectivePanel(Level& level);

    /// The button in the strip along the top.
    void levelobjfun();
    /// The first visit of the room opens the panel.
    void roomEntered();
    /// Once the goal is met the panel tells it, and again until the player has closed it.
    void goalReached();
    void open();
    bool isOpen() const { return panel_.onStage(); }

private:
    void close();

    Level& level_;
    stage::OwnedClip panel_;
};

} // namespace quellmoor::level
