#pragma once

#include "stage/stage.h"

#include <gtest/gtest.h>

#include <string>

namespace quellmoor {

/// Taps as somebody who looks before each tap: never so fast that it counts as a double tap.
inline void calmTap(stage::Stage& stage, stage::Point at) {
    stage.advance(stage::Stage::doubleTapTime);
    stage.pointerDown(at);
    stage.pointerUp(at);
}

/// Taps the middle of a clip. Something in front of it fails the test.
inline void tapMiddle(stage::Stage& stage, const stage::Clip& clip, const std::string& name) {
    const stage::Point middle = clip.bounds().centre();
    stage::Clip hit = stage.clipAt(middle);
    std::string found; // what lies there, from the inside out
    for (stage::Clip above = hit; above; above = above.parent()) found += above.name() + " ";
    while (hit && !(hit == clip)) hit = hit.parent();
    ASSERT_TRUE(hit) << name << " can't be tapped; there is " << found;
    calmTap(stage, middle);
}

} // namespace quellmoor
