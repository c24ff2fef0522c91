#pragma once

#include <array>
#include <vector>

/// The answers of the lock keeper's house. Locks compare with them and clue pictures are made from
/// them.
namespace quellmoor::level_05 {

/// What lies on the map of the canals: five boats, and eight things that nobody misses.
enum Picture {
    Duck = 1,
    Fish,
    Lily,
    Reed,
    SailBoat,
    Snail,
    Tug,
    Dragonfly,
    RowBoat,
    Shell,
    Heron,
    Barge,
    HouseBoat,
    OpenWater,
    Dot // on the paper: whatever you like
};

/// A harbour on the map: those that a canal joins it to, what lies there at first, and which boat is
/// at home there. Between two stretches of open water, a picture takes the one to the harbour that is
/// named last.
struct Harbour {
    std::vector<int> canals;
    Picture start;
    Picture home = Dot;
};

/// Harbour n is harbours[n - 1].
inline const std::vector<Harbour> harbours{
    {{2, 3, 15}, Barge, SailBoat},
    {{1, 3, 4, 5}, Lily},
    {{1, 2}, SailBoat},
    {{2, 5, 6, 7}, Fish},
    {{2, 4}, Duck},
    {{4}, Tug, Tug},
    {{4, 8}, RowBoat},
    {{7, 9}, Snail, RowBoat},
    {{8, 11, 10}, OpenWater},
    {{9}, HouseBoat, HouseBoat},
    {{9, 12}, Heron},
    {{11, 13}, Reed},
    {{12, 14, 15}, Shell},
    {{13, 15}, OpenWater},
    {{1, 13, 14}, Dragonfly, Barge},
};

/// What the paper shows.
inline std::vector<int> homes() {
    std::vector<int> pictures;
    for (const Harbour& harbour : harbours) pictures.push_back(harbour.home);
    return pictures;
}

enum Flag {
    Sun = 1,
    Diamond,
    Stripes,
    Sash,
    Cross,
    Frame,
    Chequers,
    Halves,
    Columns,
    Wedge
};

/// The boat in the book flies them, and the arm's locker opens on them.
inline constexpr std::array<int, 5> flags{Chequers, Diamond, Columns, Sun, Wedge};
/// What the locker shows first.
inline std::vector<int> flagsAtFirst() { return std::vector<int>(flags.size(), Frame); }

/// The map as it hangs there until somebody sorts it.
inline std::vector<int> scattered() {
    std::vector<int> pictures;
    for (const Harbour& harbour : harbours) pictures.push_back(harbour.start);
    return pictures;
}

} // namespace quellmoor::level_05
