#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_09 {

/// Without the book nobody knows what to do with the dials.
inline const level::Test bookRead = level::At{"ipuzzle1"} >= 1;

/// The safe behind the curlew's picture: a dial of letters and a dial of numbers, turned by the same
/// two buttons to one answer after the other. What has been reached stays reached.
class DialLock : public level::Puzzle {
public:
    explicit DialLock(level::Level& level);

private:
    void choose(const stage::Clip& dial);
    void turn(const stage::Clip& button, int direction);
    void check();
    void open();
    bool next() const;

    level::Level& level_;
    stage::Clip letters_, numbers_, forward_, back_;
    stage::Clip chosen_;
    int reached_ = 0;
    stage::Scope time_;
};

} // namespace quellmoor::level_09
