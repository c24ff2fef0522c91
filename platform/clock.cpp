/*
 * Runs delayed tasks from a heap ordered by due time. Both after and every queue through add, and
 * advance takes entries out one by one, setting now_ to each due moment before its task runs, so a
 * task that queues another counts from that moment.
 */
#include "platform/clock.h"

#include <algorithm>

namespace quellmoor::platform {

Lifetime newLifetime() { return std::make_shared<char>(); }

bool Clock::later(const Entry& a, const Entry& b) {
    // The heap functions keep the greatest in front, so later must mean smaller; equal times run
    // in the order they were added.
    return a.due != b.due ? a.due > b.due : a.order > b.order;
}

void Clock::add(const Lifetime& owner, double delay, double interval, Task task) {
    heap_.push_back({now_ + std::max(0.0, delay), nextOrder_++, interval, owner,
                     std::make_shared<Task>(std::move(task))});
    std::push_heap(heap_.begin(), heap_.end(), later);
}

void Clock::after(const Lifetime& owner, double milliseconds, Task task) {
    add(owner, milliseconds, 0, std::move(task));
}

void Clock::every(const Lifetime& owner, double milliseconds, Task task) {
    // A repeating timer of no length would never let time move on.
    const double interval = std::max(1.0, milliseconds);
    add(owner, interval, interval, std::move(task));
}

void Clock::advance(double milliseconds) {
    const double end = now_ + milliseconds;
    while (!heap_.empty() && heap_.front().due <= end) {
        std::pop_heap(heap_.begin(), heap_.end(), later);
        Entry entry = std::move(heap_.back());
        heap_.pop_back();
        if (entry.owner.expired()) continue;
        now_ = std::max(now_, entry.due);
        if (entry.interval > 0) {
            // Queued again before the task runs, and counted from due: every 30 ms, advance(100)
            // from 0 runs it at 30, 60 and 90.
            Entry next = entry;
            next.due += next.interval;
            next.order = nextOrder_++;
            heap_.push_back(std::move(next));
            std::push_heap(heap_.begin(), heap_.end(), later);
        }
        (*entry.task)();
    }
    now_ = std::max(now_, end);
}

double Clock::untilNext() const {
    return heap_.empty() ? -1 : std::max(0.0, heap_.front().due - now_);
}

} // namespace quellmoor::platform
