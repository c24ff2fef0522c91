/*
 * Loads and saves the account's single saved game through a chain of callbacks. A load asks for
 * the player, then for the names, then opens the first game or creates one, and each branch
 * finishes in end(). Loading and saving share savedGame_, which carries the revision of the last
 * open or successful store into the next save. Requests are bound to life_, so forget() cuts the
 * chain off by replacing it.
 */
#include "services/cloud_game.h"

#include <utility>

namespace quellmoor::services {

using platform::SaveOutcome;
using platform::Value;

namespace {
constexpr const char* gameName = "IronlatchSaveFile";
constexpr const char* gameDescription = "Saved game of Ironlatch";
constexpr std::size_t largestGame = 4u << 20; // far above what twenty levels take
} // namespace

void CloudGame::load(std::function<void(Load)> onLoaded) {
    onLoaded_ = std::move(onLoaded);
    services_.loadPlayer(life_, [this](const std::optional<platform::Player>& player) {
        if (!player) return end(Load::failed);
        player_ = player->id;
        services_.listSavedGames(life_, [this](const auto& names) { listLoaded(names); });
    });
}

void CloudGame::listLoaded(const std::optional<std::vector<std::string>>& names) {
    if (!names) return end(Load::failed);
    if (names->empty()) return create();
    services_.openSavedGame(names->front(), life_, [this](const auto& game) { gameOpened(game); });
}

void CloudGame::gameOpened(const std::optional<platform::SavedGame>& game) {
    if (!game) return end(Load::failed);
    // Kept even if the data proves unreadable, so that a later save can replace this very game.
    savedGame_ = *game;
    // Emptied before parsing, so that levels() and coins() don't go on reporting the game loaded
    // before.
    record_ = {};
    const auto record =
        game->data.size() <= largestGame ? Value::fromJson(game->data) : std::nullopt;
    // Without this mark the next start would throw the state away, and all progress with it.
    if (!record || !record->has("tcoin")) return end(Load::damaged);
    record_ = *record;
    // The record names its account in the same field that isForeign() compares.
    record_.set("CloudPlayer", player_);
    end(Load::opened);
}

void CloudGame::create() {
    savedGame_ = {.name = gameName};
    store([this](SaveOutcome outcome) {
        end(outcome == SaveOutcome::saved ? Load::created : Load::failed);
    });
}

// The callback is moved out before it runs, so it runs once per load and may start another load
// itself.
void CloudGame::end(Load result) {
    if (const auto onLoaded = std::exchange(onLoaded_, {})) onLoaded(result);
}

// Runs onDone after a failure too; the caller doesn't learn the outcome.
void CloudGame::save(std::function<void()> onDone) {
    store([onDone = std::move(onDone)](SaveOutcome) { onDone(); });
}

void CloudGame::store(std::function<void(SaveOutcome)> onStored) {
    // A state that couldn't be read back must not take the place of one that can.
    const auto text = state_.isValid() ? state_.record().toJson() : std::nullopt;
    if (!text) return onStored(SaveOutcome::failed);
    savedGame_.description = gameDescription;
    savedGame_.data = *text;
    services_.saveGame(savedGame_, life_, [this, onStored](const platform::SaveAnswer& answer) {
        if (answer.outcome == SaveOutcome::saved) stored(answer.revision);
        onStored(answer.outcome);
    });
}

void CloudGame::stored(std::int64_t revision) {
    // The next save must build on the revision just written, not on the one that was loaded.
    savedGame_.revision = revision;
    if (state_.CloudPlayer() == player_) return;
    state_.CloudPlayer = player_;
    state_.MainStorage();
}

void CloudGame::forget() {
    life_ = platform::newLifetime();
    onLoaded_ = {};
    savedGame_ = {};
    record_ = {};
    player_.clear();
}

bool CloudGame::isForeign() const {
    // A state that has never been tied to an account is nobody else's: with last empty this is
    // false, with last "A" and player_ "B" it is true.
    const std::string last = state_.CloudPlayer();
    return !last.empty() && last != player_;
}

} // namespace quellmoor::services
