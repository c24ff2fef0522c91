#include "stage/raster_cache.h"

#include <SDL.h>
#include <algorithm>
#include <array>
#include <cairo.h>

namespace quellmoor::stage {

namespace {

constexpr double longestSide = 4096;
constexpr int steadyFrames = 3;
constexpr std::size_t mostSizes = 4; // of one picture
constexpr double farthest = 2.5;     // a raster of a more different size is too coarse to serve

/// The part of a large picture that remains when a soft edge of a few pixels is cut off. Pictures as
/// large as the screen reach beyond it, so nobody misses the edge; without it they may be opaque.
SDL_Rect withoutEdge(const unsigned char* pixels, int width, int height, int stride) {
    constexpr int softest = 3, large = 700;
    if (width < large || height < large) return {0, 0, width, height};
    const auto solid = [&](int x, int y) {
        return (reinterpret_cast<const std::uint32_t*>(pixels + std::ptrdiff_t(y) * stride)[x] >> 24) == 255;
    };
    // What isn't solid behind its edge either, such as the shade behind a panel, is kept whole.
    const auto edge = [](auto solidAt) {
        for (int i = 0; i <= softest; ++i)
            if (solidAt(i)) return i;
        return 0;
    };
    const int middleX = width / 2, middleY = height / 2;
    const int left = edge([&](int i) { return solid(i, middleY); });
    const int top = edge([&](int i) { return solid(middleX, i); });
    const int right = edge([&](int i) { return solid(width - 1 - i, middleY); });
    const int bottom = edge([&](int i) { return solid(middleX, height - 1 - i); });
    return {left, top, width - left - right, height - top - bottom};
}

/// 2^24 divided by each opacity: multiplying is far quicker than dividing every pixel.
constexpr auto shares = [] {
    std::array<std::uint32_t, 256> result{};
    for (std::uint32_t alpha = 1; alpha < 256; ++alpha) result[alpha] = (1u << 24) / alpha + 1;
    return result;
}();

/// Cairo multiplies colours with their opacity, SDL wants them as they are.
bool unmultiply(unsigned char* pixels, int width, int height, int stride) {
    bool opaque = true;
    for (int y = 0; y < height; ++y) {
        auto* row = reinterpret_cast<std::uint32_t*>(pixels + std::ptrdiff_t(y) * stride);
        for (int x = 0; x < width; ++x) {
            const std::uint32_t p = row[x], alpha = p >> 24;
            if (alpha == 255) continue;
            opaque = false;
            if (alpha == 0) continue;
            const auto channel = [&](int shift) {
                const std::uint32_t colour = std::min((p >> shift) & 255, alpha);
                return ((colour * 255 + alpha / 2) * shares[alpha] >> 24) << shift;
            };
            row[x] = alpha << 24 | channel(16) | channel(8) | channel(0);
        }
    }
    return opaque;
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
    if (entry.rasters.size() == mostSizes) {
        bytes_ -= entry.rasters.front().bytes;
        entry.rasters.erase(entry.rasters.begin());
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

Raster RasterCache::render(const Picture& picture, double scaleX, double scaleY) const {
    const Rect bounds = picture.bounds();
    const double left = std::floor(bounds.x * scaleX), top = std::floor(bounds.y * scaleY);
    const int width = std::max(1, int(std::ceil((bounds.x + bounds.width) * scaleX) - left));
    const int height = std::max(1, int(std::ceil((bounds.y + bounds.height) * scaleY) - top));
    cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width, height);
    cairo_t* canvas = cairo_create(surface);
    cairo_translate(canvas, -left, -top);
    cairo_scale(canvas, scaleX, scaleY);
    picture.paint(canvas);
    cairo_destroy(canvas);
    cairo_surface_flush(surface);
    unsigned char* pixels = cairo_image_surface_get_data(surface);
    const int stride = cairo_image_surface_get_stride(surface);
    Raster raster;
    SDL_Rect part{0, 0, width, height};
    if (pixels) {
        part = withoutEdge(pixels, width, height, stride);
        unsigned char* corner = pixels + std::ptrdiff_t(part.y) * stride + part.x * 4;
        raster.opaque = unmultiply(corner, part.w, part.h, stride);
        raster.texture.reset(SDL_CreateTexture(renderer_, SDL_PIXELFORMAT_ARGB8888,
                                               SDL_TEXTUREACCESS_STATIC, part.w, part.h),
                             [](SDL_Texture* texture) { if (texture) SDL_DestroyTexture(texture); });
        SDL_UpdateTexture(raster.texture.get(), nullptr, corner, stride);
        SDL_SetTextureBlendMode(raster.texture.get(),
                                raster.opaque ? SDL_BLENDMODE_NONE : SDL_BLENDMODE_BLEND);
        SDL_SetTextureScaleMode(raster.texture.get(), SDL_ScaleModeLinear);
    }
    cairo_surface_destroy(surface);
    raster.area = {(left + part.x) / scaleX, (top + part.y) / scaleY, part.w / scaleX,
                   part.h / scaleY};
    raster.scaleX = scaleX;
    raster.scaleY = scaleY;
    raster.bytes = std::size_t(part.w) * part.h * 4;
    return raster;
}

} // namespace quellmoor::stage
