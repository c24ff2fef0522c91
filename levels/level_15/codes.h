#pragma once

#include <array>
#include <vector>

/// The answers of the ferry landing. Locks compare with them, clue pictures are made from them.
namespace quellmoor::level_15 {

/// What the signal mast flies and the ferryman's chest wants to see, by frames of flag.svg: red
/// diamond, green with a cross, black with an arrow, white and blue.
inline constexpr std::array signalFlags{5, 3, 8, 2};

/// The box with the sea creatures: six hollows in a ring and one in the middle. 1 starfish, 2 shell,
/// 3 fish, 4 crab, 5 coral.
inline constexpr int nobody = 6;
inline const std::vector<int> creaturesAstray{1, 2, 4, 5, nobody, 3, nobody};
inline const std::vector<int> creaturesAtHome{1, nobody, 2, 3, nobody, 5, 4};

/// A disc of the buoy's hatch. Degrees count clockwise.
struct Disc {
    int start;
    std::vector<int> notches; // the turns at which one of its notches lies under the bolt
};
/// The shortest way: orange once, yellow twice, green three times, blue four times.
inline const std::array<Disc, 4> discs{{
    {90, {75, 165, 255, 345}},
    {60, {105, 285}},
    {90, {45, 165, 285}},
    {15, {135}},
}};

} // namespace quellmoor::level_15
