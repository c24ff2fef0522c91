#pragma once

#include <array>
#include <vector>

/// Where the trams of the yard stand, track by track. The board and its plan are made from this.
namespace quellmoor::level_06 {

enum Place { Left, Middle, Right };
enum Cell { Tram = 1, Free = 2, Closed = 6 };
inline constexpr int places = 3; // of each track

inline constexpr std::array inTheEvening{Left,  Left,  Middle, Left, Left,
                                         Right, Right, Middle, Left, Left};
inline constexpr std::array atNight{Middle, Left,   Left, Left, Middle,
                                    Middle, Middle, Left, Left, Left};
static_assert(inTheEvening.size() == atNight.size());

/// All places of the yard, from left to right and track by track.
template <std::size_t Tracks>
std::vector<int> cells(const std::array<Place, Tracks>& trams) {
    std::vector<int> all(Tracks * places, Free);
    for (std::size_t track = 0; track < Tracks; ++track) all[track * places + trams[track]] = Tram;
    return all;
}

} // namespace quellmoor::level_06
