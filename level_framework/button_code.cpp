/*
 * Collects button presses in pressed_ and compares them with the design's answer. Without an open
 * button the riddle is judged as soon as enough have been pressed; with one, right is asked when
 * that button is clicked. A wrong press refuses the whole row and passes clear along to put the
 * lights out.
 */
#include "level_framework/button_code.h"

#include "level_framework/level.h"

#include <algorithm>

namespace quellmoor::level {

namespace {
bool contains(const std::vector<int>& numbers, int number) {
    return std::ranges::find(numbers, number) != numbers.end();
}
} // namespace

ButtonCode::ButtonCode(Level& level, ButtonCodeDesign design)
    : Riddle(level, design.solved, design.clue), design_(std::move(design)) {
    for (int i = 1; i <= design_.buttons; ++i)
        arm(part(design_.prefix, i), [this, i] { press(i); });
    if (!design_.openButton.empty())
        arm(part(design_.openButton), [this] {
            level_.playsound(design_.click);
            if (right()) return solve();
            refuse(row(design_.prefix, design_.buttons), design_.wrongMessage); // all stay lit
        });
    clear();
}

void ButtonCode::press(int button) {
    level_.playsound(design_.click);
    if (!mayMove()) return;
    const bool again = contains(pressed_, button);
    if (again && design_.litStays) return;
    pressed_.push_back(button);
    part(design_.prefix, button).gotoAndStop(2);
    part(design_.prefix, button).setGlow(design_.glow);
    // A repeated press never counts as part of the set, even if its button belongs to the answer.
    const bool ofTheSet = !again && contains(design_.answer, button);
    // In any order, a wrong button is refused at once only if there is an open button; otherwise
    // the judgement waits for the full number. In a fixed order, each press must continue the
    // answer.
    const bool refused = design_.anyOrder ? !design_.openButton.empty() && !ofTheSet : !begins();
    if (refused) return wrong();
    showProgress(int(pressed_.size()));
    if (design_.openButton.empty() && pressed_.size() == design_.answer.size())
        right() ? solve() : wrong();
}

/// Whether the answer begins with what has been pressed.
bool ButtonCode::begins() const {
    return pressed_.size() <= design_.answer.size() &&
           std::equal(pressed_.begin(), pressed_.end(), design_.answer.begin());
}

bool ButtonCode::right() const {
    // Ignores the order, which begins has already checked press by press where it matters.
    return std::ranges::is_permutation(pressed_, design_.answer) && clueSeen();
}

void ButtonCode::wrong() {
    showProgress(0);
    refuse(row(design_.prefix, design_.buttons), design_.wrongMessage, [this] { clear(); });
}

void ButtonCode::clear() {
    pressed_.clear();
    for (const stage::Clip& button : row(design_.prefix, design_.buttons)) {
        button.gotoAndStop(1);
        button.clearGlow();
    }
    showProgress(0);
}

void ButtonCode::showProgress(int presses) {
    if (design_.progress.empty()) return;
    // With a step of 5, no press gives frame 1, one gives 5 and two give 10; with a step of 1 they
    // give 1, 2 and 3.
    part(design_.progress).gotoAndStop(std::max(presses + 1, presses * design_.progressStep));
}

} // namespace quellmoor::level
