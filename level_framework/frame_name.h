#pragma once

#include "stage/clip.h"

#include <cstdlib>
#include <string>
#include <utility>

namespace quellmoor::level {

// Design tables name a frame by its label or its number.

inline void gotoFrame(const stage::Clip& clip, const std::string& name) {
    if (const int frame = std::atoi(name.c_str()))
        clip.gotoAndStop(frame);
    else
        clip.gotoAndStop(name);
}

inline void atFrame(const stage::Clip& clip, const std::string& name, stage::FrameMethod method) {
    if (const int frame = std::atoi(name.c_str()))
        clip.onFrame(frame, std::move(method));
    else
        clip.onFrame(name, std::move(method));
}

} // namespace quellmoor::level
