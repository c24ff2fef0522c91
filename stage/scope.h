#pragma once

#include "stage/stage.h"

namespace quellmoor::stage {

/// Timers and movements that belong together and end together: with the scope, or when told to.
class Scope {
public:
    explicit Scope(Stage& stage) : stage_(stage), life_(platform::newLifetime()) {}
    Scope(const Scope&) = delete;
    Scope& operator=(const Scope&) = delete;

    void after(double milliseconds, std::function<void()> task) {
        stage_.clock().after(life_, milliseconds, std::move(task));
    }
    void every(double milliseconds, std::function<void()> task) {
        stage_.clock().every(life_, milliseconds, std::move(task));
    }
    void eachFrame(std::function<void()> task) { stage_.eachFrame(life_, std::move(task)); }
    void tween(const Clip& clip, const TweenTarget& target, double milliseconds,
               std::function<void()> done = {}, Ease ease = Ease::Out) {
        stage_.tween(life_, clip, target, milliseconds, std::move(done), ease);
    }

    /// Ends all that was started; what is started from now on lives again.
    void end() { life_ = platform::newLifetime(); }

    const platform::Lifetime& life() const { return life_; }
    Stage& stage() const { return stage_; }

private:
    Stage& stage_;
    platform::Lifetime life_;
};

} // namespace quellmoor::stage
