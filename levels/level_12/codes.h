#pragma once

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

/// The line that the telegram shows and that opens the door, from peg to peg.
inline constexpr std::array<int, 11> doorLine{1, 6, 7, 3, 8, 12, 11, 14, 10, 9, 13};

} // namespace quellmoor::level_12
