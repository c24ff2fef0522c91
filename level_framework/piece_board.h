#pragma once

#include "level_framework/riddle.h"

#include <array>

namespace quellmoor::level {

/// What a board of pieces needs to know of its level. Cells count from 1, pieces are frames.
///
///     pieceBoard({.links = {{0, 2, 0, 0}, {0, 0, 0, 1}}, .start = {1, 5}, .goal = {0, 1},
///                 .free = 5, .solved = {}})
struct PieceBoardDesign {
    std::vector<std::array<int, 4>> links; // the cell that n1, n2, n3, n4 lead to; 0 for none
    std::vector<int> start;
    std::vector<int> goal; // 0 where anything will do
    int free;              // the frame of a free cell
    Solved solved;         // `{}` in the view of the large puzzle
    bool slides = false;   // a piece goes on until it is stopped, instead of one step
    double stepTime = 200;
    std::string cells = "i";
    std::string directions = "n";
    std::string click = "clicknew1";
    stage::Glow glow = {.colour = "#00ffff", .blur = 20, .inner = true}; // the chosen piece
};

/// Pieces on linked cells: the player taps one and then the direction in which it moves. It stays
/// chosen until another one is tapped.
class PieceBoard : public Riddle {
public:
    PieceBoard(Level& level, PieceBoardDesign design);

private:
    void choose(int cell);
    void step(int direction);
    int next(int direction) const;
    bool right() const override;
    stage::Clip cell(int number) const { return part(design_.cells, number); }

    PieceBoardDesign design_;
    int chosen_ = 0;
};

/// For a design's `Run`.
inline Run pieceBoard(PieceBoardDesign design) {
    return {[design](Level& level) { return std::make_unique<PieceBoard>(level, design); }};
}

} // namespace quellmoor::level
