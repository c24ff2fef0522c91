#pragma once

#include "level_framework/riddle.h"

namespace quellmoor::level {

/// What a keypad needs to know of its level.
///
///     keypad({.code = "4718", .solved = {"puzzle4", 4}})               // btn0 ... btn9, t1 ... t4
///     keypad({.code = "MERLIN", .solved = {"ipuzzle4", 2}, .signs = "1234567890XWDJAEROBI",
///             .keys = "q", .firstKey = 1, .display = "Txt", .oneText = true})
///     keypad({.pictures = {3, 10, 38}, .keyCount = 38, .solved = {"puzzle6", 5},
///             .keys = "n", .firstKey = 1, .display = "a"})             // key 3 shows as frame 4
struct KeypadDesign {
    std::string code = "";          // its signs are the answer ...
    std::vector<int> pictures = {}; // ... or the numbers of these keys, shown as pictures
    int keyCount = 0;               // for pictures
    Solved solved;
    NeededClue clue = {};
    int wrongMessage = 0;

    std::string signs = "0123456789"; // what the keys type, from the first on
    std::string keys = "btn";
    int firstKey = 0;                 // btn0
    std::string display = "t";        // t1, t2, ...: texts, or clips with frame 1 for empty
    bool oneText = false;             // `display` is a single text for the whole entry
    bool keepsUnfinished = false;     // Enter leaves an entry that is too short as it is
    std::string count = "";           // a clip that shows the number of signs as frame 1, 2, ...
    std::vector<std::string> clear = {"btnc"};
    std::string enter = "btne";
    std::string click = "numcick";
};

/// Signs typed on keys and compared on Enter. Nothing of an entry outlives the view.
class Keypad : public Riddle {
public:
    Keypad(Level& level, KeypadDesign design);

private:
    void press(const stage::Clip& key, int number);
    void enter();
    void clear();
    void show();
    std::vector<stage::Clip> slots() const;

    KeypadDesign design_;
    std::vector<int> answer_; // keys by their place on the pad, from 1
    std::vector<int> entry_;
};

/// For a design's `Run`.
inline Run keypad(KeypadDesign design) {
    return {[design](Level& level) { return std::make_unique<Keypad>(level, design); }};
}

/// The keyboard of a laptop, which has no key for C, P, Q, U and Z.
inline Run laptop(std::string_view password, Solved solved, NeededClue clue = {},
                  std::string click = "numcick") {
    return keypad({.code = std::string(password),
                   .solved = std::move(solved),
                   .clue = std::move(clue),
                   .signs = "1234567890XWDJAEROBINYMFSHKTGLV",
                   .keys = "q",
                   .firstKey = 1,
                   .display = "Txt",
                   .oneText = true,
                   .keepsUnfinished = true,
                   .count = "count",
                   .clear = {"Cancel_btn"},
                   .enter = "Enter_btn",
                   .click = std::move(click)});
}

} // namespace quellmoor::level
