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
    void nninit();
    void clickfunz(int house);
    void playbtnfun();
    void finalfun1();
    void answer(int way);
    int accepted() const;
    bool allPressed() const;
    stage::Clip part(const char* name, int number) const;

    level::Level& level_;
    stage::Clip board_;
    stage::Scope time_;
};

} // namespace quellmoor::level_12
