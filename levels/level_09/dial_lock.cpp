/*
 * Runs the safe's two dials. Choosing a dial arms the two shared buttons, a button turns the
 * chosen dial by one sign, and after a pause the result is checked against the next sign of the
 * answer. The letters come first, then the numbers, and reached_ counts how many have been met.
 * The last one raises puzzle5 to 2 and moves the view on.
 */
#include "levels/level_09/dial_lock.h"

#include "levels/level_09/codes.h"
#include "levels/level_09/highlight.h"

namespace quellmoor::level_09 {

using stage::Clip;

namespace {

constexpr double turnTime = 300, openTime = 200;
constexpr int answers = int(ringLetters.size() + ringNumbers.size());

/// The frame on which a dial shows a sign: A to Z, 1 to 9 and then 0.
constexpr int frameOf(char sign) {
    // K gives frame 11, 7 gives frame 7 and 0 gives frame 10.
    if (sign >= 'A') return sign - 'A' + 1;
    return sign == '0' ? 10 : sign - '0';
}

} // namespace

DialLock::DialLock(level::Level& level)
    : level_(level), letters_(level.views().part("s2")), numbers_(level.views().part("s1")),
      forward_(level.views().part("r1")), back_(level.views().part("r2")), time_(level.stage()) {
    for (const Clip& dial : {letters_, numbers_})
        dial.onPress([this, dial](const auto&) { choose(dial); });
}

void DialLock::choose(const Clip& dial) {
    if (!bookRead.holds(level_)) return;
    level_.hints().GlowVisFalseFun();
    level_.playsound("numcick");
    chosen_.clearGlow();
    chosen_ = dial;
    chosen_.setGlow(highlight);
    for (const Clip& button : {forward_, back_}) button.setOpacity(1); // they looked idle
    // The buttons get their handlers here and not in the constructor, so turn() can rely on a
    // chosen dial.
    forward_.onPress([this](const auto&) { turn(forward_, 1); });
    back_.onPress([this](const auto&) { turn(back_, -1); });
}

void DialLock::turn(const Clip& button, int direction) {
    level_.enablefalse();
    level_.playsound("numcick");
    button.setGlow(highlight);
    // The last frame looks like the first, so that the ring can turn all the way round.
    const int signs = chosen_.frames() - 1;
    // On a dial of 11 frames signs is 10, and turning back from frame 1 gives (0 - 1 + 10) % 10 +
    // 1 = 10. The doubled last frame is not landed on.
    chosen_.gotoAndStop((chosen_.frame() - 1 + direction + signs) % signs + 1);
    time_.after(turnTime, [this, button] {
        button.clearGlow();
        level_.enabletrue();
        check();
    });
}

// Needs reached_ below answers, or the index would run past ringNumbers. With two letters, a
// reached_ of 2 looks at the first number.
bool DialLock::next() const {
    const int letters = int(ringLetters.size());
    return reached_ < letters ? letters_.frame() == frameOf(ringLetters[reached_])
                              : numbers_.frame() == frameOf(ringNumbers[reached_ - letters]);
}

// One turn can count for more than one sign: if the number dial already stands on 4 when K is met,
// both are taken. The bound is tested before next() for the sake of its index.
void DialLock::check() {
    while (reached_ < answers && next()) ++reached_;
    // Frame 1 stands for nothing reached, frame 7 for all six signs.
    level_.views().part("n1").gotoAndStop(reached_ + 1);
    if (reached_ == answers) open();
}

void DialLock::open() {
    level_.enablefalse();
    level_.progress().raise("puzzle5", 2);
    for (const Clip& part : {letters_, numbers_, forward_, back_}) {
        part.clearGlow();
        part.off(stage::Pointer::Press);
    }
    time_.after(openTime, [this] {
        level_.playsound("box");
        level_.views().moveOn();
    });
}

} // namespace quellmoor::level_09
