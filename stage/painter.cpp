#include "stage/painter.h"

#include "stage/glow_picture.h"
#include "stage/stage.h"

#include <SDL.h>

namespace quellmoor::stage {

namespace {
constexpr double pressedScale = 0.95;
constexpr double largestButton = 420; // larger things don't dip when they are pressed
} // namespace

Painter::Painter(SDL_Renderer* renderer) : renderer_(renderer), rasters_(renderer) {}

bool Painter::paint(const Stage& stage) {
    int width = 0, height = 0;
    SDL_GetRendererOutputSize(renderer_, &width, &height);
    screen_ = {0, 0, double(width), double(height)};
    pressed_ = stage.pressedButton();
    rasters_.beginFrame();
    SDL_RenderSetClipRect(renderer_, nullptr);
    SDL_SetRenderDrawColor(renderer_, 0, 0, 0, 255);
    SDL_RenderClear(renderer_);
    strokes_.clear();
    collect(stage.rootNode(), stageToScreen(), 1, screen_);
    for (std::size_t i = firstSeen(); i < strokes_.size(); ++i) paint(strokes_[i]);
    std::erase_if(glows_, [](const auto& entry) { return entry.second.node.expired(); });
    return prepare(stage) && rasters_.refined();
}

bool Painter::prepare(const Stage& stage) {
    for (const Clip& clip : stage.awaited()) {
        const auto node = clip.node();
        if (!node) continue;
        strokes_.clear();
        collect(*node, stageToScreen(), 1, screen_);
        for (const Stroke& stroke : strokes_) {
            // On a very fine screen the cache would drop again what nobody sees, for ever.
            if (!rasters_.roomy()) return true;
            if (rasters_.has(stroke.picture)) continue;
            rasters_.get(stroke.picture, stroke.toScreen.scaleX(), stroke.toScreen.scaleY());
            if (rasters_.has(stroke.picture)) return false;
        }
    }
    return true;
}

Matrix Painter::stageToScreen() const {
    return Matrix::scaling(screen_.width / Stage::width, screen_.height / Stage::height);
}

void Painter::setWindow(const Rect& window) {
    const SDL_Rect rect{int(std::floor(window.x)), int(std::floor(window.y)),
                        int(std::ceil(window.width)), int(std::ceil(window.height))};
    SDL_RenderSetClipRect(renderer_, &rect);
}

void Painter::collect(const Node& node, Matrix toScreen, double opacity, const Rect& window) {
    if (!node.visible || node.opacity <= 0) return;
    toScreen = toScreen * node.matrix();
    opacity *= node.opacity;
    if (node.content) {
        if (node.content->picture) collect(node.content->picture, toScreen, opacity, window);
        return;
    }
    if (&node == pressed_) {
        const Rect bounds = node.ownBounds();
        const Point middle = bounds.centre();
        if (bounds.width < largestButton)
            toScreen = toScreen * Matrix::translation(middle.x, middle.y) *
                       Matrix::scaling(pressedScale, pressedScale) *
                       Matrix::translation(-middle.x, -middle.y);
    }
    Rect inner = window;
    if (node.art->window) {
        inner = window.common(toScreen * *node.art->window);
        if (inner.empty()) return;
    }
    const PicturePtr glow = node.glow ? glowOf(node) : nullptr;
    if (glow && !node.glow->inner) collect(glow, toScreen, opacity, inner);
    for (const Node::Layer& layer : node.layers) {
        if (layer.node)
            collect(*layer.node, toScreen, opacity, inner);
        else if (const auto& picture = node.elementOf(layer).picture)
            collect(picture, toScreen, opacity, inner);
    }
    if (glow && node.glow->inner) collect(glow, toScreen, opacity, inner);
}

void Painter::collect(const PicturePtr& picture, const Matrix& toScreen, double opacity,
                      const Rect& window) {
    if ((toScreen * picture->bounds()).overlaps(window))
        strokes_.push_back({picture, toScreen, opacity, window});
}

std::size_t Painter::firstSeen() {
    for (std::size_t i = strokes_.size(); i-- > 0;) {
        const auto& [picture, toScreen, opacity, window] = strokes_[i];
        const auto covers = [this](const Rect& area) {
            const Rect seen = area.common(screen_);
            return seen.width >= screen_.width - 1 && seen.height >= screen_.height - 1;
        };
        if (opacity < 1 || toScreen.b != 0 || toScreen.c != 0 || !covers(window) ||
            !covers(toScreen * picture->bounds()))
            continue;
        const Raster* raster = rasters_.get(picture, toScreen.scaleX(), toScreen.scaleY());
        if (raster && raster->opaque && covers(toScreen * raster->area)) return i;
    }
    return 0;
}

void Painter::paint(const Stroke& stroke) {
    const auto& [picture, toScreen, opacity, window] = stroke;
    setWindow(window);
    const Raster* raster = rasters_.get(picture, toScreen.scaleX(), toScreen.scaleY());
    if (!raster || !raster->texture) return;
    SDL_Texture* texture = raster->texture.get();
    const Rect& area = raster->area;
    const auto alpha = static_cast<Uint8>(std::clamp(opacity, 0.0, 1.0) * 255 + 0.5);
    SDL_BlendMode mode;
    SDL_GetTextureBlendMode(texture, &mode);
    if (alpha < 255) SDL_SetTextureBlendMode(texture, SDL_BLENDMODE_BLEND);
    SDL_SetTextureAlphaMod(texture, alpha);
    const bool mirrored = toScreen.determinant() < 0;
    const double angle = std::atan2(toScreen.b, toScreen.a) * 180 / M_PI;
    const Point corner = toScreen * Point{area.x, mirrored ? area.y + area.height : area.y};
    SDL_FRect target{float(corner.x), float(corner.y), float(area.width * toScreen.scaleX()),
                     float(area.height * toScreen.scaleY())};
    if (std::abs(angle) < 0.01 && !mirrored) {
        target.x = std::round(target.x);
        target.y = std::round(target.y);
        SDL_RenderCopyF(renderer_, texture, nullptr, &target);
    } else {
        const SDL_FPoint pivot{0, 0};
        SDL_RenderCopyExF(renderer_, texture, nullptr, &target, angle, &pivot,
                          mirrored ? SDL_FLIP_VERTICAL : SDL_FLIP_NONE);
    }
    if (alpha < 255) SDL_SetTextureBlendMode(texture, mode);
}

PicturePtr Painter::glowOf(const Node& node) {
    CachedGlow& cached = glows_[&node];
    const std::size_t looks = GlowPicture::looksOf(node);
    if (cached.node.expired() || cached.looks != looks || !(cached.glow == *node.glow))
        cached = {node.shared_from_this(), *node.glow, looks,
                  std::make_shared<GlowPicture>(node, *node.glow)};
    return cached.picture;
}

} // namespace quellmoor::stage
