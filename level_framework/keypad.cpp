#include "level_framework/keypad.h"

#include "level_framework/level.h"

namespace quellmoor::level {

using stage::Clip;

Keypad::Keypad(Level& level, KeypadDesign design)
    : level_(level), design_(std::move(design)), flash_(level.stage()) {
    arm();
    show();
}

void Keypad::arm() {
    const Views& views = level_.views();
    for (char digit = '0'; digit <= '9'; ++digit) {
        const Clip key = views.part(design_.keys + digit);
        key.setButton(true);
        key.onPress([this, key, digit](const auto&) { press(key, digit); });
    }
    const Clip clear = views.part(design_.clear), enter = views.part(design_.enter);
    clear.setButton(true);
    enter.setButton(true);
    clear.onPress([this](const auto&) {
        level_.playsound("numcick");
        silent_ = false;
        entry_.clear();
        show();
    });
    enter.onPress([this](const auto&) { this->enter(); });
}

void Keypad::show() {
    for (std::size_t i = 0; i < design_.code.size(); ++i)
        level_.views()
            .part(design_.display, int(i) + 1)
            .setText(i < entry_.size() ? std::string(1, entry_[i]) : "");
}

void Keypad::press(const Clip& key, char digit) {
    if (silent_) return;
    level_.playsound("numcick");
    level_.hints().GlowVisFalseFun();
    if (!design_.clueSeen.holds(level_)) level_.messages().Mcfun(design_.clueMessage);
    key.setGlow({.colour = "#0000ff", .blur = 4});
    flash_.after(200, [key] { key.clearGlow(); });
    if (entry_.size() == design_.code.size()) {
        silent_ = true;
        return;
    }
    entry_ += digit;
    show();
}

void Keypad::enter() {
    level_.playsound("numcick");
    silent_ = false;
    const bool right = entry_ == design_.code, known = design_.clueSeen.holds(level_);
    if (right && known) return design_.opened(level_);
    level_.messages().Mcfun(right ? design_.clueMessage : design_.wrongMessage);
    entry_.clear();
    show();
}

} // namespace quellmoor::level
