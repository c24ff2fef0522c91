#pragma once

#include "platform/pixels.h"
#include "stage/clip.h"
#include "stage/raster_cache.h"
#include "stage/stroke.h"

#include <map>
#include <vector>

namespace quellmoor::stage {

class Node;
class Stage;

/// Paints the stage into memory, stretched to fill the whole picture. What has been painted stays, and
/// only those parts are painted again on which something has changed; levels need not care.
class Painter {
public:
    Painter(int width, int height);

    /// Another size; the next picture is painted from scratch even if it is the same.
    void resize(int width, int height);

    /// False when something was painted from pixels of another size because it is still moving, or
    /// is still being prepared; the stage should then be painted again soon, even if nothing changes.
    bool paint(const Stage& stage);

    platform::Pixels pixels() const;
    /// What the last call of `paint` has painted anew.
    const std::vector<platform::PixelArea>& changed() const { return changed_; }

    std::size_t rasterBytes() const { return rasters_.bytes(); }

private:
    struct CachedGlow {
        std::weak_ptr<const Node> node;
        Glow glow;
        std::size_t looks = 0;
        PicturePtr picture;
    };

    /// A picture that is to be seen, not yet as pixels.
    struct Wish {
        PicturePtr picture;
        Matrix toScreen;
        double opacity;
        Rect window; // what it may cover
    };

    /// Makes one picture ready that will be shown soon. True when nothing is left to do.
    bool prepare(const Stage& stage);
    void collect(const Node& node, Matrix toScreen, double opacity, const Rect& window);
    void collect(const PicturePtr& picture, const Matrix& toScreen, double opacity, const Rect& window);
    /// What can be seen of the wishes, from the back to the front.
    std::vector<Stroke> strokes();
    Stroke strokeOf(const Wish& wish, const Raster& raster, const Raster::Patch& patch) const;
    void paint(const platform::PixelArea& area);
    void paint(const Stroke& stroke, const Rect& area);
    PicturePtr glowOf(const Node& node);
    Matrix stageToScreen() const;

    std::shared_ptr<pixman_image> canvas_;
    Rect screen_;
    RasterCache rasters_;
    std::map<const Node*, CachedGlow> glows_;
    std::vector<Wish> wishes_;
    std::vector<Stroke> strokes_; // that lie on the canvas
    std::vector<platform::PixelArea> changed_;
    bool fromScratch_ = true;
    const Node* pressed_ = nullptr;
};

} // namespace quellmoor::stage
