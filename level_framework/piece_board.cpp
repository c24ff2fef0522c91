/*
 * Moves pieces over linked cells by changing the cells' frames; the clips themselves stay where
 * they are. A tap chooses a cell, and a direction tap then carries its frame to the free
 * neighbour. Input stays blocked while a piece slides on or the finished board is shown.
 */
#include "level_framework/piece_board.h"

#include "level_framework/level.h"

namespace quellmoor::level {

PieceBoard::PieceBoard(Level& level, PieceBoardDesign design)
    : Riddle(level, design.solved), design_(std::move(design)) {
    for (int i = 1; i <= int(design_.start.size()); ++i) {
        cell(i).gotoAndStop(design_.start[i - 1]);
        arm(cell(i), [this, i] {
            level_.playsound(design_.click);
            choose(i);
        });
    }
    for (int direction = 1; direction <= 4; ++direction)
        arm(part(design_.directions, direction), [this, direction] {
            level_.playsound(design_.click);
            step(direction);
        });
}

void PieceBoard::choose(int number) {
    if (chosen_) cell(chosen_).clearGlow();
    chosen_ = number;
    cell(chosen_).setGlow(design_.glow);
}

/// The free cell in this direction from the chosen piece; 0 when it can't move.
int PieceBoard::next(int direction) const {
    if (!chosen_ || cell(chosen_).frame() == design_.free) return 0;
    // With the links of the header's example, cell 1 and direction 2 read links[0][1] = 2, so the
    // piece moves if cell 2 shows frame 5.
    const int to = design_.links[chosen_ - 1][direction - 1];
    return to && cell(to).frame() == design_.free ? to : 0;
}

void PieceBoard::step(int direction) {
    const int to = next(direction);
    if (!to) return;
    cell(to).gotoAndStop(cell(chosen_).frame());
    cell(chosen_).gotoAndStop(design_.free);
    // The choice travels with the piece, so a slide goes on from its new cell.
    choose(to);
    const bool goesOn = design_.slides && next(direction);
    // A sliding piece is held against the goal only where it stops.
    if (!goesOn && !right()) return level_.enabletrue(); // what stands still can be moved at once
    level_.enablefalse();
    time_.after(design_.stepTime, [this, direction, goesOn] {
        if (goesOn) return step(direction);
        level_.enabletrue();
        solve();
    });
}

bool PieceBoard::right() const {
    for (std::size_t i = 0; i < design_.goal.size(); ++i)
        if (design_.goal[i] && cell(int(i) + 1).frame() != design_.goal[i]) return false;
    return true;
}

} // namespace quellmoor::level
