#include "shell/language_screen.h"

#include "shell/shell.h"
#include "stage/texts.h"

#include <algorithm>

namespace quellmoor::shell {

namespace {
constexpr int languageCount = int(stage::languages.size());
} // namespace

LanguageScreen::LanguageScreen(Shell& shell) : shell_(shell) {
    shell.states.define(State::LangBg, {[this] { enter(); }, [this] { shell_["Langmc1"].empty(); }});
}

void LanguageScreen::enter() {
    panel_ = shell_.place("Langmc1", "languagepanel_mc1");
    for (int position = 1; position <= languageCount; ++position)
        panel_["l" + std::to_string(position)].onClick(
            [this, position](const auto&) { selectLanguageFun(position); });
    panel_["close_btn"].onPress([this](const auto&) { closeFun22(); });
    LanguageSelect();
}

/// Marks the current language.
void LanguageScreen::LanguageSelect() {
    const int current = stage::languagePosition(shell_.state.Language());
    for (int position = 1; position <= languageCount; ++position)
        panel_["l" + std::to_string(position)].gotoAndStop(position == current ? 2 : 1);
}

void LanguageScreen::selectLanguageFun(int position) {
    MainState& state = shell_.state;
    state.Language = std::string(stage::languages[position - 1]);
    state.Langstr = std::to_string(position);
    state.MainStorage();
    shell_.languageChanged();
    LanguageSelect();
    shell_.log.logLanguageEvent(state.Language());
}

void LanguageScreen::closeFun22() {
    shell_.sounds.btnSoundFun();
    const bool firstTime = !shell_.state.LangPanelSaw();
    if (firstTime) {
        shell_.state.LangPanelSaw = true;
        shell_.state.MainStorage();
    }
    shell_.states.show(firstTime ? State::Title : State::settingpanel);
}

} // namespace quellmoor::shell
