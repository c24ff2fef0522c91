#pragma once

#include "level_framework/line_drawing.h"
#include "level_framework/riddle.h"

namespace quellmoor::level {

/// What a board for lines needs to know of its level.
///
///     lineBoard({.wires = {{1, 2}, {2, 3}, {1, 3}}, .pegs = 3, .lines = {{1, 2, 3}},
///                .solved = {"puzzle7", 2}})
struct LineBoardDesign {
    Wires wires; // l1, l2, ...; {0, 0} for one that is never drawn
    int pegs;    // how many: q1, q2, ...
    /// The right line, from peg to peg. With several, there are as many boards beside each other,
    /// alike and judged together. Their clips are numbered on (the second board of 25 pegs and 40
    /// wires has q26 ... and l41 ...), but each line counts its own board's pegs from 1.
    std::vector<std::vector<int>> lines;
    Solved solved;
    NeededClue clue = {};
    int wrongMessage = 0;

    int longest = 0;              // strokes; one more wipes the board
    bool oneWay = false;          // the line must be drawn from its first peg
    std::string places = "";      // "puz." when the pegs and wires lie in a clip puz
    std::string resetButton = "";
    std::string enterButton = ""; // judges the line; else every stroke does
    std::string click = "numcick";
};

/// Pegs over which a line is drawn in one stroke. Whatever breaks the stroke wipes its board.
class LineBoard : public Riddle {
public:
    LineBoard(Level& level, LineBoardDesign design);
    bool right() const override;

protected:
    /// Shows what has been drawn; a level may show more.
    virtual void show();
    const LineDrawing& drawing(int board = 0) const { return drawings_[board]; }
    stage::Clip part(const std::string& name) const { return Riddle::part(design_.places + name); }

private:
    void tap(int board, int peg);
    void wipe();
    void enter();
    std::vector<stage::Clip> pegClips(int board) const;

    LineBoardDesign design_;
    std::vector<LineDrawing> drawings_;
};

/// For a design's `Run`.
inline Run lineBoard(LineBoardDesign design) {
    return {[design](Level& level) { return std::make_unique<LineBoard>(level, design); }};
}

} // namespace quellmoor::level
