#include "stage/text_picture.h"

#include <pango/pangocairo.h>

namespace quellmoor::stage {

struct TextPicture::Layout {
    PangoLayout* layout = nullptr;

    Layout() {
        PangoContext* context = pango_font_map_create_context(pango_cairo_font_map_get_default());
        // Sizes are the drawing's own units: one pixel a unit, whatever the screen is.
        pango_cairo_context_set_resolution(context, 72);
        layout = pango_layout_new(context);
        g_object_unref(context);
    }
    ~Layout() { g_object_unref(layout); }
    Layout(const Layout&) = delete;
    Layout& operator=(const Layout&) = delete;

    void setSize(const TextStyle& style, double size) {
        PangoFontDescription* font = pango_font_description_new();
        pango_font_description_set_family(font, style.family.c_str());
        pango_font_description_set_weight(font, PangoWeight(style.weight));
        pango_font_description_set_absolute_size(font, size * PANGO_SCALE);
        pango_layout_set_font_description(layout, font);
        pango_font_description_free(font);
    }
    PangoRectangle extents() const {
        PangoRectangle logical;
        pango_layout_get_extents(layout, nullptr, &logical);
        return logical;
    }
};

namespace {

constexpr double smallestShrink = 0.35;

double units(int pango) { return double(pango) / PANGO_SCALE; }

void setColour(cairo_t* canvas, const std::string& colour) {
    PangoColor c;
    if (!pango_color_parse(&c, colour.c_str())) c = {0, 0, 0};
    cairo_set_source_rgb(canvas, c.red / 65535.0, c.green / 65535.0, c.blue / 65535.0);
}

} // namespace

TextPicture::TextPicture(std::string text, TextStyle style)
    : layout_(std::make_shared<Layout>()), style_(std::move(style)) {
    PangoLayout* layout = layout_->layout;
    pango_layout_set_text(layout, text.c_str(), int(text.size()));
    const bool boxed = style_.width > 0;
    using Anchor = TextStyle::Anchor;
    if (boxed) {
        pango_layout_set_width(layout, int(style_.width * PANGO_SCALE));
        pango_layout_set_wrap(layout, PANGO_WRAP_WORD);
        pango_layout_set_alignment(layout, style_.anchor == Anchor::Middle ? PANGO_ALIGN_CENTER
                                           : style_.anchor == Anchor::End  ? PANGO_ALIGN_RIGHT
                                                                           : PANGO_ALIGN_LEFT);
    }
    for (double shrink = 1; ; shrink *= 0.94) {
        layout_->setSize(style_, style_.size * shrink);
        const PangoRectangle size = layout_->extents();
        const bool fits = !boxed || (units(size.height) <= style_.height &&
                                     units(size.width) <= style_.width + 0.5);
        if (fits || shrink < smallestShrink) break;
    }
    const PangoRectangle size = layout_->extents();
    const double width = boxed ? style_.width : units(size.width);
    const double left = style_.anchor == Anchor::Start    ? 0
                        : style_.anchor == Anchor::Middle ? -width / 2
                                                          : -width;
    origin_ = {style_.at.x + left, boxed ? style_.at.y - units(size.height) / 2
                                         : style_.at.y - units(pango_layout_get_baseline(layout))};
    PangoRectangle ink;
    pango_layout_get_extents(layout, &ink, nullptr);
    if (ink.width > 0 && ink.height > 0)
        bounds_ = Rect{origin_.x + units(ink.x), origin_.y + units(ink.y), units(ink.width),
                       units(ink.height)}
                      .grown(1 + style_.outlineWidth, 1 + style_.outlineWidth);
}

void TextPicture::paint(cairo_t* canvas) const {
    cairo_save(canvas);
    cairo_translate(canvas, origin_.x, origin_.y);
    if (!style_.outline.empty() && style_.outlineWidth > 0) {
        pango_cairo_layout_path(canvas, layout_->layout);
        setColour(canvas, style_.outline);
        cairo_set_line_width(canvas, style_.outlineWidth * 2);
        cairo_set_line_join(canvas, CAIRO_LINE_JOIN_ROUND);
        cairo_stroke(canvas);
    }
    setColour(canvas, style_.fill);
    pango_cairo_show_layout(canvas, layout_->layout);
    cairo_restore(canvas);
}

} // namespace quellmoor::stage
