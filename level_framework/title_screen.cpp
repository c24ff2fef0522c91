/*
 * Shows the title and leads from it into play, anew or from the saved game. startHandler sets up
 * the buttons to suit the progress and has the first clips made in the background. Play starts at
 * once when nothing is saved, otherwise it asks through a popup first. All ways out pass through
 * leave, and a new start clears the level before that.
 */
#include "level_framework/title_screen.h"

#include "level_framework/level.h"

#include <functional>

namespace quellmoor::level {

void TitleScreen::startHandler() {
    level_.enabletrue();
    level_.holder("TMC1").show(level_.assets().create("Title_mc"));
    buttons_ = level_.host().getClass("TitleMc");
    level_.holder("TMC").show(buttons_);
    const bool saved = level_.progress().saved();
    if (!saved) level_.clear();
    const stage::Clip play = buttons_["btnPlay"], resume = buttons_["btnContinue"];
    play["Mc"].gotoAndStop(saved ? 2 : 1);
    resume["Mc"].gotoAndStop(saved ? 1 : 2);
    resume.setVisible(saved);
    play.onPress([this](const auto&) { btnPlayclickfun(); });
    resume.onPress([this](const auto&) { leave(); });
    readAhead();
}

/// Makes the first picture of play ready while the player looks at the title, a piece at a time, so
/// that Play answers at once and the title keeps moving.
void TitleScreen::readAhead() {
    double moment = 400;
    const auto soon = [&](std::function<stage::OwnedClip()> make) {
        // The delay grows by 60 with each piece: the first comes at 460, the room's art as the
        // sixth at 760.
        level_.scope().after(moment += 60, [this, make = std::move(make)] {
            // Pieces still due after the player has left the title are dropped.
            if (level_.viewLabel() != "start") return;
            ahead_.push_back(make());
            level_.stage().await(ahead_.back());
        });
    };
    for (const char* shared : {"fGamePlayUI", "invUI", "HScrollbar", "ObjBg_mc", "Objective_mc"})
        soon([this, shared] { return level_.host().getClass(shared); });
    soon([this] { return level_.assets().create(level_.design().rooms.front().art); });
}

void TitleScreen::btnPlayclickfun() {
    if (level_.progress().saved())
        askForRestart();
    else
        startAnew();
}

void TitleScreen::askForRestart() {
    // Pressing Play again leaves the open popup as it is.
    if (sharedPopup_.onStage()) return;
    level_.playsound("clicknew1");
    sharedPopup_ = level_.host().getClass("Sharepop");
    sharedPopup_.setVisible(true);
    level_.holder("popup").show(sharedPopup_);
    sharedPopup_["btnPlay"].onClick([this](const auto&) { startAnew(); });
    sharedPopup_["btnContinue"].onPress([this](const auto&) { leave(); });
}

void TitleScreen::startAnew() {
    level_.clear();
    leave();
}

void TitleScreen::leave() {
    level_.playsound("clicknew1");
    level_.show("game");
    // Let go only after show, so the clips are still held while the game view is called up.
    ahead_.clear();
}

} // namespace quellmoor::level
