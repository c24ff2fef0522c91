#pragma once

#include "shell/shell.h"

#include <memory>

namespace quellmoor::services {

/// The player's account and saved game in the cloud, what the maker's servers tell, and the way to
/// the maker's other games.
std::unique_ptr<shell::Online> makeOnline(shell::Shell& shell);

} // namespace quellmoor::services
