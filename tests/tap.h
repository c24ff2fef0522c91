#pragma once

#include "stage/stage.h"

#include <gtest/gtest.h>

#include <string>

namespace quellmoor {

/// Taps the middle of a clip. Something in front of it fails the test.
inline void tapMiddle(stage::Stage& stage, const stage::Clip& clip, const std::string& name) {
    const stage::Point middle = clip.bounds().centre();
    stage::Clip hit = stage.clipAt(middle);
    std::string found; // what lies there, from the inside out
    for (stage::Clip above = hit; above; above = above.parent()) found += above.name() + " ";
    while (hit && !(hit == clip)) hit = hit.parent();
    ASSERT_TRUE(hit) << name << " can't be tapped; there is " << found;
    stage.pointerDown(middle);
    stage.pointerUp(middle);
}

} // namespace quellmoor
