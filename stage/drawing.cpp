#include "stage/drawing.h"

#include <cairo.h>
#include <librsvg/rsvg.h>
#include <optional>
#include <sstream>

namespace quellmoor::stage {

namespace {

constexpr double reach = 4000; // no drawing is larger, around its origin
constexpr double blurMargin = 40;

std::shared_ptr<RsvgHandle> onPage(const Rect& page, const std::string& elements) {
    std::ostringstream svg;
    svg << R"(<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" )"
        << R"(xmlns:qm="urn:quellmoor:art" )"
        << R"(xmlns:inkscape="http://www.inkscape.org/namespaces/inkscape" )"
        << R"(xmlns:sodipodi="http://sodipodi.sourceforge.net/DTD/sodipodi-0.dtd" )"
        << R"(preserveAspectRatio="none" width=")"
        << page.width << "\" height=\"" << page.height << "\" viewBox=\"" << page.x << ' ' << page.y
        << ' ' << page.width << ' ' << page.height << "\">" << elements << "</svg>";
    const std::string text = svg.str();
    return {rsvg_handle_new_from_data(reinterpret_cast<const guint8*>(text.data()), text.size(),
                                      nullptr),
            [](RsvgHandle* handle) { if (handle) g_object_unref(handle); }};
}

/// See-through things are painted through a layer, which would count as paint to its very edges.
std::string withoutLayers(const std::string& elements) {
    const auto has = [&](const char* word) { return elements.find(word) != elements.npos; };
    if (!has(" opacity=") && !has("filter") && !has("mask") && !has("style=")) return elements;
    return "<style>* { opacity: 1 !important; filter: none !important; mask: none !important; "
           "mix-blend-mode: normal !important }</style>" + elements;
}

/// Where there is paint: the painting is noted down and the notes are measured. The library can tell
/// by itself, but reaches back to (0,0) with every straight stroke and overlooks what is cut away.
std::optional<Rect> inkOf(const std::string& elements) {
    const Rect everywhere{-reach, -reach, 2 * reach, 2 * reach};
    const auto shapes = onPage(everywhere, withoutLayers(elements));
    if (!shapes) return std::nullopt;
    const std::shared_ptr<cairo_surface_t> notes(
        cairo_recording_surface_create(CAIRO_CONTENT_COLOR_ALPHA, nullptr), cairo_surface_destroy);
    const std::shared_ptr<cairo_t> canvas(cairo_create(notes.get()), cairo_destroy);
    const RsvgRectangle port{0, 0, everywhere.width, everywhere.height};
    if (!rsvg_handle_render_document(shapes.get(), canvas.get(), &port, nullptr))
        return std::nullopt;
    Rect ink;
    cairo_recording_surface_ink_extents(notes.get(), &ink.x, &ink.y, &ink.width, &ink.height);
    return Rect{ink.x - reach, ink.y - reach, ink.width, ink.height};
}

/// The library paints groups through layers with one pixel for each unit of the viewport, so the
/// viewport must have the size that the shapes get on the canvas.
void paintShapes(RsvgHandle& shapes, const Rect& page, cairo_t* canvas) {
    cairo_matrix_t m;
    cairo_get_matrix(canvas, &m);
    const double across = std::hypot(m.xx, m.yx), down = std::hypot(m.xy, m.yy);
    if (across <= 0 || down <= 0) return;
    const RsvgRectangle port{0, 0, page.width * across, page.height * down};
    cairo_save(canvas);
    cairo_translate(canvas, page.x, page.y);
    cairo_scale(canvas, 1 / across, 1 / down);
    rsvg_handle_render_document(&shapes, canvas, &port, nullptr);
    cairo_restore(canvas);
}

} // namespace

bool Drawing::addShapes(const std::string& elements) {
    // Groups are painted through a layer as large as their page, so the page must be a tight one.
    const auto ink = inkOf(elements);
    if (!ink) return false;
    if (ink->empty()) return true;
    const double margin = elements.find("<filter") != elements.npos ? blurMargin : 1;
    const Rect page = ink->grown(margin, margin);
    parts_.push_back({.elements = elements, .page = page});
    bounds_ = bounds_.joined(page);
    return true;
}

void Drawing::addPicture(PicturePtr picture, const Matrix& place, double opacity) {
    bounds_ = bounds_.joined(place * picture->bounds());
    parts_.push_back({.picture = std::move(picture), .place = place, .opacity = opacity});
}

Rect Drawing::bounds() const { return bounds_; }

void Drawing::paint(cairo_t* canvas) const {
    for (const Part& part : parts_) {
        if (!part.picture) {
            if (!part.shapes) part.shapes = onPage(part.page, part.elements);
            paintShapes(*part.shapes, part.page, canvas);
            continue;
        }
        cairo_save(canvas);
        const Matrix& m = part.place;
        const cairo_matrix_t matrix{m.a, m.b, m.c, m.d, m.e, m.f};
        cairo_transform(canvas, &matrix);
        if (part.opacity < 1) cairo_push_group(canvas);
        part.picture->paint(canvas);
        if (part.opacity < 1) {
            cairo_pop_group_to_source(canvas);
            cairo_paint_with_alpha(canvas, part.opacity);
        }
        cairo_restore(canvas);
    }
}

} // namespace quellmoor::stage
