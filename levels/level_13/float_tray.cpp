/*
 * Builds a sliding board of 4 rows and 8 columns on which four floats start in one column and must
 * reach their outlets in the last. The helpers turn that picture into flat lists by cell number.
 */
#include "levels/level_13/float_tray.h"

#include "levels/level_13/codes.h"

#include <algorithm>

namespace quellmoor::level_13 {

namespace {

constexpr int rows = 4, columns = 8, cells = rows * columns;
constexpr int firstColumn = 3; // in which the floats lie at first, counted from 0

/// Cells count down the rows and then on to the next column.
std::vector<std::array<int, 4>> neighbours() {
    std::vector<std::array<int, 4>> links;
    // Links stand as above, right, below, left, with 0 at an edge: cell 6 has row 1 and column 1
    // and gets 5, 10, 7, 2.
    for (int cell = 1; cell <= cells; ++cell) {
        const int row = (cell - 1) % rows, column = (cell - 1) / rows;
        links.push_back({row > 0 ? cell - 1 : 0, column < columns - 1 ? cell + rows : 0,
                         row < rows - 1 ? cell + 1 : 0, column > 0 ? cell - rows : 0});
    }
    return links;
}

std::vector<int> column(const std::array<Float, rows>& floats, int number, int elsewhere) {
    std::vector<int> frames(cells, elsewhere);
    // Column 3 fills indices 12 to 15, which are cells 13 to 16.
    std::ranges::copy(floats, frames.begin() + number * rows);
    return frames;
}

} // namespace

FloatTray::FloatTray(level::Level& level)
    : PieceBoard(level, {.links = neighbours(),
                         .start = column(floatsAtFirst, firstColumn, OpenWater),
                         .goal = column(outlets, columns - 1, 0),
                         .free = OpenWater,
                         .solved = {},
                         .slides = true,
                         .stepTime = 300}) {
    for (int i = 0; i < rows; ++i) part("m", i + 1).gotoAndStop(outlets[i]);
}

} // namespace quellmoor::level_13
