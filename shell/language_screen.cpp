/*
 * Builds the language chooser each time its state is entered, with one button for each entry of
 * stage::languages, counted from 1. A click saves the language, tells the shell and moves the
 * mark, while the screen stays open. The close button leads on, to the title or to the settings.
 */
#include "shell/language_screen.h"

#include "shell/shell.h"
#include "stage/texts.h"

#include <algorithm>

namespace quellmoor::shell {

namespace {
constexpr int languageCount = int(stage::languages.size());

// The choices stand in rows, which move together when there are many.
constexpr int columns = 5;
constexpr double columnWidth = 214, rowHeight = 86, heightOfAll = 5 * rowHeight;
constexpr stage::Point middle{640, 376};

// With 12 languages there are 3 rows at full size. Position 7 falls in column 1, row 1, both
// counted from 0, so x is 640 - 214 = 426 and y is 376.
stage::Placement placeOf(int position) {
    const int rows = (languageCount + columns - 1) / columns;
    // Up to 5 rows keep full size; 6 rows shrink to 430 / 516, about 0.83. The distance between
    // columns stays the same.
    const double size = std::min(1.0, heightOfAll / (rows * rowHeight));
    const int column = (position - 1) % columns, row = (position - 1) / columns;
    return {middle.x + (column - (columns - 1) / 2.0) * columnWidth,
            middle.y + (row - (rows - 1) / 2.0) * rowHeight * size, size, size, 0};
}
} // namespace

LanguageScreen::LanguageScreen(Shell& shell) : shell_(shell) {
    shell.states.define(State::LangBg, {[this] { enter(); }, [this] { shell_["Langmc1"].empty(); }});
}

void LanguageScreen::enter() {
    panel_ = shell_.place("Langmc1", "languagepanel_mc1");
    for (int position = 1; position <= languageCount; ++position) {
        const stage::Clip choice = panel_.add(shell_.getClass("languageChoice"));
        // LanguageSelect finds the choices by this name, so both places must form it alike.
        choice.setName("l" + std::to_string(position));
        choice.setPlace(placeOf(position));
        choice.setButton(true);
        choice.onClick([this, position](const auto&) { selectLanguageFun(position); });
    }
    panel_["close_btn"].onPress([this](const auto&) { closeFun22(); });
    LanguageSelect();
}

/// Marks the current language. Each is called as its own speakers call it.
void LanguageScreen::LanguageSelect() {
    const int current = stage::languagePosition(shell_.state.Language());
    for (int position = 1; position <= languageCount; ++position) {
        const stage::Clip choice = panel_["l" + std::to_string(position)];
        choice.gotoAndStop(position == current ? 2 : 1);
        choice["words"].gotoAndStop(stage::languages[position - 1]);
    }
}

void LanguageScreen::selectLanguageFun(int position) {
    MainState& state = shell_.state;
    state.Language = std::string(stage::languages[position - 1]);
    // Language holds the entry itself and Langstr its position as text; they must change together.
    state.Langstr = std::to_string(position);
    state.MainStorage();
    shell_.languageChanged();
    LanguageSelect();
    shell_.log.logLanguageEvent(state.Language());
}

void LanguageScreen::closeFun22() {
    shell_.sounds.btnSoundFun();
    // Read before the flag is set, because it also decides which screen follows.
    const bool firstTime = !shell_.state.LangPanelSaw();
    if (firstTime) {
        shell_.state.LangPanelSaw = true;
        shell_.state.MainStorage();
    }
    shell_.states.show(firstTime ? State::Title : State::settingpanel);
}

} // namespace quellmoor::shell
