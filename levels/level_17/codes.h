#pragma once

#include <array>
#include <vector>

/// The answers of the museum. Locks compare with them and clue pictures are made from them.
namespace quellmoor::level_17 {

/// How the three dials of the tab must stand, as the lantern shows them. They begin at `dialsAtFirst`
/// and turn one way only.
inline constexpr std::array dialSetting{1, 3, 2};
inline constexpr std::array dialsAtFirst{2, 1, 3};

/// The signs on the statue's plinth, in the order in which the film on the tab shows them.
inline const std::vector<int> statueSigns{3, 9, 6, 2, 8, 1};

/// The red stars: on the lid of the box, and to be pressed on the star cabinet.
inline const std::vector<int> redStars{2, 4, 5, 7, 9};

/// The lid's nine stars as frames: silver or red.
inline std::vector<int> starsOnLid() {
    std::vector<int> frames(9, 1);
    for (const int star : redStars) frames[star - 1] = 2;
    return frames;
}

/// The lid's picture: what its nine places show in the end. Each begins with the tile of its number.
inline const std::vector<int> lidPicture{1, 2, 5, 4, 7, 6, 3, 8, 9};

/// Frogs by colour, and the pond of each; nobody lives in the third.
enum Frog { red = 1, orange, yellow, green, blue, violet, white, nobody };
inline const std::vector<int> frogsAstray{orange, yellow, nobody, white, blue, violet, green, red};
inline const std::vector<int> frogsAtHome{white, yellow, nobody, violet, green, red, blue, orange};

} // namespace quellmoor::level_17
