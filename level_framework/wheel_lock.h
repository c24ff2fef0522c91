#pragma once

#include "level_framework/design.h"
#include "stage/scope.h"

#include <string>
#include <vector>

namespace quellmoor::level {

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
};

/// A row of wheels, each turned by its own button, and a button that opens when all are right.
/// A wheel never rests on its last frame, which looks like the first.
class WheelLock : public Puzzle {
public:
    WheelLock(Level& level, WheelLockDesign design);

private:
    void turn(int wheel);
    void open();
    stage::Clip wheel(int number) const;

    Level& level_;
    WheelLockDesign design_;
    stage::Scope time_;
};

inline Run openLock(WheelLockDesign design) {
    return {[design](Level& level) { return std::make_unique<WheelLock>(level, design); }};
}

} // namespace quellmoor::level
