/*
 * Keeps the player's items in items_, slot 1 first, and draws them as a column that scrolls. A
 * change to the list is saved and then laid out anew by lay, which rebuilds the pictures and lets
 * rest settle the view. An arriving item takes two steps: Goreverse opens a gap at the top, and
 * land fills it. Scrolling moves offset_ frame by frame, while firstSeen_ already names the slot
 * position where the bag will stop.
 */
#include "level_framework/bag.h"

#include "level_framework/frame_name.h"
#include "level_framework/level.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace quellmoor::level {

using stage::Clip;

namespace {
constexpr const char* stackCount = "Gobj1"; // as it is saved
}

Bag::Bag(Level& level) : level_(level), scrolling_(level.stage()) {}

void Bag::build() {
    const Clip area = level_.holder("mcContent");
    area.empty();
    frame_ = level_.host().getClass("invUI");
    area.add(frame_);
    container_ = frame_["mcContainer"];
    arrows_ = level_.host().getClass("HScrollbar");
    area.add(arrows_);
    const Clip marker = frame_["Hhit1"];
    first_ = container_.fromStage(marker.bounds().centre());
    // The two markers give the pitch: centres at 100 and 212 make it 112.
    pitch_ = frame_["Hhit2"].bounds().centre().y - marker.bounds().centre().y;
    offset_ = 0;
    firstSeen_ = 0;
    gap_ = false;
    selected_ = 0;
    arrows_["mcDownRight"].onPress([this](const auto&) { scroll(1); });
    arrows_["mcUpLeft"].onPress([this](const auto&) { scroll(-1); });
}

void Bag::fill(bool newGame) {
    items_.clear();
    const Progress& progress = level_.progress();
    if (newGame) {
        // A startItem of 0 leaves the new bag empty.
        if (const int item = level_.design().startItem) items_.push_back(item);
    } else {
        // The saved pairs come in any order.
        std::vector<std::pair<int, int>> pairs;
        const auto slots = progress.value("invShownHint"), items = progress.value("invFrameHint");
        // Stops at the shorter list, so a slot without an item is ignored.
        for (std::size_t i = 0; i < slots.size() && i < items.size(); ++i)
            pairs.emplace_back(int(slots[i].asInt()), int(items[i].asInt()));
        // Sorting by slot restores the order, and equal pairs then lie side by side for unique.
        // Slots 2, 1, 2 with items 7, 5, 7 become the items 5, 7.
        std::sort(pairs.begin(), pairs.end());
        pairs.erase(std::unique(pairs.begin(), pairs.end()), pairs.end());
        for (const auto& [slot, item] : pairs)
            if (item > 0) items_.push_back(item);
    }
    // Written back at once, which numbers the slots from 1 again without gaps and replaces an
    // earlier game's bag.
    save();
    lay();
}

void Bag::save() {
    auto slots = platform::Value::list(), items = platform::Value::list();
    for (std::size_t i = 0; i < items_.size(); ++i) {
        slots.push(int(i) + 1);
        items.push(items_[i]);
    }
    level_.progress().set("invShownHint", slots);
    level_.progress().set("invFrameHint", items);
    level_.progress().set("Gobj10", level_.design().bagSize);
}

stage::OwnedClip Bag::picture(int item) const {
    stage::OwnedClip picture = level_.assets().create("items");
    picture.gotoAndStop(item);
    dress(picture);
    return picture;
}

void Bag::dress() const {
    for (const Clip& slot : slots_) dress(slot);
}

void Bag::dress(const Clip& picture) const {
    for (const Look& look : level_.design().itemLooks) {
        // Looks are applied in the design's order, so where two that hold name the same clip, the
        // later one decides.
        if (!look.when.holds(level_)) continue;
        for (const auto& [name, shown] : look.show) gotoFrame(picture.find(name), shown);
        for (const std::string& name : look.hide) picture.find(name).setVisible(false);
    }
}

void Bag::lay() {
    // The pictures are made anew because each press handler carries its slot number and item by
    // value; after a shift the old ones would report the wrong slot.
    for (auto& slot : slots_) slot.discard();
    slots_.clear();
    for (std::size_t i = 0; i < items_.size(); ++i) {
        const int number = int(i) + 1;
        slots_.push_back(picture(items_[i]));
        tellCount(slots_.back(), items_[i]);
        const Clip slot = slots_.back();
        slot.setName("i" + std::to_string(number));
        slot.setButton(true);
        const int item = items_[i];
        slot.onPress([this, number, item](const auto&) { level_.pressItem(number, item); });
        container_.add(slot);
    }
    refresh();
    rest(firstSeen_); // what has left may have been the last one in sight
}

void Bag::refresh() {
    // An open gap counts as 1 and pushes every item down by one pitch. With a pitch of 112 and an
    // offset of 112, slot 2 lies where slot 1 was.
    for (std::size_t i = 0; i < slots_.size(); ++i)
        slots_[i].setPosition({first_.x, first_.y + (double(i) + gap_) * pitch_ - offset_});
}

void Bag::select(int item) {
    selected_ = item;
    const Clip place = frame_.find("Invbox");
    place.empty();
    if (item) tellCount(place.add(picture(item)), item);
}

// ---- contents

int Bag::slotOf(int item) const {
    const auto found = std::find(items_.begin(), items_.end(), item);
    return found == items_.end() ? 0 : int(found - items_.begin()) + 1;
}

