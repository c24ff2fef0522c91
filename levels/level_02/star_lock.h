#pragma once

#include "level_framework/design.h"
#include "stage/scope.h"

#include <array>

namespace quellmoor::level_02 {

/// Twelve tiles on copper rails. Two tiles on one rail can exchange their faces; the lock opens
/// when every tile shows what the chart gives it. The board starts afresh with each visit.
class StarLock : public level::Puzzle {
public:
    explicit StarLock(level::Level& level);

private:
    void puzz6();
    void puzz65m_fun(int tile);
    void exchange(int first, int second);
    void settle(int first, int second, double milliseconds);
    void becomeIdle();
    void puzz65checkFun();
    void unlight();
    stage::Clip tile(int number) const;

    level::Level& level_;
    stage::Scope time_;
    std::array<int, 13> faces_{}; // by tile number
    std::array<stage::Point, 13> homes_{};
    int picked_ = 0;
    bool busy_ = false;
};

} // namespace quellmoor::level_02
