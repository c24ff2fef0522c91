#pragma once

#include <array>

/// The answer of the glass house. The lock compares with it and the photograph is filled from it.
namespace quellmoor::level_07 {

/// Blossoms as frames of their drawing: white, yellow, red, blue, violet, orange.
enum Blossom { Daisy = 1, Marigold, Tulip, Bluebell, Thistle, Lily };

/// In the four pots of the case, from left to right. The text `hintBlossoms` names their colours.
inline constexpr std::array blossomsInPots{Bluebell, Marigold, Lily, Tulip};

} // namespace quellmoor::level_07
