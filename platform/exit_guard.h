#pragma once

#include <functional>

namespace quellmoor::platform {

/// Runs a task when the program ends while this still lives: a library may end it from within, as
/// when the display is lost, and then nothing returns to the main loop.
class ExitGuard {
public:
    explicit ExitGuard(std::function<void()> task);
    ~ExitGuard();
    ExitGuard(const ExitGuard&) = delete;
};

} // namespace quellmoor::platform
