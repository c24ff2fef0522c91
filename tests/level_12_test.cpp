/*
 * Checks the wires of the door board against the places of its 16 pegs, four to a row and numbered
 * from 1, and the strokes that LineDrawing counts for a series of taps.
 */
#include "levels/level_12/codes.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace quellmoor;

namespace {

TEST(DoorBoard, EveryTwoTouchingPegsHaveOneWire) {
    for (int a = 0; a < 16; ++a)
        for (int b = 0; b < a; ++b) {
            // Pegs 1 and 6 have across 1 and down 1, so a diagonal counts as touching.
            const int across = std::abs(a % 4 - b % 4), down = a / 4 - b / 4;
            const bool touch = across <= 1 && down <= 1;
            EXPECT_EQ(std::ranges::count(level_12::wires, std::pair(b + 1, a + 1)), touch)
                << b + 1 << " and " << a + 1;
        }
}

TEST(LineDrawing, ShowsALineFromEitherEndOnly) {
    const auto drawn = [](const std::vector<int>& pegs) {
        level::LineDrawing drawing(level_12::wires);
        for (int peg : pegs) drawing.tap(peg);
        return drawing;
    };
    const std::vector<int>& line = level_12::doorLine;
    const std::vector<int> back(line.rbegin(), line.rend()), cutShort(line.begin(), line.end() - 1);
    EXPECT_TRUE(drawn(line).shows(line));
    EXPECT_TRUE(drawn(back).shows(line));
    EXPECT_FALSE(drawn(cutShort).shows(line));

    // A tap that draws no new wire wipes everything: after 1, 2, 4 no stroke is left, and as 4
    // begins no new line, the 3 that follows draws nothing either.
    const struct {
        const char* what;
        std::vector<int> pegs;
        int strokes;
    } cases[] = {
        {"the first peg is no stroke", {1}, 0},
        {"a lit peg may be crossed", {1, 2, 6, 5, 2, 3}, 5},
        {"the end of the line again", {1, 2, 2}, 0},
        {"a peg out of reach", {1, 2, 4}, 0},
        {"a wire drawn twice", {1, 2, 6, 1, 2}, 0},
        {"the wiping tap begins nothing", {1, 2, 4, 3}, 0},
    };
    for (const auto& each : cases) EXPECT_EQ(drawn(each.pegs).strokes(), each.strokes) << each.what;
}

} // namespace
