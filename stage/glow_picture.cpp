/*
 * Turns the outline of a clip into a blurred mask of 8-bit alpha and paints that mask in one
 * colour. The constructor does the costly work: it draws the node tree, blurs the pixels, and then
 * either strengthens them for an outer glow or inverts and trims them for an inner one. Painting
 * afterwards needs just the stored mask, while looksOf gives a number for telling when the mask no
 * longer fits the node. The mask is kept in the node's own units, one pixel to a unit.
 */
#include "stage/glow_picture.h"

#include "stage/node.h"

#include <cairo.h>
#include <functional>
#include <pango/pango.h>

namespace quellmoor::stage {

struct GlowPicture::Surface {
    cairo_surface_t* surface;

    Surface(int width, int height)
        : surface(cairo_image_surface_create(CAIRO_FORMAT_A8, width, height)) {}
    // The surface is released once, by its one holder; a copy would release it again.
    Surface(const Surface&) = delete;
    Surface& operator=(const Surface&) = delete;
    ~Surface() { cairo_surface_destroy(surface); }
};

namespace {

void paintNode(const Node& node, cairo_t* canvas) {
    if (node.content) {
        if (node.content->picture) node.content->picture->paint(canvas);
        return;
    }
    for (const Node::Layer& layer : node.layers) {
        if (!layer.node) {
            if (const auto& picture = node.elementOf(layer).picture) picture->paint(canvas);
        } else if (layer.node->visible) {
            // Without save and restore, a child's map would also move the siblings drawn after it.
            cairo_save(canvas);
            const Matrix m = layer.node->matrix();
            const cairo_matrix_t matrix{m.a, m.b, m.c, m.d, m.e, m.f};
            cairo_transform(canvas, &matrix);
            paintNode(*layer.node, canvas);
            cairo_restore(canvas);
        }
    }
}

/// One pass of a running average along a line of pixels.
void blurLine(unsigned char* line, int count, int step, int radius, std::vector<int>& copy) {
    copy.resize(count);
    // The averages overwrite the line, so the sums must be taken from a copy. A step of 1 walks
    // along a row, a step of one stride down a column.
    for (int i = 0; i < count; ++i) copy[i] = line[std::ptrdiff_t(i) * step];
    const auto at = [&](int i) { return i < 0 || i >= count ? 0 : copy[i]; };
    int sum = 0;
    for (int i = -radius; i <= radius; ++i) sum += at(i);
    for (int i = 0; i < count; ++i) {
        line[std::ptrdiff_t(i) * step] = static_cast<unsigned char>(sum / (2 * radius + 1));
        sum += at(i + radius + 1) - at(i - radius);
    }
}

void blur(unsigned char* pixels, int width, int height, int stride, int radius) {
    std::vector<int> copy;
    // Two passes make the light fade evenly instead of in a flat band, and carry it up to twice
    // the radius outwards.
    for (int pass = 0; pass < 2; ++pass) {
        for (int y = 0; y < height; ++y) blurLine(pixels + y * stride, width, 1, radius, copy);
        for (int x = 0; x < width; ++x) blurLine(pixels + x, height, stride, radius, copy);
    }
}

} // namespace

std::size_t GlowPicture::looksOf(const Node& node) {
    std::size_t result = std::hash<int>{}(node.frame);
    const auto mix = [&](std::size_t value) {
        // The result depends on the order of the values, so two children changing places count as
        // a change.
        result ^= value + 0x9e3779b97f4a7c15 + (result << 6) + (result >> 2);
    };
    if (node.content) mix(std::hash<std::string>{}(node.content->text));
    for (const Node::Layer& layer : node.layers) {
        if (!layer.node || !layer.node->visible) continue;
        const Matrix m = layer.node->matrix();
        // Children's maps count, but the node's own doesn't: the mask is in its own units, so
        // moving the whole clip keeps the glow.
        for (double value : {m.a, m.b, m.c, m.d, m.e, m.f}) mix(std::hash<double>{}(value));
        mix(looksOf(*layer.node));
    }
    return result;
}

GlowPicture::GlowPicture(const Node& node, const Glow& glow)
    : colour_(glow.colour), opacity_(glow.opacity) {
    // Room for both blur passes, which spread by twice the radius, and a little over.
    const double reach = glow.blur * 2 + 2;
    bounds_ = node.ownBounds().grown(reach, reach);
    // The limit keeps the mask at about four million bytes at most.
    const int width = std::clamp(int(bounds_.width), 1, 2000);
    const int height = std::clamp(int(bounds_.height), 1, 2000);
    light_ = std::make_unique<Surface>(width, height);
    const auto draw = [&](cairo_operator_t how) {
        cairo_t* canvas = cairo_create(light_->surface);
        cairo_translate(canvas, -bounds_.x, -bounds_.y);
        // The drawing is first put together as a whole and then applied once. With DEST_IN,
        // separate layers would each cut away what lies outside them, leaving only their common
        // part.
        cairo_push_group_with_content(canvas, CAIRO_CONTENT_ALPHA);
        paintNode(node, canvas);
        cairo_pop_group_to_source(canvas);
        cairo_set_operator(canvas, how);
        cairo_paint(canvas);
        cairo_destroy(canvas);
        // Cairo must finish its own drawing before the pixels are touched directly, and be told
        // through mark_dirty afterwards.
        cairo_surface_flush(light_->surface);
    };
    draw(CAIRO_OPERATOR_OVER);
    unsigned char* pixels = cairo_image_surface_get_data(light_->surface);
    const int stride = cairo_image_surface_get_stride(light_->surface);
    blur(pixels, width, height, stride, std::max(1, int(glow.blur)));
    if (glow.inner) { // light comes from where the clip is not
        for (int i = 0; i < stride * height; ++i) pixels[i] = 255 - pixels[i];
        cairo_surface_mark_dirty(light_->surface);
        // Keeps the inverted light only where the clip has paint. Deep inside, a blurred 255 has
        // become 0; near an edge, 150 has become 105 and shines inwards.
        draw(CAIRO_OPERATOR_DEST_IN);
    } else {
        // Blurring leaves a straight edge at about half strength, so doubling brings it back to
        // full: 128 becomes 255 and 60 becomes 120.
        for (int i = 0; i < stride * height; ++i)
            pixels[i] = static_cast<unsigned char>(std::min(255, pixels[i] * 2));
        cairo_surface_mark_dirty(light_->surface);
    }
}

GlowPicture::~GlowPicture() = default;

void GlowPicture::paint(cairo_t* canvas) const {
    PangoColor c;
    // A colour that can't be read becomes white. Channels run to 65535, which is 1.0 for cairo.
    if (!pango_color_parse(&c, colour_.c_str())) c = {65535, 65535, 65535};
    cairo_set_source_rgba(canvas, c.red / 65535.0, c.green / 65535.0, c.blue / 65535.0, opacity_);
    cairo_mask_surface(canvas, light_->surface, bounds_.x, bounds_.y);
}

} // namespace quellmoor::stage
