/*
 * Hands out rasters by picture and scale, and makes a new one only when none exists, the nearest
 * is too coarse or the wanted size has held still. Entries are found by the picture's address,
 * checked against a weak pointer because an address can be used again. Time is counted in frames,
 * so beginFrame() must come before the get() calls of each frame. bytes_ must follow each raster
 * that is added or dropped.
 */
#include "stage/raster_cache.h"

#include <algorithm>

namespace quellmoor::stage {

namespace {

constexpr double longestSide = 4096;
constexpr int steadyFrames = 3;
constexpr std::size_t mostSizes = 4; // of one picture
// A sum of logarithms over both axes: 3.5 times larger both ways gives about 2.506 and is just
// past it.
constexpr double farthest = 2.5;     // a raster of a more different size is too coarse to serve

constexpr double tooLittleToSee = 0.002;
constexpr double still = 1e-6; // what slowly grows is not, and must not be made into pixels again and again

bool near(double a, double b, double difference) { return std::abs(a - b) < difference * std::max(a, b); }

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
        if (near(wish.scaleX, scaleX, still) && near(wish.scaleY, scaleY, still)) {
            // Counted once per frame, however often the size is asked for. The first frame leaves
            // 0, so a size rests in its fourth frame in a row.
            if (wish.frame != frame_) ++wish.frames;
            wish.frame = frame_;
            return wish.frames >= steadyFrames;
        }
    entry.wishes.push_back({scaleX, scaleY, frame_});
    return false;
}

// The pointer holds only until the next call, which may erase rasters or move them.
const Raster* RasterCache::get(const PicturePtr& picture, double scaleX, double scaleY) {
    Entry& entry = entries_[picture.get()];
    if (entry.picture.lock() != picture) { // another picture lived at this address before
        for (const Raster& raster : entry.rasters) bytes_ -= raster.bytes;
        entry = {};
        entry.picture = picture;
    }
    const Rect bounds = picture->bounds();
    if (bounds.empty() || scaleX < 1e-3 || scaleY < 1e-3) return nullptr;
    // A width of 1000 units at scale 5 would make 5000 pixels, so it gets 4.096 instead.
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
    if (!closest || !near(closest->scaleX, scaleX, tooLittleToSee) ||
        !near(closest->scaleY, scaleY, tooLittleToSee)) {
        if (!closest || resting || difference(*closest) > farthest)
            closest = &keep(entry, Raster::of(*picture, scaleX, scaleY));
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
    // The new raster is counted but not yet stored, so making room can't drop it.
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
                // Three passes, longest unseen first; bytes_ is checked anew for each raster, so
                // dropping stops once the rest fits. Even with age 1 a raster used in this frame
                // fails the test.
                const bool drop = bytes_ > budget && raster.lastUse + age <= frame_;
                if (drop) bytes_ -= raster.bytes;
                return drop;
            });
}

} // namespace quellmoor::stage
