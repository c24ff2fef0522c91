#include "level_framework/title_screen.h"

#include "level_framework/level.h"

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
}

void TitleScreen::btnPlayclickfun() {
    if (level_.progress().saved())
        askForRestart();
    else
        startAnew();
}

void TitleScreen::askForRestart() {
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
}

} // namespace quellmoor::level
