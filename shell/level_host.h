#pragma once

#include "platform/value.h"
#include "shell/coin_requests.h"
#include "stage/library.h"

#include <string>

namespace quellmoor::shell {

/// What a running level may ask of the shell.
class LevelHost : public CoinRequests {
public:
    // The stage and the assets that all levels share
    virtual stage::Stage& stage() = 0;
    /// A new instance of a shared asset class.
    virtual stage::OwnedClip getClass(const std::string& className) = 0;

    /// Something lies over the level: the player is away, watches an advert or is being asked something.
    virtual bool paused() const = 0;

    // The player
    virtual int walkNO() const = 0; // number of the loaded level
    virtual int totalCoins() const = 0;
    virtual int Langstr() const = 0; // position of the language, from 1
    virtual bool effctsound() const = 0;
    virtual bool bgsoundon() const = 0;
    virtual void setEffctsound(bool on) = 0;
    virtual void setBgsoundon(bool on) = 0;

    // Sound
    virtual void playSound(const std::filesystem::path& file, double volume, int repeats) = 0;
    virtual void soundOff() = 0;

    // Hints, skips and coins
    virtual bool hintBought(const std::string& hintKey, int kind) const = 0;
    /// Makes the hint on a spot free, because the player has found the spot alone.
    virtual void addFreeSpot(const std::string& hintKey) = 0;
    virtual bool puzzleSkipBought(const std::string& hintKey) const = 0;

    // Progress
    /// Files the level's record, which the shell and the level share from then on.
    virtual void storeData1(const platform::Value& levelState) = 0;
    /// Saves that record, and all else, without making the player wait.
    virtual void keepProgress() = 0;
    /// The end was reached: the shell files it, then fills and wires the congratulation screen.
    virtual void shared_object(int level, int score) = 0;
    virtual void playAgainFun() = 0;
    virtual void setStarCount(int stars) = 0;
    virtual bool lskipvar() const = 0;

    // Ways out, for the panels in the level
    virtual void GotoTitle() = 0;
    virtual void GotoLevels() = 0;
    virtual void funRateUs() = 0;
};

} // namespace quellmoor::shell
