/*
 * Sets up the tin's swapping puzzle: four pictures start as 1, 2, 3, 4, and reaching the order in
 * animals writes 2 to ipuzzle4.
 */
#include "levels/level_03/tin_lock.h"

#include "levels/level_03/codes.h"
#include "levels/level_03/design_parts.h"

namespace quellmoor::level_03 {

using namespace level;

// The zoom6 clue shows the same animals, so both change together.
TinLock::TinLock(Level& level)
    : FaceBoard(level, {.start = {1, 2, 3, 4},
                        .goal = {animals.begin(), animals.end()},
                        .solved = {"ipuzzle4", 2},
                        .clue = {"puzzle6"_at >= 1, LookCloser},
                        .places = "n",
                        .enterButton = "enter_btn",
                        .slideTime = 700,
                        .glow = {.colour = "#ffffff", .blur = 10, .inner = true}}) {}

} // namespace quellmoor::level_03
