#include "stage/raster_cache.h"

#include <algorithm>
#include <cairo.h>
#include <cstring>
#include <pixman.h>

namespace quellmoor::stage {

namespace {

constexpr double longestSide = 4096;
constexpr int steadyFrames = 3;
constexpr std::size_t mostSizes = 4; // of one picture
constexpr double farthest = 2.5;     // a raster of a more different size is too coarse to serve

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
        for (int i = 0; i <= softest; ++i)
            if (solidAt(i)) return i;
        return 0;
    };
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

std::shared_ptr<pixman_image> copyOf(const Canvas& canvas, const Part& part, bool opaque) {
    std::shared_ptr<pixman_image> copy(
        pixman_image_create_bits(opaque ? PIXMAN_x8r8g8b8 : PIXMAN_a8r8g8b8, part.width, part.height,
                                 nullptr, 0),
        [](pixman_image* image) { if (image) pixman_image_unref(image); });
    if (!copy) return copy;
    auto* to = reinterpret_cast<unsigned char*>(pixman_image_get_data(copy.get()));
    for (int y = 0; y < part.height; ++y, to += pixman_image_get_stride(copy.get()))
        std::memcpy(to, canvas.row(part.y + y) + part.x, std::size_t(part.width) * 4);
    return copy;
}

bool near(double a, double b) { return std::abs(a - b) < 0.002 * std::max(a, b); }

} // namespace

bool RasterCache::has(const PicturePtr& picture) const {
    const auto entry = entries_.find(picture.get());
    return entry != entries_.end() && entry->second.picture.lock() == picture &&
           !entry->second.rasters.empty();
}

void RasterCache::beginFrame() {
    ++frame_;
    refined_ = true;
    forgetGone();
}

bool RasterCache::atRest(Entry& entry, double scaleX, double scaleY) const {
    std::erase_if(entry.wishes, [&](const Wish& wish) { return wish.frame + 1 < frame_; });
    for (Wish& wish : entry.wishes)
        if (near(wish.scaleX, scaleX) && near(wish.scaleY, scaleY)) {
            if (wish.frame != frame_) ++wish.frames;
            wish.frame = frame_;
            return wish.frames >= steadyFrames;
        }
    entry.wishes.push_back({scaleX, scaleY, frame_});
    return false;
}

const Raster* RasterCache::get(const PicturePtr& picture, double scaleX, double scaleY) {
    Entry& entry = entries_[picture.get()];
    if (entry.picture.lock() != picture) { // another picture lived at this address before
        for (const Raster& raster : entry.rasters) bytes_ -= raster.bytes;
        entry = {};
        entry.picture = picture;
    }
    const Rect bounds = picture->bounds();
    if (bounds.empty() || scaleX < 1e-3 || scaleY < 1e-3) return nullptr;
    scaleX = std::min(scaleX, longestSide / bounds.width);
    scaleY = std::min(scaleY, longestSide / bounds.height);
    const bool resting = atRest(entry, scaleX, scaleY);

    const auto difference = [=](const Raster& raster) {
        return std::abs(std::log(raster.scaleX / scaleX)) + std::abs(std::log(raster.scaleY / scaleY));
    };
    const auto known = std::min_element(
        entry.rasters.begin(), entry.rasters.end(),
        [&](const Raster& a, const Raster& b) { return difference(a) < difference(b); });
    Raster* closest = known == entry.rasters.end() ? nullptr : &*known;
    if (!closest || !near(closest->scaleX, scaleX) || !near(closest->scaleY, scaleY)) {
        if (!closest || resting || difference(*closest) > farthest)
            closest = &keep(entry, render(*picture, scaleX, scaleY));
        else
            refined_ = false;
    }
    closest->lastUse = frame_;
    return closest;
}

Raster& RasterCache::keep(Entry& entry, Raster raster) {
    // Only sizes that nobody sees any more make room, or many lamps of one drawing would never rest.
    const auto idle = std::find_if(entry.rasters.begin(), entry.rasters.end(),
                                   [this](const Raster& old) { return old.lastUse + 1 < frame_; });
    if (entry.rasters.size() >= mostSizes && idle != entry.rasters.end()) {
        bytes_ -= idle->bytes;
        entry.rasters.erase(idle);
    }
    bytes_ += raster.bytes;
    if (bytes_ > budget) makeRoom();
    return entry.rasters.emplace_back(std::move(raster));
}

void RasterCache::forgetGone() {
    std::erase_if(entries_, [this](const auto& entry) {
        if (!entry.second.picture.expired()) return false;
        for (const Raster& raster : entry.second.rasters) bytes_ -= raster.bytes;
        return true;
    });
}

void RasterCache::makeRoom() {
    // What this frame shows stays, however much it is.
    for (unsigned long age : {300ul, 30ul, 1ul})
        for (auto& [picture, entry] : entries_)
            std::erase_if(entry.rasters, [&](const Raster& raster) {
                const bool drop = bytes_ > budget && raster.lastUse + age <= frame_;
                if (drop) bytes_ -= raster.bytes;
                return drop;
            });
}

Raster RasterCache::render(const Picture& picture, double scaleX, double scaleY) {
    const Rect bounds = picture.bounds();
    const double left = std::floor(bounds.x * scaleX), top = std::floor(bounds.y * scaleY);
    const int width = std::max(1, int(std::ceil((bounds.x + bounds.width) * scaleX) - left));
    const int height = std::max(1, int(std::ceil((bounds.y + bounds.height) * scaleY) - top));
    const std::shared_ptr<cairo_surface_t> surface(
        cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width, height), cairo_surface_destroy);
    const std::shared_ptr<cairo_t> brush(cairo_create(surface.get()), cairo_destroy);
    cairo_translate(brush.get(), -left, -top);
    cairo_scale(brush.get(), scaleX, scaleY);
    picture.paint(brush.get());
    cairo_surface_flush(surface.get());
    Raster raster{.scaleX = scaleX, .scaleY = scaleY};
    const Canvas canvas{cairo_image_surface_get_data(surface.get()), width, height,
                        cairo_image_surface_get_stride(surface.get())};
    if (!canvas.pixels) return raster;
    const Part part = inked(canvas, withoutEdge(canvas));
    if (part.height == 0) return raster;
    raster.opaque = isOpaque(canvas, part);
    raster.pixels = copyOf(canvas, part, raster.opaque);
    raster.width = part.width;
    raster.height = part.height;
    raster.toPicture = Matrix::scaling(1 / scaleX, 1 / scaleY) *
                       Matrix::translation(left + part.x, top + part.y);
    raster.bytes = std::size_t(part.width) * part.height * 4;
    return raster;
}

} // namespace quellmoor::stage
