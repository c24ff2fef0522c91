#pragma once

#include <array>

/// The answers of the goldsmith's wagon. Locks compare with them, clue pictures are made from them.
namespace quellmoor::level_16 {

/// How the hairpins with the red, the yellow and the blue flower lie: 1 upright, and each further
/// one an eighth of a turn on. Each lights a lamp; the direction left over puts them out.
inline constexpr std::array hairpins{2, 4, 3};

/// In the lid of the little box, for the dial in the wagon's door. The marks stand round it in the
/// order of their picture; the dial begins on the first.
inline constexpr std::array doorMarks{4, 8, 2, 6}; // snail, butterfly, feather, berries

/// What the goldsmith has engraved in the ring, by the keys of her letter punches: A to Z, 1 to 9,
/// 0, heart and star.
inline constexpr std::array engraving{9, 37, 1, 4, 1}; // I (heart) A D A

/// A sign's picture comes after the empty one.
constexpr auto pictures(std::array<int, 5> signs) {
    for (int& sign : signs) ++sign;
    return signs;
}

/// The stones that the magpie loves best, as they are set into the coffer.
inline constexpr std::array favourites{3, 9, 4};

/// The coffer's twelve stones, where 2 is one that glows: those three, once it is open.
constexpr auto glowingStones() {
    std::array<int, 12> stones{};
    stones.fill(1);
    for (const int each : favourites) stones[each - 1] = 2;
    return stones;
}

} // namespace quellmoor::level_16
