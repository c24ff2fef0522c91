#pragma once

#include "stage/picture.h"

#include <memory>
#include <vector>

union pixman_image;

namespace quellmoor::stage {

/// A picture as pixels, at one size. Empty parts are left out: of dust in the air only the grains remain,
/// so it costs little to keep and to move.
struct Raster {
    struct Patch {
        std::shared_ptr<pixman_image> pixels;
        int x = 0, y = 0; // in the whole
        int width = 0, height = 0;
        bool opaque = false; // nothing shines through
    };

    std::vector<Patch> patches; // they don't overlap; none when there is nothing to see
    int width = 0, height = 0;  // of the whole
    Matrix toPicture;           // from its pixels to the picture's units
    double scaleX = 1;          // pixels for one unit
    double scaleY = 1;
    std::size_t bytes = 0;
    unsigned long lastUse = 0;

    static Raster of(const Picture& picture, double scaleX, double scaleY);
};

} // namespace quellmoor::stage
