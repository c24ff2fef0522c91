/*
 * Sets up twenty places on five rings of six. Place 3 lies on three of them, so turning n1 also
 * changes n2 and n3.
 */
#include "levels/level_14/glass_wheels.h"

#include "levels/level_14/codes.h"

namespace quellmoor::level_14 {

GlassWheels::GlassWheels(level::Level& level)
    : FaceBoard(level, {.start = glassesAtFirst,
                        .goal = rims,
                        .solved = {"", 0, "", "", 300},
                        .rings = {{"n1", {1, 2, 3, 4, 5, 6}},
                                  {"n2", {7, 8, 9, 10, 3, 2}},
                                  {"n3", {3, 10, 17, 12, 11, 4}},
                                  {"n4", {11, 12, 13, 14, 15, 16}},
                                  {"n5", {17, 18, 19, 20, 13, 12}}}}) {
    // Places count from 1, rims from 0: r7 takes rims[6], which is Amber.
    for (int i = 1; i <= count(); ++i) part("r", i).gotoAndStop(rims[i - 1]);
}

} // namespace quellmoor::level_14
