#pragma once

#include "level_framework/riddle.h"

namespace quellmoor::level_01 {

/// Otto's screen: three lights above, three creatures below. A light is picked first, then the
/// creature that belongs to it; three right pairs, in any order, open what lies behind.
class MatchPuzzle : public level::Riddle {
public:
    explicit MatchPuzzle(level::Level& level);

private:
    static constexpr int none = 0;

    stage::Clip light(int pair) const { return part("r", pair); }
    stage::Clip creature(int pair) const { return part("s", pair); }
    void armSign(const stage::Clip& sign, std::function<void()> picked);
    void disarm(const stage::Clip& sign);
    void armCreatures();

    void pickLight(int pair);
    void pickCreature(int pair);
    void match(int pair);
    void noPair(const stage::Clip& second);
    void drop();
    void check();

    int picked_ = none; // the light waiting for its creature
};

std::unique_ptr<level::Puzzle> matchPuzzle(level::Level& level);

} // namespace quellmoor::level_01
