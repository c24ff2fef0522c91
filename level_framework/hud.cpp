/*
 * Fills the strip at the top and keeps its clock, coin count and percentage up to date. build
 * makes the panel and wires its buttons, and it must come before refreshProgress, since it gives
 * reached_ one entry per milestone. startTimer loads the played seconds from the progress record;
 * timerfun then adds to them and writes them back.
 */
#include "level_framework/hud.h"

#include "level_framework/level.h"

#include <algorithm>
#include <cstdio>

namespace quellmoor::level {

namespace {

constexpr int longestPlay = 100 * 60 * 60; // in seconds; a damaged record may say anything

std::string twoDigits(int number) {
    char text[16];
    std::snprintf(text, sizeof text, "%02d", number);
    return text;
}

} // namespace

Hud::Hud(Level& level) : level_(level), timer_(level.stage()), nameTime_(level.stage()) {}

void Hud::build() {
    panel_ = level_.host().getClass("fGamePlayUI");
    level_.holder("mcGamePlayUiContainer").show(panel_);
    level_.holder("zoomUI").empty();
    panel_["LTxt"].setText(std::to_string(level_.host().walkNO()));
    panel_["ProgressMc"]["lbar"].gotoAndStop(1);
    // A new game starts with nothing reached; refreshProgress() only turns entries on.
    reached_.assign(level_.design().milestones.size(), false);
    showItemName("");
    panel_["Bg_hint"].onClick([this](const auto&) { level_.hints().BghintFun(); });
    panel_["settings_btn"].onClick([this](const auto&) { level_.openSettings(); });
    panel_["levelobj"].onClick([this](const auto&) { level_.objective().levelobjfun(); });
    panel_["coinT"].onClick([this](const auto&) {
        level_.playsound("clicknew1");
        level_.host().earnCoins(0);
    });
}

// ---- time

void Hud::startTimer() {
    // Level::resumePlay() starts the timer again, and two running at once would count each second
    // twice.
    timer_.end();
    timer_.every(1000, [this] { timerfun(); });
    // Held between 0 and 360000, so a negative number in the record cannot reach the display.
    played_ = std::clamp(level_.progress().number("timeCount"), 0, longestPlay);
    showTime();
}

void Hud::timerfun() {
    // The clock stands still on the end view and during a pause, though the timer goes on ticking.
    if (level_.viewLabel() == "cong" || level_.pausevar()) return;
    Progress& progress = level_.progress();
    progress.set("timeCount", ++played_);
    progress.set("saved", "saved");
    showTime();
}

// 125 seconds show as 02:05; from 100 minutes on, the minutes take as many digits as they need.
void Hud::showTime() { panel_.find("timeText").setText(minutes() + ":" + seconds()); }

std::string Hud::minutes() const { return twoDigits(played_ / 60); }
std::string Hud::seconds() const { return twoDigits(played_ % 60); }

// ---- displays

void Hud::updateCoins() {
    panel_.find("coinT").find("txtCoins").setText(std::to_string(level_.host().totalCoins()));
}

void Hud::refreshProgress() {
    const Design& design = level_.design();
    for (std::size_t i = 0; i < reached_.size(); ++i)
        if (design.milestones[i].holds(level_)) reached_[i] = true;
    const auto reached = std::ranges::count(reached_, true);
    // A hair more than the exact product, which may lie just below a whole number.
    int percent = int(double(reached) * design.step + 1e-6);
    // Stored before a finished game is raised to 100 below, so the record holds the counted value:
    // 3 milestones at a step of 12.5 give 37.
    level_.progress().set("pcount", percent);
    level_.progress().set("incval", design.step);
    if (level_.finished()) percent = 100;
    const stage::Clip progress = panel_.find("ProgressMc");
    progress.find("Txt").setText(std::to_string(percent));
    progress.find("lbar").gotoAndStop(percent);
}

void Hud::showItemName(const std::string& name, int clearedAfter) {
    // Drops a clearing still due for the previous name, which would wipe this one too early.
    nameTime_.end();
    panel_.find("txtObject").setText(name);
    if (clearedAfter > 0) nameTime_.after(clearedAfter, [this] { showItemName(""); });
}

} // namespace quellmoor::level
