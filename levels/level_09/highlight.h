#pragma once

#include "stage/clip.h"

namespace quellmoor::level_09 {

/// Marks the dial that turns and the button that was pressed, on all locks of the lodge.
inline const stage::Glow highlight{.colour = "#0ff000", .blur = 30, .inner = true};

} // namespace quellmoor::level_09
