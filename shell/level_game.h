#pragma once

#include "platform/value.h"
#include "stage/clip.h"
#include "stage/library.h"

#include <memory>
#include <string>

namespace quellmoor::shell {

class LevelHost;

/// A loaded level, as the shell sees it.
class LevelGame {
public:
    virtual ~LevelGame() = default;

    /// What the shell puts on the screen; its child "gameMc" is the level's scene.
    virtual stage::Clip root() const = 0;
    virtual stage::Clip gameMc() const = 0;
    /// The label that the scene shows, such as "start", "main1" or "cong".
    virtual std::string viewLabel() const = 0;

    /// Takes the saved record (empty for a new game) and makes ready; then "start" may be shown.
    virtual void getAccess(const platform::Value& levelState) = 0;
    virtual void show(const std::string& viewLabel) = 0;

    // The saved record
    virtual platform::Value levelState() const = 0;
    /// Replaces the record by an empty one and files it.
    virtual void clear() = 0;
    /// Lets go of the record; the level makes a new one before it writes again.
    virtual void dropState() = 0;

    // Pause and resume
    /// Stops play: sounds, timer, input ("remove listeners").
    virtual void removel() = 0;
    /// The other way: sound, a new timer, input.
    virtual void resumePlay() = 0;
    virtual void soundreset() = 0;
    virtual void gamesound() = 0;
    virtual bool pausevar() const = 0;
    virtual void setPausevar(bool paused) = 0;

    // Displays
    virtual void updateCoins() = 0;
    /// Lays the bag out again after a hint was paid for.
    virtual void SupFun() = 0;
    /// The same after a level skip was refused.
    virtual void recall_Supfun() = 0;
    /// The play screen's panel with "numtext", "coinT" and more; nothing before play has started.
    virtual stage::Clip mcGamePlayUI() const = 0;
    /// The congratulation screen; nothing before "cong".
    virtual stage::Clip mcGameCong() const = 0;
    virtual std::string min() const = 0;
    virtual std::string sec() const = 0;
};

/// What a level's library offers under the name `quellmoorLevel`.
using MakeLevel = std::unique_ptr<LevelGame> (*)(LevelHost& host, stage::Library& assets);

} // namespace quellmoor::shell
