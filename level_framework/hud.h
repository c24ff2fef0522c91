#pragma once

#include "stage/scope.h"

#include <string>
#include <vector>

namespace quellmoor::level {

class Level;

/// The strip along the top: coins, time, progress, and the buttons for hints, settings and goal.
class Hud {
public:
    explicit Hud(Level& level);

    void build();
    void startTimer();
    void stopTimer() { timer_.end(); }

    void updateCoins();
    /// Counts the milestones reached and shows them as a percentage.
    void refreshProgress();
    /// The name of the item under the finger; empty for none.
    void showItemName(const std::string& name, int clearedAfter = 0);

    stage::Clip panel() const { return panel_; }
    std::string minutes() const;
    std::string seconds() const;

private:
    void timerfun();
    void showTime();

    Level& level_;
    stage::OwnedClip panel_;
    stage::Scope timer_;
    stage::Scope nameTime_;
    std::vector<bool> reached_; // milestones stay reached while the game is played
    int played_ = 0; // seconds; the end still shows them when the saved game is already empty
};

} // namespace quellmoor::level
