/*
 * Offers one game per call, chosen by a counter in the main state, and opens its page on request.
 */
#include "shell/more_games.h"

#include "shell/shell.h"

namespace quellmoor::shell {

namespace {

constexpr int gamesInTurn = 5;

// Numbers start at 1, so 3 reads games[2]. A number beyond the list gives a default-made game
// instead of reading past the end.
platform::OfferedGame gameAt(const Shell& shell, int number) {
    const auto& games = shell.device.settings.moreGames;
    return number >= 1 && number <= int(games.size()) ? games[number - 1] : platform::OfferedGame{};
}

} // namespace

void MoreGames::ShowMoreGamesPromotion() {
    MainState& state = shell_.state;
    // Runs 1, 2, 3, 4, 5, 0 and round again; 0 is the turn of the maker's page.
    state.CurMore = state.CurMore() < gamesInTurn ? state.CurMore() + 1 : 0;
    // Saved before anything is shown, so closing the panel still moves the next call on.
    state.MainStorage();
    if (state.CurMore() == 0) return shell_.online->askFun1(shell_.device.settings.makerPage);

    NewMoreGames_ = shell_.place("Placeholder_more", "moreGamesNew");
    NewMoreGames_.gotoAndStop(state.CurMore());
    NewMoreGames_["cls"].onClick([this](const auto&) { NewMoreGames_.remove(); });
    NewMoreGames_["MoreBtn"].onClick([this](const auto&) { NavigateToLink(); });
}

void MoreGames::NavigateToLink() {
    const auto game = gameAt(shell_, shell_.state.CurMore());
    shell_.log.logMoreGameEvent(game.name);
    shell_.openLink(game.page);
    NewMoreGames_.remove();
}

void MoreGames::levelmoregames(int button) const { shell_.openLink(gameAt(shell_, button).page); }

} // namespace quellmoor::shell
