/*
 * Finds the frame of a label, the first of equal ones winning, and tells plain drawings from
 * others.
 */
#include "stage/clip_art.h"

namespace quellmoor::stage {

int ClipArt::frameOf(std::string_view label) const {
    for (const auto& [name, frame] : labels)
        if (name == label) return frame;
    return 0;
}

bool ClipArt::still() const {
    if (frames != 1 || button || !visible || window || input != Input::On) return false;
    // One moving or non-shape element is enough to refuse; no elements at all counts as still.
    for (const ClipElement& element : elements)
        if (element.kind != ClipElement::Kind::Shape || !element.motion.empty()) return false;
    return true;
}

} // namespace quellmoor::stage
