#pragma once

#include "stage/picture.h"

#include <string>
#include <vector>

typedef struct _RsvgHandle RsvgHandle;

namespace quellmoor::stage {

/// The still shapes of an SVG file that stand next to each other, kept as one picture. Drawings from
/// other files that are placed among them are painted into it as well.
class Drawing : public Picture {
public:
    /// Adds shapes written as SVG elements. False when they can't be read.
    bool addShapes(const std::string& elements);
    void addPicture(PicturePtr picture, const Matrix& place, double opacity);

    /// Nothing outside of this is ever seen, so it need not be kept as pixels.
    void cutTo(const Rect& page) { bounds_ = bounds_.common(page); }

    Rect bounds() const override;
    void paint(cairo_t* canvas) const override;

private:
    struct Part {
        std::string elements; // shapes in SVG
        Rect page;            // ends where they end
        mutable std::shared_ptr<RsvgHandle> shapes; // made when first painted: many never are
        PicturePtr picture; // or a picture at some place
        Matrix place;
        double opacity = 1;
    };

    std::vector<Part> parts_;
    Rect bounds_;
};

} // namespace quellmoor::stage
