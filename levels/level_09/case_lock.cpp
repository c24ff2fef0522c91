/*
 * Runs the briefcase's wheels. A button turns its wheel by one digit, a short pause follows, and
 * then the wheels are compared with the eggs. When they match, the padlock gets its handler, and
 * pressing it raises ipuzzle3 to 2 and moves the view on.
 */
#include "levels/level_09/case_lock.h"

#include "level_framework/wheel_lock.h"
#include "levels/level_09/codes.h"
#include "levels/level_09/highlight.h"

namespace quellmoor::level_09 {

using stage::Clip;

namespace {

// No egg count is 6, so no wheel is right at the start.
constexpr int wheels = int(eggs.size()), digits = 10, startDigit = 6;
constexpr double turnTime = 200;

} // namespace

CaseLock::CaseLock(level::Level& level) : level_(level), time_(level.stage()) {
    const auto arm = [this](int number, int wheel, int direction) {
        const Clip button = level_.views().part("n", number);
        button.onClick([=, this](const auto&) { turn(button, wheel, direction); });
    };
    for (int wheel = 1; wheel <= wheels; ++wheel) {
        level_.views().part("a", wheel).gotoAndStop(startDigit);
        // With four wheels, buttons 1 to 4 turn back and 5 to 8 turn forward.
        arm(wheel, wheel, -1);
        arm(wheel + wheels, wheel, 1);
    }
}

void CaseLock::turn(const Clip& button, int wheel, int direction) {
    if (!nestsSeen.holds(level_)) return;
    level_.hints().GlowVisFalseFun();
    level_.playsound("numcick");
    level_.enablefalse();
    button.setGlow(highlight);
    const Clip clip = level_.views().part("a", wheel);
    // Frames count from 1, so the sum is done from 0. Adding digits keeps it from going negative:
    // frame 1 turned back gives (0 - 1 + 10) % 10 + 1 = 10.
    clip.gotoAndStop((clip.frame() - 1 + direction + digits) % digits + 1);
    time_.after(turnTime, [this, button] {
        button.clearGlow();
        level_.enabletrue();
        check();
    });
}

void CaseLock::check() {
    if (level::wheelsShow(level_, eggs))
        level_.views().part("lock1").onPress([this](const auto&) { open(); });
}

void CaseLock::open() {
    level_.playsound("clicknew1");
    level_.enablefalse();
    level_.hints().GlowVisFalseFun();
    level_.progress().raise("ipuzzle3", 2);
    const Clip padlock = level_.views().part("lock1");
    // Without its handler the padlock can't be opened a second time.
    padlock.off(stage::Pointer::Press);
    padlock.gotoAndStop(2);
    level_.playsound("boxopen");
    level_.views().moveOn();
}

} // namespace quellmoor::level_09
