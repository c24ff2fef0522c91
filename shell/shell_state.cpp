/*
 * Carries out the shell's state changes: the old state's leave hook, then the new frame, then the
 * new state's enter hook. Hooks may call show() themselves, so the current state is changed before
 * they run.
 */
#include "shell/shell_state.h"

#include "platform/debug_log.h"

#include <string>
#include <utility>

namespace quellmoor::shell {

std::string_view labelOf(State state) {
    switch (state) {
    case State::launch: return "";
    case State::declaration: return "declaration";
    case State::purchase: return "purchase";
    case State::ganalytics: return "ganalytics";
    case State::admob: return "admob";
    case State::promote: return "promote";
    case State::coremob: return "coremob";
    case State::preloader: return "preloader";
    case State::Title: return "Title";
    case State::gameselection: return "gameselection";
    case State::gamePage: return "game page";
    case State::settingpanel: return "settingpanel";
    case State::LangBg: return "LangBg";
    }
    return "";
}

void StateMachine::show(State state) {
    if (state == current_) return;
    const State old = std::exchange(current_, state);
    platform::debugLine("shell: " + std::string(labelOf(state)));
    leave(old);
    if (current_ != state) return; // leaving has itself led somewhere else
    // The enum value is the frame number: gamePage is frame 11, settingpanel 14.
    display_.gotoAndStop(int(state));
    enter(state);
}

void StateMachine::showAgain() {
    leave(current_);
    enter(current_);
}

void StateMachine::leave(State state) {
    if (const auto visit = visits_.find(state); visit != visits_.end() && visit->second.leave)
        visit->second.leave();
}

void StateMachine::enter(State state) {
    // Unlike leave, enter is called unchecked: a state that is defined needs one, since calling an
    // empty std::function throws.
    if (const auto visit = visits_.find(state); visit != visits_.end()) visit->second.enter();
}

} // namespace quellmoor::shell
