#pragma once

#include "level_framework/design.h"
#include "stage/clip_art.h"

#include <memory>

namespace quellmoor::level {

/// The scene clip of a level, made from its design: a frame for every view, and the holders into
/// which the parts of the framework put what they show, each present on the labels that need it.
std::shared_ptr<const stage::ClipArt> makeScene(const Design& design);

/// The room in which a level begins and to which its hints lead back.
inline constexpr const char* home = "main1";

/// "iner1": a window on an item of the bag.
inline bool isWindow(const std::string& label) { return label.starts_with("iner"); }

} // namespace quellmoor::level
