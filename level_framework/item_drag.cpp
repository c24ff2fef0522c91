/*
 * Lets an item be dragged out of the bag and used on the part of the view where it is dropped.
 * take puts its picture in the hand and listens on the whole stage; upFun handles the release, and
 * upFun1 ends the drag without use. The drops of the design, checked against the present view,
 * state and condition, decide what happens, and use carries it out.
 */
#include "level_framework/item_drag.h"

#include "level_framework/level.h"

namespace quellmoor::level {

namespace {
constexpr stage::Rect wholeStage{0, 0, stage::Stage::width, stage::Stage::height};
}

ItemDrag::ItemDrag(Level& level) : level_(level), watch_(level.stage()) {}

void ItemDrag::take(int slot, int item) {
    // Ends a drag still under way while slot_ and held_ belong to it.
    upFun1();
    slot_ = slot;
    item_ = item;
    held_ = level_.bag().picture(item);
    held_.setName("held");
    held_.setPosition(level_.bag().slotBounds(slot).centre());
    level_.holder("hand").add(held_);
    level_.bag().setHeld(slot, true);
    held_.startDrag();
    // Whatever lies under the finger, the whole stage hears that it lets go.
    const stage::Clip everywhere = level_.stage().root();
    everywhere.on(stage::Pointer::Release, "drag", [this](const auto&) { upFun(); });
    everywhere.on(stage::Pointer::Leave, "drag", [this](const auto&) { upFun1(); });
    watch_.eachFrame([this] {
        // Only a picture wholly off the stage ends the drag; one that still overlaps the edge
        // stays held.
        if (!held_.bounds().overlaps(wholeStage)) upFun1();
    });
}

void ItemDrag::upFun1() {
    if (!holding()) return;
    watch_.end();
    level_.stage().root().off(stage::Pointer::Release, "drag");
    level_.stage().root().off(stage::Pointer::Leave, "drag");
    held_.discard();
    level_.bag().setHeld(slot_, false);
    item_ = 0;
    level_.hud().showItemName("");
}

bool ItemDrag::fits(const Drop& drop, int item) const {
    return drop.view == level_.viewLabel() && drop.item == item &&
           (drop.state.empty() || drop.state == level_.views().state()) && drop.when.holds(level_);
}

const Drop* ItemDrag::dropFor(int item) const {
    for (const Drop& drop : level_.design().drops)
        if (!drop.message && fits(drop, item)) return &drop;
    return nullptr;
}

const Drop* ItemDrag::hit() const {
    // Where several targets lie under the picture, the first drop in the order of the design wins.
    for (const Drop& drop : level_.design().drops)
        if (fits(drop, item_) && held_.overlaps(level_.views().part(drop.target))) return &drop;
    return nullptr;
}

void ItemDrag::upFun() {
    if (!holding()) return;
    const Drop* drop = hit();
    // Must follow hit(), which reads held_ and item_; this call discards one and zeroes the other.
    // The drop belongs to the design and outlasts the drag.
    upFun1();
    if (drop) use(*drop);
}

void ItemDrag::use(const Drop& drop) {
    if (drop.message) return level_.messages().Mcfun(drop.message);
    level_.hints().GlowVisFalseFun();
    if (level_.design().acting) level_.design().acting(level_);
    level_.bag().select(0);
    level_.progress().raise(drop.key, drop.value);
    level_.playsound(drop.sound, drop.soundDelay);
    if (!drop.keepsItem) level_.bag().useUp(drop.item);
    // A drop with its own continuation ends here, so it has to switch input off or change the view
    // itself if that is needed.
    if (drop.then) return drop.then(level_);
    level_.enablefalse();
    level_.views().moveOn(drop.show);
}

} // namespace quellmoor::level
