/*
 * Leads a new player through a question, a few pages and then tips that follow the game. One
 * number serves as overlay frame, tip number and saved marker. The hooks set by `addTutorial`
 * drive it: `acting` blanks the overlay, and `settled` asks `tipFor` which tip to show next. Two
 * saved flags, together with `Tutvar_`, decide whether the question is put and whether help still
 * runs.
 */
#include "levels/level_01/tutorial.h"

#include <memory>
#include <optional>

namespace quellmoor::level_01 {

using namespace level;
using stage::Clip;

namespace {

// Frames 2 to 5 are the pages, those between 5 and 36 are tips, and 36 shows no advice.
constexpr int firstPage = 2, lastPage = 5, matchTip = 28, nothing = 36;
constexpr const char* marker = "puzzlesolved20"; // page or tip to continue with
constexpr const char* wasAnswered = "puzzlesolved15";
constexpr const char* wasEnded = "puzzlesolved16";

} // namespace

void addTutorial(Design& design) {
    // The hooks share one tutorial through this pointer. It stays empty until `playStarted` brings
    // a level to build it with, so that hook has to run before the others, which use it unchecked.
    const auto tutorial = std::make_shared<std::optional<Tutorial>>();
    design.playStarted = [tutorial](Level& level) {
        if (!*tutorial) tutorial->emplace(level);
        (*tutorial)->playStarted();
    };
    design.acting = [tutorial](Level&) { (*tutorial)->acting(); };
    design.settled = [tutorial](Level&) { (*tutorial)->settled(); };
    // The room's own hook is kept and called last, because it may lead on to another view. The
    // rooms must be in the design before this runs.
    const auto entered = design.rooms[0].entered;
    design.rooms[0].entered = [tutorial, entered](Level& level) {
        (*tutorial)->roomEntered();
        entered(level);
    };
}

Tutorial::Tutorial(Level& level) : level_(level), hand_(level) {}

bool Tutorial::answered() const { return level_.progress().flag(wasAnswered) || Tutvar_; }
bool Tutorial::running() const { return !level_.progress().flag(wasEnded) && !Tutvar_; }

void Tutorial::playStarted() {
    // A value already true is kept, whatever the record says.
    Tutvar_ = Tutvar_ || level_.progress().flag("Tutvar");
    overlay_ = level_.assets().create("Tutorial");
    overlay_.setName("Tutorial");
    question_ = level_.assets().create("Tut_confirm");
    question_.setName("Tut_confirm");
    level_.holder("guide").add(overlay_);
    // The question comes first because it hides the overlay, and `show` then starts no hand behind
    // it.
    if (!answered()) ask();
    TutorialFUn();
}

// ---- the question

void Tutorial::ask() {
    overlay_.setVisible(false);
    level_.holder("guide").add(question_);
    question_["no"].onClick([this](const auto&) { notutFun(); });
    question_["yes"].onClick([this](const auto&) { yestutFun(); });
}

void Tutorial::notutFun() {
    level_.playsound("clicknew1");
    Tutvar_ = true;
    level_.progress().set("Tutvar", true);
    level_.progress().set(wasAnswered, true);
    question_.remove();
    show(nothing);
    // The objective is opened here only while `puzzle45` is below 1; `roomEntered` uses the same
    // test.
    if (level_.progress().number("puzzle45") < 1) level_.objective().open();
}

void Tutorial::yestutFun() {
    level_.playsound("clicknew1");
    level_.progress().set(wasAnswered, true);
    question_.remove();
    overlay_.setVisible(true);
    goOn();
}

// ---- pages and tips

void Tutorial::roomEntered() {
    const Clip guide = level_.holder("guide");
    guide.add(overlay_);
    question_.remove();
    if (!answered())
        ask();
    else if (Tutvar_ && level_.progress().number("puzzle45") < 1)
        level_.objective().open();
    goOn();
}

/// Past the first pages the tip belongs to where the player is, not to where he was.
void Tutorial::goOn() {
    TutorialFUn();
    // A marker of 5 or more lets `settled` choose again by view and progress; below that, the
    // saved page stays.
    if (level_.progress().number(marker) >= lastPage) settled();
}

void Tutorial::TutorialFUn() {
    if (!running()) return show(nothing);
    // A marker below 2, as in a new game, gives the first page.
    show(std::max(firstPage, level_.progress().number(marker)));
}

void Tutorial::tutFun1() {
    const int page = overlay_.frame();
    if (page < lastPage) level_.playsound("clicknew1");
    // Saved before it is shown, so the place is kept. From page 5 this moves on to 6, the first
    // tip.
    save(page + 1);
    show(page + 1);
}

void Tutorial::save(int frame) { level_.progress().set(marker, frame); }

void Tutorial::show(int frame) {
    overlay_.gotoAndStop(frame);
    // The hand of the previous tip must go even when the new frame has none.
    hand_.hide();
    if (frame >= nothing) return;
    if (frame <= lastPage) {
        // Text keys count from 1: frame 2 gives page1, frame 5 gives page4.
        overlay_["txt"].setTextKey("page" + std::to_string(frame - firstPage + 1));
        return overlay_["Btn"].onClick([this](const auto&) { tutFun1(); });
    }
    const Tip& advice = tip(level_, frame);
    overlay_["txt"].setTextKey(advice.text);
    overlay_.find("skip_btn").onClick([this](const auto&) { SkipFun(); });
    // While the question hides the overlay, the hand stays away as well.
    if (overlay_.visible()) hand_.show(advice);
}

void Tutorial::acting() { show(nothing); }

void Tutorial::settled() {
    if (!running()) return;
    if (level_.viewLabel() == "zoom5") return endAtDoor();
    const int frame = tipFor(level_);
    if (!frame) return;
    // Tips given in the main room are shown but not saved, so the marker keeps the last tip from a
    // closer view.
    if (level_.viewLabel() != "main1") save(frame);
    show(frame);
    // The one riddle of the level gets more than a tip, once its scroll has been found.
    if (frame == matchTip && overlay_.visible() && level_.progress().number("ipuzzle2") >= 2)
        level_.hints().tell("matchHint");
}

// ---- the end

void Tutorial::SkipFun() {
    const Clip popup = overlay_["popup1"];
    popup.setVisible(true);
    hand_.hide();
    popup["yes_btn1"].onClick([this](const auto&) { yesskip_tutorial(); });
    popup["no_btn1"].onClick([this, popup](const auto&) {
        popup.setVisible(false);
        // The frame hasn't changed while the popup was open, so it still names the tip whose hand
        // has to return.
        hand_.show(tip(level_, overlay_.frame()));
    });
}

void Tutorial::yesskip_tutorial() {
    level_.progress().set(wasEnded, true);
    show(nothing);
}

/// Whoever gets here needs no more help.
void Tutorial::endAtDoor() {
    // The flag and `Tutvar_` both make `running` false, so later calls of `settled` return at
    // once.
    level_.progress().set(wasEnded, true);
    save(33);
    Tutvar_ = true;
    level_.progress().set("Tutvar", true);
    question_.remove();
    show(nothing);
}

} // namespace quellmoor::level_01
