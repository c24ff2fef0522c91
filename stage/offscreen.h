#pragma once

#include "stage/painter.h"
#include "stage/stage.h"

#include <filesystem>

namespace quellmoor::stage {

/// A screen in memory: the same painting as in a window, for pictures, tests and tools.
class Offscreen {
public:
    Offscreen(int width = int(Stage::width), int height = int(Stage::height))
        : painter_(width, height) {}

    void paint(const Stage& stage);
    /// As in a window, where what moves is not painted to the last pixel.
    void paintFrame(const Stage& stage) { painter_.paint(stage); }
    /// Saves what was painted last as PNG.
    bool save(const std::filesystem::path& file) const;
    /// A colour as 0xrrggbb.
    std::uint32_t pixel(int x, int y) const;
    const Painter& painter() const { return painter_; }

private:
    Painter painter_;
};

} // namespace quellmoor::stage
