#pragma once

#include "stage/scope.h"

#include <string>

namespace quellmoor::level {

class Level;
struct Take;

/// An object found in a view: it grows, is named, and flies into the bag.
class ObjectTaking {
public:
    explicit ObjectTaking(Level& level);

    void build();
    /// Makes an object takeable, or hides it when it has been taken.
    void object_takenfun(const Take& take);

private:
    void clickFunction(const Take& take);
    void stack(const Take& take);
    void showPanel(const Take& take);
    void fly(const Take& take);
    void landed(const Take& take);

    Level& level_;
    stage::OwnedClip flying_;
    stage::OwnedClip panel_;
};

} // namespace quellmoor::level
