/*
 * Attaches press handlers to new shared clips according to their class name. The settings panel
 * leads to rating, title and map, and closing it lets a paused level go on.
 */
#include "shell/common_ui/common_code.h"

namespace quellmoor::shell {

using stage::Clip;

void CommonCode::bringToLife(const std::string& className, const Clip& clip) const {
    if (className == "Settings_panel") wireSettingsPanel(clip);
    else if (className == "Sharepop") clip.setVisible(false);
    else if (className == "fgameCong")
        clip["Homebtn"].onPress([this](const auto&) { shell_.GotoTitle(); });
    // Stands outside the chain above, so it is tried on every clip, whatever its class.
    clip.find("LevelsShortcutButton").onPress([this](const auto&) { shell_.GotoLevels(); });
}

void CommonCode::wireSettingsPanel(const Clip& panel) const {
    panel["rate_btn"].onPress([this, panel](const auto&) {
        close(panel);
        shell_.funRateUs();
    });
    panel["home_btn"].onPress([this](const auto&) { shell_.GotoTitle(); });
    panel["level_btn"].onPress([this](const auto&) { shell_.GotoLevels(); });
    panel["close_sound"].onPress([this, panel](const auto&) { close(panel); });
}

void CommonCode::close(const Clip& panel) const {
    // The panel can close with no level loaded, and then there is nothing to resume.
    if (level_) level_->setPausevar(false);
    panel.remove();
}

} // namespace quellmoor::shell
