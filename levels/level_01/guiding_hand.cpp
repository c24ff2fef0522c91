#include "levels/level_01/guiding_hand.h"

namespace quellmoor::level_01 {

using namespace level;
using stage::Clip;
using stage::Point;

namespace {
constexpr double tapTime = 450, carryTime = 1100, rest = 350;
constexpr Point drawnBack{22, 34}; // from where it comes to tap
constexpr double low = 610, farRight = 1160;

/// The hand reaches in from the lower right. In quarter turns: from above where Pip's strip lies,
/// and from the left at the edge of the screen.
int turnsAt(Point at) { return at.y > low ? -1 : at.x > farRight ? 1 : 0; }

Point turned(Point p, int turns) {
    return turns < 0 ? Point{p.y, -p.x} : turns > 0 ? Point{-p.y, p.x} : p;
}
} // namespace

GuidingHand::GuidingHand(Level& level) : level_(level), time_(level.stage()) {}

void GuidingHand::hide() {
    time_.end();
    hand_.remove();
    carried_.discard();
}

void GuidingHand::show(const Tip& tip) {
    hide();
    if (tip.tap.empty() && !tip.item) return;
    // The view, and the bag with it, may still be in the making.
    time_.after(rest, [this, tip] {
        if (!hand_) {
            hand_ = level_.host().getClass("Hand_mc");
            hand_.setInput(false);
        }
        move(tip);
    });
}

void GuidingHand::move(const Tip& tip) {
    carried_.discard();
    const Clip aim = target(tip.tap);
    if (tip.item && !level_.bag().has(tip.item)) return hide();
    if (!tip.item && !aim) return hide();
    const bool carries = tip.item && aim;
    const Point at = tip.item ? placeOf(tip.item) : aim.bounds().centre();
    const Point to = carries ? aim.bounds().centre() : at;
    const int turns = turnsAt(to);
    const Point back = turned(drawnBack, turns);
    const Point from = carries ? at : Point{at.x + back.x, at.y + back.y};
    const Clip guide = level_.holder("guide");
    if (carries) {
        carried_ = level_.bag().picture(tip.item);
        carried_.setInput(false);
        carried_.setPosition(from);
        guide.add(carried_);
        time_.tween(carried_, {.x = to.x, .y = to.y}, carryTime, {}, stage::Ease::InOut);
    }
    guide.add(hand_);
    hand_.setPlace({.x = from.x, .y = from.y, .rotation = 90.0 * turns});
    time_.tween(hand_, {.x = to.x, .y = to.y}, carries ? carryTime : tapTime,
                [this, tip] { time_.after(rest, [this, tip] { move(tip); }); }, stage::Ease::InOut);
}

Clip GuidingHand::target(const std::string& name) const {
    if (name.empty()) return {};
    return name == "back" ? level_.views().wayBack() : level_.views().find(name);
}

Point GuidingHand::placeOf(int item) const {
    const Bag& bag = level_.bag();
    const int slot = bag.slotOf(item);
    return bag.inSight(slot) ? bag.slotBounds(slot).centre() : bag.arrowTo(slot).bounds().centre();
}

} // namespace quellmoor::level_01
