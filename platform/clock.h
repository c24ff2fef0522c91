#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <vector>

namespace quellmoor::platform {

/// The life of whatever a timer works for. When the last `Lifetime` copy is gone, its timers are too.
using Lifetime = std::shared_ptr<const void>;

/// A fresh lifetime, held by the owner of some timers.
Lifetime newLifetime();

/// The one clock of the game. Nothing in the game asks the machine for the time that passes: the
/// main loop (or a test) advances this clock, and every delayed step runs from here, in order of time.
class Clock {
public:
    using Task = std::function<void()>;

    /// Frames of animation a second.
    static constexpr int frameRate = 30;

    /// Runs `task` once after `milliseconds`, unless `owner` has ended by then.
    void after(const Lifetime& owner, double milliseconds, Task task);

    /// Runs `task` every `milliseconds` until `owner` ends.
    void every(const Lifetime& owner, double milliseconds, Task task);

    /// Moves time on, running what falls due on the way at its own moment.
    void advance(double milliseconds);

    /// Milliseconds since the game started.
    double now() const { return now_; }

    /// Milliseconds until the next timer is due; negative when none waits.
    double untilNext() const;

private:
    struct Entry {
        double due;
        std::uint64_t order;
        double interval; // 0 for a one-shot timer
        std::weak_ptr<const void> owner;
        std::shared_ptr<Task> task;
    };

    void add(const Lifetime& owner, double delay, double interval, Task task);
    static bool later(const Entry& a, const Entry& b);

    std::vector<Entry> heap_;
    double now_ = 0;
    std::uint64_t nextOrder_ = 0;
};

} // namespace quellmoor::platform
