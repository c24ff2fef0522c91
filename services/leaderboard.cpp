/*
 * Shows up to seven scores on a panel and sends in the player's own level count, both only for
 * somebody signed in. The panel opens at once and is filled when the scores arrive.
 */
#include "services/leaderboard.h"

namespace quellmoor::services {

namespace {
constexpr int rows = 7;
} // namespace

Leaderboard::Leaderboard(shell::Shell& shell, Account& account)
    : shell_(shell), account_(account) {
    shell.library.addModule(shell.device.assets / "online");
}

void Leaderboard::showLeaderBoard() {
    shell_.sounds.btnSoundFun();
    if (!account_.isSignedIn()) return account_.askToSignIn();
    const stage::Clip panel = shell_.place("Placeholder_login", "LeaderboardPanel");
    shell_.button(panel["close_btn"], [panel] { panel.remove(); });
    // The lambda holds its own panel handle, because the answer comes after showLeaderBoard() has
    // returned.
    shell_.device.gameServices.loadScores(
        shell_.device.settings.leaderboard, life_,
        [this, panel](const Scores& scores) { fill(panel, scores); });
}

void Leaderboard::fill(const stage::Clip& panel, const Scores& scores) const {
    // No list at all means the scores are unknown; an empty list means there are none. The note is
    // hidden as soon as there is a row to show.
    panel["note"].setTextKey(!scores ? "scores_unknown" : "no_scores");
    panel["note"].setVisible(!scores || scores->empty());
    if (!scores) return;
    for (int row = 0; row < std::min(rows, int(scores->size())); ++row) {
        const stage::Clip line = panel["row" + std::to_string(row + 1)];
        line["player"].setText((*scores)[row].player);
        line["levels"].setText(std::to_string((*scores)[row].value));
        line.setVisible(true);
    }
}

void Leaderboard::submitScore() {
    if (account_.isSignedIn())
        shell_.device.gameServices.submitScore(shell_.device.settings.leaderboard,
                                               shell_.state.LearderValue());
}

} // namespace quellmoor::services
