/*
 * Carries a bag item under the pointer and, on release, applies the first drop of the design that
 * fits it and touches its picture. take sets up the picture, the stage listeners and a check on
 * each frame. However a drag ends, upFun1 undoes all three, and only afterwards does use change
 * the game. An item_ above 0 marks a drag under way.
 */
#include "level_framework/item_use.h"

#include "level_framework/level.h"

#include <algorithm>

namespace quellmoor::level {

namespace {
constexpr stage::Rect wholeStage{0, 0, stage::Stage::width, stage::Stage::height};
} // namespace

ItemUse::ItemUse(Level& level) : level_(level), watch_(level.stage()) {}

void ItemUse::take(int slot, int item) {
    // Ends an earlier drag while slot_ still names its slot, so that the right slot is released.
    upFun1();
    slot_ = slot;
    item_ = item;
    held_ = level_.bag().picture(item);
    held_.setName("held");
    held_.setPosition(level_.bag().slotClip(slot).toStage({0, 0}));
    level_.holder("hand").add(held_);
    level_.bag().setHeld(slot, true);
    held_.startDrag();
    // Whatever lies under the finger, the whole stage hears that it lets go.
    const stage::Clip everywhere = level_.stage().root();
    everywhere.on(stage::Pointer::Release, "drag",
                  [this](const auto& release) { upFun(release.at); });
    everywhere.on(stage::Pointer::Leave, "drag", [this](const auto&) { upFun1(); });
    watch_.eachFrame([this] {
        // The picture has to leave the stage completely; a partial overlap keeps the drag going.
        if (!held_.bounds().overlaps(wholeStage)) upFun1();
    });
}

void ItemUse::upFun1() {
    if (!holding()) return;
    watch_.end();
    level_.stage().root().off(stage::Pointer::Release, "drag");
    level_.stage().root().off(stage::Pointer::Leave, "drag");
    held_.discard();
    level_.bag().setHeld(slot_, false);
    item_ = 0;
    level_.hud().showItemName("");
}

bool ItemUse::fits(const Drop& drop, int item) const {
    // A drop with an empty state fits every state of its view.
    return drop.view == level_.viewLabel() && drop.item == item &&
           (drop.state.empty() || drop.state == level_.views().state()) && drop.when.holds(level_);
}

const Drop* ItemUse::dropFor(int item) const {
    // Skips drops with a message, since those do not use the item.
    for (const Drop& drop : level_.design().drops)
        if (!drop.message && fits(drop, item)) return &drop;
    return nullptr;
}

void ItemUse::upFun(stage::Point at) {
    if (!holding()) return;
    if (level_.bag().contains(at)) return upFun1();
    const auto& drops = level_.design().drops;
    const auto drop = std::ranges::find_if(drops, [this](const Drop& each) {
        return fits(each, item_) && held_.overlaps(level_.views().part(each.target));
    });
    // Comes after the search, which needs held_ and item_. The iterator points into the design, so
    // ending the drag leaves it valid.
    upFun1();
    if (drop != drops.end()) use(*drop);
}

void ItemUse::use(const Drop& drop) {
    // Ends here with progress, bag and view as they were.
    if (drop.message) return level_.messages().Mcfun(drop.message);
    level_.hints().GlowVisFalseFun();
    level_.messages().hide(); // what was missing is here
    level_.design().acting(level_);
    level_.bag().select(0);
    level_.progress().raise(drop.key, drop.value);
    level_.playsound(drop.sound, drop.soundDelay);
    if (!drop.keepsItem) level_.bag().useUp(drop.item);
    if (drop.stays) {
        // The view is not left. When lookAgain() returns false, settled() is called directly, so
        // that bag, percentage and goal are still brought up to date.
        if (!level_.views().lookAgain()) level_.settled();
        return;
    }
    // Input goes off before moveOn(), so that no further tap reaches the view being left.
    level_.enablefalse();
    level_.views().moveOn(drop.show);
}

} // namespace quellmoor::level
