#include "level_framework/wheel_lock.h"

#include "level_framework/level.h"

#include <algorithm>

namespace quellmoor::level {

using stage::Clip;

namespace {
constexpr double pressTime = 100;
} // namespace

bool wheelsShow(const Level& level, std::span<const int> frames, const std::string& wheels) {
    for (std::size_t i = 0; i < frames.size(); ++i)
        if (level.views().part(wheels, int(i) + 1).frame() != frames[i]) return false;
    return true;
}

WheelLock::WheelLock(Level& level, WheelLockDesign design)
    : level_(level), design_(std::move(design)), time_(level.stage()) {
    for (int i = 1; i <= int(design_.answer.size()); ++i) {
        button(i).setButton(true);
        button(i).onClick([this, i](const auto&) { turn(i); });
    }
    const Clip opener = level_.views().part(design_.openButton);
    opener.setButton(true);
    opener.onClick([this](const auto&) { open(); });
}

Clip WheelLock::button(int number) const { return level_.views().part(design_.buttons, number); }

void WheelLock::turn(int number) {
    level_.playsound("numcick");
    level_.hints().GlowVisFalseFun();
    button(number).gotoAndStop(2);
    level_.enablefalse();
    time_.after(pressTime, [this, number] {
        level_.enabletrue();
        button(number).gotoAndStop(1);
    });
    const Clip turned = level_.views().part(design_.wheels, number);
    const int faces = std::max(1, turned.frames() - (design_.everyFrame ? 0 : 1));
    turned.gotoAndStop(turned.frame() % faces + 1);
}

void WheelLock::open() {
    if (design_.clicks) level_.playsound("clicknew1");
    level_.hints().GlowVisFalseFun();
    if (!wheelsShow(level_, design_.answer, design_.wheels)) {
        if (design_.wrongMessage) level_.messages().Mcfun(design_.wrongMessage);
        return;
    }
    if (!design_.clueSeen.holds(level_)) return;
    const Clip opener = level_.views().part(design_.openButton);
    std::vector<Clip> armed{opener};
    for (int i = 1; i <= int(design_.answer.size()); ++i) armed.push_back(button(i));
    for (const Clip& each : armed) {
        each.off(stage::Pointer::Click);
        each.setButton(false);
    }
    opener.gotoAndStop(2);
    level_.playsound(design_.sound);
    time_.end();
    level_.enablefalse();
    level_.progress().raise(design_.key, design_.value);
    level_.views().moveOn();
}

} // namespace quellmoor::level
