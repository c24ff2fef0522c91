#pragma once

#include "level_framework/design.h"
#include "stage/scope.h"

#include <array>

namespace quellmoor::level_12 {

/// The telegraph's call board: six houses on the moor, called one after the other. They answer when
/// the calls climb with the fog, from the valley to the hill.
class CallBoard : public level::Puzzle {
public:
    explicit CallBoard(level::Level& level);

private:
    void nninit();              // no house has been called
    void clickfunz(int house);  // calls a house
    void playbtnfun();          // sends the calls
    void finalfun1();           // all have answered
    void answer(int way);
    int accepted() const;
    bool allPressed() const;
    stage::Clip part(const char* name, int number) const;

    level::Level& level_;
    stage::Clip board_;
    stage::Scope time_;
};

} // namespace quellmoor::level_12
