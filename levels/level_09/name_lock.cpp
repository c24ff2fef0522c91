/*
 * Runs a keyboard that builds up a name sign by sign and checks it on Enter. Input stops at the
 * length of the wanted name, Enter ignores a shorter one, and a wrong one is wiped. The right one
 * raises the progress and moves the view on.
 */
#include "levels/level_09/name_lock.h"

#include "levels/level_09/codes.h"
#include "levels/level_09/design_parts.h"

namespace quellmoor::level_09 {

using stage::Clip;

namespace {
/// What the keys q1, q2, ... type.
constexpr std::string_view signs = "1234567890"
                                   "XWDJAEROBI"
                                   "NYMFSHKTGLV";
} // namespace

NameLock::NameLock(level::Level& level) : level_(level) {
    const auto key = [this](const std::string& name, auto action) {
        keys_.push_back(level_.views().part(name));
        keys_.back().onClick([this, action](const auto&) {
            level_.playsound("clicknew1");
            action();
        });
    };
    // Keys count from 1, signs from 0: i = 10 makes q11, which types X.
    for (std::size_t i = 0; i < signs.size(); ++i)
        key("q" + std::to_string(i + 1), [this, sign = signs[i]] { type(sign); });
    key("Cancel_btn", [this] { clear(); });
    key("Enter_btn", [this] { enter(); });
    show();
}

void NameLock::type(char sign) {
    if (entry_.size() == falconsName.size()) return;
    entry_ += sign;
    show();
}

void NameLock::clear() {
    entry_.clear();
    show();
}

void NameLock::enter() {
    if (entry_.size() < falconsName.size()) return;
    if (entry_ == falconsName)
        open();
    else
        clear();
}

void NameLock::open() {
    level_.enablefalse();
    level_.progress().raise("ipuzzle4", 2);
    level_.bag().visiblefalse(Diary);
    // Cancel_btn and Enter_btn are in keys_ too, so they fall silent with the rest.
    for (const Clip& key : keys_) key.off(stage::Pointer::Click);
    level_.views().moveOn();
}

void NameLock::show() {
    level_.views().part("Txt").setText(entry_);
    // Frames count from 1: an empty entry shows frame 1.
    level_.views().part("count").gotoAndStop(int(entry_.size()) + 1);
}

} // namespace quellmoor::level_09
