#pragma once

#include "level_framework/riddle.h"

namespace quellmoor::level {

/// What a row of buttons needs to know of its level.
///
///     buttonCode({.answer = {3, 8, 1, 6}, .buttons = 9, .solved = {"puzzle5", 2}})
struct ButtonCodeDesign {
    std::vector<int> answer; // the buttons to press, in this order
    int buttons;             // how many there are: a1, a2, ...; frame 2 is lit
    Solved solved;
    NeededClue clue = {};
    int wrongMessage = 0;

    bool anyOrder = false;       // judged when as many have been pressed as the answer has
    bool litStays = false;       // pressing a lit button again changes nothing; else it is wrong
    std::string openButton = ""; // judges the lit buttons, which stay; a wrong one is refused at once
    std::string prefix = "a";
    std::string progress = "";   // a clip that counts the presses: frame 1 for none, 2, 3, ...
    int progressStep = 1;        // or more frames for each: with 5, frames 1, 5, 10, 15
    std::string click = "numcick";
    stage::Glow glow = {.blur = 10, .inner = true}; // a pressed button
};

/// Buttons to press in the right order, or just the right ones. A wrong press puts all out.
class ButtonCode : public Riddle {
public:
    ButtonCode(Level& level, ButtonCodeDesign design);
    bool right() const override;

private:
    void press(int button);
    void wrong();
    void clear();
    void showProgress(int presses);
    bool begins() const;

    ButtonCodeDesign design_;
    std::vector<int> pressed_;
};

/// For a design's `Run`.
inline Run buttonCode(ButtonCodeDesign design) {
    return {[design](Level& level) { return std::make_unique<ButtonCode>(level, design); }};
}

} // namespace quellmoor::level
