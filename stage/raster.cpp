/*
 * Paints a picture with Cairo onto a grid of whole pixels and keeps only the parts with paint, as
 * separate pixman images. A large picture first loses its soft edge; then Cutter sorts the pixels
 * into tiles and splits them along wide empty bands, and each piece is trimmed to its paint,
 * tested for opacity and copied. The Cairo surface lives only during Raster::of, so patches own
 * their copies. Their positions count from the corner of the whole raster, and toPicture leads
 * from there back to the picture's units.
 */
#include "stage/raster.h"

#include <algorithm>
#include <cairo.h>
#include <cstring>
#include <pixman.h>

namespace quellmoor::stage {

namespace {

// In pixels of the whole raster, or in tiles inside Cutter::cut.
struct Part {
    int x, y, width, height;
};

/// Pixels as Cairo leaves them.
struct Canvas {
    const unsigned char* pixels;
    int width, height, stride;

    const std::uint32_t* row(int y) const {
        return reinterpret_cast<const std::uint32_t*>(pixels + std::ptrdiff_t(y) * stride);
    }
    bool solid(int x, int y) const { return row(y)[x] >> 24 == 255; }
};

/// The part of a large picture that remains when a soft edge of a few pixels is cut off. Pictures as
/// large as the screen reach beyond it, so nobody misses the edge; without it they may be opaque.
Part withoutEdge(const Canvas& canvas) {
    constexpr int softest = 3, large = 700;
    const auto [pixels, width, height, stride] = canvas;
    if (width < large || height < large) return {0, 0, width, height};
    // What isn't solid behind its edge either, such as the shade behind a panel, is kept whole.
    const auto edge = [](auto solidAt) {
        // The depth of the first solid pixel: alpha 40, 180, 255 gives 2. Four pixels without a
        // solid one give 0, and that side isn't cut.
        for (int i = 0; i <= softest; ++i)
            if (solidAt(i)) return i;
        return 0;
    };
    // One line through the middle of each side stands for the whole side.
    const int middleX = width / 2, middleY = height / 2;
    const int left = edge([&](int i) { return canvas.solid(i, middleY); });
    const int top = edge([&](int i) { return canvas.solid(middleX, i); });
    const int right = edge([&](int i) { return canvas.solid(canvas.width - 1 - i, middleY); });
    const int bottom = edge([&](int i) { return canvas.solid(middleX, canvas.height - 1 - i); });
    return {left, top, width - left - right, height - top - bottom};
}

/// Drops empty rows and columns around the paint: they cost memory and time.
Part inked(const Canvas& canvas, Part part) {
    const auto emptyRow = [&](int y) {
        const auto* row = canvas.row(y) + part.x;
        return std::all_of(row, row + part.width, [](std::uint32_t pixel) { return pixel == 0; });
    };
    const auto emptyColumn = [&](int x) {
        for (int y = part.y; y < part.y + part.height; ++y)
            if (canvas.row(y)[x] != 0) return false;
        return true;
    };
    while (part.height > 0 && emptyRow(part.y)) ++part.y, --part.height;
    while (part.height > 0 && emptyRow(part.y + part.height - 1)) --part.height;
    // Past this point some pixel has paint, so the loops over the columns must stop in time.
    if (part.height == 0) return {part.x, part.y, 0, 0};
    while (emptyColumn(part.x)) ++part.x, --part.width;
    while (emptyColumn(part.x + part.width - 1)) --part.width;
    return part;
}

bool isOpaque(const Canvas& canvas, const Part& part) {
    for (int y = part.y; y < part.y + part.height; ++y) {
        const auto* row = canvas.row(y) + part.x;
        if (!std::all_of(row, row + part.width, [](std::uint32_t p) { return p >> 24 == 255; }))
            return false;
    }
    return true;
}

/// Cuts a picture along the empty bands between its paint.
class Cutter {
public:
    Cutter(const Canvas& canvas, const Part& part)
        : part_(part), columns_((part.width + tile - 1) / tile), rows_((part.height + tile - 1) / tile),
          inked_(std::size_t(columns_) * rows_) {
        for (int y = 0; y < part.height; ++y)
            for (int column = 0; column < columns_; ++column) {
                const auto* from = canvas.row(part.y + y) + part.x + column * tile;
                // The last tile of a row may be narrower: a width of 100 makes 7 tiles, the last
                // with 4 pixels.
                const int count = std::min(tile, part.width - column * tile);
                char& inked = inked_[std::size_t(y / tile) * columns_ + column];
                inked = inked || std::any_of(from, from + count, [](auto pixel) { return pixel != 0; });
            }
    }

    std::vector<Part> patches() const {
        std::vector<Part> result;
        cut({0, 0, columns_, rows_}, result);
        return result;
    }

private:
    static constexpr int tile = 16;
    static constexpr int worthwhile = 24; // so many empty tiles cost more than another patch

    struct Band {
        int first = 0, count = 0;
    };

