#pragma once

#include "stage/raster.h"

#include <unordered_map>
#include <vector>

namespace quellmoor::stage {

/// Keeps pictures as pixels at the size at which they are seen, and forgets the ones that went
/// longest without being looked at when there are too many.
class RasterCache {
public:
    /// A raster for this size. While something grows or shrinks the last raster serves, and
    /// `refined` turns false: the same picture should be painted again when it has come to rest.
    const Raster* get(const PicturePtr& picture, double scaleX, double scaleY);

    /// Whether there are pixels of it at any size.
    bool has(const PicturePtr& picture) const;

    void beginFrame();
    bool refined() const { return refined_; }
    std::size_t bytes() const { return bytes_; }
    /// Whether pictures may be kept that nobody sees yet, without pushing out others.
    bool roomy() const { return bytes_ < budget / 4 * 3; }

    static constexpr std::size_t budget = 48u << 20;

private:
    /// A size asked for, and in how many frames in a row.
    struct Wish {
        double scaleX, scaleY;
        unsigned long frame;
        int frames = 0;
    };
    struct Entry {
        std::weak_ptr<const Picture> picture;
        std::vector<Raster> rasters;
        std::vector<Wish> wishes; // several when the picture is seen at several sizes at once
    };

    bool atRest(Entry& entry, double scaleX, double scaleY) const;
    Raster& keep(Entry& entry, Raster raster);
    void makeRoom();
    void forgetGone();

    std::unordered_map<const Picture*, Entry> entries_;
    std::size_t bytes_ = 0;
    unsigned long frame_ = 0;
    bool refined_ = true;
};

} // namespace quellmoor::stage
