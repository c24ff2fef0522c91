#pragma once

#include <string>

namespace quellmoor::shell {

/// What the shell asks of the online services. They are built on the shell and reach it as a `Shell`.
/// Nothing here fails towards the shell, and nothing makes it wait.
class Online {
public:
    virtual ~Online() = default;

    // Start-up, in this order
    /// Wires the new-release button; from the third launch on, fetches the promotion list.
    virtual void startPromotion() = 0;
    /// Gets the game services going; signs in from the second launch on.
    virtual void CheckPlayGamesServices() = 0;
    /// Shows the new-release button and its picture. The shell hides them with the start-up.
    virtual void showPromotion() = 0;
    /// Fetches the number of released levels.
    virtual void ComingSoon() = 0;
    virtual void setUpPush() = 0;

    /// Asks whether to leave the game for a page, and opens it on yes.
    virtual void askFun1(const std::string& address) = 0;
    /// Takes an open question of `askFun1` away.
    virtual void closeAsk() = 0;

    // Buttons. They play their own click sound.
    virtual void login() = 0;
    virtual void SwitchBetweenAccounts() = 0;
    virtual void CheckSnapShots() = 0;
    virtual void showLeaderBoard() = 0;

    // Progress
    /// Saves to the cloud if the player is signed in.
    virtual void AutoSave() = 0;
    /// Sends the number of completed levels to the leaderboard if the player is signed in.
    virtual void submitScore() = 0;
    /// Puts the promotion on the loaded level's congratulation screen.
    virtual void xmlfun() = 0;
};

} // namespace quellmoor::shell
