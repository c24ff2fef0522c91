/*
 * Writes the answers from codes.h into the clue pictures, one clip or text field for each sign.
 */
#include "levels/level_09/clues.h"

#include "levels/level_09/codes.h"

namespace quellmoor::level_09 {

namespace {

/// One character to each of the fields c1, c2, ...
void write(level::Level& level, const std::string& signs) {
    for (std::size_t i = 0; i < signs.size(); ++i)
        level.views().part("c", int(i) + 1).setText(signs.substr(i, 1));
}

} // namespace

void layEggs(level::Level& level) {
    for (std::size_t i = 0; i < eggs.size(); ++i)
        level.views().part("nests.e", int(i) + 1).gotoAndStop(eggs[i]);
}

void engraveRing(level::Level& level) {
    // Fields c1 to c6 get H, K, 4, 7, 2, 9, the order in which the dial lock asks for them.
    write(level, std::string(ringLetters) + std::string(ringNumbers));
}

void writeName(level::Level& level) { write(level, std::string(falconsName)); }

} // namespace quellmoor::level_09
