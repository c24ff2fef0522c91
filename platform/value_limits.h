#pragma once

#include <cstddef>

namespace quellmoor::platform {

/// Bounds for values in files and messages, far above anything the game keeps. Writing obeys them
/// too, so that whatever was written can be read again.
struct ValueLimits {
    static constexpr int depth = 100;
    static constexpr std::size_t parts = 1'000'000;
    static constexpr std::size_t bytes = 64u << 20;
};

} // namespace quellmoor::platform
