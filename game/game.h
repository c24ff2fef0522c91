#pragma once

#include "shell/shell_root.h"

#include <memory>

namespace quellmoor {

/// The whole game: the shell with the coin economy and the online services. This is the only place
/// that knows them all.
std::unique_ptr<shell::ShellRoot> makeGame(shell::Device& device);

} // namespace quellmoor
