#pragma once

#include "platform/value.h"

#include <functional>
#include <string>
#include <string_view>

namespace quellmoor::level {

/// What the player has reached in a level: counters, flags and lists by name.
///
/// It writes straight into the record that the shell files, so that a change is saved with whatever
/// is written next. A counter that was never touched is 0, a flag false.
class Progress {
public:
    /// Told the name of whatever has changed.
    std::function<void(std::string_view key)> onChange = [](std::string_view) {};
    /// Told when a counter marks a new step.
    std::function<void()> onStep = [] {};

    int number(std::string_view key) const { return int(value(key).asInt()); }
    bool flag(std::string_view key) const { return value(key).asBool(); }
    platform::Value value(std::string_view key) const;

    void set(std::string_view key, platform::Value value);
    /// For counters that mark steps: a late answer never takes the player back.
    void raise(std::string_view key, int value);
    /// Remembered until the level is left or started anew, but never saved.
    void setUnsaved(std::string_view key, platform::Value value) { unsaved_.set(key, value); }
    void forget(std::string_view key) { unsaved_.erase(key); }

    /// A game is in progress.
    bool saved() const { return record_.has("saved"); }

    /// The record itself, shared with the shell once it has been handed over.
    const platform::Value& record() const { return record_; }
    /// Continues with this record.
    void adopt(const platform::Value& record);
    /// Starts anew with an empty record of its own.
    void reset();
    /// Lets go of the record; the next change starts a new one.
    void drop();

private:
    platform::Value record_ = platform::Value::record();
    platform::Value unsaved_ = platform::Value::record();
};

} // namespace quellmoor::level
