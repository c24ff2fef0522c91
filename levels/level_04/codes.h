#pragma once

#include <array>
#include <vector>

/// The answers of the attic. Locks compare with them and clue pictures are made from them.
namespace quellmoor::level_04 {

enum Landmark { Lighthouse = 1, Pine, House, Mill, Bridge, Boat, Stones, Fish, Bell, Star };

/// A place on the board: the places that a road joins it to, what stands there at first, and what
/// belongs there as the tablet shows it.
struct Place {
    std::vector<int> roads;
    Landmark start;
    Landmark goal;
};

/// Place n is places[n - 1]. The roads make no circle, so there is one way between any two places.
inline const std::vector<Place> places{
    {{6, 7}, Star, Pine},      {{7}, Bell, Star},         {{7, 8, 9}, Fish, Boat},
    {{9}, Stones, Bridge},     {{9, 10}, Mill, Fish},     {{1}, Pine, Bell},
    {{1, 2, 3}, Bridge, House}, {{3}, Lighthouse, Stones}, {{3, 4, 5}, House, Mill},
    {{5}, Boat, Lighthouse},
};

/// What the tablet shows.
inline std::vector<int> rightPlaces() {
    std::vector<int> landmarks;
    for (const Place& place : places) landmarks.push_back(place.goal);
    return landmarks;
}

/// What the board shows until somebody sorts it.
inline std::vector<int> scattered() {
    std::vector<int> landmarks;
    for (const Place& place : places) landmarks.push_back(place.start);
    return landmarks;
}

enum Wind { Up = 1, UpRight, Right, DownRight, Down, DownLeft, Left, UpLeft };

/// The wind station tells them, and the pen case opens on them. None is where the arrows begin.
inline constexpr std::array winds{DownRight, Left, UpRight, DownLeft};

} // namespace quellmoor::level_04
