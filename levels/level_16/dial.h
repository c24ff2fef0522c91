#pragma once

#include "level_framework/riddle.h"

namespace quellmoor::level_16 {

/// A dial that a tap turns on by one mark, and a button that enters the mark on which it stands.
class Dial : public level::Riddle {
protected:
    Dial(level::Level& level, int marks, const std::string& button, level::Solved solved,
         level::NeededClue clue);

    /// Marks count from 1, clockwise from the top.
    virtual void entered(int mark) = 0;

private:
    void turn();

    int marks_;
    std::string button_;
    int turns_ = 0;
};

} // namespace quellmoor::level_16
