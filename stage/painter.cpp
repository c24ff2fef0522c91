/*
 * Turns the tree of nodes into pixels in three steps. First collect() lists the pictures as wishes
 * from back to front; then strokes() goes through them from the front, drops what is hidden and
 * fetches rasters from the cache; last, only the areas where new and old strokes differ are
 * composited again. wishes_ is a scratch list that prepare() fills anew, so strokes() must have
 * read it before. strokes_ must describe what lies on the canvas, because the next call compares
 * against it.
 */
#include "stage/painter.h"

#include "stage/changes.h"
#include "stage/glow_picture.h"
#include "stage/stage.h"

#include <pixman.h>

namespace quellmoor::stage {

namespace {

constexpr double pressedScale = 0.95;
constexpr double largestButton = 420; // larger things don't dip when they are pressed

/// The whole pixels that an area touches.
Rect touched(const Rect& area) {
    const double left = std::floor(area.x), top = std::floor(area.y);
    return {left, top, std::ceil(area.x + area.width) - left, std::ceil(area.y + area.height) - top};
}

bool holds(const Rect& outer, const Rect& inner) {
    return inner.x >= outer.x && inner.y >= outer.y && inner.x + inner.width <= outer.x + outer.width &&
           inner.y + inner.height <= outer.y + outer.height;
}

} // namespace

Painter::Painter(int width, int height) { resize(width, height); }

void Painter::resize(int width, int height) {
    screen_ = {0, 0, double(width), double(height)};
    canvas_.reset(pixman_image_create_bits(PIXMAN_x8r8g8b8, width, height, nullptr, 0),
                  pixman_image_unref);
    fromScratch_ = true;
}

platform::Pixels Painter::pixels() const {
    return {pixman_image_get_data(canvas_.get()), int(screen_.width), int(screen_.height),
            pixman_image_get_stride(canvas_.get())};
}

bool Painter::paint(const Stage& stage) {
    pressed_ = stage.pressedButton();
    rasters_.beginFrame();
    wishes_.clear();
    collect(stage.rootNode(), stageToScreen(), 1, screen_);
    auto present = strokes();
    // The old strokes are still needed for the comparison; only then does the new list take their
    // place, from which each area is painted.
    changed_ = changes(strokes_, present, screen_);
    if (std::exchange(fromScratch_, false))
        changed_ = {{0, 0, int(screen_.width), int(screen_.height)}};
    strokes_ = std::move(present);
    for (const auto& area : changed_) paint(area);
    std::erase_if(glows_, [](const auto& entry) { return entry.second.node.expired(); });
    // prepare() stands first, so that coming pictures are made ready even in frames where
    // something still moves.
    return prepare(stage) && rasters_.refined();
}

bool Painter::prepare(const Stage& stage) {
    for (const Clip& clip : stage.awaited()) {
        const auto node = clip.node();
        if (!node) continue;
        wishes_.clear();
        collect(*node, stageToScreen(), 1, screen_);
        for (const Wish& wish : wishes_) {
            // On a very fine screen the cache would drop again what nobody sees, for ever.
            if (!rasters_.roomy()) return true;
            if (rasters_.has(wish.picture)) continue;
            // One new raster ends the call, which spreads the work over several frames. If get()
            // returned nothing, has() stays false and the next wish gets its turn.
            rasters_.get(wish.picture, wish.toScreen.scaleX(), wish.toScreen.scaleY());
            if (rasters_.has(wish.picture)) return false;
        }
    }
    return true;
}

Matrix Painter::stageToScreen() const {
    return Matrix::scaling(screen_.width / Stage::width, screen_.height / Stage::height);
}

void Painter::collect(const Node& node, Matrix toScreen, double opacity, const Rect& window) {
    if (!node.visible || node.opacity <= 0) return;
    toScreen = toScreen * node.matrix();
    opacity *= node.opacity;
    // Content stands in for the node's own layers, so the dip, window and glow below don't apply
    // to such a node.
    if (node.content) {
        if (node.content->picture) collect(node.content->picture, toScreen, opacity, window);
        return;
    }
    if (&node == pressed_) {
        const Rect bounds = node.ownBounds();
        const Point middle = bounds.centre();
        // Scaling about the middle keeps the button in place: with the middle at 100, a point at
        // 120 moves to 119. Layers and glow inherit the dip through toScreen.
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
    // Later wishes lie in front, so an outer glow is collected before the layers and an inner one
    // after them.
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
        wishes_.push_back({picture, toScreen, opacity, window});
}

std::vector<Stroke> Painter::strokes() {
    std::vector<Stroke> result;
    std::vector<Rect> hidden;
    const auto unseen = [&](const Rect& area) {
        // An area counts as hidden when a single solid stroke holds it; two that cover it only
        // together don't hide it.
        return area.empty() ||
               std::any_of(hidden.begin(), hidden.end(), [&](const Rect& by) { return holds(by, area); });
    };
    // From the front to the back, so that nothing is made into pixels that is hidden.
    for (auto wish = wishes_.rbegin(); wish != wishes_.rend(); ++wish) {
        if (unseen(touched((wish->toScreen * wish->picture->bounds()).common(wish->window)))) continue;
        const Raster* raster = rasters_.get(wish->picture, wish->toScreen.scaleX(), wish->toScreen.scaleY());
        if (!raster) continue;
        for (const Raster::Patch& patch : raster->patches) {
            Stroke stroke = strokeOf(*wish, *raster, patch);
            if (unseen(stroke.area)) continue;
            if (stroke.solid) hidden.push_back(stroke.area);
            result.push_back(std::move(stroke));
        }
    }
    std::reverse(result.begin(), result.end());
    return result;
}

Stroke Painter::strokeOf(const Wish& wish, const Raster& raster, const Raster::Patch& patch) const {
    Stroke stroke{.pixels = patch.pixels, .toScreen = wish.toScreen * raster.toPicture};
    stroke.alpha = int(std::clamp(wish.opacity, 0.0, 1.0) * 255 + 0.5);
    if (!patch.pixels || stroke.alpha == 0) return {};
    Matrix& m = stroke.toScreen;
    const bool upright = std::abs(m.b) < 1e-4 && std::abs(m.c) < 1e-4 && m.a > 0 && m.d > 0;
    bool sharp = false;
    if (upright) { // pixel on pixel, where that's possible
        // The scale may be off by less than half a pixel over the whole raster: at 400 pixels,
        // 1.001 adds up to 0.4 and is taken as 1, while 1.002 adds up to 0.8 and stays stretched.
        sharp = std::abs(m.a - 1) * raster.width < 0.5 && std::abs(m.d - 1) * raster.height < 0.5;
        m = {sharp ? 1 : m.a, 0, 0, sharp ? 1 : m.d, std::round(m.e), std::round(m.f)};
    }
    // The offset comes after the rounding, so all patches of a raster shift by the same amount and
    // keep their distance.
    m = m * Matrix::translation(patch.x, patch.y);
    const Rect own = m * Rect{0, 0, double(patch.width), double(patch.height)};
    // Bilinear filtering lets paint bleed over the edge, hence one more pixel around anything that
    // isn't sharp.
    stroke.area = touched(sharp ? own : own.grown(1, 1)).common(touched(wish.window)).common(screen_);
    stroke.solid = sharp && patch.opaque && stroke.alpha == 255;
    return stroke;
}

void Painter::paint(const platform::PixelArea& area) {
    const Rect part{double(area.x), double(area.y), double(area.width), double(area.height)};
    // Nothing behind the frontmost solid stroke that fills the part can be seen, so painting
    // starts there. Without one the part is cleared to black first, because translucent strokes
    // would otherwise blend with the old pixels.
    const auto cover = std::find_if(strokes_.rbegin(), strokes_.rend(), [&](const Stroke& stroke) {
        return stroke.solid && holds(stroke.area, part);
    });
    if (cover == strokes_.rend()) {
        const pixman_color_t black{0, 0, 0, 0xffff};
        const pixman_box32_t all{area.x, area.y, area.x + area.width, area.y + area.height};
        pixman_image_fill_boxes(PIXMAN_OP_SRC, canvas_.get(), &black, 1, &all);
    }
    // base() points one past the stroke that was found: for the third of five it gives the fourth,
    // so one is taken off.
    auto first = cover == strokes_.rend() ? strokes_.begin() : cover.base() - 1;
    for (; first != strokes_.end(); ++first) paint(*first, first->area.common(part));
}

void Painter::paint(const Stroke& stroke, const Rect& area) {
    if (area.empty()) return;
    pixman_image_t* pixels = stroke.pixels.get();
    const Matrix& m = stroke.toScreen;
    // Unstretched strokes were rounded to whole pixels, so this is the exact offset in the patch:
    // area at 105, patch at 100, start at 5.
    Point from{area.x - m.e, area.y - m.f};
    const bool stretched = m.a != 1 || m.b != 0 || m.c != 0 || m.d != 1;
    if (stretched) {
        // Pixman asks for each target pixel where it comes from, so it needs the inverse, and the
        // start is then given in screen pixels.
        const Matrix back = m.inverse();
        const pixman_f_transform_t exact{{{back.a, back.c, back.e}, {back.b, back.d, back.f}, {0, 0, 1}}};
        pixman_transform_t transform;
        if (!pixman_transform_from_pixman_f_transform(&transform, &exact)) return; // next to nothing
        pixman_image_set_transform(pixels, &transform);
        pixman_image_set_filter(pixels, PIXMAN_FILTER_BILINEAR, nullptr, 0);
        from = {area.x, area.y};
    }
    std::shared_ptr<pixman_image_t> veil;
    if (stroke.alpha < 255) {
        const pixman_color_t colour{0, 0, 0, std::uint16_t(stroke.alpha * 257)};
        veil.reset(pixman_image_create_solid_fill(&colour), pixman_image_unref);
    }
    pixman_image_composite32(PIXMAN_OP_OVER, pixels, veil.get(), canvas_.get(), int(from.x), int(from.y),
                             0, 0, int(area.x), int(area.y), int(area.width), int(area.height));
    // The cached raster shares these pixels, and a transform left on them would distort the next
    // unstretched stroke.
    if (stretched) pixman_image_set_transform(pixels, nullptr);
}

PicturePtr Painter::glowOf(const Node& node) {
    CachedGlow& cached = glows_[&node];
    const std::size_t looks = GlowPicture::looksOf(node);
    // A fresh entry counts as expired and is filled here, as is one left by a dead node at the
    // same address. Otherwise the same picture object is handed out again, which matters because
    // the raster cache finds its pixels by the picture's address.
    if (cached.node.expired() || cached.looks != looks || !(cached.glow == *node.glow))
        cached = {node.shared_from_this(), *node.glow, looks,
                  std::make_shared<GlowPicture>(node, *node.glow)};
    return cached.picture;
}

} // namespace quellmoor::stage
