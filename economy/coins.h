#pragma once

#include "shell/shell.h"

#include <string>

namespace quellmoor::economy {

/// The player's coins: every change is saved and shown in the same step.
class Coins {
public:
    explicit Coins(shell::Shell& shell) : shell_(shell) {}

    int count() const { return shell_.state.totalCoins(); }
    std::string text() const { return std::to_string(count()); }
    bool reach(int price) const { return count() >= price; }

    /// Adds coins, or takes them. What else belongs to the change is set in the main state before,
    /// so that one write holds all of it.
    void change(int amount);
    /// Brings the displays up to date and saves.
    void updateCoins();

    /// The end of a pop-up that has just paid: the coins fly to the count, and it leaves.
    void flyFrom(const stage::Clip& popup) const;

    /// Notes what the player spends in the loaded level.
    void CalculateCoinsSpent(int amount);
    /// What was spent in a level during this run; the count starts again from 0.
    int takeSpentCount(int level);

private:
    void setSpent(int level, int coins);

    shell::Shell& shell_;
    platform::Value SpentCount_ = shell::numberForEachLevel(); // of this run, whatever was stored
};

} // namespace quellmoor::economy
