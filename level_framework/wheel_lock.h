#pragma once

#include "level_framework/riddle.h"

namespace quellmoor::level {

/// How the wheels of a lock are turned.
enum class Turning {
    Buttons, // each by buttons of its own: n1 turns a1
    Chosen,  // a tap chooses a wheel; n1 turns it on and n2 back
    Taps,    // by tapping the wheel itself
};

/// What a wheel lock needs to know of its level.
///
///     openLock({.answer = {4, 7, 3}, .solved = {"puzzle3", 2, "boxopen"}})
struct WheelLockDesign {
    std::vector<int> answer; // the frame each wheel must show
    Solved solved;
    NeededClue clue = {};
    int wrongMessage = 0;

    Turning turning = Turning::Buttons;
    std::string wheels = "a";         // a1, a2, ...
    std::string buttons = "n";        // n1, n2, ...
    int backFrom = 0;                 // n5, n6, ... turn a1, a2, ... back; 0 when nothing does
    int onFrom = 1;                   // n1, n2, ... turn them on
    std::string marks = "";           // q1, ... show frame 2 for the chosen wheel; else it glows
    std::string openButton = "lock1"; // "" opens by itself as soon as all are right
    std::vector<int> start = {};      // frames; the wheels stand as drawn when left out
    bool everyFrame = false;          // a wheel may rest on its last frame, too
    bool pauses = true;               // each turn ends before the next can begin
    std::string click = "numcick";
    stage::Glow glow = {.blur = 20, .inner = true}; // the chosen wheel, and buttons of one frame
};

/// A row of wheels that open something when all are right. Usually a wheel's last frame looks like
/// its first, and the wheel never rests on it.
class WheelLock : public Riddle {
public:
    WheelLock(Level& level, WheelLockDesign design);
    bool right() const override;

private:
    void armWheel(int wheel);
    void choose(int wheel);
    void mark(int wheel, bool marked);
    void askForChoice();
    void turn(int wheel, int direction, const stage::Clip& pressed);
    void open();
    int count() const { return int(design_.answer.size()); }

    WheelLockDesign design_;
    int chosen_ = 0;
};

/// For a design's `Run`.
inline Run openLock(WheelLockDesign design) {
    return {[design](Level& level) { return std::make_unique<WheelLock>(level, design); }};
}

} // namespace quellmoor::level
