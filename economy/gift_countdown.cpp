#include "economy/gift_countdown.h"

#include "economy/panels.h"

#include <algorithm>
#include <cmath>
#include <cstdio>

namespace quellmoor::economy {

namespace {

/// A day, and the second that the first tick takes away at once.
constexpr double GtotalReduce = 86401;

std::string twoDigits(int number) {
    char text[16];
    std::snprintf(text, sizeof text, "%02d", number);
    return text;
}

void write(const stage::Clip& timer, int seconds) {
    timer["Ttxt1"].setText(twoDigits(seconds / 3600));
    timer["Ttxt2"].setText(twoDigits(seconds / 60 % 60));
    timer["Ttxt3"].setText(twoDigits(seconds % 60));
}

} // namespace

/// By the calendar, which goes on while the machine sleeps.
int GiftCountdown::secondsLeft() const {
    shell::MainState& state = shell_.state;
    const double now = shell_.device.date();
    // A clock that was put back would otherwise keep the gift away until it has caught up.
    if (state.GsaveTime() <= 0 || state.GsaveTime() > now) {
        state.GsaveTime = now;
        state.MainStorage();
    }
    const double elapsed = std::floor((now - state.GsaveTime()) / 1000);
    return int(std::max(0.0, GtotalReduce - elapsed));
}

void GiftCountdown::Gifttimer() {
    if (GiftInterval_ || ready()) return;
    GtaotalRtime_ = secondsLeft();
    if (GtaotalRtime_ == 0) return finish();
    GiftInterval_ = true;
    time_.every(1000, [this] { tick(); });
    tick();
}

void GiftCountdown::tick() {
    GtaotalRtime_ = std::max(0, secondsLeft() - 1);
    shell_.state.record().set("GtaotalRtime", double(GtaotalRtime_)); // for stored games only
    if (GtaotalRtime_ > 0) return show();
    finish();
    onReady_();
}

void GiftCountdown::stop() {
    time_.end();
    GiftInterval_ = false;
}

void GiftCountdown::finish() {
    stop();
    shell_.state.isGiftBoxAvaiable = true;
    shell_.state.GofferTimeFinish = false;
    shell_.state.MainStorage();
    show();
}

void GiftCountdown::reset() {
    shell_.state.isGiftBoxAvaiable = false;
    shell_.state.GofferTimeFinish = true;
    shell_.state.GsaveTime = 0;
}

void GiftCountdown::show() const {
    const stage::Clip play = shell_.level ? shell_.level->mcGamePlayUI() : stage::Clip();
    for (const stage::Clip& timer : {shell_.root.find("GiftTimer"), play.find("GiftTimer")}) {
        timer.setVisible(!ready());
        write(timer, GtaotalRtime_);
    }
    write(panelIn(shell_, "earnmc1")["shop"]["GiftTimer"], GtaotalRtime_);
}

} // namespace quellmoor::economy
