#pragma once

#include "level_framework/design.h"

namespace quellmoor::level_12 {

/// What the hint button shows in each view, row by row; the first row that holds counts.
std::vector<level::HintRule> hintRules();

} // namespace quellmoor::level_12
