#pragma once

#include <cstdint>

namespace quellmoor::platform {

/// A part of a picture, in whole pixels.
struct PixelArea {
    int x = 0, y = 0, width = 0, height = 0;
};

/// Somebody's picture in memory. Each pixel is 0x00rrggbb.
struct Pixels {
    std::uint32_t* data = nullptr;
    int width = 0, height = 0;
    int stride = 0; // bytes from one row to the next
};

} // namespace quellmoor::platform
