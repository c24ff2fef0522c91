#pragma once

#include "level_framework/design.h"
#include "level_framework/hint_glows.h"
#include "shell/level_host.h"

#include <optional>
#include <string>
#include <vector>

namespace quellmoor::level {

class Level;

/// Answers the hint button: the first rule of the design that fits the moment says what to show.
/// Most hints are bought from the shell, once for all times.
class Hints {
public:
    explicit Hints(Level& level);

    void build();
    /// A press on a hint button.
    void BghintFun();
    /// Takes every glow away; nearly everything the player does calls it.
    void GlowVisFalseFun() { glows_.clear(); }
    /// The bag moves: an item that the player was sent to scroll to is still sought.
    void scrollStarted() { glows_.hide(); }
    void bagScrolled() { glows_.bagScrolled(); }
    /// The player went to this spot, hinted at or not.
    void spotFound(int spot) { HID_ = spot; }
    /// Item hints that waited for an inspect window to close are due.
    void windowClosed();
    /// Shows a text in the hint panel, free of charge. It stays, wherever the player goes to follow it,
    /// until he closes it or has done what it speaks of.
    void tell(const std::string& text);
    /// Something new has been reached: lights cost coins again.
    void stepTaken();

private:
    /// What would help now; nothing where nothing is being played.
    std::optional<Hint> choose() const;
    Hint chooseSpot() const;
    void give(const Hint& hint);
    /// Buys a hint and shows it, unless it has lost its reason by then.
    void request(const Hint& hint, int id, int kind, std::function<void()> show,
                 shell::StillWanted wanted);
    void goTo(int spot);
    bool canShow(const Hint& hint) const;
    const LaterHint& laterHint(const Later& later) const;
    void giveLater();
    bool textServed() const;

    Level& level_;
    int HID_ = 0; // the last spot hinted at or gone to, written down with every hint
    std::vector<Hint> granted_; // since the last step; free wherever they are asked for again
    HintGlows glows_;
    stage::OwnedClip text_;
    struct Told {
        std::string text;        // as a key
        std::string view, state; // where it was asked for
    } told_;
};

} // namespace quellmoor::level
