#pragma once

#include "stage/scope.h"

#include <functional>

namespace quellmoor::level {

class Level;
struct Drop;

/// Using an item of the bag on something in the view: it is dragged there, or tapped and then its
/// target is.
class ItemUse {
public:
    explicit ItemUse(Level& level);

    /// The item in this slot follows the pointer.
    void take(int slot, int item);
    /// Let go: the item is used on what lies under it, or goes back.
    void upFun();
    /// The drag ends without use.
    void upFun1();
    /// A tap in the view uses the selected item, if it is meant for what was tapped.
    bool useOn(const stage::PointerEvent& tap);

    /// Where this item would be used in the view that shows now; null when nowhere.
    const Drop* dropFor(int item) const;

private:
    bool holding() const { return item_ > 0; }
    bool fits(const Drop& drop, int item) const;
    /// What the design says for this item on a target that is reached.
    const Drop* find(int item, const std::function<bool(const stage::Clip& target)>& reached) const;
    void use(const Drop& drop);

    Level& level_;
    int slot_ = 0;
    int item_ = 0;
    stage::OwnedClip held_;
    stage::Scope watch_;
};

} // namespace quellmoor::level
