#include "levels/level_18/marbles.h"

#include "level_framework/level.h"
#include "level_framework/piece_board.h"

namespace quellmoor::level_18 {

using namespace level;

namespace {

enum Piece { Star = 1, Moon, Leaf, Drop, Stone, Free };

struct Cell {
    std::array<int, 4> links; // up, right, down, left
    Piece start = Free;
    int goal = 0;
};

const std::vector<Cell> cells{
    // upper left square
    {{0, 2, 3, 0}, Moon, Star},
    {{0, 0, 4, 1}, Stone},
    {{1, 4, 0, 0}, Stone},
    {{2, 0, 5, 3}, Stone},
    // down from there
    {{4, 0, 6, 0}},
    {{5, 12, 7, 0}},
    {{6, 0, 9, 0}},
    // lower left square
    {{0, 9, 10, 0}, Leaf},
    {{7, 0, 11, 8}, Stone},
    {{8, 11, 0, 0}, Stone},
    {{9, 0, 0, 10}, Stone},
    // across the middle
    {{0, 13, 0, 6}},
    {{0, 14, 0, 12}},
    {{0, 20, 0, 13}},
    // upper right square
    {{0, 16, 17, 0}, Drop},
    {{0, 0, 18, 15}, Stone},
    {{15, 18, 19, 0}, Stone},
    {{16, 0, 0, 17}, Stone},
    // down from there
    {{17, 0, 20, 0}},
    {{19, 0, 21, 14}},
    {{20, 0, 22, 0}},
    // lower right square
    {{21, 23, 24, 0}, Star},
    {{0, 0, 25, 22}, Stone, Moon},
    {{22, 25, 0, 0}, Stone, Drop},
    {{23, 0, 0, 24}, Stone, Leaf},
};

std::unique_ptr<Puzzle> begin(Level& level) {
    PieceBoardDesign board{.free = Free, .glow = {.colour = "#ff00ff", .blur = 20}};
    for (std::size_t i = 0; i < cells.size(); ++i) {
        board.links.push_back(cells[i].links);
        board.start.push_back(cells[i].start);
        board.goal.push_back(cells[i].goal);
        // A ring in the marble's colour shows where it belongs.
        if (cells[i].goal) level.views().part("g", int(i) + 1).gotoAndStop(cells[i].goal);
    }
    return pieceBoard(board).start(level);
}

} // namespace

LargePuzzle marbles() {
    return {.key = "puzzle6",
            .solved = 2,
            .next = "zoom6",
            .helpText = "helpMarbles",
            .enteredKey = "puzzle6a",
            .puzzle = {begin}};
}

} // namespace quellmoor::level_18
