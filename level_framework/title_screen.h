#pragma once

#include "stage/clip.h"

namespace quellmoor::level {

class Level;

/// A level's own title, with Play and, for a game in progress, Continue.
class TitleScreen {
public:
    explicit TitleScreen(Level& level) : level_(level) {}

    void startHandler();

private:
    void btnPlayclickfun();
    void askForRestart();
    void startAnew();
    void leave();

    Level& level_;
    stage::OwnedClip buttons_;
    stage::OwnedClip sharedPopup_;
};

} // namespace quellmoor::level
