#pragma once

namespace quellmoor::shell {

class Shell;

/// Tells the player, once, that nothing can be saved. Every later change tries again by itself.
class SaveWarning {
public:
    explicit SaveWarning(Shell& shell);

private:
    void written(bool success);

    Shell& shell_;
    bool told_ = false;
};

} // namespace quellmoor::shell
