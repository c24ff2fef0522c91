/*
 * Registers the title as a shell state. Entering it notes the first visit, sends a player who has
 * not seen the language chooser there, and otherwise places the title panel and wires its buttons;
 * leaving empties the holder again.
 */
#include "shell/title_screen.h"

#include "shell/shell.h"

namespace quellmoor::shell {

TitleScreen::TitleScreen(Shell& shell, MoreGames& moreGames)
    : shell_(shell), moreGames_(moreGames) {
    shell.states.define(State::Title,
                        {[this] { enter(); }, [this] { shell_["titlemc"].empty(); }});
}

void TitleScreen::enter() {
    MainState& state = shell_.state;
    if (!state.IEntered()) {
        state.IEntered = true;
        state.markValid();
        state.MainStorage();
    }
    // This changes state from within the title's own set-up. The return keeps the panel from being
    // placed and wired while the chooser is shown.
    if (!state.LangPanelSaw()) return shell_.states.show(State::LangBg); // it leads back here
    shell_["versiontxt"].setText(" v" + shell_.device.version);
    wirePanel();
    shell_.economy->titleEntered();
}

void TitleScreen::wirePanel() {
    // Placed afresh on each visit, since leaving the title empties titlemc.
    const stage::Clip Titlepanel = shell_.place("titlemc", "title_panel_mc");
    shell_.button(Titlepanel["start_mc"], [this] { shell_.states.show(State::gameselection); });
    shell_.button(Titlepanel["setting_mc"], [this] { shell_.states.show(State::settingpanel); });
    shell_.button(Titlepanel["earnbtn"], [this] { shell_.economy->earnCoins(0); });
    shell_.button(Titlepanel["moreGames"], [this] { moreGames_.ShowMoreGamesPromotion(); });
    Titlepanel["Leadbtn"].onClick([this](const auto&) { shell_.online->showLeaderBoard(); });
    shell_["reset_btn_all"].onClick([this](const auto&) { reset_allcoins(); });
}

/// For the makers; the art keeps the button out of the players' reach.
void TitleScreen::reset_allcoins() {
    shell_.state.totalCoins = 0;
    shell_.state.MainStorage();
}

} // namespace quellmoor::shell
