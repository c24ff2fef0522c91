#include "stage/raster_cache.h"

#include <SDL.h>
#include <cairo.h>
#include <limits>

namespace quellmoor::stage {

namespace {

constexpr double longestSide = 4096;
constexpr int steadyFrames = 3;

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
                return std::min<std::uint32_t>(255, (((p >> shift) & 255) * 255 + alpha / 2) / alpha)
                       << shift;
            };
            row[x] = alpha << 24 | channel(16) | channel(8) | channel(0);
        }
    }
    return opaque;
}

bool near(double a, double b) { return std::abs(a - b) < 0.002 * std::max(a, b); }

} // namespace

void RasterCache::beginFrame() {
    ++frame_;
    refined_ = true;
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

    Raster* closest = nullptr;
    double difference = std::numeric_limits<double>::max();
    for (Raster& raster : entry.rasters) {
        const double d = std::abs(std::log(raster.scaleX / scaleX)) +
                         std::abs(std::log(raster.scaleY / scaleY));
        if (d < difference) {
            difference = d;
            closest = &raster;
        }
    }
    const bool exact = closest && near(closest->scaleX, scaleX) && near(closest->scaleY, scaleY);
    if (!exact && (!closest || difference > 2.5 || resting)) {
        if (entry.rasters.size() > 3) {
            bytes_ -= entry.rasters.front().bytes;
            entry.rasters.erase(entry.rasters.begin());
        }
        entry.rasters.push_back(render(*picture, scaleX, scaleY));
        closest = &entry.rasters.back();
        bytes_ += closest->bytes;
        closest->lastUse = frame_;
        const Raster kept = *closest;
        if (bytes_ > budget) makeRoom();
        for (Raster& raster : entries_[picture.get()].rasters)
            if (raster.texture == kept.texture) closest = &raster;
    } else if (!exact) {
        refined_ = false;
    }
    closest->lastUse = frame_;
    return closest;
}

void RasterCache::makeRoom() {
    // What this frame shows stays, however much it is.
    for (unsigned long age : {300ul, 30ul, 1ul})
        for (auto entry = entries_.begin(); entry != entries_.end();) {
            const bool gone = entry->second.picture.expired();
            std::erase_if(entry->second.rasters, [&](const Raster& raster) {
                const bool drop = gone || (bytes_ > budget && raster.lastUse + age <= frame_);
                if (drop) bytes_ -= raster.bytes;
                return drop;
            });
            entry = gone ? entries_.erase(entry) : std::next(entry);
        }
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
    if (pixels) {
        const bool opaque = unmultiply(pixels, width, height, stride);
        raster.texture.reset(SDL_CreateTexture(renderer_, SDL_PIXELFORMAT_ARGB8888,
                                               SDL_TEXTUREACCESS_STATIC, width, height),
                             [](SDL_Texture* texture) { if (texture) SDL_DestroyTexture(texture); });
        SDL_UpdateTexture(raster.texture.get(), nullptr, pixels, stride);
        SDL_SetTextureBlendMode(raster.texture.get(), opaque ? SDL_BLENDMODE_NONE : SDL_BLENDMODE_BLEND);
        SDL_SetTextureScaleMode(raster.texture.get(), SDL_ScaleModeLinear);
    }
    cairo_surface_destroy(surface);
    raster.area = {left / scaleX, top / scaleY, width / scaleX, height / scaleY};
    raster.scaleX = scaleX;
    raster.scaleY = scaleY;
    raster.bytes = std::size_t(width) * height * 4;
    return raster;
}

} // namespace quellmoor::stage
