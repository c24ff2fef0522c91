#include "level_framework/message_strip.h"

#include "level_framework/level.h"

#include <algorithm>

namespace quellmoor::level {

MessageStrip::MessageStrip(Level& level) : level_(level), time_(level.stage()) {}

void MessageStrip::Mcfun(int number, int milliseconds) {
    if (number == 0) return; // a level without words for this
    if (!strip_) strip_ = level_.host().getClass("Mtxt");
    strip_["plaque"]["txt"].setText(level_.assets().text("message" + std::to_string(number)));
    level_.holder("Mtxt").show(strip_);
    strip_.gotoAndPlay(1); // it drops in anew, so that a repeated message is noticed, too
    if (level_.design().messageSound) level_.playsound("hintsnd");
    time_.end(); // an earlier message must not take this one away
    time_.after(milliseconds, [this] { hide(); });
    readAt_ = level_.stage().clock().now() + milliseconds;
}

void MessageStrip::hide() { strip_.remove(); }

double MessageStrip::timeLeft() const {
    return strip_.onStage() ? std::max(0.0, readAt_ - level_.stage().clock().now()) : 0;
}

} // namespace quellmoor::level
