/*
 * Paints a stage through its own Painter and reads the result straight from the painter's canvas,
 * as one colour or as a PNG file.
 */
#include "stage/offscreen.h"

#include <cairo.h>

namespace quellmoor::stage {

void Offscreen::paint(const Stage& stage) {
    // A picture must be sharp, so what was still taken from other sizes is painted again.
    for (int tries = 0; tries < 8 && !painter_.paint(stage); ++tries) {}
}

std::uint32_t Offscreen::pixel(int x, int y) const {
    const auto pixels = painter_.pixels();
    // The stride counts bytes, so it is divided by four to step over whole pixels; x and y must
    // lie within the picture.
    return pixels.data[std::ptrdiff_t(y) * pixels.stride / 4 + x] & 0xffffff;
}

bool Offscreen::save(const std::filesystem::path& file) const {
    const auto pixels = painter_.pixels();
    cairo_surface_t* image =
        cairo_image_surface_create_for_data(reinterpret_cast<unsigned char*>(pixels.data),
                                            CAIRO_FORMAT_RGB24, pixels.width, pixels.height,
                                            pixels.stride);
    const auto status = cairo_surface_write_to_png(image, file.c_str());
    cairo_surface_destroy(image);
    return status == CAIRO_STATUS_SUCCESS;
}

} // namespace quellmoor::stage
