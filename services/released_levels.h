#pragma once

#include "shell/shell.h"

namespace quellmoor::services {

/// How many levels may be played. The maker raises the number on the server, without an update of
/// the game; the last one heard holds until then.
class ReleasedLevels {
public:
    explicit ReleasedLevels(shell::Shell& shell) : shell_(shell) {}

    void ComingSoon();

private:
    shell::Shell& shell_;
    platform::Lifetime life_ = platform::newLifetime();
};

} // namespace quellmoor::services
