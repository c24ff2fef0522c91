#pragma once

namespace quellmoor::shell {

/// How many levels come with the game; later ones are fetched.
extern const int OfflineFileCount;

} // namespace quellmoor::shell
