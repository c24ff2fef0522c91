/*
 * Runs a short dialogue over two panels of the main art. RateStrategy opens FeedPanel_, whose
 * answers lead on to RatePanel_ or to the contact page, and RatePanel_ can lead to the store. The
 * panels are wired once, in the constructor, and afterwards merely shown and hidden.
 */
#include "shell/rating.h"

#include "shell/shell.h"

#include <algorithm>
#include <iterator>

namespace quellmoor::shell {

namespace {

constexpr int levelsToAskAfter[] = {5, 11, 16, 21, 26};

} // namespace

Rating::Rating(Shell& shell, ContactPage& contact)
    : shell_(shell), contact_(contact), FeedPanel_(shell["FeedPanel"]),
      RatePanel_(shell["RatePanel"]) {
    // The panel is hidden before the action runs, so the action is free to show the next one. It
    // is captured as a copy, because this helper ends with the constructor.
    const auto answer = [this](const stage::Clip& panel, const char* button, auto action) {
        panel[button].onPress([this, panel, action](const auto&) {
            shell_.sounds.btnSoundFun();
            panel.setVisible(false);
            action();
        });
    };
    answer(FeedPanel_, "email_btn", [this] { RatePanel_.setVisible(true); });
    answer(FeedPanel_, "latr_btn", [this] { contact_.show(ContactPage::Face::feedback); });
    answer(RatePanel_, "closeBtn", [] {});
    answer(RatePanel_, "loginBtn", [this] {
        // The answer is saved before the store page takes the player out of the game.
        shell_.state.Rate_Now = true;
        shell_.state.MainStorage();
        rate("RetePop_in_L" + std::to_string(shell_.state.ssst()));
    });
}

void Rating::RateStrategy(int level) {
    const auto end = std::end(levelsToAskAfter);
    // The level must match exactly: 11 asks, 12 doesn't.
    if (std::find(std::begin(levelsToAskAfter), end, level) == end) return;
    FeedPanel_.setVisible(true);
    shell_.state.starRating = 0;
    shell_.state.MainStorage();
}

void Rating::hide() const {
    FeedPanel_.setVisible(false);
    RatePanel_.setVisible(false);
}

void Rating::rate(const std::string& source) {
    shell_.log.logRatingEvent(source);
    shell_.openLink(shell_.device.settings.storePage);
}

} // namespace quellmoor::shell
