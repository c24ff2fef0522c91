#pragma once

#include "level_framework/design.h"
#include "stage/scope.h"

#include <string>
#include <vector>

namespace quellmoor::level {

/// What a keypad needs to know of its level.
struct KeypadDesign {
    std::string code;      // its digits are its answer
    Test clueSeen;         // before that, even the right code opens nothing
    std::string display = "t"; // fields t1, t2, ...
    std::string keys = "btn";  // keys btn0 ... btn9
    std::string clear = "btnc";
    std::string enter = "btne";
    int clueMessage = 2;
    int wrongMessage = 4;
    std::function<void(Level&)> opened;
};

/// A row of digits typed on keys and compared on Enter. Nothing of an entry outlives the view.
class Keypad : public Puzzle {
public:
    Keypad(Level& level, KeypadDesign design);

private:
    void arm();
    void press(const stage::Clip& key, char digit);
    void enter();
    void show();

    Level& level_;
    KeypadDesign design_;
    std::string entry_;
    bool silent_ = false; // full: the digit keys rest until Clear or Enter
    stage::Scope flash_;
};

/// For a design's `Run`.
inline Run keypad(KeypadDesign design) {
    return {[design](Level& level) { return std::make_unique<Keypad>(level, design); }};
}

} // namespace quellmoor::level
