#pragma once

#include "levels/level_16/dial.h"

namespace quellmoor::level_16 {

/// The cabinet on the counter. Its needle has two ends that look the same, so opposite marks are
/// one direction; three of these light a lamp each, in any order, and the fourth puts all out.
class LampDial : public Dial {
public:
    explicit LampDial(level::Level& level);

private:
    void entered(int mark) override;
};

} // namespace quellmoor::level_16
