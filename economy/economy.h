#pragma once

#include "shell/economy_port.h"
#include "shell/shell.h"

#include <memory>

namespace quellmoor::economy {

/// The coin economy on a shell whose main art stands and whose saved state is still to be read.
std::unique_ptr<shell::Economy> makeEconomy(shell::Shell& shell);

} // namespace quellmoor::economy
