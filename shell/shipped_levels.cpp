#include "shell/shipped_levels.h"

namespace quellmoor::shell {

const int OfflineFileCount = QUELLMOOR_LEVELS; // counted when the game is built

} // namespace quellmoor::shell
