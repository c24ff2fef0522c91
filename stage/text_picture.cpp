#include "stage/text_picture.h"

#include <pango/pangocairo.h>

namespace quellmoor::stage {

namespace {

constexpr double smallestShrink = 0.35;

double units(int pango) { return double(pango) / PANGO_SCALE; }

void setColour(cairo_t* canvas, const std::string& colour) {
    PangoColor c;
    if (!pango_color_parse(&c, colour.c_str())) c = {0, 0, 0};
    cairo_set_source_rgb(canvas, c.red / 65535.0, c.green / 65535.0, c.blue / 65535.0);
}

/// How Chinese signs look differs between the languages that use them. Unless the font is named, each
/// sign comes from whichever installed font has it, thin ones next to bold ones.
struct EastAsian {
    std::string_view name; // in the game
    const char* language;
    const char* font; // the end of its name
};

const EastAsian& eastAsianOf(std::string_view language) {
    static constexpr EastAsian all[] = {{"japanese", "ja", " CJK JP"},
                                        {"korean", "ko", " CJK KR"},
                                        {"chineseT", "zh-tw", " CJK TC"},
                                        {"chineses", "zh-cn", " CJK SC"}};
    for (const EastAsian& script : all)
        if (script.name == language) return script;
    return all[3]; // has the signs of the others, too
}

bool hasEastAsian(const char* text) {
    for (; *text; text = g_utf8_next_char(text)) {
        const gunichar sign = g_utf8_get_char(text);
        if ((sign >= 0x2e80 && sign < 0xa000) || (sign >= 0xac00 && sign < 0xd7b0)) return true;
    }
    return false;
}

/// The font stands behind the one for Latin letters and before any that may replace both.
std::string withEastAsian(const std::string& family, const EastAsian& script) {
    const auto end = std::min(family.find(','), family.size());
    const bool serif = family.find("Serif") < end;
    return family.substr(0, end) + (serif ? ", Noto Serif" : ", Noto Sans") + script.font +
           family.substr(end);
}

/// Whether a new word, or where none can be told a new phrase, may begin between two signs. Korean has
/// spaces. Japanese has none, but its words begin with picture signs and end with Hiragana. Chinese
/// phrases end with a mark, Thai ones with a space.
bool wordBegins(gunichar before, gunichar sign, std::string_view language) {
    constexpr gunichar thaiRepeat = 0x0e46; // stands behind a space and repeats the word before it
    if (g_unichar_isspace(before)) return sign != thaiRepeat;
    if (g_unichar_ispunct(before)) return !g_unichar_ispunct(sign);
    if (language != "japanese") return false;
    const auto hiragana = [](gunichar c) { return g_unichar_get_script(c) == G_UNICODE_SCRIPT_HIRAGANA; };
    return hiragana(before) && !hiragana(sign);
}

/// These scripts let a line end within a phrase, or after any sign, and Pango does so.
void keepWordsWhole(PangoLayout* layout, std::string_view language) {
    PangoAttrList* words = pango_attr_list_new();
    const char* text = pango_layout_get_text(layout);
    for (const char *word = text, *at = text; *at;) {
        const gunichar sign = g_utf8_get_char(at);
        at = g_utf8_next_char(at);
        if (*at && !wordBegins(sign, g_utf8_get_char(at), language)) continue;
        PangoAttribute* whole = pango_attr_allow_breaks_new(false);
        whole->start_index = guint(word - text);
        whole->end_index = guint(at - text);
        pango_attr_list_insert(words, whole);
        word = at;
    }
    pango_layout_set_attributes(layout, words);
    pango_attr_list_unref(words);
}

} // namespace

struct TextPicture::Layout {
    PangoLayout* layout = nullptr;
    Point origin;
    Rect bounds;

