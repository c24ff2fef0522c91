#pragma once

#include <set>
#include <utility>
#include <vector>

namespace quellmoor::level {

/// The wires of a board: wire n joins the two pegs wires[n - 1], the smaller number first.
using Wires = std::vector<std::pair<int, int>>;

/// The number of the wire between two pegs; 0 when none joins them.
int wireBetween(const Wires& wires, int a, int b);
/// A line as a clue draws it, from peg to peg: frame 2 for each of its wires, frame 1 for all others.
std::vector<int> wireFrames(const Wires& wires, const std::vector<int>& line);

/// A line drawn over pegs in one stroke. It may cross itself at a peg, but anything that would
/// break the stroke or use a wire twice wipes the board.
class LineDrawing {
public:
    explicit LineDrawing(Wires wires) : wires_(std::move(wires)) {}

    enum class Tapped { Begun, Drawn, Wiped };
    /// The first peg is where the line begins; each further one draws a stroke to it.
    Tapped tap(int peg);
    void clear();

    int strokes() const { return int(lit_.size()); }
    bool pegLit(int peg) const;
    bool wireLit(int wire) const { return lit_.contains(wire); }
    /// The pegs in the order in which they were drawn.
    const std::vector<int>& pegs() const { return pegs_; }
    /// Whether exactly the strokes of this line have been drawn, from whichever end.
    bool shows(const std::vector<int>& line) const;

private:
    Wires wires_;
    std::vector<int> pegs_;
    std::set<int> lit_;
};

} // namespace quellmoor::level
