#include "level_framework/wheel_lock.h"

#include "level_framework/level.h"

namespace quellmoor::level {

using stage::Clip;

namespace {
constexpr double pressTime = 100;
} // namespace

WheelLock::WheelLock(Level& level, WheelLockDesign design)
    : level_(level), design_(std::move(design)), time_(level.stage()) {
    for (int i = 1; i <= int(design_.answer.size()); ++i) {
        const Clip button = level_.views().part(design_.buttons + std::to_string(i));
        button.setButton(true);
        button.onClick([this, i](const auto&) { turn(i); });
    }
    const Clip button = level_.views().part(design_.openButton);
    button.setButton(true);
    button.onClick([this](const auto&) { open(); });
}

Clip WheelLock::wheel(int number) const {
    return level_.views().part(design_.wheels + std::to_string(number));
}

void WheelLock::turn(int number) {
    level_.playsound("numcick");
    level_.hints().GlowVisFalseFun();
    const Clip button = level_.views().part(design_.buttons + std::to_string(number));
    button.gotoAndStop(2);
    level_.enablefalse();
    time_.after(pressTime, [this, button] {
        level_.enabletrue();
        button.gotoAndStop(1);
    });
    const Clip turned = wheel(number);
    turned.nextFrame();
    if (turned.frame() == turned.frames()) turned.gotoAndStop(1);
}

void WheelLock::open() {
    if (design_.clicks) level_.playsound("clicknew1");
    level_.hints().GlowVisFalseFun();
    for (std::size_t i = 0; i < design_.answer.size(); ++i)
        if (wheel(int(i) + 1).frame() != design_.answer[i]) {
            if (design_.wrongMessage) level_.messages().Mcfun(design_.wrongMessage);
            return;
        }
    if (!design_.clueSeen.holds(level_)) return;
    const Clip button = level_.views().part(design_.openButton);
    button.off(stage::Pointer::Click);
    button.setButton(false);
    button.gotoAndStop(2);
    level_.playsound(design_.sound);
    time_.end();
    level_.enablefalse();
    level_.progress().raise(design_.key, design_.value);
    level_.views().moveOn();
}

} // namespace quellmoor::level
