#include "levels/level_09/case_lock.h"

#include "levels/level_09/codes.h"
#include "levels/level_09/highlight.h"

namespace quellmoor::level_09 {

using stage::Clip;

namespace {

constexpr int wheels = int(eggs.size()), digits = 10, startDigit = 6;
constexpr double turnTime = 200;

Clip wheelClip(const level::Level& level, int wheel) {
    return level.views().part("a" + std::to_string(wheel));
}

} // namespace

CaseLock::CaseLock(level::Level& level) : level_(level), time_(level.stage()) {
    const auto arm = [this](int number, int wheel, int direction) {
        const Clip button = level_.views().part("n" + std::to_string(number));
        button.onClick([=, this](const auto&) { turn(button, wheel, direction); });
    };
    for (int wheel = 1; wheel <= wheels; ++wheel) {
        wheelClip(level_, wheel).gotoAndStop(startDigit);
        arm(wheel, wheel, -1);
        arm(wheel + wheels, wheel, 1);
    }
}

bool CaseLock::right(const level::Level& level) {
    for (int wheel = 1; wheel <= wheels; ++wheel)
        if (wheelClip(level, wheel).frame() != eggs[wheel - 1]) return false;
    return true;
}

void CaseLock::turn(const Clip& button, int wheel, int direction) {
    if (!nestsSeen.holds(level_)) return;
    level_.hints().GlowVisFalseFun();
    level_.playsound("numcick");
    level_.enablefalse();
    button.setGlow(highlight);
    const Clip clip = wheelClip(level_, wheel);
    clip.gotoAndStop((clip.frame() - 1 + direction + digits) % digits + 1);
    time_.after(turnTime, [this, button] {
        button.clearGlow();
        level_.enabletrue();
        check();
    });
}

void CaseLock::check() {
    if (right(level_)) level_.views().part("lock1").onPress([this](const auto&) { open(); });
}

void CaseLock::open() {
    level_.playsound("clicknew1");
    level_.enablefalse();
    level_.hints().GlowVisFalseFun();
    level_.progress().raise("ipuzzle3", 2);
    const Clip padlock = level_.views().part("lock1");
    padlock.off(stage::Pointer::Press);
    padlock.gotoAndStop(2);
    level_.playsound("boxopen");
    level_.views().moveOn();
}

} // namespace quellmoor::level_09
