/*
 * Keeps a stroke over pegs as two records that change together: the pegs in drawing order and the
 * set of wires used. tap extends both or clears both, while shows compares the wires alone.
 */
#include "level_framework/line_drawing.h"

#include <algorithm>

namespace quellmoor::level {

int wireBetween(const Wires& wires, int a, int b) {
    // With the wires {1, 2}, {2, 3}, {1, 3}, pegs 3 and 1 are sorted to {1, 3} and give wire 3.
    const auto found = std::ranges::find(wires, std::pair(std::min(a, b), std::max(a, b)));
    return found == wires.end() ? 0 : int(found - wires.begin()) + 1;
}

std::vector<int> wireFrames(const Wires& wires, const std::vector<int>& line) {
    std::vector<int> frames(wires.size(), 1);
    for (std::size_t i = 1; i < line.size(); ++i)
        frames[wireBetween(wires, line[i - 1], line[i]) - 1] = 2;
    return frames;
}

LineDrawing::Tapped LineDrawing::tap(int peg) {
    if (pegs_.empty()) {
        pegs_.push_back(peg);
        return Tapped::Begun;
    }
    const int wire = wireBetween(wires_, pegs_.back(), peg);
    // A second tap on the last peg finds no wire and wipes, too. The tapped peg doesn't begin the
    // next line.
    if (!wire || wireLit(wire)) {
        clear();
        return Tapped::Wiped;
    }
    pegs_.push_back(peg);
    lit_.insert(wire);
    return Tapped::Drawn;
}

void LineDrawing::clear() {
    pegs_.clear();
    lit_.clear();
}

bool LineDrawing::pegLit(int peg) const { return std::ranges::find(pegs_, peg) != pegs_.end(); }

bool LineDrawing::shows(const std::vector<int>& line) const {
    std::set<int> wanted;
    for (std::size_t i = 1; i < line.size(); ++i)
        wanted.insert(wireBetween(wires_, line[i - 1], line[i]));
    return lit_ == wanted;
}

} // namespace quellmoor::level
