#pragma once

#include "platform/game_services.h"
#include "platform/storage.h"

namespace quellmoor::platform {

/// Game services for a device without any: one player whose scores and saved games lie in a folder
/// of their own. They outlive the game's own files, and two devices may share the folder.
class LocalGameServices : public GameServices {
public:
    /// Time until an answer arrives.
    static constexpr double answerDelay = 150;

    LocalGameServices(Clock& clock, std::filesystem::path folder);

    /// Unreachable services fail every request, as they would without a network.
    void setReachable(bool reachable) { reachable_ = reachable; }

    Availability availability() const override { return Availability::usable; }
    void showProblem() override {}
    void start(const Lifetime& owner, Handler<bool> onStarted) override;
    bool isSignedIn() const override { return signedIn_; }
    void signIn(const Lifetime& owner, Handler<bool> onDone) override;
    void signOut(const Lifetime& owner, Handler<bool> onDone) override;
    void loadPlayer(const Lifetime& owner, Handler<std::optional<Player>> onLoaded) override;
    void submitScore(const std::string& leaderboard, std::int64_t score) override;
    void loadScores(const std::string& leaderboard, const Lifetime& owner,
                    Handler<std::optional<std::vector<Score>>> onLoaded) override;
    void listSavedGames(const Lifetime& owner,
                        Handler<std::optional<std::vector<std::string>>> onListed) override;
    void openSavedGame(const std::string& name, const Lifetime& owner,
                       Handler<std::optional<SavedGame>> onOpened) override;
    void saveGame(const SavedGame& game, const Lifetime& owner,
                  Handler<SaveAnswer> onSaved) override;

private:
    /// Works out the answer when it is due, so that it holds what is true then.
    template <typename Answer, typename Work>
    void answer(const Lifetime& owner, Handler<Answer> handler, Work work);

    bool canWork() const { return reachable_ && signedIn_; }
    bool keepSignedIn(bool signedIn);
    SaveAnswer store(const SavedGame& game);
    Value readRecord(std::string_view file) const;

    Clock& clock_;
    Storage storage_;
    bool reachable_ = true;
    bool signedIn_ = false;
};

} // namespace quellmoor::platform
