#pragma once

#include "stage/clip_art.h"

#include <pugixml.hpp>
#include <string>
#include <vector>

namespace quellmoor::stage {

/// The numbers in an attribute, whatever stands between them.
std::vector<double> numbers(std::string_view text);

/// A `transform` attribute as one map.
Matrix transform(std::string_view text);

/// "a1-a3 12": a label stands for its frames up to the next label.
FrameSet frameSet(std::string_view text, const ClipArt& clip);

/// "a1=1 a2=12 a3=30"
std::vector<std::pair<std::string, int>> labelList(std::string_view text);

/// "1 0 0; a2 300 0 1 1 90 0.5"
std::vector<MotionKey> motionKeys(std::string_view text, const ClipArt& clip);

/// What an element inherits to the shapes in it, as attributes ready to be written.
std::string inheritedLook(pugi::xml_node node);

/// One property, from the element's style or attribute or from its ancestors.
std::string property(pugi::xml_node node, const char* name, std::string otherwise);

} // namespace quellmoor::stage