    template <typename Empty> static Band widest(int lines, Empty empty) {
        Band widest, band;
        for (int i = 0; i < lines; ++i) {
            // An empty line lengthens the run, a filled one starts a new run behind itself. Lines
            // that are empty, filled, empty, empty give first 2 and count 2; on a tie the earlier
            // run stays.
            band = empty(i) ? Band{band.first, band.count + 1} : Band{i + 1, 0};
            if (band.count > widest.count) widest = band;
        }
        return widest;
    }

    bool empty(int x, int y, int width, int height) const {
        for (int row = y; row < y + height; ++row) {
            const auto from = inked_.begin() + std::ptrdiff_t(row) * columns_ + x;
            if (std::find(from, from + width, true) != from + width) return false;
        }
        return true;
    }

    void cut(const Part& tiles, std::vector<Part>& result) const {
        const int x = tiles.x, y = tiles.y, width = tiles.width, height = tiles.height;
        // A band at the border leaves one side with no tiles, which ends here.
        if (width == 0 || height == 0) return;
        const Band across = widest(height, [&](int i) { return empty(x, y + i, width, 1); });
        const Band down = widest(width, [&](int i) { return empty(x + i, y, 1, height); });
        // The band's area in tiles decides: three empty rows of 10 tiles make 30 and are cut out,
        // two make 20 and stay in the patch. Each cut removes at least one line, so the recursion
        // ends.
        if (std::max(across.count * width, down.count * height) < worthwhile) {
            const int left = x * tile, top = y * tile;
            result.push_back({part_.x + left, part_.y + top, std::min(width * tile, part_.width - left),
                              std::min(height * tile, part_.height - top)});
        } else if (across.count * width > down.count * height) {
            const int below = across.first + across.count;
            cut({x, y, width, across.first}, result);
            cut({x, y + below, width, height - below}, result);
        } else {
            const int beyond = down.first + down.count;
            cut({x, y, down.first, height}, result);
            cut({x + beyond, y, width - beyond, height}, result);
        }
    }

    Part part_;
    int columns_, rows_;
    std::vector<char> inked_; // for each tile
};

std::shared_ptr<pixman_image> copyOf(const Canvas& canvas, const Part& part, bool opaque) {
    // Opaque pixels go without alpha, which tells pixman that nothing shines through. The deleter
    // checks for null because shared_ptr calls it even for a null pointer.
    std::shared_ptr<pixman_image> copy(
        pixman_image_create_bits(opaque ? PIXMAN_x8r8g8b8 : PIXMAN_a8r8g8b8, part.width, part.height,
                                 nullptr, 0),
        [](pixman_image* image) { if (image) pixman_image_unref(image); });
    if (!copy) return copy;
    auto* to = reinterpret_cast<unsigned char*>(pixman_image_get_data(copy.get()));
    // Row by row, since Cairo and pixman may pad their rows differently.
    for (int y = 0; y < part.height; ++y, to += pixman_image_get_stride(copy.get()))
        std::memcpy(to, canvas.row(part.y + y) + part.x, std::size_t(part.width) * 4);
    return copy;
}

} // namespace

Raster Raster::of(const Picture& picture, double scaleX, double scaleY) {
    const Rect bounds = picture.bounds();
    // Rounded outwards to whole pixels: x 1.5 and width 10 at scale 2.3 run from 3.45 to 26.45, so
    // left is 3 and the width 24. Both scales must be above zero, as toPicture divides by them.
    const double left = std::floor(bounds.x * scaleX), top = std::floor(bounds.y * scaleY);
    const int width = std::max(1, int(std::ceil((bounds.x + bounds.width) * scaleX) - left));
    const int height = std::max(1, int(std::ceil((bounds.y + bounds.height) * scaleY) - top));
    const std::shared_ptr<cairo_surface_t> surface(
        cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width, height), cairo_surface_destroy);
    const std::shared_ptr<cairo_t> brush(cairo_create(surface.get()), cairo_destroy);
    // Cairo applies the later call first, so the shift counts in pixels and not in the picture's
    // units.
    cairo_translate(brush.get(), -left, -top);
    cairo_scale(brush.get(), scaleX, scaleY);
    picture.paint(brush.get());
    cairo_surface_flush(surface.get());
    Raster raster{.width = width,
                  .height = height,
                  .toPicture = Matrix::scaling(1 / scaleX, 1 / scaleY) * Matrix::translation(left, top),
                  .scaleX = scaleX,
                  .scaleY = scaleY};
    const Canvas canvas{cairo_image_surface_get_data(surface.get()), width, height,
                        cairo_image_surface_get_stride(surface.get())};
    // Cairo returns no pixels when the surface could not be made; the raster then has no patches.
    if (!canvas.pixels) return raster;
    for (const Part& patch : Cutter(canvas, withoutEdge(canvas)).patches()) {
        const auto [x, y, across, down] = inked(canvas, patch);
        // Cutter may leave a small piece with no paint at all, since its empty bands were not
        // worth a cut.
        if (down == 0) continue;
        const bool opaque = isOpaque(canvas, {x, y, across, down});
        raster.patches.push_back({copyOf(canvas, {x, y, across, down}, opaque), x, y, across, down, opaque});
        raster.bytes += std::size_t(across) * down * 4;
    }
    return raster;
}

} // namespace quellmoor::stage
