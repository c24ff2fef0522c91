#include "economy/level_reward.h"

#include "economy/prices.h"

namespace quellmoor::economy {

using stage::Clip;

void LevelReward::CallReward() {
    hide();
    const int level = shell_.level.number();
    if (level == shell::LevelStates::lastLevel || shell_.state.levelComplete() ||
        shell_.state.LevelBonusNo.has(level))
        return;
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

void LevelReward::LevelRewardClaim(const Clip& popup, int level) {
    popup["Reward_btn"].off(stage::Pointer::Press);
    shell_.state.LevelBonusNo.add(level);
    coins_.change(levelReward);
    shell_.log.logLevelBonusEvent();
    shell_.sounds.Playsound1("coin");
    const Clip flight = popup["Animmc"];
    flight.onFrame(flight.frames(), [this, popup] {
        popup["cointxt"].setText(coins_.text());
        popup.after(500, [popup] { popup.remove(); });
    });
    flight.gotoAndPlay(2);
}

} // namespace quellmoor::economy
