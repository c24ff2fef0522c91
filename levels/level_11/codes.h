#pragma once

#include "level_framework/line_drawing.h"

#include <array>
#include <vector>

/// The answers of the theatre in the reeds. Locks compare with them and clue pictures are made from
/// them.
namespace quellmoor::level_11 {

enum Mask { sun = 1, owl, jester, moon, cat, pierrot };

/// The company of tonight, as the playbill has it and the trunk wants it.
inline constexpr std::array<int, 4> company{moon, jester, pierrot, owl};

enum Sign { star = 1, heart, crown, bell, feather, fish, leaf, drop, boat, butterfly };

/// What the red hand's shadow play tells the curtain desk, and then the blue hand's fan.
inline const std::vector<int> redSigns{fish, crown, drop, star};
inline const std::vector<int> blueSigns{boat, heart, feather, bell};

/// A dancing floor of five by five studs, numbered by rows. A wire joins every two neighbours.
inline constexpr int floorSide = 5, studs = floorSide * floorSide;
inline level::Wires floorWires() {
    level::Wires wires;
    for (int row = 0; row < floorSide; ++row) {
        const int first = row * floorSide + 1, last = first + floorSide - 1;
        for (int stud = first; stud < last; ++stud) wires.push_back({stud, stud + 1});
        if (last == studs) break;
        for (int stud = first; stud <= last; ++stud) wires.push_back({stud, stud + floorSide});
    }
    return wires;
}

/// The steps of the two dances, from stud to stud.
inline const std::vector<int> foxDance{7, 8, 13, 14, 19, 18, 17, 22};
inline const std::vector<int> frogDance{4, 9, 8, 7, 12, 13, 18, 19};

} // namespace quellmoor::level_11
