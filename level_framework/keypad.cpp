/*
 * Collects key presses into an entry and compares it with the answer on Enter. Both hold key
 * numbers from 1, so typed codes and picture codes take the same path. press, clear and a refused
 * enter change entry_, and show then redraws the whole display from it.
 */
#include "level_framework/keypad.h"

#include "level_framework/level.h"

namespace quellmoor::level {

using stage::Clip;

namespace {
constexpr double glowTime = 200;
const stage::Glow pressedGlow{.colour = "#0000ff", .blur = 4};
} // namespace

// The base reads design before it is moved from. answer_ is built from design_, so design_ must
// stay declared ahead of it.
Keypad::Keypad(Level& level, KeypadDesign design)
    : Riddle(level, design.solved, design.clue), design_(std::move(design)),
      answer_(design_.pictures) {
    // With the default signs, code 4718 becomes 5, 8, 2, 9. Each sign of the code must occur in
    // signs; a missing one turns into 0, which no key enters.
    for (const char sign : design_.code) answer_.push_back(int(design_.signs.find(sign)) + 1);
    const int keys = design_.pictures.empty() ? int(design_.signs.size()) : design_.keyCount;
    for (int i = 1; i <= keys; ++i) {
        const Clip key = part(design_.keys, design_.firstKey + i - 1);
        arm(key, [this, key, i] { press(key, i); });
    }
    for (const std::string& button : design_.clear)
        arm(part(button), [this] {
            level_.playsound(design_.click);
            clear();
        });
    arm(part(design_.enter), [this] { enter(); });
    show();
}

void Keypad::press(const Clip& key, int number) {
    level_.playsound(design_.click);
    if (!mayMove()) return;
    key.setGlow(pressedGlow);
    key.after(glowTime, [key] { key.clearGlow(); }); // even if Enter solves the lock meanwhile
    // A full entry takes no more signs, though the key still lights up.
    if (entry_.size() == answer_.size()) return;
    entry_.push_back(number);
    show();
}

void Keypad::enter() {
    level_.playsound(design_.click);
    // The right entry is refused like a wrong one while the needed clue has not been seen.
    if (entry_ == answer_ && clueSeen()) return solve();
    // A full entry is cleared after a refusal; with keepsUnfinished, 3 signs of 4 stay and can be
    // completed.
    const bool kept = design_.keepsUnfinished && entry_.size() < answer_.size();
    refuse(slots(), design_.wrongMessage, [this, kept] {
        if (!kept) clear();
    });
}

void Keypad::clear() {
    entry_.clear();
    show();
}

std::vector<Clip> Keypad::slots() const {
    if (design_.oneText) return {part(design_.display)};
    return row(design_.display, int(answer_.size()));
}

void Keypad::show() {
    std::string typed;
    if (design_.pictures.empty())
        for (const int key : entry_) typed += design_.signs[key - 1];
    const std::vector<Clip> shown = slots();
    if (design_.oneText)
        shown[0].setText(typed);
    else
        for (std::size_t i = 0; i < shown.size(); ++i)
            if (design_.pictures.empty())
                shown[i].setText(i < typed.size() ? typed.substr(i, 1) : "");
            else
                shown[i].gotoAndStop(i < entry_.size() ? entry_[i] + 1 : 1);
    // Frame 1 stands for an empty entry, so two signs show frame 3.
    if (!design_.count.empty()) part(design_.count).gotoAndStop(int(entry_.size()) + 1);
}

} // namespace quellmoor::level
