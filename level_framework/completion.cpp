/*
 * Ends a level in two stages: a celebration that plays once, then a result panel with stars, score
 * and a picture of the first room. The first stage hands over to the second through the label
 * "cong". Stars come from the play time, so they are worked out before the level is cleared.
 */
#include "level_framework/completion.h"

#include "level_framework/level.h"

namespace quellmoor::level {

using stage::Clip;

void Completion::zoom55Handler() {
    level_.views().saveLabel("zoom55");
    level_.views().showPlace();
    const Clip celebration = level_.holder("Lmc").show(level_.host().getClass("LevelC"));
    if (level_.progress().number("puzzlesolved91") > 0) return level_.show("cong");
    // Set before the clip plays, so a later entry goes straight to the result even if the
    // celebration was broken off.
    level_.progress().set("puzzlesolved91", 1);
    level_.enablefalse();
    celebration.onFrame(celebration.frames(), [this, celebration] {
        celebration.stop();
        level_.enabletrue();
        level_.show("cong");
    });
    celebration.gotoAndPlay(2);
}

// Each limit is included: with 480, 720 and 900, a time of 480 gives three stars, 481 two and 901
// none. When lskipvar() holds, time doesn't count.
int Completion::stars() const {
    const Rating& rating = level_.design().rating;
    const int time = level_.progress().number("timeCount");
    if (level_.host().lskipvar()) return 0;
    if (time <= rating.threeStars) return 3;
    if (time <= rating.twoStars) return 2;
    return time <= rating.oneStar ? 1 : 0;
}

void Completion::showStars(int stars) {
    const Clip star = panel_["congMc"]["star"];
    star["st1"].setVisible(stars >= 1);
    star["st2"].setVisible(stars >= 2);
    star["st3"].setVisible(stars >= 3);
}

/// The frame shows where the player has been, unless the shell has something of its own for it.
void Completion::showPlace() {
    const Clip frame = panel_["NewDummy"];
    const Clip place = frame.add(level_.assets().create(level_.design().rooms.front().art));
    place.setPlace({-170, -102, 0.266, 0.266, 0});
    place.setInput(false);
    level_.views().paintPlace(place);
}

void Completion::congHandler() {
    shell::LevelHost& host = level_.host();
    level_.views().showPlace();
    level_.enabletrue();
    // Must be set before showStars and showPlace, which look up their clips in it.
    panel_ = host.getClass("fgameCong");
    level_.holder("congUI").show(panel_);
    level_.removel();
    // Under schemeA, 700 seconds give 2 stars and so scores[2], which is 500.
    const int stars = this->stars(), score = level_.design().rating.scores[stars];
    host.setStarCount(stars);
    panel_.gotoAndStop(2);
    showStars(stars);
    panel_["score1"].setText(std::to_string(score));
    showPlace();
    panel_["playagnbtn1"].onClick([this](const auto&) { Cong_playagnfn(); });
    host.shared_object(host.walkNO(), score);
    // Only now: the shell reads the playing time. The next entry starts a new game.
    level_.clear();
}

void Completion::Cong_playagnfn() {
    level_.playsound("clicknew1");
    panel_.remove();
    level_.host().playAgainFun();
    level_.removel();
    level_.clear();
    level_.show("empty");
}

} // namespace quellmoor::level
