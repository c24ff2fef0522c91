#pragma once

#include "stage/branch.h"

namespace quellmoor::stage {

/// Timers and movements that belong together and end together: with the scope, or when told to.
class Scope {
public:
    explicit Scope(Stage& stage) : stage_(stage), clock_(stage.clock()) {}
    /// They stand still while the branch is held.
    explicit Scope(const Branch& branch)
        : stage_(branch.stage()), clock_(branch.clock()), branch_(&branch) {}
    Scope(const Scope&) = delete;
    Scope& operator=(const Scope&) = delete;

    void after(double milliseconds, std::function<void()> task) {
        clock_.after(life_, milliseconds, std::move(task));
    }
    void every(double milliseconds, std::function<void()> task) {
        clock_.every(life_, milliseconds, std::move(task));
    }
    void eachFrame(std::function<void()> task) {
        stage_.eachFrame(life_, [branch = branch_, task = std::move(task)] {
            if (!branch || !branch->held()) task();
        });
    }
    void tween(const Clip& clip, const TweenTarget& target, double milliseconds,
               std::function<void()> done = {}, Ease ease = Ease::Out) {
        stage_.tween(life_, clip, target, milliseconds, std::move(done), ease);
    }

    /// Ends all that was started; what is started from now on lives again.
    void end() { life_ = platform::newLifetime(); }

    const platform::Lifetime& life() const { return life_; }

private:
    Stage& stage_;
    platform::Clock& clock_;
    const Branch* branch_ = nullptr;
    platform::Lifetime life_ = platform::newLifetime();
};

} // namespace quellmoor::stage
