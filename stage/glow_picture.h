#pragma once

#include "stage/clip.h"
#include "stage/picture.h"

namespace quellmoor::stage {

class Node;

/// The light around a clip, made from the outline of what it shows now.
class GlowPicture : public Picture {
public:
    GlowPicture(const Node& node, const Glow& glow);
    ~GlowPicture() override;

    Rect bounds() const override { return bounds_; }
    void paint(cairo_t* canvas) const override;

    /// Changes when the clip looks different, so that its glow must be made again.
    static std::size_t looksOf(const Node& node);

private:
    struct Surface;
    std::unique_ptr<Surface> light_;
    std::string colour_;
    double opacity_;
    Rect bounds_;
};

} // namespace quellmoor::stage
