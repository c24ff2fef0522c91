#pragma once

#include "level_framework/line_drawing.h"

#include <array>

/// The answers of the post office. Locks compare with them and clue pictures are made from them.
namespace quellmoor::level_12 {

enum Stamp { moon = 1, star, drop, leaf, key, eye, house, wave };

/// What each stamp costs, as the enamel sign on the wall has it.
inline constexpr std::array<int, 8> postage{4, 7, 2, 9, 5, 1, 8, 3};
/// The stamps in the book, one below each window of the strongbox.
inline constexpr std::array<Stamp, 5> stampsInBook{leaf, moon, wave, star, drop};

/// The strongbox opens on the price of each stamp. A wheel shows digit n on frame n.
constexpr std::array<int, 5> boxCode() {
    std::array<int, 5> code{};
    for (std::size_t i = 0; i < code.size(); ++i) code[i] = postage[stampsInBook[i] - 1];
    return code;
}

enum House { fish = 1, bell, pine, crown, horseshoe, anchor };

/// The houses on the call board by height, as the fog lifts: valley, slope, hill. The two at one
/// height are called in either order.
inline constexpr std::array<std::array<House, 2>, 3> heights{
    {{pine, crown}, {fish, anchor}, {horseshoe, bell}}};
/// The same one after the other, as the valley's picture shows them.
constexpr std::array<House, 6> housesInValley() {
    std::array<House, 6> all{};
    for (std::size_t i = 0; i < all.size(); ++i) all[i] = heights[i / 2][i % 2];
    return all;
}

/// The line that the telegram shows and that opens the door, from peg to peg.
inline const std::vector<int> doorLine{1, 6, 7, 3, 8, 12, 11, 14, 10, 9, 13};

/// The wires of the line board. The pegs are numbered by rows of four, and every two that touch,
/// across corners too, have a wire of their own.
inline const level::Wires wires{
    {1, 2},   {2, 3},   {3, 4},   {4, 8},   {7, 8},   {6, 7},   {5, 6},   {5, 9},   {9, 10},
    {10, 11}, {11, 12}, {12, 16}, {15, 16}, {14, 15}, {13, 14}, {1, 5},   {2, 6},   {3, 7},
    {6, 10},  {7, 11},  {9, 13},  {10, 14}, {11, 15}, {1, 6},   {2, 7},   {3, 8},   {5, 10},
    {6, 11},  {7, 12},  {9, 14},  {10, 15}, {11, 16}, {2, 5},   {3, 6},   {4, 7},   {6, 9},
    {7, 10},  {8, 11},  {10, 13}, {11, 14}, {12, 15}, {8, 12},
};

} // namespace quellmoor::level_12
