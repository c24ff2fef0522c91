/*
 * Builds larger questions about the level out of smaller ones. Each operator returns a closure
 * that owns its parts and asks them afresh whenever holds is called.
 */
#include "level_framework/test.h"

#include "level_framework/level.h"

namespace quellmoor::level {

Test operator&&(Test a, Test b) {
    return [a = std::move(a), b = std::move(b)](const Level& level) {
        return a.holds(level) && b.holds(level);
    };
}

Test operator||(Test a, Test b) {
    return [a = std::move(a), b = std::move(b)](const Level& level) {
        return a.holds(level) || b.holds(level);
    };
}

Test operator!(Test a) {
    // An empty test holds, so its negation doesn't.
    return [a = std::move(a)](const Level& level) { return !a.holds(level); };
}

Test At::operator>=(int value) const {
    // The key is copied because the At of a literal is gone before the test is asked.
    return [key = key, value](const Level& level) { return level.progress().number(key) >= value; };
}

Test openedFrom(std::string view) {
    return [view = std::move(view)](const Level& level) {
        return level.views().lastFrame() == view;
    };
}

bool puzzleRight(const Level& level) { return level.views().puzzleRight(); }

} // namespace quellmoor::level
