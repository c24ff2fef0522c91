#pragma once

#include "level_framework/design.h"
#include "stage/scope.h"

#include <vector>

namespace quellmoor::level {

/// Brings to life what a state of a view offers, and ends it with the state.
class Offers {
public:
    explicit Offers(Level& level);

    void make(const Offer& offer, const State& state);
    /// Draws a clue whose parts come into sight only on the way to its state.
    void drawOnceSeen(const Clue& clue);
    /// Happens unless the state has been left by then.
    void later(double delay, std::function<void()> step) { time_.after(delay, std::move(step)); }
    /// A part that outlives its state must not act for it any more.
    void end();

private:
    void arm(const Open& open, const State& state);
    void arm(const Press& press);
    void arm(const Cover& cover);
    void arm(const Unfold& unfold, const State& state);
    void arm(const Say& say);
    void follow(const Lead& lead);
    void draw(const Clue& clue);
    void happen(const Do& step);
    void soon(double delay, std::function<void()> step);
    void listen(const stage::Clip& clip, stage::Pointer event, stage::PointerHandler handler);

    Level& level_;
    std::vector<stage::Clip> armed_;
    stage::Scope time_;
};

} // namespace quellmoor::level
