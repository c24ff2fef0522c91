/*
 * Brings modules into the library with repeated tries and holds tasks back until the module they
 * need is in. A name goes from load to attempt, which ends either in loaded, where the waiting
 * tasks run, or in askPlayer. There the failed names collect until the player has them all tried
 * afresh.
 */
#include "shell/module_loader.h"

#include "platform/debug_log.h"
#include "shell/shell.h"

#include <utility>

namespace quellmoor::shell {

namespace {
constexpr int tries = 3;
constexpr double timeBetween = 500;
} // namespace

ModuleLoader::ModuleLoader(Shell& shell) : shell_(shell), scope_(shell.device.stage) {}

void ModuleLoader::load(const std::string& module) {
    scope_.after(0, [this, module] { attempt(module, tries); });
}

void ModuleLoader::attempt(const std::string& module, int triesLeft) {
    if (shell_.library.addModule(shell_.device.assets / module)) return loaded(module);
    platform::debugLine("cannot load the module " + module);
    // triesLeft counts the try just made: it goes 3, 2, 1 with a pause of 500 between tries, and
    // the failure at 1 goes to the player.
    if (triesLeft > 1)
        scope_.after(timeBetween, [=, this] { attempt(module, triesLeft - 1); });
    else
        askPlayer(module);
}

void ModuleLoader::loaded(const std::string& module) {
    // Entered before the tasks run, so a task that calls whenLoaded for this same module runs at
    // once instead of waiting for a load that is over.
    loaded_.insert(module);
    // A task may wait for the next module, so it must not run out of the list it adds to.
    std::vector<Waiting> due;
    std::erase_if(waiting_, [&](Waiting& waiting) {
        if (waiting.module != module) return false;
        due.push_back(std::move(waiting));
        return true;
    });
    // The owner is checked right before its own task, since an earlier task in this loop may have
    // ended it.
    for (const Waiting& waiting : due)
        if (!waiting.owner.expired()) waiting.task();
}

void ModuleLoader::whenLoaded(const std::string& module, const platform::Lifetime& owner,
                              std::function<void()> task) {
    if (loaded_.count(module)) return task();
    waiting_.push_back({module, owner, std::move(task)});
}

void ModuleLoader::askPlayer(const std::string& module) {
    failed_.insert(module);
    const stage::Clip message = shell_["ConfirmPopupClip"];
    message["txt"].setTextKey("start_failed");
    message["yes_btn1"].setTextKey("try_again");
    message["no_btn1"].setTextKey("quit");
    message.setVisible(true);
    shell_.button(message["yes_btn1"], [this, message] {
        message.setVisible(false);
        // The set is emptied before the loads start, so a name that fails again is collected anew.
        // Two failed modules share one message, and one press retries both.
        for (const auto& name : std::exchange(failed_, {})) load(name);
    });
    shell_.button(message["no_btn1"], [this] { shell_.device.quit(); });
}

} // namespace quellmoor::shell
