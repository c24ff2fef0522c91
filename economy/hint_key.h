#pragma once

#include <string>

namespace quellmoor::economy {

/// How a hint or a skipped puzzle is remembered. The levels build the same key.
inline std::string HintKey(int level, int id) { return std::to_string(level) + std::to_string(id); }

} // namespace quellmoor::economy
