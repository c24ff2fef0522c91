#pragma once

#include "stage/clip.h"

namespace quellmoor::shell {

class Shell;

/// Shows the maker's other games, one after the other, and at last the maker's page.
class MoreGames {
public:
    explicit MoreGames(Shell& shell) : shell_(shell) {}

    void ShowMoreGamesPromotion();
    /// Opens the page that belongs to one of the buttons on the level map, 1 to 3.
    void levelmoregames(int button) const;

private:
    void NavigateToLink();

    Shell& shell_;
    stage::Clip NewMoreGames_;
};

} // namespace quellmoor::shell
