#include "level_framework/item_drag.h"

#include "level_framework/level.h"

namespace quellmoor::level {

void ItemDrag::take(int slot, int item) {
    upFun1(); // a release that never came must not leave an item in the air
    slot_ = slot;
    item_ = item;
    held_ = level_.bag().picture(item);
    held_.setName("held");
    held_.setPosition(level_.bag().slotBounds(slot).centre());
    level_.holder("hand").add(held_);
    level_.bag().setHeld(slot, true);
    held_.startDrag();
}

void ItemDrag::upFun1() {
    if (!holding()) return;
    held_.discard();
    level_.bag().setHeld(slot_, false);
    item_ = 0;
    level_.hud().showItemName("");
}

const Drop* ItemDrag::dropFor(int item) const {
    const std::string view = level_.viewLabel(), state = level_.views().state();
    for (const Drop& drop : level_.design().drops)
        if (drop.view == view && (drop.state.empty() || drop.state == state) && drop.item == item &&
            drop.when.holds(level_))
            return &drop;
    return nullptr;
}

const Drop* ItemDrag::hit() const {
    const std::string view = level_.viewLabel(), state = level_.views().state();
    for (const Drop& drop : level_.design().drops)
        if (drop.view == view && (drop.state.empty() || drop.state == state) && drop.item == item_ &&
            drop.when.holds(level_) && held_.overlaps(level_.views().part(drop.target)))
            return &drop;
    return nullptr;
}

void ItemDrag::upFun() {
    if (!holding()) return;
    const Drop* drop = hit();
    upFun1();
    if (drop) use(*drop);
}

void ItemDrag::use(const Drop& drop) {
    if (drop.message) return level_.messages().Mcfun(drop.message);
    level_.hints().GlowVisFalseFun();
    if (level_.design().acting) level_.design().acting(level_);
    level_.bag().select(0);
    level_.progress().raise(drop.key, drop.value);
    level_.enablefalse();
    level_.playsound(drop.sound, drop.soundDelay);
    if (!drop.keepsItem) level_.bag().visiblefalse(drop.item);
    level_.views().moveOn(drop.show);
}

} // namespace quellmoor::level
