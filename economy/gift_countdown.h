#pragma once

#include "shell/shell.h"
#include "stage/scope.h"

#include <functional>

namespace quellmoor::economy {

/// The wait for the next daily gift, which goes on while the game is off.
class GiftCountdown {
public:
    GiftCountdown(shell::Shell& shell, std::function<void()> onReady)
        : shell_(shell), onReady_(std::move(onReady)), time_(shell.device.stage) {}

    bool ready() const { return shell_.state.isGiftBoxAvaiable(); }
    /// Counts on from where the time has got to, unless it does already. A gift that became ready
    /// while nobody counted is not announced; it just is.
    void Gifttimer();
    void stop();
    /// The gift is taken; saved with the next write.
    void reset();
    /// Writes the time left wherever it is to be seen.
    void show() const;

private:
    int secondsLeft() const;
    void tick();
    void finish();

    shell::Shell& shell_;
    std::function<void()> onReady_;
    stage::Scope time_;
    bool GiftInterval_ = false; // it is counting
    int GtaotalRtime_ = 0;      // seconds left
};

} // namespace quellmoor::economy
