#pragma once

#include "stage/picture.h"

#include <string>

namespace quellmoor::stage {

/// How a text looks and the room it has.
struct TextStyle {
    std::string family = "Noto Sans";
    double size = 24;
    int weight = 400;
    std::string fill = "#ffffff";
    std::string outline; // colour behind the letters, none when empty
    double outlineWidth = 0;
    enum class Anchor { Start, Middle, End } anchor = Anchor::Start;
    Point at;          // the anchor: left, middle or right of the text; baseline or middle of the box
    double width = 0;  // the box to fill; without one the text is a single line as long as it gets
    double height = 0;
};

/// A text set in any of the game's scripts; it wraps and then shrinks until it fits its box.
class TextPicture : public Picture {
public:
    /// Signs that several languages share look as in this one.
    TextPicture(std::string text, TextStyle style, std::string language = "english");

    /// Looks for the machine's fonts in the background, so that the first text need not wait long.
    static void prepareFonts();

    Rect bounds() const override;
    void paint(cairo_t* canvas) const override;

private:
    struct Layout;
    const Layout& layout() const;

    std::string text_;
    TextStyle style_;
    std::string language_;
    mutable std::shared_ptr<const Layout> layout_; // made when first asked for: many never are
};

} // namespace quellmoor::stage
