/*
 * Pays the update reward when the claim button is clicked, after hiding the panel and noting in
 * the shell's state that the reward was shown.
 */
#include "economy/update_reward.h"

#include "economy/prices.h"

namespace quellmoor::economy {

UpdateReward::UpdateReward(shell::Shell& shell, Coins& coins) : shell_(shell), coins_(coins) {
    shell_["rewardPanel"]["claim"].onClick([this](const auto&) { ClaimBonus(); });
}

void UpdateReward::ClaimBonus() {
    shell_["rewardPanel"].setVisible(false);
    shell_.state.IsUpdateClicked = false;
    shell_.state.RewardShown = true;
    coins_.change(updateReward);
}

} // namespace quellmoor::economy
