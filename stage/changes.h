#pragma once

#include "platform/pixels.h"
#include "stage/stroke.h"

#include <vector>

namespace quellmoor::stage {

/// Where the screen has to be painted again when one picture, from the back to the front, follows
/// another. The areas don't overlap.
std::vector<platform::PixelArea> changes(const std::vector<Stroke>& before,
                                         const std::vector<Stroke>& after, const Rect& screen);

} // namespace quellmoor::stage
