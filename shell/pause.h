#pragma once

#include "stage/clip.h"

namespace quellmoor::shell {

class Shell;

/// Holds the game while the player is away, or watches an advert, until the player goes on.
class Pause {
public:
    explicit Pause(Shell& shell) : shell_(shell) {}

    /// Makes the pop-up, hidden.
    void prepare();

    /// The player goes away. Everything worth keeping is saved before anything else can happen.
    void deActivate();
    /// The player goes on.
    void continueFun();
    bool paused() const { return popupMc_.visible(); }
    /// Paused, or an advert covers the game.
    bool covered() const;

private:
    void pauseLevel();
    void resumeLevel();

    Shell& shell_;
    stage::Clip popupMc_;
};

} // namespace quellmoor::shell
