#pragma once

namespace quellmoor::level {
class Level;
}

namespace quellmoor::level_01 {

/// The way over the moor to the weather station, told without words.
void playCutScene(level::Level& level);

} // namespace quellmoor::level_01
