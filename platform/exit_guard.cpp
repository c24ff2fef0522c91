#include "platform/exit_guard.h"

#include <cstdlib>
#include <utility>

namespace quellmoor::platform {

namespace {
/// The system gives its exit handlers no argument, so this is the one place that can remember it.
std::function<void()>& guarded() {
    static std::function<void()> task;
    return task;
}
} // namespace

ExitGuard::ExitGuard(std::function<void()> task) {
    guarded() = std::move(task); // exists before the handler is there, so it also ends after it
    std::atexit([] {
        if (const auto due = std::exchange(guarded(), {})) due();
    });
}

ExitGuard::~ExitGuard() { guarded() = {}; }

} // namespace quellmoor::platform
