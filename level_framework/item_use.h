#pragma once

#include "stage/scope.h"

namespace quellmoor::level {

class Level;
struct Drop;

/// Dragging an item of the bag to something in the view.
class ItemUse {
public:
    explicit ItemUse(Level& level);

    /// The item in this slot follows the pointer.
    void take(int slot, int item);
    /// Let go: the item is used on what lies under it, or goes back. Over the bag it always goes back,
    /// so a tap there uses nothing.
    void upFun(stage::Point at);
    /// The drag ends without use; without a drag it does nothing.
    void upFun1();

    /// Where this item would be used in the view that shows now; null when nowhere.
    const Drop* dropFor(int item) const;

private:
    bool holding() const { return item_ > 0; }
    bool fits(const Drop& drop, int item) const;
    void use(const Drop& drop);

    Level& level_;
    int slot_ = 0;
    int item_ = 0;
    stage::OwnedClip held_;
    stage::Scope watch_;
};

} // namespace quellmoor::level
