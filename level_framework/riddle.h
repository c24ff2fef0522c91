#pragma once

#include "level_framework/design.h"
#include "stage/scope.h"

#include <functional>
#include <string>
#include <vector>

namespace quellmoor::level {

/// What happens once a puzzle is right: `.solved = {"puzzle5", 2, "boxopen"}`.
struct Solved {
    std::string key;        // progress counter, raised to `value` at once
    int value = 0;
    std::string sound = "";
    std::string show = "";  // label of the state clip; it plays on when empty
    int delay = 0;          // milliseconds in which the player looks at the solution first
    Action then = {};       // instead of the clip playing on; may call `Views::moveOn` itself
};
/// Does it. In the view of the large puzzle, `Solved{}` ends that instead.
void finish(Level& level, const Solved& solved);

/// What the player must have seen first: `.clue = {"ipuzzle1"_at >= 1, UnknownCode}`.
struct NeededClue {
    Test seen;          // until then not even the right answer counts
    int message = 0;    // told at every try until then; 0 where the view tells it itself
    bool waits = false; // until then nothing moves or is typed, either
};

/// The base of all puzzles that want an answer; those of a level's own may build on it, too. Its
/// buttons answer from the start until the puzzle is solved, and a wrong answer is always seen.
class Riddle : public Puzzle {
protected:
    Riddle(Level& level, Solved solved, NeededClue clue = {});

    /// Makes a clip a button of this puzzle.
    void arm(const stage::Clip& clip, std::function<void()> tapped);
    /// A move begins: tells what is missing, and whether the player may make it.
    bool mayMove();
    bool clueSeen() const { return clue_.seen.holds(level_); }
    /// Shows a message of the level; 0 says nothing.
    void say(int message);
    /// The answer is wrong: these clips shake and `clear` runs; the player waits for it. While the
    /// clue is missing, its message is told instead.
    void refuse(const std::vector<stage::Clip>& shown, int message = 0,
                std::function<void()> clear = {});
    /// The answer is right.
    void solve();

    stage::Clip part(const std::string& name) const;
    stage::Clip part(const std::string& name, int number) const;
    /// A row of parts: a1, a2, ...
    std::vector<stage::Clip> row(const std::string& name, int count) const;

    Level& level_;
    stage::Scope time_; // ends with the view

private:
    Solved solved_;
    NeededClue clue_;
    std::vector<stage::Clip> buttons_;
};

} // namespace quellmoor::level
