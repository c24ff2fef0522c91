/*
 * Lights a glow over the thing a hint names and, for a bag item, sends a hand from its slot to the
 * place where it is used. The clips are made in build and share the hintGlows holder, while time_
 * drives the hand and the waits. An item scrolled out of the bag's visible part is kept in
 * sought_, and bagScrolled tries it again.
 */
#include "level_framework/hint_glows.h"

#include "level_framework/level.h"

namespace quellmoor::level {

using stage::Clip;

namespace {
constexpr double handTime = 900, handRest = 350, aimAgain = 300;
} // namespace

HintGlows::HintGlows(Level& level) : level_(level), time_(level.stage()) {}

void HintGlows::build() {
    glow_ = level_.host().getClass("RHintani_mc");
    itemGlow_ = level_.host().getClass("RHintani_mc1");
    hand_ = level_.host().getClass("Hand_mc");
    sought_ = 0;
    handMoving_ = false;
}

void HintGlows::clear() {
    hide();
    sought_ = 0;
}

void HintGlows::hide() {
    // Stops a tween or wait still running, whose callback would otherwise clear the next hint.
    time_.end();
    for (const Clip& clip : {Clip(glow_), Clip(itemGlow_), Clip(hand_)}) clip.remove();
    handMoving_ = false;
}

stage::Point HintGlows::aimAt(const Clip& thing, const std::string& mark) const {
    const Clip place = thing.find(mark);
    return place ? place.toStage({}) : thing.bounds().centre();
}

void HintGlows::light(stage::OwnedClip& glow, stage::Point at) {
    const Clip holder = level_.holder("hintGlows");
    holder.add(glow);
    glow.setPosition(at);
    glow.play();
}

void HintGlows::spot(int number) {
    clear();
    // Spots count from 1: spot 3 is spots[2].
    pointAt(level_.views().part(level_.design().spots[number - 1].view));
}

void HintGlows::pointAt(const Clip& clip) {
    if (clip) light(glow_, aimAt(clip));
}

void HintGlows::back() { pointAt(level_.views().wayBack()); }

void HintGlows::item(int item) {
    clear();
    const Bag& bag = level_.bag();
    const int slot = bag.slotOf(item);
    if (!slot) return;
    if (!bag.inSight(slot)) {
        // Set after clear(), which has just zeroed it; bagScrolled() reads it.
        sought_ = item;
        return pointAt(bag.arrowTo(slot));
    }
    const stage::Point from = bag.slotBounds(slot).centre();
    light(itemGlow_, from);
    const Drop* drop = level_.dropFor(item);
    const Clip target = drop ? level_.views().part(drop->target) : Clip();
    if (!target) return;
    level_.holder("hintGlows").add(hand_);
    hand_.setPosition(from);
    handMoving_ = true;
    const stage::Point to = aimAt(target, drop->aim);
    time_.tween(hand_, {.x = to.x, .y = to.y}, handTime, [this] {
        // From here Hints::BghintFun() answers again, though light and hand stay for another 350.
        handMoving_ = false;
        time_.after(handRest, [this] { clear(); });
    }, stage::Ease::InOut);
}

void HintGlows::bagScrolled() {
    if (!sought_) return;
    time_.end();
    // Each scroll restarts this wait, so the retry comes 300 after the last one.
    time_.after(aimAgain, [this, sought = sought_] { item(sought); });
}

} // namespace quellmoor::level
