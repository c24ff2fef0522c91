#pragma once

#include "level_framework/level.h"

/// Fills the pictures that give an answer away, so that they can't disagree with the locks.
namespace quellmoor::level_09 {

/// The eggs in the glass case, in the room and from close by.
void layEggs(level::Level& level);
/// The ring on the curlew's leg, in the book.
void engraveRing(level::Level& level);
/// The name under the falcon, in the diary.
void writeName(level::Level& level);

} // namespace quellmoor::level_09
