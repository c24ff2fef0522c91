/*
 * Ties the shared score list to the account and to the level count in the main state.
 */
#pragma once

#include "services/account.h"

namespace quellmoor::services {

/// Who has completed how many levels.
class Leaderboard {
public:
    Leaderboard(shell::Shell& shell, Account& account);

    void showLeaderBoard();
    void submitScore();

private:
    using Scores = std::optional<std::vector<platform::Score>>;

    void fill(const stage::Clip& panel, const Scores& scores) const;

    shell::Shell& shell_;
    Account& account_;
    // Bounds the score request to this object's life, since its callback uses the object.
    platform::Lifetime life_ = platform::newLifetime();
};

} // namespace quellmoor::services
