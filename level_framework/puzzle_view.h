#pragma once

#include "level_framework/design.h"
#include "stage/scope.h"

namespace quellmoor::level {

class Level;

/// The level's one large puzzle in a view of its own, with a side panel that offers help, a new
/// start and, for coins, the solution. Paid skips of smaller puzzles go through here too.
class PuzzleView {
public:
    explicit PuzzleView(Level& level);

    void bind();
    void updateCoins();
    /// The puzzle's code calls it when the solution is right.
    void solved();
    stage::Clip clip() const { return puz41_; }
    /// Builds the puzzle anew when pressed, unless the puzzle gives it something else to do.
    stage::Clip resetButton() const { return panel_["resetbtn"]; }

    /// Offers to skip a puzzle for coins; free when it was paid for in an earlier game.
    void add_skip1fun(int puzzleId);
    /// Brings the skip button of a close-up's puzzle to life, if this state has one.
    void offerSkip(const std::string& view, const std::string& state);

private:
    void zoom41Handler();
    void build();
    void skipCount1(); // the side panel, with the price of the solution
    void celebrate();
    void hk123(); // on to what follows the solved puzzle
    void leave();
    void skip(int puzzleId);
    const PaidSkip* smallPuzzle(int puzzleId) const;
    bool stillOpen(int puzzleId) const;

    Level& level_;
    stage::Clip puz41_;
    stage::OwnedClip panel_;
    stage::Scope time_;
};

} // namespace quellmoor::level
