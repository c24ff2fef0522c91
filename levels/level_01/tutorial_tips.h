#pragma once

#include "level_framework/level.h"

#include <string>

namespace quellmoor::level_01 {

/// One piece of advice. Its number is the frame of the overlay, and is saved with the game.
struct Tip {
    int frame;
    std::string text;     // key in texts.json
    std::string tap = ""; // a clip of the view, "back" for the way out, or nothing
    int item = 0;         // an item of the bag: to tap, or to drag to `tap`
};

/// The advice with this number; one without text when there is none. Who lacks what it asks for is
/// sent to look for it.
const Tip& tip(const level::Level& level, int frame);

/// The number of the advice that helps now; 0 when the present one may stay.
int tipFor(const level::Level& level);

} // namespace quellmoor::level_01
