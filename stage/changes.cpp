#include "stage/changes.h"

#include <pixman.h>

namespace quellmoor::stage {

namespace {

/// Areas are rounded to blocks of this size, which bounds their number when it rains.
constexpr int block = 16;

/// How far two pictures are searched for the next stroke that they share.
constexpr std::size_t farthest = 24;

class Region {
public:
    explicit Region(const Rect& screen) : screen_(screen) { pixman_region32_init(&region_); }
    ~Region() { pixman_region32_fini(&region_); }
    Region(const Region&) = delete;
    Region& operator=(const Region&) = delete;

    void add(const Rect& area) {
        const Rect seen = area.common(screen_);
        if (seen.empty()) return;
        const int left = int(seen.x) / block * block, top = int(seen.y) / block * block;
        const int right = (int(seen.x + seen.width) + block - 1) / block * block;
        const int bottom = (int(seen.y + seen.height) + block - 1) / block * block;
        pixman_region32_union_rect(&region_, &region_, left, top, right - left, bottom - top);
    }

    std::vector<platform::PixelArea> areas() {
        pixman_region32_intersect_rect(&region_, &region_, 0, 0, int(screen_.width), int(screen_.height));
        int count = 0;
        const pixman_box32_t* boxes = pixman_region32_rectangles(&region_, &count);
        std::vector<platform::PixelArea> result;
        for (int i = 0; i < count; ++i)
            result.push_back({boxes[i].x1, boxes[i].y1, boxes[i].x2 - boxes[i].x1,
                              boxes[i].y2 - boxes[i].y1});
        return result;
    }

private:
    Rect screen_;
    pixman_region32_t region_;
};

struct Steps {
    std::size_t before, after;
};

/// How many strokes of each must be passed until both go on with the same one.
Steps untilShared(const std::vector<Stroke>& before, std::size_t i, const std::vector<Stroke>& after,
                  std::size_t j) {
    for (std::size_t sum = 1; sum <= farthest; ++sum)
        for (std::size_t a = 0; a <= sum; ++a) {
            const std::size_t b = sum - a;
            if (i + a < before.size() && j + b < after.size() && before[i + a] == after[j + b])
                return {a, b};
        }
    return {1, 1};
}

} // namespace

std::vector<platform::PixelArea> changes(const std::vector<Stroke>& before,
                                         const std::vector<Stroke>& after, const Rect& screen) {
    // Where only strokes lie that both share, in the same order, both look the same.
    Region region(screen);
    std::size_t i = 0, j = 0;
    while (i < before.size() && j < after.size()) {
        if (before[i] == after[j]) {
            ++i, ++j;
            continue;
        }
        const Steps steps = untilShared(before, i, after, j);
        for (std::size_t end = i + steps.before; i < end; ++i) region.add(before[i].area);
        for (std::size_t end = j + steps.after; j < end; ++j) region.add(after[j].area);
    }
    for (; i < before.size(); ++i) region.add(before[i].area);
    for (; j < after.size(); ++j) region.add(after[j].area);
    return region.areas();
}

} // namespace quellmoor::stage
