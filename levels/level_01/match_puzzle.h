#pragma once

#include "level_framework/design.h"
#include "stage/scope.h"

namespace quellmoor::level_01 {

/// Otto's screen: three lights above, three creatures below. A light is picked first, then the
/// creature that belongs to it; three right pairs, in any order, open what lies behind.
class MatchPuzzle : public level::Puzzle {
public:
    explicit MatchPuzzle(level::Level& level);

private:
    static constexpr int none = 0;

    stage::Clip light(int pair) const;    // r1, r2, r3
    stage::Clip creature(int pair) const; // s1, s2, s3
    void arm(const stage::Clip& sign, std::function<void()> picked);
    void disarm(const stage::Clip& sign);
    void armCreatures();

    void pickLight(int pair);
    void pickCreature(int pair);
    void match(int pair);
    void drop();
    void check();

    level::Level& level_;
    stage::Scope time_;
    int picked_ = none; // the light waiting for its creature
};

std::unique_ptr<level::Puzzle> matchPuzzle(level::Level& level);

/// The answer, as Ada drew it on her scroll.
void drawPairs(level::Level& level);

} // namespace quellmoor::level_01
