/*
 * Wraps the filling of three clue pictures in actions that receive the level when they run. Each
 * writes values from the shared codes into numbered parts of the current view, which count from 1
 * while the arrays count from 0.
 */
#include "levels/level_02/clues.h"

#include "level_framework/level.h"
#include "levels/level_02/codes.h"

namespace quellmoor::level_02 {

using level::Do;
using level::Level;

Do bookPage() {
    return {[](Level& level) {
        for (std::size_t line = 0; line < bookOrder.size(); ++line) {
            // Places count from 1: place 3 shows flag frame 3 beside `consoleCode[2]`.
            const int place = bookOrder[line];
            level.views().part("flag", int(line) + 1).gotoAndStop(place);
            level.views().part("d", int(line) + 1).setText(std::string(1, consoleCode[place - 1]));
        }
    }};
}

Do receivedCode() {
    return {[](Level& level) {
        for (std::size_t i = 0; i < cabinetCode.size(); ++i)
            level.views().part("d", int(i) + 1).setText(std::string(1, cabinetCode[i]));
    }};
}

Do starChart() {
    return {[](Level& level) {
        for (std::size_t i = 0; i < tiles.size(); ++i)
            level.views().part("a", int(i) + 1).gotoAndStop(tiles[i].goal);
    }};
}

} // namespace quellmoor::level_02
