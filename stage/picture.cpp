/*
 * Answers whether a point hits visible paint by looking it up in a small alpha mask, which is
 * painted at the first question and then kept, as pictures never change.
 */
#include "stage/picture.h"

#include <cairo.h>

namespace quellmoor::stage {

namespace {
constexpr int maskSide = 160;
constexpr unsigned char faintest = 24; // a hint of shadow is nothing to tap on
} // namespace

const Picture::Mask& Picture::mask() const {
    if (mask_) return *mask_;
    // Stored before the test for empty bounds, so an empty picture keeps an empty mask and is not
    // painted for it.
    mask_ = std::make_unique<Mask>();
    const Rect area = bounds();
    if (area.empty()) return *mask_;
    // Only large pictures shrink: 640 by 320 gets the scale 0.25 and a mask of 160 by 80.
    const double scale = std::min(1.0, maskSide / std::max(area.width, area.height));
    mask_->width = std::max(1, int(std::ceil(area.width * scale)));
    mask_->height = std::max(1, int(std::ceil(area.height * scale)));
    cairo_surface_t* surface =
        cairo_image_surface_create(CAIRO_FORMAT_A8, mask_->width, mask_->height);
    cairo_t* canvas = cairo_create(surface);
    cairo_scale(canvas, mask_->width / area.width, mask_->height / area.height);
    cairo_translate(canvas, -area.x, -area.y);
    paint(canvas);
    cairo_destroy(canvas);
    cairo_surface_flush(surface);
    const unsigned char* rows = cairo_image_surface_get_data(surface);
    const int stride = cairo_image_surface_get_stride(surface);
    mask_->inked.resize(std::size_t(mask_->width) * mask_->height);
    for (int y = 0; y < mask_->height; ++y)
        for (int x = 0; x < mask_->width; ++x)
            mask_->inked[std::size_t(y) * mask_->width + x] = rows[y * stride + x] > faintest;
    cairo_surface_destroy(surface);
    return *mask_;
}

bool Picture::covers(Point point) const {
    const Rect area = bounds();
    if (!area.contains(point)) return false;
    const Mask& m = mask();
    if (m.inked.empty()) return false;
    // Rounding, or a point on the far edge, may give an index of m.width; the last column takes
    // it.
    const int x = std::min(m.width - 1, int((point.x - area.x) / area.width * m.width));
    const int y = std::min(m.height - 1, int((point.y - area.y) / area.height * m.height));
    return m.inked[std::size_t(y) * m.width + x];
}

} // namespace quellmoor::stage
