#include "shell/common_ui/common_code.h"

namespace quellmoor::shell {

using stage::Clip;

void CommonCode::bringToLife(const std::string& className, const Clip& clip) const {
    const auto leadToLevels = [this](const Clip& button) {
        button.onPress([this](const auto&) { shell_.GotoLevels(); });
    };
    if (className == "Settings_panel") {
        wireSettingsPanel(clip);
    } else if (className == "Sharepop") {
        clip.setVisible(false);
    } else if (className == "fgameCong") {
        clip["Homebtn"].onPress([this](const auto&) { shell_.GotoTitle(); });
        leadToLevels(clip.find("LevelsShortcutButton"));
    } else if (className == "TitleMc") {
        leadToLevels(clip.find("LevelsShortcutButton"));
    } else if (className == "LevelsShortcutButton") {
        leadToLevels(clip);
    }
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
    if (level_) level_->setPausevar(false);
    panel.remove();
}

} // namespace quellmoor::shell
