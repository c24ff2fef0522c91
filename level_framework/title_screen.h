#pragma once

#include "stage/clip.h"

#include <vector>

namespace quellmoor::level {

class Level;

/// A level's own title, with Play and, for a game in progress, Continue.
class TitleScreen {
public:
    explicit TitleScreen(Level& level) : level_(level) {}

    void startHandler();

private:
    void readAhead();
    void btnPlayclickfun();
    void askForRestart();
    void startAnew();
    void leave();

    Level& level_;
    stage::OwnedClip buttons_;
    stage::OwnedClip sharedPopup_;
    std::vector<stage::OwnedClip> ahead_; // what play will show first
};

} // namespace quellmoor::level
