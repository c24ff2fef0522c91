/*
 * Plays a riddle in which lines are drawn over pegs on one or more boards. A press on a peg goes
 * through tap to that board's LineDrawing, which keeps or breaks the stroke, and show copies the
 * result to the peg and wire clips. With an enter button the judging waits for enter; without one,
 * tap judges right after drawing. Both paths solve the riddle when all boards are right and the
 * needed clue has been seen.
 */
#include "level_framework/line_board.h"

#include "level_framework/level.h"

namespace quellmoor::level {

using stage::Clip;

// The base class reads solved and clue before design is moved away, and drawings_ is built from
// design_, so design_ must stay declared before it.
LineBoard::LineBoard(Level& level, LineBoardDesign design)
    : Riddle(level, design.solved, design.clue), design_(std::move(design)),
      drawings_(design_.lines.size(), LineDrawing(design_.wires)) {
    for (int board = 0; board < int(drawings_.size()); ++board)
        for (int peg = 1; peg <= design_.pegs; ++peg)
            arm(pegClips(board)[peg - 1], [this, board, peg] { tap(board, peg); });
    if (!design_.resetButton.empty())
        arm(part(design_.resetButton), [this] {
            level_.playsound(design_.click);
            wipe();
        });
    if (!design_.enterButton.empty()) arm(part(design_.enterButton), [this] { enter(); });
    // An override can't run while the base is being built, so a subclass has to draw its own
    // additions for the start.
    LineBoard::show();
}

std::vector<Clip> LineBoard::pegClips(int board) const {
    std::vector<Clip> clips;
    for (int i = 1; i <= design_.pegs; ++i)
        clips.push_back(part("q" + std::to_string(board * design_.pegs + i)));
    return clips;
}

void LineBoard::tap(int board, int peg) {
    level_.playsound(design_.click);
    if (!mayMove()) return;
    LineDrawing& drawing = drawings_[board];
    const auto tapped = drawing.tap(peg);
    const bool tooLong = design_.longest && drawing.strokes() > design_.longest;
    // A broken stroke has already emptied the drawing, but a line that is too long is still in it,
    // so the callback clears both cases. A longest of 0 sets no limit.
    if (tapped == LineDrawing::Tapped::Wiped || tooLong)
        return refuse(pegClips(board), 0, [this, &drawing] {
            drawing.clear();
            show();
        });
    show();
    if (!design_.enterButton.empty() || !right()) return;
    if (clueSeen()) return solve();
    refuse(pegClips(board));
}

void LineBoard::enter() {
    level_.playsound(design_.click);
    if (right() && clueSeen()) {
        part(design_.enterButton).gotoAndStop(2);
        return solve();
    }
    std::vector<Clip> all;
    for (int board = 0; board < int(drawings_.size()); ++board)
        for (const Clip& peg : pegClips(board)) all.push_back(peg);
    refuse(all, design_.wrongMessage, [this] { wipe(); });
}

bool LineBoard::right() const {
    for (std::size_t i = 0; i < drawings_.size(); ++i) {
        const std::vector<int>& line = design_.lines[i];
        if (design_.oneWay ? drawings_[i].pegs() != line : !drawings_[i].shows(line)) return false;
    }
    return true;
}

void LineBoard::wipe() {
    for (LineDrawing& drawing : drawings_) drawing.clear();
    show();
}

void LineBoard::show() {
    const int wires = int(design_.wires.size());
    for (int board = 0; board < int(drawings_.size()); ++board) {
        const LineDrawing& drawn = drawings_[board];
        const std::vector<Clip> clips = pegClips(board);
        for (int i = 1; i <= design_.pegs; ++i)
            clips[i - 1].gotoAndStop(drawn.pegLit(i) ? 2 : 1);
        for (int i = 1; i <= wires; ++i)
            part("l" + std::to_string(board * wires + i)).gotoAndStop(drawn.wireLit(i) ? 2 : 1);
    }
}

} // namespace quellmoor::level
