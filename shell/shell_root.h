#pragma once

#include "shell/level_host.h"
#include "shell/shell.h"

#include <functional>
#include <memory>

namespace quellmoor::shell {

/// How the subsystems above the shell come into being. They are made once the main art stands and
/// nothing else has happened yet.
struct Subsystems {
    std::function<std::unique_ptr<Economy>(Shell&)> economy;
    std::function<std::unique_ptr<Online>(Shell&)> online;
};

/// The game. It puts the parts of the shell together and answers the levels; the parts do the work.
class ShellRoot : public LevelHost {
public:
    ShellRoot(Device& device, const Subsystems& subsystems);
    ~ShellRoot() override;

    /// Begins the start-up.
    void start();
    /// The player leaves the game for something else.
    void deActivate();
    /// The back key was pressed.
    void buttonPressed();

    Shell& shell() { return shell_; }

    stage::Stage& stage() override;
    stage::OwnedClip getClass(const std::string& className) override;
    bool paused() const override;

    int walkNO() const override;
    int totalCoins() const override;
    int Langstr() const override;
    bool effctsound() const override;
    bool bgsoundon() const override;
    void setEffctsound(bool on) override;
    void setBgsoundon(bool on) override;

    void playSound(const std::filesystem::path& file, double volume, int repeats) override;
    void soundOff() override;

    bool hintBought(const std::string& hintKey, int kind) const override;
    void addFreeSpot(const std::string& hintKey) override;
    bool puzzleSkipBought(const std::string& hintKey) const override;
    void deductHintPuzzleCoins(ResultCallback callback, int level, int hintId, int kind,
                               StillWanted wanted) override;
    void reduceHint(ResultCallback callback, int level, int hintId, int kind) override;
    void deductSkipPuzzleCoins(int level, int puzzleId, ResultCallback callback,
                               StillWanted wanted) override;
    void reduceSkip(int level, int puzzleId, ResultCallback callback) override;
    void skipThisLevel(int level, ResultCallback callback, StillWanted wanted) override;
    void earnCoins(int state) override;

    void storeData1(const platform::Value& levelState) override;
    void keepProgress() override;
    void shared_object(int level, int score) override;
    void playAgainFun() override;
    void setStarCount(int stars) override;
    bool lskipvar() const override;

    void GotoTitle() override;
    void GotoLevels() override;
    void funRateUs() override;

private:
    struct Parts;

    Shell shell_;
    std::unique_ptr<Parts> parts_;
};

} // namespace quellmoor::shell
