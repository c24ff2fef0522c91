#pragma once

#include "stage/clip.h"

#include <functional>
#include <map>
#include <string_view>

namespace quellmoor::shell {

/// Where the shell is: the steps of the start-up in their order, then the screens.
enum class State {
    launch = 1,
    declaration,
    purchase,
    ganalytics,
    admob,
    promote,
    coremob,
    preloader,
    Title,
    gameselection, // the level map
    gamePage,      // a level is loading or loaded
    settingpanel = 14,
    LangBg, // the language chooser
};

std::string_view labelOf(State state);

/// Goes from state to state. Arriving shows the frame of that number and runs the state's set-up,
/// once for every visit.
class StateMachine {
public:
    explicit StateMachine(stage::Clip display) : display_(display) {}

    struct Visit {
        std::function<void()> enter;
        std::function<void()> leave = {};
    };

    void define(State state, Visit visit) { visits_[state] = std::move(visit); }

    /// Does nothing when the state is already shown.
    void show(State state);
    /// Sets the current state up afresh, when what it shows has changed.
    void showAgain();

    State current() const { return current_; }
    bool at(State state) const { return current_ == state; }
    bool past(State state) const { return current_ > state; }

private:
    void leave(State state);
    void enter(State state);

    stage::Clip display_;
    State current_ = State{};
    std::map<State, Visit> visits_;
};

} // namespace quellmoor::shell
