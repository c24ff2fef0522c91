/*
 * Shared behaviour of puzzles that want an answer: arming buttons, holding moves back until a clue
 * is seen, shaking wrong answers and ending on the right one. A puzzle calls refuse() or solve();
 * solve() silences its buttons and hands over to finish(), which saves first and then leads on.
 */
#include "level_framework/riddle.h"

#include "level_framework/level.h"

namespace quellmoor::level {

using stage::Clip;
using stage::Point;

namespace {
constexpr double shakes[] = {12, -12, 11, -11, 8, -8, 4, -4, 0}; // to the side
constexpr double shakeTime = 45;                                // each
} // namespace

void finish(Level& level, const Solved& solved) {
    level.hints().GlowVisFalseFun();
    const bool saved = !solved.key.empty();
    if (saved) level.progress().raise(solved.key, solved.value);
    // Holds its own copy of the design, because it may run after the caller's is gone.
    const auto goOn = [&level, solved] {
        level.enablefalse();
        if (!solved.sound.empty()) level.playsound(solved.sound);
        // An action of the level's own comes before both the large puzzle's ending and the state
        // clip.
        if (solved.then) return solved.then(level);
        if (level.viewLabel() == "zoom41") return level.puzzleView().solved();
        level.views().moveOn(solved.show);
    };
    if (!solved.delay) return goOn();
    if (!saved) level.enablefalse(); // a player who left now would have solved it in vain
    level.views().later(solved.delay, goOn);
}

Riddle::Riddle(Level& level, Solved solved, NeededClue clue)
    : level_(level), time_(level.stage()), solved_(std::move(solved)), clue_(std::move(clue)) {}

Clip Riddle::part(const std::string& name) const { return level_.views().part(name); }
Clip Riddle::part(const std::string& name, int number) const {
    return level_.views().part(name, number);
}

std::vector<Clip> Riddle::row(const std::string& name, int count) const {
    std::vector<Clip> clips;
    for (int i = 1; i <= count; ++i) clips.push_back(part(name, i));
    return clips;
}

void Riddle::arm(const Clip& clip, std::function<void()> tapped) {
    clip.setButton(true);
    clip.onClick([this, tapped = std::move(tapped)](const auto&) {
        level_.hints().GlowVisFalseFun();
        tapped();
    });
    buttons_.push_back(clip);
}

bool Riddle::mayMove() {
    if (clueSeen()) return true;
    say(clue_.message);
    // A clue that does not wait lets the move happen although its message was told.
    return !clue_.waits;
}

void Riddle::say(int message) {
    if (message) level_.messages().Mcfun(message);
}

void Riddle::refuse(const std::vector<Clip>& shown, int message, std::function<void()> clear) {
    say(clueSeen() || !clue_.message ? message : clue_.message);
    level_.enablefalse();
    std::vector<Point> homes;
    // Each shake is measured from these places, so the offsets don't add up and the last one, 0,
    // brings the clips home.
    for (const Clip& clip : shown) homes.push_back(clip.position());
    double at = 0;
    for (const double aside : shakes)
        time_.after(at += shakeTime, [shown, homes, aside] {
            for (std::size_t i = 0; i < shown.size(); ++i)
                shown[i].setPosition({homes[i].x + aside, homes[i].y});
        });
    // Nine shakes of 45 ms end at 405; clearing follows at 450, and only then may the player go
    // on.
    time_.after(at + shakeTime, [this, clear = std::move(clear)] {
        if (clear) clear();
        level_.enabletrue();
    });
}

void Riddle::solve() {
    time_.end();
    // Taps during the solution's delay must not move or solve anything again.
    for (const Clip& button : buttons_) {
        button.off(stage::Pointer::Click);
        button.setButton(false);
    }
    finish(level_, solved_);
}

} // namespace quellmoor::level
