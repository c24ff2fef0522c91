#pragma once

#include "economy/skip_offer.h"

namespace quellmoor::economy {

/// Sells the solution of a puzzle, and the end of a level.
class PaidSkips {
public:
    PaidSkips(shell::Shell& shell, Coins& coins, EarnCoinsPanel& earnPanel);

    void deductSkipPuzzleCoins(int puzzleId, shell::ResultCallback callback,
                               shell::StillWanted wanted);
    /// Solves a puzzle whose solution was paid for before.
    void reduceSkip(int puzzleId, const shell::ResultCallback& callback);
    void skipThisLevel(shell::ResultCallback callback, shell::StillWanted wanted);
    void hide() const;
    bool isOpen() const { return puzzle_.isOpen() || level_.isOpen(); }
    void drop();

private:
    void deductCoins(int puzzleId);
    void LeveldeductCoins();

    shell::Shell& shell_;
    Coins& coins_;
    SkipOffer puzzle_;
    SkipOffer level_;
};

} // namespace quellmoor::economy
