/*
 * Each tap moves a dial one frame on, and the first dial to come round wakes the button, which
 * compares all the dials with dialSetting and then solves the riddle or refuses.
 */
#include "levels/level_17/knob_lock.h"

#include "level_framework/wheel_lock.h"
#include "levels/level_17/codes.h"
#include "levels/level_17/design_parts.h"

namespace quellmoor::level_17 {

using stage::Clip;

namespace {
constexpr int dials = int(dialSetting.size());
enum Light { asleep = 1, ready, accepted };
} // namespace

KnobLock::KnobLock(level::Level& level)
    : Riddle(level, {"ipuzzle3", 2}, {pictureSeen, UnknownCode}) {
    for (int i = 1; i <= dials; ++i) {
        const Clip dial = part("a", i);
        dial.gotoAndStop(dialsAtFirst[i - 1]);
        arm(dial, [this, dial] { turn(dial); });
    }
    part("e_btn").gotoAndStop(asleep);
}

void KnobLock::turn(const Clip& dial) {
    level_.playsound("numcick");
    mayMove(); // it turns all the same
    dial.gotoAndStop(dial.frame() + 1);
    if (dial.frame() < dial.frames()) return;
    dial.gotoAndStop(1); // the last frame only looks like the first
    wake();
}

void KnobLock::wake() {
    // Every later round, of whichever dial, ends up here too and must not arm the button again.
    if (awake_) return;
    awake_ = true;
    part("e_btn").gotoAndStop(ready);
    arm(part("e_btn"), [this] { enter(); });
}

void KnobLock::enter() {
    level_.playsound("clicknew1");
    // The right setting is refused like a wrong one until the lantern's picture has been seen.
    if (!level::wheelsShow(level_, dialSetting) || !clueSeen())
        return refuse(row("a", dials), WrongCode);
    part("e_btn").gotoAndStop(accepted);
    solve();
}

} // namespace quellmoor::level_17
