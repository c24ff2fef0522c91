#pragma once

#include "level_framework/design.h"
#include "stage/scope.h"

#include <span>
#include <string>
#include <vector>

namespace quellmoor::level {

/// What a wheel lock needs to know of its level.
struct WheelLockDesign {
    std::vector<int> answer;   // the frame each wheel must show
    std::string key;           // progress counter, raised to `value` on opening
    int value;
    std::string openButton = "lock1";
    std::string wheels = "a";  // a1, a2, ...
    std::string buttons = "n"; // n1 turns a1
    Test clueSeen = {};
    std::string sound = "";
    int wrongMessage = 0;
    bool clicks = false;       // the open button always clicks
    bool everyFrame = false;   // a wheel may rest on its last frame, too
};

/// Whether the wheels a1, a2, ... of the present view show these frames.
bool wheelsShow(const Level& level, std::span<const int> frames, const std::string& wheels = "a");

/// A row of wheels, each turned by its own button, and a button that opens when all are right.
/// Usually a wheel's last frame looks like its first, and the wheel never rests on it.
class WheelLock : public Puzzle {
public:
    WheelLock(Level& level, WheelLockDesign design);

private:
    void turn(int wheel);
    void open();
    stage::Clip button(int number) const;

    Level& level_;
    WheelLockDesign design_;
    stage::Scope time_;
};

/// For a design's `Run`.
inline Run openLock(WheelLockDesign design) {
    return {[design](Level& level) { return std::make_unique<WheelLock>(level, design); }};
}

} // namespace quellmoor::level
