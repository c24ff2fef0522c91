#pragma once

#include "platform/clock.h"

#include <cstdint>
#include <functional>
#include <optional>
#include <string>
#include <vector>

namespace quellmoor::platform {

struct Player {
    std::string id;
    std::string name;
    std::string alias;
};

struct Score {
    std::string player;
    std::int64_t value = 0;
};

/// One game kept by the services. `revision` counts its saves; 0 stands for one not saved yet.
struct SavedGame {
    std::string name;
    std::string description;
    std::string data;
    std::int64_t revision = 0;
};

enum class SaveOutcome {
    saved,
    conflict, // another device saved in between; the stored game stays as it is
    failed,
};

struct SaveAnswer {
    SaveOutcome outcome = SaveOutcome::failed;
    /// The stored game's revision. Put into the SavedGame after a conflict, it lets the next save
    /// write over what the other device stored.
    std::int64_t revision = 0;
};

/// The player's account, leaderboards and saved games. Answers arrive later, from the clock, and
/// not at all once `owner` has ended. "Nothing" as an answer means that the request failed.
class GameServices {
public:
    enum class Availability {
        unsupported, // this device has no game services
        unusable,
        needsPlayer, // unusable until the player puts something right: `showProblem` says what
        usable,
    };

    template <typename Answer>
    using Handler = std::function<void(const Answer&)>;

    virtual ~GameServices() = default;

    virtual Availability availability() const = 0;
    virtual void showProblem() = 0;

    /// Gets the services going; before that, nobody is signed in. Answers with true when they are.
    virtual void start(const Lifetime& owner, Handler<bool> onStarted) = 0;

    virtual bool isSignedIn() const = 0;
    virtual void signIn(const Lifetime& owner, Handler<bool> onDone) = 0;
    virtual void signOut(const Lifetime& owner, Handler<bool> onDone) = 0;
    virtual void loadPlayer(const Lifetime& owner, Handler<std::optional<Player>> onLoaded) = 0;

    /// A leaderboard keeps each player's best score.
    virtual void submitScore(const std::string& leaderboard, std::int64_t score) = 0;
    /// Best first.
    virtual void loadScores(const std::string& leaderboard, const Lifetime& owner,
                            Handler<std::optional<std::vector<Score>>> onLoaded) = 0;

    virtual void listSavedGames(const Lifetime& owner,
                                Handler<std::optional<std::vector<std::string>>> onListed) = 0;
    virtual void openSavedGame(const std::string& name, const Lifetime& owner,
                               Handler<std::optional<SavedGame>> onOpened) = 0;
    /// Stores the game whole, if nobody saved since the revision it was opened at.
    virtual void saveGame(const SavedGame& game, const Lifetime& owner,
                          Handler<SaveAnswer> onSaved) = 0;
};

} // namespace quellmoor::platform
