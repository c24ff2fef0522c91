#pragma once

#include <array>
#include <string_view>
#include <vector>

/// The answers of the houseboat. Locks compare with them, clue pictures are made from them.
namespace quellmoor::level_14 {

/// On the photographs that hang up to dry, and on the keypad of the case.
inline constexpr std::string_view photoNumbers = "73926";

enum Kite { Diamond = 1, Triangle, Square, Disc };
enum Sign { Flower = 1, Mountain, Sun, Cloud, Moon, Flash };

/// The slide shows them as they took off.
inline constexpr std::array takeOff{Square, Diamond, Disc, Triangle};
/// The camera shows what is painted on the diamond, the triangle, the square and the disc.
inline constexpr std::array painted{Cloud, Flash, Moon, Mountain};

/// Both together are what the wheels of the film cupboard want.
inline std::vector<int> signsInOrder() {
    std::vector<int> signs;
    for (const Kite kite : takeOff) signs.push_back(painted[kite - 1]);
    return signs;
}

/// The fox's face in pieces: above, right, below, left and in the middle.
enum Piece { Chin = 1, RightEye, Forehead, LeftEye, Gap };
inline const std::vector<int> piecesAtFirst{LeftEye, Forehead, Chin, RightEye, Gap};
inline const std::vector<int> foxFace{Forehead, RightEye, Chin, LeftEye, Gap};

/// Coloured glasses on five wheels that overlap.
enum Glass { Clear = 1, Violet, Amber, Red, Cyan };
inline const std::vector<int> glassesAtFirst{Clear, Red,    Red,    Red,   Clear, Clear, Cyan,
                                             Cyan,  Cyan,   Clear,  Clear, Violet, Violet, Violet,
                                             Clear, Clear,  Amber,  Amber, Amber, Clear};
/// As the rims around their places are coloured.
inline const std::vector<int> rims{Cyan,  Clear, Clear, Clear, Cyan,  Cyan,  Amber,
                                   Amber, Amber, Clear, Clear, Clear, Clear, Red,
                                   Red,   Red,   Clear, Violet, Violet, Violet};

} // namespace quellmoor::level_14
