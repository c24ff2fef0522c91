#pragma once

#include <array>
#include <string_view>

namespace quellmoor::level_09 {

// The answers of the lodge. The locks check them, and the pictures that give them away are filled
// from them.

/// On the curlew's ring, in the book: first turned on the letter dial, then on the number dial.
/// Neighbours differ, and neither dial begins on its first answer.
inline constexpr std::string_view ringLetters = "HK", ringNumbers = "4729";

/// Eggs in the four nests of the glass case, set on the wheels of the briefcase.
inline constexpr std::array eggs{4, 7, 3, 5};

/// The falcon's name, in the diary. The laptop has no C, P, Q, U and Z.
inline constexpr std::string_view falconsName = "MERLIN";

} // namespace quellmoor::level_09
