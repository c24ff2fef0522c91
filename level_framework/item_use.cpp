#include "level_framework/item_use.h"

#include "level_framework/level.h"

namespace quellmoor::level {

namespace {
constexpr stage::Rect wholeStage{0, 0, stage::Stage::width, stage::Stage::height};

bool isWithin(stage::Clip clip, const stage::Clip& whole) {
    while (clip && !(clip == whole)) clip = clip.parent();
    return clip.exists();
}
} // namespace

ItemUse::ItemUse(Level& level) : level_(level), watch_(level.stage()) {}

void ItemUse::take(int slot, int item) {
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
    return drop.view == level_.viewLabel() && drop.item == item &&
           (drop.state.empty() || drop.state == level_.views().state()) && drop.when.holds(level_);
}

const Drop* ItemUse::dropFor(int item) const {
    for (const Drop& drop : level_.design().drops)
        if (!drop.message && fits(drop, item)) return &drop;
    return nullptr;
}

const Drop* ItemUse::find(int item,
                          const std::function<bool(const stage::Clip& target)>& reached) const {
    for (const Drop& drop : level_.design().drops)
        if (fits(drop, item) && reached(level_.views().part(drop.target))) return &drop;
    return nullptr;
}

void ItemUse::upFun() {
    if (!holding()) return;
    const Drop* drop = find(item_, [this](const auto& target) { return held_.overlaps(target); });
    upFun1();
    if (drop) use(*drop);
}

bool ItemUse::useOn(const stage::PointerEvent& tap) {
    const int item = level_.bag().selected();
    // Whatever the tap has set going by itself comes first.
    if (!item || !level_.gameMc().takesInput()) return false;
    if (!isWithin(tap.target, level_.views().instance())) return false;
    const Drop* drop =
        find(item, [&](const auto& target) { return target.bounds().contains(tap.at); });
    if (drop) use(*drop);
    return drop;
}

void ItemUse::use(const Drop& drop) {
    if (drop.message) return level_.messages().Mcfun(drop.message);
    level_.hints().GlowVisFalseFun();
    level_.design().acting(level_);
    level_.bag().select(0);
    level_.progress().raise(drop.key, drop.value);
    level_.playsound(drop.sound, drop.soundDelay);
    if (!drop.keepsItem) level_.bag().useUp(drop.item);
    if (drop.then) return drop.then(level_);
    level_.enablefalse();
    level_.views().moveOn(drop.show);
}

} // namespace quellmoor::level
