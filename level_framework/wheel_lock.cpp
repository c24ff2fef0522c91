/*
 * Runs a row of wheels that is solved when each shows its frame of the answer and the needed clue
 * has been seen. The constructor sets the starting frames and arms the buttons or wheels that the
 * design's way of turning calls for. Taps end up in choose, which picks the wheel for shared
 * buttons, or in turn, which moves one. A lock without an open button checks itself after each
 * turn; otherwise open does it on request.
 */
#include "level_framework/wheel_lock.h"

#include "level_framework/level.h"

#include <algorithm>

namespace quellmoor::level {

using stage::Clip;

namespace {
constexpr double pressTime = 100;
constexpr double askTime = 350;
} // namespace

WheelLock::WheelLock(Level& level, WheelLockDesign design)
    : Riddle(level, design.solved, design.clue), design_(std::move(design)) {
    for (std::size_t i = 0; i < design_.start.size(); ++i)
        part(design_.wheels, int(i) + 1).gotoAndStop(design_.start[i]);
    for (int i = 1; i <= count(); ++i) armWheel(i);
    if (design_.turning == Turning::Chosen)
        for (const int direction : {1, -1}) {
            const Clip button = part(design_.buttons, direction == 1 ? 1 : 2);
            // chosen_ is read when the button is pressed, so it turns the wheel chosen by then.
            arm(button, [this, button, direction] { turn(chosen_, direction, button); });
        }
    if (!design_.openButton.empty()) arm(part(design_.openButton), [this] { open(); });
}

void WheelLock::armWheel(int number) {
    const Clip wheel = part(design_.wheels, number);
    if (design_.turning == Turning::Chosen) return arm(wheel, [this, number] { choose(number); });
    if (design_.turning == Turning::Taps)
        return arm(wheel, [this, number, wheel] { turn(number, 1, wheel); });
    const auto armButton = [&](int first, int direction) {
        if (!first) return;
        // With backFrom at 5, wheel 2 is turned back by n6. A first of 0 has already left without
        // a button.
        const Clip button = part(design_.buttons, first + number - 1);
        arm(button, [this, number, direction, button] { turn(number, direction, button); });
    };
    armButton(design_.onFrom, 1);
    armButton(design_.backFrom, -1);
}

void WheelLock::choose(int wheel) {
    level_.playsound(design_.click);
    if (!mayMove()) return;
    chosen_ = wheel;
    for (int i = 1; i <= count(); ++i) mark(i, i == wheel);
}

void WheelLock::mark(int wheel, bool marked) {
    if (!design_.marks.empty())
        part(design_.marks, wheel).gotoAndStop(marked ? 2 : 1);
    else if (marked)
        part(design_.wheels, wheel).setGlow(design_.glow);
    else
        part(design_.wheels, wheel).clearGlow();
}

/// The buttons turn nothing yet; a wink of all wheels tells that one of them has to be chosen.
void WheelLock::askForChoice() {
    const auto markAll = [this](bool marked) {
        for (int i = 1; i <= count(); ++i) mark(i, marked);
    };
    level_.enablefalse();
    markAll(true);
    // markAll is captured by value, since the local one is gone when the time is up.
    time_.after(askTime, [this, markAll] {
        markAll(false);
        level_.enabletrue();
    });
}

void WheelLock::turn(int number, int direction, const Clip& pressed) {
    level_.playsound(design_.click);
    if (!mayMove()) return;
    // 0 means that no wheel has been chosen yet.
    if (!number) return askForChoice();
    const Clip wheel = part(design_.wheels, number);
    // The last frame is left out unless everyFrame is set, and a wheel of one frame still counts
    // one face, which keeps the remainder below from dividing by zero.
    const int faces = std::max(1, wheel.frames() - (design_.everyFrame ? 0 : 1));
    // With 11 frames and 10 faces, going on from 10 gives 19 + 1 = 20, remainder 0, frame 1. Going
    // back from 1 gives 9, frame 10; adding faces keeps the sum from falling below zero.
    wheel.gotoAndStop((wheel.frame() - 1 + direction + faces) % faces + 1);

    // A tapped wheel must keep the face it has just reached, and a button of one frame has no
    // pressed picture, so these glow.
    const bool glows = pressed == wheel || pressed.frames() < 2;
    if (glows)
        pressed.setGlow(design_.glow);
    else
        pressed.gotoAndStop(2);
    if (design_.pauses) level_.enablefalse();
    time_.after(pressTime, [this, pressed, glows] {
        if (glows)
            pressed.clearGlow();
        else
            pressed.gotoAndStop(1);
        if (design_.pauses) level_.enabletrue();
        if (design_.openButton.empty() && right()) solve();
    });
}

bool WheelLock::right() const {
    for (int i = 1; i <= count(); ++i)
        if (part(design_.wheels, i).frame() != design_.answer[i - 1]) return false;
    return clueSeen();
}

void WheelLock::open() {
    level_.playsound("clicknew1");
    if (!right()) return refuse(row(design_.wheels, count()), design_.wrongMessage);
    part(design_.openButton).gotoAndStop(2);
    solve();
}

} // namespace quellmoor::level
