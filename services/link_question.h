#pragma once

#include "shell/shell.h"

namespace quellmoor::services {

/// Asks before the player is sent out of the game.
class LinkQuestion {
public:
    explicit LinkQuestion(shell::Shell& shell) : shell_(shell) {}

    /// Without an address there is nowhere to go, and no question.
    void askFun1(const std::string& address);
    void close();

private:
    shell::Shell& shell_;
};

} // namespace quellmoor::services
