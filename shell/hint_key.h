#pragma once

#include <string>

namespace quellmoor::shell {

/// How a hint or a skipped puzzle is remembered.
inline std::string HintKey(int level, int id) { return std::to_string(level) + std::to_string(id); }

} // namespace quellmoor::shell