    Layout(const std::string& text, TextStyle style, const std::string& language) {
        PangoContext* context = pango_font_map_create_context(pango_cairo_font_map_get_default());
        // Sizes are the drawing's own units: one pixel a unit, whatever the screen is.
        pango_cairo_context_set_resolution(context, 72);
        layout = pango_layout_new(context);
        pango_layout_set_text(layout, text.c_str(), int(text.size()));
        // Else the stop that ends a Hindi sentence comes from another script's font.
        if (language == "Hindi") pango_context_set_language(context, pango_language_from_string("hi"));
        if (hasEastAsian(pango_layout_get_text(layout))) {
            const EastAsian& script = eastAsianOf(language);
            pango_context_set_language(context, pango_language_from_string(script.language));
            style.family = withEastAsian(style.family, script);
            if (language == "korean" || language == "japanese") keepWordsWhole(layout, language);
        }
        g_object_unref(context);
        fit(style, language);
    }
    ~Layout() { g_object_unref(layout); }
    Layout(const Layout&) = delete;
    Layout& operator=(const Layout&) = delete;

private:
    void fit(const TextStyle& style, std::string_view language) {
        const bool boxed = style.width > 0;
        using Anchor = TextStyle::Anchor;
        if (boxed) {
            pango_layout_set_width(layout, int(style.width * PANGO_SCALE));
            pango_layout_set_wrap(layout, PANGO_WRAP_WORD);
            // Pango's left is where a line begins, the anchor's is on the page: an Arabic name, too,
            // stands beside what it names.
            const bool fromRight = pango_layout_get_direction(layout, 0) == PANGO_DIRECTION_RTL;
            pango_layout_set_alignment(layout, style.anchor == Anchor::Middle ? PANGO_ALIGN_CENTER
                                               : (style.anchor == Anchor::End) != fromRight
                                                   ? PANGO_ALIGN_RIGHT
                                                   : PANGO_ALIGN_LEFT);
        }
        for (double shrink = 1; ; shrink *= 0.94) {
            setSize(style, style.size * shrink);
            const PangoRectangle size = extents();
            const bool fits = !boxed || (units(size.height) <= style.height &&
                                         units(size.width) <= style.width + 0.5);
            if (fits || shrink < smallestShrink) break;
        }
        if (boxed && (language == "thai" || language.starts_with("chinese"))) keepPhrases(language);
        if (boxed) evenOut(style.width);
        const PangoRectangle size = extents();
        const double width = boxed ? units(pango_layout_get_width(layout)) : units(size.width);
        const double left = style.anchor == Anchor::Start    ? 0
                            : style.anchor == Anchor::Middle ? -width / 2
                                                             : -width;
        origin = {style.at.x + left, boxed ? style.at.y - units(size.height) / 2
                                           : style.at.y - units(pango_layout_get_baseline(layout))};
        PangoRectangle ink;
        pango_layout_get_extents(layout, &ink, nullptr);
        if (ink.width > 0 && ink.height > 0)
            bounds = Rect{origin.x + units(ink.x), origin.y + units(ink.y), units(ink.width),
                          units(ink.height)}
                         .grown(1 + style.outlineWidth, 1 + style.outlineWidth);
    }

    /// Phrases can be long: they stay whole only where that takes no further line.
    void keepPhrases(std::string_view language) {
        const int lines = pango_layout_get_line_count(layout);
        const double width = units(pango_layout_get_width(layout));
        keepWordsWhole(layout, language);
        if (!fitsIn(width, lines)) pango_layout_set_attributes(layout, nullptr);
    }

    /// Makes the lines as long as each other, so that none is left with a single word or sign.
    void evenOut(double width) {
        const int lines = pango_layout_get_line_count(layout);
        if (lines < 2) return;
        double tooNarrow = width / lines / 2;
        while (width - tooNarrow > 2) {
            const double middle = (width + tooNarrow) / 2;
            (fitsIn(middle, lines) ? width : tooNarrow) = middle;
        }
        fitsIn(width, lines);
    }
    bool fitsIn(double width, int lines) {
        pango_layout_set_width(layout, int(width * PANGO_SCALE));
        return pango_layout_get_line_count(layout) <= lines && units(extents().width) <= width + 0.5;
    }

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

void TextPicture::prepareFonts() { pango_cairo_font_map_get_default(); }

TextPicture::TextPicture(std::string text, TextStyle style, std::string language)
    : text_(std::move(text)), style_(std::move(style)), language_(std::move(language)) {}

const TextPicture::Layout& TextPicture::layout() const {
    if (!layout_) layout_ = std::make_shared<const Layout>(text_, style_, language_);
    return *layout_;
}

Rect TextPicture::bounds() const { return layout().bounds; }

void TextPicture::paint(cairo_t* canvas) const {
    const Layout& text = layout();
    cairo_save(canvas);
    cairo_translate(canvas, text.origin.x, text.origin.y);
    if (!style_.outline.empty() && style_.outlineWidth > 0) {
        pango_cairo_layout_path(canvas, text.layout);
        setColour(canvas, style_.outline);
        cairo_set_line_width(canvas, style_.outlineWidth * 2);
        cairo_set_line_join(canvas, CAIRO_LINE_JOIN_ROUND);
        cairo_stroke(canvas);
    }
    setColour(canvas, style_.fill);
    pango_cairo_show_layout(canvas, text.layout);
    cairo_restore(canvas);
}

} // namespace quellmoor::stage
