#pragma once

namespace quellmoor::shell {

class Shell;

/// Tells the player that a level isn't out yet.
class LevelNotice {
public:
    explicit LevelNotice(Shell& shell) : shell_(shell) {}

    /// Never more than one at a time.
    void show();

private:
    Shell& shell_;
};

} // namespace quellmoor::shell
