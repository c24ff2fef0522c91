/*
 * Fills the postage sign for room and close-up alike, giving each stamp its picture and its price.
 */
#include "levels/level_12/clues.h"

#include "levels/level_12/codes.h"

namespace quellmoor::level_12 {

using stage::Clip;

namespace {
Clip part(const Clip& picture, const char* name, std::size_t number) {
    return picture[name + std::to_string(number)];
}
} // namespace

void showPostage(const Clip& sign, Distance distance) {
    for (std::size_t i = 1; i <= postage.size(); ++i) {
        part(sign, "s", i).gotoAndStop(int(i));
        part(sign, "d", i).setText(std::to_string(postage[i - 1]));
    }
    // Near leaves the sign's frame as it was.
    if (distance == Distance::Far) sign.gotoAndStop("far");
}

} // namespace quellmoor::level_12
