#include "levels/level_02/clues.h"

#include "level_framework/level.h"
#include "levels/level_02/codes.h"

namespace quellmoor::level_02 {

using level::Do;
using level::Level;

namespace {

std::string numbered(const char* name, std::size_t index) {
    return name + std::to_string(index + 1);
}

} // namespace

Do bookPage() {
    return {[](Level& level) {
        for (std::size_t line = 0; line < bookOrder.size(); ++line) {
            const int place = bookOrder[line];
            level.views().part(numbered("flag", line)).gotoAndStop(place);
            level.views().part(numbered("d", line)).setText(std::string(1, consoleCode[place - 1]));
        }
    }};
}

Do receivedCode() {
    return {[](Level& level) {
        for (std::size_t i = 0; i < cabinetCode.size(); ++i)
            level.views().part(numbered("d", i)).setText(std::string(1, cabinetCode[i]));
    }};
}

Do starChart() {
    return {[](Level& level) {
        for (std::size_t i = 0; i < tiles.size(); ++i)
            level.views().part(numbered("a", i)).gotoAndStop(tiles[i].goal);
    }};
}

} // namespace quellmoor::level_02
