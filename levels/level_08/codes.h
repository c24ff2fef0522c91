#pragma once

#include <array>
#include <string_view>

/// The answers of the listening station. Locks compare with them, clue pictures are made from them.
namespace quellmoor::level_08 {

/// How the moor sounds on a good night: a wave for each little screen of the receiver.
inline constexpr std::array nightWaves{5, 1, 4, 2, 6};
/// What the screens show while nobody has chosen anything.
inline constexpr std::array silence{3, 3, 3, 3, 3};

// The terminal has no keys for C, P, Q, U and Z.
/// What the voice in the receiver says.
inline constexpr std::string_view voicePassword = "SKY482";
/// On the star chart, name and number.
inline constexpr std::string_view heronPassword = "HERON27";

} // namespace quellmoor::level_08
