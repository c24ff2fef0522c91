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
    TextPicture(std::string text, TextStyle style);

    Rect bounds() const override { return bounds_; }
    void paint(cairo_t* canvas) const override;

private:
    struct Layout;
    std::shared_ptr<Layout> layout_;
    TextStyle style_;
    Point origin_;
    Rect bounds_;
};

} // namespace quellmoor::stage