void Bag::Goreverse() {
    // Set before scrollHome, whose refresh then already draws the gap.
    gap_ = true;
    scrollHome();
}

void Bag::scrollHome() {
    scrolling_.end();
    offset_ = 0;
    firstSeen_ = 0;
    refresh();
}

void Bag::land(int item) {
    // Asked before the item is inserted, because afterwards it would always be found. The first of
    // a stack sets the count and takes a slot; later ones only raise the count.
    const bool stacked = stacks(item);
    if (item == level_.design().stackItem) changeStack(1);
    if (stacked) return lay();
    gap_ = false;
    items_.insert(items_.begin(), item);
    save();
    lay();
}

void Bag::visiblefalse(int item) {
    const int slot = slotOf(item);
    if (!slot) return;
    // Slots count from 1, the vector from 0.
    items_.erase(items_.begin() + slot - 1);
    if (item == selected_) select(0);
    save();
    lay();
}

void Bag::useUp(int item) {
    if (item == level_.design().stackItem) {
        changeStack(-1);
        // With 3 on the stack, 2 remain and the item keeps its slot; the last one falls through
        // and is taken out.
        if (level_.progress().number(stackCount) > 0) return lay();
    }
    visiblefalse(item);
}

bool Bag::stacks(int item) const { return item == level_.design().stackItem && has(item); }

void Bag::changeStack(int by) {
    level_.progress().set(stackCount, level_.progress().number(stackCount) + by);
}

void Bag::tellCount(const Clip& picture, int item) const {
    if (item == level_.design().stackItem)
        picture["txt"].setText(std::to_string(level_.progress().number(stackCount)));
}

void Bag::inerwindowfun() {
    // Walks the design's list and not items_, so visiblefalse can erase items on the way.
    for (const UsedUp& used : level_.design().usedUp)
        if (has(used.item) && used.when.holds(level_)) visiblefalse(used.item);
}

// ---- places

Clip Bag::slotClip(int slot) const {
    // A number outside the laid slots gives an empty Clip.
    return slot >= 1 && slot <= int(slots_.size()) ? Clip(slots_[slot - 1]) : Clip();
}

void Bag::setHeld(int slot, bool held) { slotClip(slot).setVisible(!held); }

stage::Rect Bag::slotBounds(int slot) const {
    // Reckons with firstSeen_ and not offset_, so the answer already holds while the bag is still
    // gliding. With 2 slots above, slot 3 lies at first_.
    const stage::Point centre =
        container_.toStage({first_.x, first_.y + (slot - 1 - firstSeen_) * pitch_});
    return stage::Rect{centre.x, centre.y, 0, 0}.grown(50, 50);
}

bool Bag::inSight(int slot) const {
    // With firstSeen_ at 2, these are slots 3 to 6.
    return slot > firstSeen_ && slot <= firstSeen_ + slotsInSight;
}

Clip Bag::arrowTo(int slot) const {
    return arrows_[slot <= firstSeen_ ? "mcUpLeft" : "mcDownRight"];
}

void Bag::scroll(int direction) {
    level_.hints().scrollStarted();
    // Settles an arrow that is still held, so its handlers are gone before new ones are added.
    stopScrolling();
    direction_ = direction;
    const Clip everywhere = level_.stage().root();
    everywhere.on(stage::Pointer::Release, "scroll", [this](const auto&) { stopScrolling(); });
    everywhere.on(stage::Pointer::Leave, "scroll", [this](const auto&) { stopScrolling(); });
    scrolling_.end();
    scrolling_.eachFrame([this] {
        // While the arrow is held, the bag may run past its last item, up to 24 pitches; rest
        // brings it back after the release.
        moveTo(std::clamp(offset_ + direction_ * scrollStep, 0.0, lastScrollSlot * pitch_));
    });
}

/// The arrow has been let go: even a short tap brings the next slot.
void Bag::stopScrolling() {
    // Clearing the direction makes a second call do nothing.
    const int direction = std::exchange(direction_, 0);
    if (!direction) return;
    level_.stage().root().off(stage::Pointer::Release, "scroll");
    level_.stage().root().off(stage::Pointer::Leave, "scroll");
    const double reached = offset_ / pitch_;
    // Rounds on in the direction of travel. At a pitch of 112, a tap that reached 20 goes on to
    // slot position 1, and a hold that reached 300 goes on to 3.
    rest(direction > 0 ? std::max(firstSeen_ + 1, int(std::ceil(reached)))
                       : std::min(firstSeen_ - 1, int(std::floor(reached))));
}

/// Glides to where this many slots lie above those in sight, and never past the last item.
void Bag::rest(int above) {
    // Six items allow at most 2 slots above; with four or fewer the bag stays at the top.
    firstSeen_ = std::clamp(above, 0, std::max(0, count() - slotsInSight));
    scrolling_.end();
    scrolling_.eachFrame([this] {
        const double goal = firstSeen_ * pitch_, way = goal - offset_;
        // A way of 448 starts with a step of 112, while one of 60 takes the least step, 20.
        const double step = std::max(scrollStep, std::abs(way) / 4); // a long way back is quick
        if (std::abs(way) > step) return moveTo(offset_ + std::copysign(step, way));
        // Lands exactly on the goal, and the hints hear of it even if the bag was already there.
        moveTo(goal);
        scrolling_.end();
        level_.hints().bagScrolled();
    });
}

void Bag::moveTo(double offset) {
    offset_ = offset;
    refresh();
}

} // namespace quellmoor::level
