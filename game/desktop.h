#pragma once

namespace quellmoor {

/// Runs the game in a window until the player leaves. The result is the program's.
int playOnDesktop();

} // namespace quellmoor
