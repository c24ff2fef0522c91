#pragma once

#include "stage/geometry.h"

#include <cstdint>
#include <memory>
#include <vector>

typedef struct _cairo cairo_t;

namespace quellmoor::stage {

/// Something that can be painted at any size: a drawing from an SVG file or a piece of text.
/// Pictures never change; whoever shows something else shows another picture.
class Picture {
public:
    virtual ~Picture() = default;

    /// What it covers, in its own units.
    virtual Rect bounds() const = 0;

    /// Paints it in its own units; the caller has set scale and place.
    virtual void paint(cairo_t* canvas) const = 0;

    /// Whether there is visible paint at this place.
    bool covers(Point point) const;

private:
    struct Mask {
        int width = 0;
        int height = 0;
        std::vector<bool> inked;
    };
    const Mask& mask() const;

    mutable std::unique_ptr<Mask> mask_;
};

using PicturePtr = std::shared_ptr<const Picture>;

} // namespace quellmoor::stage
