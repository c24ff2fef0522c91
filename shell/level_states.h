#pragma once

#include "platform/storage.h"
#include "platform/value.h"
#include "shell/main_state.h"

#include <string>

namespace quellmoor::shell {

/// The saved games of the levels. Twenty levels share a bucket and its file, and the main state
/// holds the very same buckets: what a level writes is in both, and filing writes both.
class LevelStates {
public:
    static constexpr int perBucket = 20;
    static constexpr int lastLevel = 100;

    LevelStates(platform::Storage& storage, MainState& state) : storage_(storage), state_(state) {}

    /// Reads the buckets' files, creating those that are missing. Buckets that the main state brings
    /// along count for more, since they were written last.
    void restore();

    /// The record of a level; an empty one that nobody shares for a level without a saved game.
    platform::Value Game(int level) const;

    /// Files the record of a level; from then on the level and the shell share it. Without a record,
    /// nothing happens.
    void storeData1(int level, const platform::Value& levelState);

private:
    platform::Storage& storage_;
    MainState& state_;
};

} // namespace quellmoor::shell
