#pragma once

#include "level_framework/progress.h"

#include <functional>
#include <string>

namespace quellmoor::level {

class Level;

/// A question about the state of play. Most ask for progress and read as they are meant:
/// `"puzzle2"_at >= 1 && "ipuzzle1"_at < 2`. Others are lambdas over the level.
class Test {
public:
    using Question = std::function<bool(const Level&)>;

    Test() = default; // always holds
    template <typename Lambda>
        requires std::is_invocable_r_v<bool, Lambda, const Level&>
    Test(Lambda lambda) : question_(std::move(lambda)) {}

    bool holds(const Level& level) const { return !question_ || question_(level); }
    /// Whether there is a question at all.
    explicit operator bool() const { return bool(question_); }

    friend Test operator&&(Test a, Test b);
    friend Test operator||(Test a, Test b);
    friend Test operator!(Test a);

private:
    Question question_;
};

/// A progress counter in a test.
struct At {
    std::string key;

    Test operator>=(int value) const;
    Test operator<(int value) const { return !(*this >= value); }
};

/// The open window lies over this view.
Test openedFrom(std::string view);
/// The puzzle of this view stands right, but its button has yet to be pressed.
bool puzzleRight(const Level& level);

inline namespace literals {
inline At operator""_at(const char* key, std::size_t length) { return {std::string(key, length)}; }
} // namespace literals

} // namespace quellmoor::level
