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
    if (distance == Distance::Far) sign.gotoAndStop("far");
}

void showStamps(const Clip& page) {
    for (std::size_t i = 1; i <= stampsInBook.size(); ++i)
        part(page, "s", i).gotoAndStop(stampsInBook[i - 1]);
}

void showHouses(const Clip& valley) {
    for (std::size_t i = 0; i < heights.size() * 2; ++i)
        part(valley, "h", i + 1).gotoAndStop(heights[i / 2][i % 2]);
}

} // namespace quellmoor::level_12
