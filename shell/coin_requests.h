#pragma once

#include <functional>

namespace quellmoor::shell {

/// Told whether a request went through. It may be called much later, or never.
using ResultCallback = std::function<void(bool)>;

/// Whether a request that waits for coins still has a reason. It is asked before any coin is taken.
using StillWanted = std::function<bool()>;

/// What a level buys with the player's coins. The shell takes the requests and the economy serves them.
class CoinRequests {
public:
    virtual ~CoinRequests() = default;

    virtual void deductHintPuzzleCoins(ResultCallback callback, int level, int hintId, int kind,
                                       StillWanted wanted) = 0;
    virtual void reduceHint(ResultCallback callback, int level, int hintId, int kind) = 0;
    virtual void deductSkipPuzzleCoins(int level, int puzzleId, ResultCallback callback,
                                       StillWanted wanted) = 0;
    virtual void reduceSkip(int level, int puzzleId, ResultCallback callback) = 0;
    virtual void skipThisLevel(int level, ResultCallback callback, StillWanted wanted) = 0;
    /// Opens the panel where coins are earned.
    virtual void earnCoins(int state) = 0;
};

} // namespace quellmoor::shell
