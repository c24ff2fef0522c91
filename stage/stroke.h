#pragma once

#include "stage/geometry.h"

#include <memory>

union pixman_image;

namespace quellmoor::stage {

/// A picture's pixels on their way to the screen. Equal strokes leave the same paint.
struct Stroke {
    std::shared_ptr<pixman_image> pixels;
    Matrix toScreen;
    int alpha = 255;
    Rect area;          // whole pixels of the screen; it paints nowhere else
    bool solid = false; // hides all that lies behind its area

    friend bool operator==(const Stroke&, const Stroke&) = default;
};

} // namespace quellmoor::stage
