/*
 * Sells a puzzle's solution for 15 coins and a level's end for 30, through one offer each. An
 * offer is given the steps to run when it is bought, and these set the state before the coins
 * change, since that change saves. Coins for a puzzle also count as spent in the level; those for
 * a skipped level do not.
 */
#include "economy/paid_skips.h"

#include "economy/prices.h"
#include "shell/hint_key.h"

namespace quellmoor::economy {

namespace {

constexpr SkipOffer::Design puzzleSkip{"Smc1", "mcSkipPuzzleContainer_mc", "mcSkipPuzzle",
                                       REQUIRED_SKIP_PUZZLE_COINS};
constexpr SkipOffer::Design levelSkip{"Lskip", "levelskip_mc", "mcSkiplevel",
                                      REQUIRED_SKIP_LEVEL_COINS};

} // namespace

PaidSkips::PaidSkips(shell::Shell& shell, Coins& coins, EarnCoinsPanel& earnPanel)
    : shell_(shell), coins_(coins), puzzle_(shell, coins, earnPanel, puzzleSkip),
      level_(shell, coins, earnPanel, levelSkip) {}

void PaidSkips::deductSkipPuzzleCoins(int puzzleId, shell::ResultCallback callback,
                                      shell::StillWanted wanted) {
    // No refuse step is given here, so this callback is only ever told true.
    puzzle_.offer({.wanted = std::move(wanted), .buy = [this, puzzleId, callback] {
                       deductCoins(puzzleId);
                       callback(true);
                   }});
}

void PaidSkips::deductCoins(int puzzleId) {
    shell_.state.SSKarrShownHint.add(shell::HintKey(shell_.level.number(), puzzleId));
    coins_.CalculateCoinsSpent(REQUIRED_SKIP_PUZZLE_COINS);
    coins_.change(-REQUIRED_SKIP_PUZZLE_COINS);
}

// Nothing is charged, so no coin change saves the key and it has to be stored here.
void PaidSkips::reduceSkip(int puzzleId, const shell::ResultCallback& callback) {
    shell_.state.SSKarrShownHint.add(shell::HintKey(shell_.level.number(), puzzleId));
    shell_.state.MainStorage();
    callback(true);
}

void PaidSkips::skipThisLevel(shell::ResultCallback callback, shell::StillWanted wanted) {
    level_.offer({.wanted = std::move(wanted),
                  .buy =
                      [this, callback] {
                          // Lives until the buy step returns, so that it spans the callback as
                          // well as the payment.
                          const shell::OneWrite whole(shell_.state); // with the completion
                          LeveldeductCoins();
                          callback(true);
                      },
                  .refuse =
                      [this, callback] {
                          callback(false);
                          if (shell_.level) shell_.level->recall_Supfun();
                      }});
}

void PaidSkips::LeveldeductCoins() {
    shell_.state.levelComplete = true;
    shell_.state.lskipvar = true;
    coins_.change(-REQUIRED_SKIP_LEVEL_COINS);
}

void PaidSkips::hide() const {
    puzzle_.hide();
    level_.hide();
}

void PaidSkips::drop() {
    puzzle_.drop();
    level_.drop();
}

} // namespace quellmoor::economy
