#pragma once

#include "stage/stage.h"

#include <functional>
#include <memory>

namespace quellmoor::stage {

/// A part of the stage with a time of its own. While it is held, all in it stands still (timers,
/// frames, movements) and then goes on from there; the rest of the stage lives on.
class Branch {
public:
    /// `held` is asked at every step, so a branch can't be forgotten in its sleep.
    Branch(Stage& stage, std::function<bool()> held);
    Branch(const Branch&) = delete;

    /// Makes a clip, with whatever is ever put into it, live in this time.
    void take(const Clip& clip) const;
    bool held() const { return time_->held(); }
    platform::Clock& clock() const { return time_->clock; }

    // Of the whole stage
    Stage& stage() const { return stage_; }
    Clip root() const { return stage_.root(); }
    void await(const Clip& clip) const { stage_.await(clip); }

private:
    Stage& stage_;
    std::shared_ptr<BranchTime> time_;
};

} // namespace quellmoor::stage
