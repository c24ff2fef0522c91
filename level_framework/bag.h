#pragma once

#include "stage/scope.h"

#include <vector>

namespace quellmoor::level {

class Level;

/// The player's bag: a column of slots, four of them in view. The newest item lies in slot 1 and
/// there is never a gap.
class Bag {
public:
    explicit Bag(Level& level);

    /// Puts the bag's frame and its scroll arrows on the screen.
    void build();
    /// A new game's bag, or what the saved record holds.
    void fill(bool newGame);

    bool has(int item) const { return slotOf(item) > 0; }
    int slotOf(int item) const; // from 1; 0 when it isn't there
    int count() const { return int(items_.size()); }

    /// Moves everything one slot on and the bag to its start, so that slot 1 is free to land in.
    void Goreverse();
    void scrollHome();
    /// Whether another item like this would join those that are here.
    bool stacks(int item) const;
    /// Puts an item into the slot freed by `Goreverse`, or on its stack.
    void land(int item);
    /// Takes an item out, if it is there, and closes the gap.
    void visiblefalse(int item);
    /// Uses an item on something: of a stack only one goes.
    void useUp(int item);
    /// Takes out what the level has used up.
    void inerwindowfun();

    bool contains(stage::Point onStage) const { return frame_.bounds().contains(onStage); }
    /// Where a slot comes to rest on the stage, seen or not.
    stage::Rect slotBounds(int slot) const;
    bool inSight(int slot) const;
    stage::Clip slotClip(int slot) const;
    /// The arrow that brings a slot into sight.
    stage::Clip arrowTo(int slot) const;
    /// Hides an item's picture while the player holds it.
    void setHeld(int slot, bool held);
    void refresh();
    void stopScrolling();
    /// Shows which item the player has in hand; 0 for none.
    void select(int item);

    /// A new picture of an item, as it lies in the bag.
    stage::OwnedClip picture(int item) const;
    /// What was done to an item in its window shows in the bag, too.
    void dress() const;

private:
    void dress(const stage::Clip& picture) const;
    void save();
    void lay();
    void scroll(int direction);
    void rest(int above);
    void moveTo(double offset);
    void changeStack(int by);
    void tellCount(const stage::Clip& picture, int item) const;

    static constexpr double scrollStep = 20; // a frame
    static constexpr int lastScrollSlot = 24, slotsInSight = 4;

    Level& level_;
    std::vector<int> items_; // slot 1 first
    bool gap_ = false;       // slot 1 waits for an item in flight
    int selected_ = 0;
    stage::OwnedClip frame_;
    stage::OwnedClip arrows_;
    stage::Clip container_;
    std::vector<stage::OwnedClip> slots_;
    stage::Point first_;
    double pitch_ = 112;
    double offset_ = 0;
    int firstSeen_ = 0; // slots above those in sight, where the bag rests or glides to
    int direction_ = 0; // of the arrow that is held
    stage::Scope scrolling_;
};

} // namespace quellmoor::level
