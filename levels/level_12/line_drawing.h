#pragma once

#include <algorithm>
#include <array>
#include <set>
#include <utility>

namespace quellmoor::level_12 {

/// The wires of the line board: wire n joins the two pegs wires[n - 1]. The pegs are numbered by
/// rows of four, and every two that touch, across corners too, have a wire of their own.
inline constexpr std::array<std::pair<int, int>, 42> wires{{
    {1, 2},   {2, 3},   {3, 4},   {4, 8},   {7, 8},   {6, 7},   {5, 6},   {5, 9},   {9, 10},
    {10, 11}, {11, 12}, {12, 16}, {15, 16}, {14, 15}, {13, 14}, {1, 5},   {2, 6},   {3, 7},
    {6, 10},  {7, 11},  {9, 13},  {10, 14}, {11, 15}, {1, 6},   {2, 7},   {3, 8},   {5, 10},
    {6, 11},  {7, 12},  {9, 14},  {10, 15}, {11, 16}, {2, 5},   {3, 6},   {4, 7},   {6, 9},
    {7, 10},  {8, 11},  {10, 13}, {11, 14}, {12, 15}, {8, 12},
}};

/// The number of the wire between two pegs; 0 when they don't touch.
inline int wireBetween(int a, int b) {
    const auto found = std::ranges::find(wires, std::pair(std::min(a, b), std::max(a, b)));
    return found == wires.end() ? 0 : int(found - wires.begin()) + 1;
}

/// A line drawn over the pegs in one stroke. Anything that would break the stroke wipes the board.
class LineDrawing {
public:
    static constexpr int longest = 10; // strokes

    /// The first peg is where the line begins; each further one draws a stroke to it. Tells whether
    /// a stroke was made.
    bool tap(int peg) {
        if (!end_) {
            end_ = peg;
            pegs_.insert(peg);
            return false;
        }
        const int wire = wireBetween(end_, peg);
        if (!wire || lit_.contains(wire)) {
            clear();
            return false;
        }
        ++strokes_;
        pegs_.insert(peg);
        lit_.insert(wire);
        end_ = peg;
        return true;
    }

    void clear() { *this = {}; }

    int strokes() const { return strokes_; }
    bool pegLit(int peg) const { return pegs_.contains(peg); }
    bool wireLit(int wire) const { return lit_.contains(wire); }

    /// Whether every stroke of this line has been drawn, from whichever end.
    template <typename Line>
    bool shows(const Line& line) const {
        for (std::size_t i = 1; i < line.size(); ++i)
            if (!lit_.contains(wireBetween(line[i - 1], line[i]))) return false;
        return true;
    }

private:
    int end_ = 0;
    int strokes_ = 0;
    std::set<int> pegs_;
    std::set<int> lit_;
};

} // namespace quellmoor::level_12
