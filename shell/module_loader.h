#pragma once

#include "stage/scope.h"

#include <functional>
#include <set>
#include <string>
#include <vector>

namespace quellmoor::shell {

class Shell;

/// Brings the modules of the start-up into the shell's library. A module that can't be loaded is
/// tried again, and then the player decides: once more, or quit.
class ModuleLoader {
public:
    explicit ModuleLoader(Shell& shell);

    void load(const std::string& module);
    /// Runs the task when the module is there (at once if it is), unless its owner ends first.
    void whenLoaded(const std::string& module, const platform::Lifetime& owner,
                    std::function<void()> task);

private:
    struct Waiting {
        std::string module;
        std::weak_ptr<const void> owner;
        std::function<void()> task;
    };

    void attempt(const std::string& module, int triesLeft);
    void loaded(const std::string& module);
    void askPlayer(const std::string& module);

    Shell& shell_;
    stage::Scope scope_;
    std::set<std::string> loaded_;
    std::set<std::string> failed_;
    std::vector<Waiting> waiting_;
};

} // namespace quellmoor::shell
