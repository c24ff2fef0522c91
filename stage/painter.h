#pragma once

#include "stage/clip.h"
#include "stage/raster_cache.h"

#include <map>
#include <vector>

namespace quellmoor::stage {

class Node;
class Stage;

/// Paints the stage with SDL, stretched to fill the whole output.
class Painter {
public:
    explicit Painter(SDL_Renderer* renderer);

    /// False when something was painted from pixels of another size because it is still moving, or
    /// is still being prepared; the stage should then be painted again soon, even if nothing changes.
    bool paint(const Stage& stage);

    std::size_t textureBytes() const { return rasters_.bytes(); }

private:
    struct CachedGlow {
        std::weak_ptr<const Node> node;
        Glow glow;
        std::size_t looks = 0;
        PicturePtr picture;
    };

    /// A picture on its way to the screen.
    struct Stroke {
        PicturePtr picture;
        Matrix toScreen;
        double opacity;
        Rect window; // what it may cover
    };

    /// Makes one picture ready that will be shown soon. True when nothing is left to do.
    bool prepare(const Stage& stage);
    void collect(const Node& node, Matrix toScreen, double opacity, const Rect& window);
    void collect(const PicturePtr& picture, const Matrix& toScreen, double opacity, const Rect& window);
    /// The uppermost stroke that hides all before it.
    std::size_t firstSeen();
    void paint(const Stroke& stroke);
    PicturePtr glowOf(const Node& node);
    Matrix stageToScreen() const;
    void setWindow(const Rect& window);

    SDL_Renderer* renderer_;
    RasterCache rasters_;
    std::map<const Node*, CachedGlow> glows_;
    std::vector<Stroke> strokes_; // of the present picture, from the back to the front
    const Node* pressed_ = nullptr;
    Rect screen_;
};

} // namespace quellmoor::stage
