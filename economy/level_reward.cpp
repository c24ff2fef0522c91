/*
 * Offers the loaded level's reward once its popup has opened, and pays it when the button is
 * pressed.
 */
#include "economy/level_reward.h"

#include "economy/prices.h"

namespace quellmoor::economy {

using stage::Clip;

void LevelReward::CallReward() {
    const int level = shell_.level.number();
    if (level == shell::LevelStates::lastLevel || shell_.state.LevelBonusNo.has(level)) return;
    const Clip popup = shell_.place("LRwd", "LevelReward_mc");
    popup["cointxt"].setText(coins_.text());
    popup.onFrame("a2", [this, popup, level] {
        popup.stop();
        popup["Reward_btn"].onPress([this, popup, level](const auto&) {
            LevelRewardClaim(popup, level);
        });
    });
    popup.gotoAndPlay(2);
}

// The press handler goes first, so that a second press pays nothing. The level is marked before
// change(), whose save then holds the mark and the 5 coins together.
void LevelReward::LevelRewardClaim(const Clip& popup, int level) {
    popup["Reward_btn"].off(stage::Pointer::Press);
    shell_.state.LevelBonusNo.add(level);
    coins_.change(levelReward);
    shell_.log.logLevelBonusEvent();
    coins_.flyFrom(popup);
}

} // namespace quellmoor::economy
