#pragma once

#include <array>
#include <string>
#include <string_view>
#include <vector>

/// The answers of the signal tower. Locks compare with them and clue pictures are made from them.
namespace quellmoor::level_02 {

/// Opens the console's keypad. The keeper's book paints each digit beside the flag of its place.
inline constexpr std::string_view consoleCode = "4718";
/// The places of the code in the order in which the book lists their flags.
inline constexpr std::array<int, 4> bookOrder{3, 1, 4, 2};

/// The digits beside them.
inline std::string bookDigits() {
    std::string digits;
    for (const int place : bookOrder) digits += consoleCode[place - 1];
    return digits;
}

/// Opens the transmitter's cabinet. The console receives it.
inline constexpr std::string_view cabinetCode = "905362";

enum Face { sun = 1, moon, star, wave, heather };

/// A tile of the star lock: the tiles it may change faces with, its first face and the one that the
/// chart on the wall shows in its place.
struct Tile {
    std::vector<int> neighbours;
    Face start;
    Face goal;
};

/// A ring 1-2-5-10-11-12-8-4 with 3, 6, 9 and 7 inside of it. Tile n is tiles[n - 1].
inline const std::vector<Tile> tiles{
    {{2, 3, 4}, moon, star},
    {{1, 5}, wave, wave},
    {{1}, heather, star},
    {{1, 8}, star, heather},
    {{2, 6, 10}, heather, sun},
    {{5}, sun, moon},
    {{8}, star, moon},
    {{4, 7, 12}, moon, sun},
    {{11}, star, star},
    {{5, 11}, wave, heather},
    {{9, 10, 12}, sun, star},
    {{8, 11}, star, wave},
};

/// The star lock before anybody touches it.
inline std::vector<int> firstFaces() {
    std::vector<int> faces;
    for (const Tile& tile : tiles) faces.push_back(tile.start);
    return faces;
}

/// What the chart on the wall shows.
inline std::vector<int> starChart() {
    std::vector<int> faces;
    for (const Tile& tile : tiles) faces.push_back(tile.goal);
    return faces;
}

} // namespace quellmoor::level_02
