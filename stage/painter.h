#pragma once

#include "stage/geometry.h"
#include "stage/raster_cache.h"

#include <map>

namespace quellmoor::stage {

class Node;
class Stage;

/// Paints the stage with SDL, stretched to fill the whole output.
class Painter {
public:
    explicit Painter(SDL_Renderer* renderer);

    /// False when something was painted from pixels of another size because it is still moving;
    /// the stage should then be painted again soon, even if nothing changes.
    bool paint(const Stage& stage);

    std::size_t textureBytes() const { return rasters_.bytes(); }

private:
    struct CachedGlow {
        std::weak_ptr<const Node> node;
        std::size_t looks = 0;
        PicturePtr picture;
    };

    void paintNode(const Node& node, Matrix toScreen, double opacity, const Rect& window);
    void paintPicture(const PicturePtr& picture, const Matrix& toScreen, double opacity);
    PicturePtr glowOf(const Node& node);
    void setWindow(const Rect& window);

    SDL_Renderer* renderer_;
    RasterCache rasters_;
    std::map<const Node*, CachedGlow> glows_;
    const Node* pressed_ = nullptr;
    Rect screen_;
};

} // namespace quellmoor::stage
