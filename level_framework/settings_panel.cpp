/*
 * Builds the settings panel and keeps its two switches in step with the host's flags for effects
 * and background sound. Opening pauses play; after that each sound button flips its flag in the
 * host and has showSwitches redraw both buttons from there, so the panel holds no copy of the
 * settings.
 */
#include "level_framework/settings_panel.h"

#include "level_framework/level.h"

namespace quellmoor::level {

void SettingsPanel::settings_fun() {
    level_.hints().GlowVisFalseFun();
    panel_ = level_.host().getClass("Settings_panel");
    level_.holder("Smc").show(panel_);
    level_.playsound("clicknew1");
    level_.setPausevar(true);
    showSwitches();
    shell::LevelHost& host = level_.host();
    panel_["btnMute"].onClick([this, &host](const auto&) {
        level_.playsound("clicknew1");
        host.setEffctsound(!host.effctsound());
        // When effects are being switched on, the click above still ran with them off; this one
        // runs with them on.
        if (host.effctsound()) level_.playsound("clicknew1");
        showSwitches();
    });
    panel_["btnMute1"].onClick([this, &host](const auto&) {
        level_.playsound("clicknew1");
        host.setBgsoundon(!host.bgsoundon());
        showSwitches();
        level_.gamesound();
    });
    panel_["Levelskip"].onPress([this](const auto&) { skiplevelAction(); });
}

void SettingsPanel::showSwitches() {
    panel_["btnMute"].gotoAndStop(level_.host().effctsound() ? 1 : 2);
    panel_["btnMute1"].gotoAndStop(level_.host().bgsoundon() ? 1 : 2);
}

void SettingsPanel::skiplevelAction() {
    if (level_.design().skipLevelSound) level_.playsound("clicknew1");
    const std::weak_ptr<const void> life = level_.scope().life();
    level_.host().skipThisLevel(
        level_.host().walkNO(),
        [this, life](bool granted) {
            // The answer may come after the level has gone, so its life is tested before level_ is
            // touched.
            if (life.expired()) return;
            if (granted) level_.show("cong");
            level_.updateCoins();
        },
        [this, life] {
            return !life.expired() && level_.viewLabel() != "zoom55" &&
                   level_.viewLabel() != "cong";
        });
}

} // namespace quellmoor::level
