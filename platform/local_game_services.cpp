/*
 * Answers game-service calls from three files in one folder. Requests that take a handler go
 * through answer, which waits, does the work and then calls the handler; submitScore works at once
 * and reports nothing. Starting, signing in and signing out look only at whether the services are
 * reachable, while the other requests need canWork to hold. Files are read afresh for each
 * operation rather than kept in memory, so changes made by another user of the folder are seen.
 */
#include "platform/local_game_services.h"

#include <algorithm>

namespace quellmoor::platform {
namespace {

constexpr const char* accountFile = "Account.conf";
constexpr const char* scoresFile = "Scores.conf";
constexpr const char* gamesFile = "SavedGames.conf";

// Scores are filed under the name, not the id, so a different name here would start a new entry
// beside the old one.
const Player localPlayer{.id = "local", .name = "Player", .alias = "Player"};

} // namespace

LocalGameServices::LocalGameServices(Clock& clock, std::filesystem::path folder)
    : clock_(clock), storage_(std::move(folder)) {}

template <typename Answer, typename Work>
void LocalGameServices::answer(const Lifetime& owner, Handler<Answer> handler, Work work) {
    // Handler and work move into the timer because the caller's frame is gone by the time it
    // fires. The work runs even when the handler is empty, so a signOut without one still signs
    // out.
    clock_.after(owner, answerDelay, [handler = std::move(handler), work = std::move(work)] {
        const Answer result = work();
        if (handler) {
            handler(result);
        }
    });
}

Value LocalGameServices::readRecord(std::string_view file) const {
    const auto record = storage_.read(file);
    // A missing file and one holding something other than a record both read as an empty record,
    // so callers can look things up and add to the result without a test.
    return record && record->isRecord() ? *record : Value::record();
}

// The choice goes to the file as well as to memory, so that start can restore it in a later run.
bool LocalGameServices::keepSignedIn(bool signedIn) {
    signedIn_ = signedIn;
    return storage_.write(accountFile, Value::record({{"signedIn", signedIn}}));
}

void LocalGameServices::start(const Lifetime& owner, Handler<bool> onStarted) {
    answer<bool>(owner, std::move(onStarted), [this] {
        // Unreachable services leave the player signed out, but the file isn't touched, so a later
        // start can still find the player signed in.
        signedIn_ = reachable_ && readRecord(accountFile)["signedIn"].asBool();
        return reachable_;
    });
}

void LocalGameServices::signIn(const Lifetime& owner, Handler<bool> onDone) {
    answer<bool>(owner, std::move(onDone), [this] { return reachable_ && keepSignedIn(true); });
}

void LocalGameServices::signOut(const Lifetime& owner, Handler<bool> onDone) {
    answer<bool>(owner, std::move(onDone), [this] { return reachable_ && keepSignedIn(false); });
}

void LocalGameServices::loadPlayer(const Lifetime& owner, Handler<std::optional<Player>> onLoaded) {
    answer<std::optional<Player>>(owner, std::move(onLoaded), [this] {
        return canWork() ? std::optional(localPlayer) : std::nullopt;
    });
}

void LocalGameServices::submitScore(const std::string& leaderboard, std::int64_t score) {
    if (!canWork()) {
        return;
    }
    Value boards = readRecord(scoresFile);
    if (!boards[leaderboard].isRecord()) {
        boards.set(leaderboard, Value::record());
    }
    Value board = boards[leaderboard];
    // A missing score counts as -1, so a first score of 0 passes the test. An equal or lower score
    // leaves the file alone.
    if (score > board[localPlayer.name].asInt(-1)) {
        board.set(localPlayer.name, score);
        storage_.write(scoresFile, boards);
    }
}

void LocalGameServices::loadScores(const std::string& leaderboard, const Lifetime& owner,
                                   Handler<std::optional<std::vector<Score>>> onLoaded) {
    using Scores = std::vector<Score>;
    // The leaderboard's name is captured by value, since the reference may no longer hold after
    // the delay. An answer without a list means the services couldn't work, which differs from a
    // list with no scores.
    answer<std::optional<Scores>>(owner, std::move(onLoaded), [this, leaderboard]() {
        if (!canWork()) {
            return std::optional<Scores>();
        }
        Scores scores;
        const Value board = readRecord(scoresFile)[leaderboard];
        for (const auto& player : board.keys()) {
            scores.push_back({player, board[player].asInt()});
        }
        // Highest first. std::sort promises no order among equal scores.
        std::sort(scores.begin(), scores.end(),
                  [](const Score& a, const Score& b) { return a.value > b.value; });
        return std::optional(scores);
    });
}

void LocalGameServices::listSavedGames(const Lifetime& owner,
                                       Handler<std::optional<std::vector<std::string>>> onListed) {
    answer<std::optional<std::vector<std::string>>>(owner, std::move(onListed), [this] {
        return canWork() ? std::optional(readRecord(gamesFile).keys()) : std::nullopt;
    });
}

void LocalGameServices::openSavedGame(const std::string& name, const Lifetime& owner,
                                      Handler<std::optional<SavedGame>> onOpened) {
    answer<std::optional<SavedGame>>(owner, std::move(onOpened), [this, name] {
        // Services that can't work and a name without a saved game give the same empty answer.
        const Value game = canWork() ? readRecord(gamesFile)[name] : Value();
        if (!game.isRecord()) {
            return std::optional<SavedGame>();
        }
        return std::optional(SavedGame{name, game["description"].asText(), game["data"].asText(),
                                       game["revision"].asInt()});
    });
}

void LocalGameServices::saveGame(const SavedGame& game, const Lifetime& owner,
                                 Handler<SaveAnswer> onSaved) {
    answer<SaveAnswer>(owner, std::move(onSaved),
                       [this, game] { return canWork() ? store(game) : SaveAnswer(); });
}

SaveAnswer LocalGameServices::store(const SavedGame& game) {
    Value games = readRecord(gamesFile);
    const auto stored = games[game.name]["revision"].asInt();
    // A save must carry the revision it was based on. With 3 stored, a save carrying 3 is written
    // as 4; a second device that still carries 3 then gets a conflict naming 4, and its data isn't
    // written.
    if (stored != game.revision) {
        return {SaveOutcome::conflict, stored};
    }
    games.set(game.name, Value::record({{"description", game.description},
                                        {"data", game.data},
                                        {"revision", stored + 1}}));
    if (!storage_.write(gamesFile, games)) {
        // Answers the old revision, which the caller's game still carries, so the same save can be
        // tried again.
        return {SaveOutcome::failed, stored};
    }
    return {SaveOutcome::saved, stored + 1};
}

} // namespace quellmoor::platform
