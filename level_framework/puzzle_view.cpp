/*
 * Runs the large puzzle from arrival at its label to the view that follows, and handles paid skips
 * for large and small puzzles alike. Arrival either builds the art, side panel and puzzle or, when
 * the counter says solved, passes straight on. A right answer and a paid skip both raise the
 * progress counter before anything is shown, so leaving early loses nothing.
 */
#include "level_framework/puzzle_view.h"

#include "level_framework/level.h"
#include "level_framework/scene.h"

#include <algorithm>

namespace quellmoor::level {

using stage::Clip;

namespace {
constexpr int largePuzzleId = 1;
} // namespace

PuzzleView::PuzzleView(Level& level) : level_(level), time_(level.stage()) {}

void PuzzleView::bind() {
    // The handler, and what it builds, reads the large puzzle without asking again whether there
    // is one.
    if (level_.design().largePuzzle)
        level_.gameMc().onFrame("zoom41", [this] { zoom41Handler(); });
}

void PuzzleView::zoom41Handler() {
    const LargePuzzle& design = *level_.design().largePuzzle;
    level_.views().saveLabel("zoom41");
    level_.hints().GlowVisFalseFun();
    level_.enabletrue();
    // A puzzle solved earlier is not built again; the player goes directly to what follows it.
    if (level_.progress().number(design.key) >= design.solved) return hk123();
    if (!design.enteredKey.empty()) level_.progress().raise(design.enteredKey, 1);
    level_.holder("zoomUI").empty();
    build();
}

void PuzzleView::build() {
    const LargePuzzle& design = *level_.design().largePuzzle;
    puz41_ = level_.views().showArt(design.art, "puz41");
    skipCount1();
    level_.views().run(design.puzzle);
}

void PuzzleView::skipCount1() {
    panel_ = level_.host().getClass("skippanel");
    level_.holder("scont").show(panel_);
    panel_["sicon"].setText("5");
    panel_["Bg_hint"].onPress([this](const auto&) { level_.hints().BghintFun(); });
    panel_["skipbtn"].onClick([this](const auto&) { add_skip1fun(largePuzzleId); });
    panel_["downbtn"].onPress([this](const auto&) { leave(); });
    // Starting anew repeats the whole build: fresh art, a fresh panel and a new run of the puzzle.
    // Progress stays untouched.
    panel_["resetbtn"].onClick([this](const auto&) {
        level_.playsound("clicknew1");
        level_.hints().GlowVisFalseFun();
        build();
    });
    panel_["hintbtn"].onClick([this](const auto&) {
        const LargePuzzle& design = *level_.design().largePuzzle;
        level_.playsound(design.helpSound);
        level_.hints().tell(design.helpText);
    });
    updateCoins();
}

void PuzzleView::updateCoins() {
    panel_.find("walk").setText(std::to_string(level_.host().totalCoins()));
}

void PuzzleView::leave() {
    level_.playsound("clicknew1");
    level_.hints().GlowVisFalseFun();
    level_.messages().hide();
    level_.show(home);
}

// ---- solved

void PuzzleView::solved() {
    const LargePuzzle& design = *level_.design().largePuzzle;
    const int reached = level_.progress().number(design.key);
    // Must be read before the counter is raised: with solved = 4 and celebrates = {3}, a player
    // arriving here at 3 would otherwise be seen at 4 and miss the film.
    const bool plays = std::ranges::find(design.celebrates, reached) != design.celebrates.end();
    // Whatever happens while the player is shown the success, the puzzle stays solved.
    level_.progress().raise(design.key, design.solved);
    // The player may have left meanwhile; then the raised counter is all that is needed.
    if (level_.viewLabel() != "zoom41") return;
    panel_.remove();
    puz41_.gotoAndStop("a2");
    const Clip success = puz41_.find("zoom10");
    level_.enablefalse();
    // Without a film to play, or without the label at which it would end, the success is over at
    // once.
    if (!plays || !success.hasLabel("a2")) return celebrate();
    success.onFrame("a2", [this, success] {
        success.stop();
        celebrate();
    });
    success.gotoAndPlay(2);
}

void PuzzleView::celebrate() {
    // Ends what is still pending, so that only one step leads on.
    time_.end();
    time_.after(20, [this] {
        level_.enabletrue();
        // Asked again after the wait, since another view may show by now.
        if (level_.viewLabel() == "zoom41") hk123();
    });
}

void PuzzleView::hk123() {
    const LargePuzzle& design = *level_.design().largePuzzle;
    // Changes nothing when solved() has raised it already.
    level_.progress().raise(design.key, design.solved);
    level_.playsound(design.sound);
    level_.show(design.next);
}

// ---- skipping for coins

const PaidSkip* PuzzleView::smallPuzzle(int puzzleId) const {
    const auto& skips = level_.design().skips;
    // Null stands for the large puzzle, whose id is not among the skips.
    const auto found = std::ranges::find(skips, puzzleId, &PaidSkip::id);
    return found == skips.end() ? nullptr : &*found;
}

bool PuzzleView::stillOpen(int puzzleId) const {
    if (const PaidSkip* small = smallPuzzle(puzzleId))
        return level_.progress().number(small->key) < small->solved;
    const auto& large = level_.design().largePuzzle;
    // False without a large puzzle, which is what lets skip() read it unchecked.
    return large && level_.progress().number(large->key) < large->solved;
}

void PuzzleView::offerSkip(const std::string& view, const std::string& state) {
    for (const PaidSkip& skip : level_.design().skips) {
        if (skip.view != view || skip.state != state) continue;
        const Clip button = level_.views().part(skip.button);
        button.setVisible(skip.offered.holds(level_));
        button.onClick([this, id = skip.id](const auto&) { add_skip1fun(id); });
    }
}

void PuzzleView::add_skip1fun(int puzzleId) {
    level_.playsound("clicknew1");
    // The host may answer after the level is gone, so the callbacks check this before they touch
    // the view.
    const std::weak_ptr<const void> life = level_.scope().life();
    const auto result = [this, life, puzzleId](bool granted) {
        if (life.expired()) return;
        // The player may have solved the puzzle while the answer was on its way. The coins are
        // shown anew even when the skip was refused.
        if (granted && stillOpen(puzzleId)) skip(puzzleId);
        level_.updateCoins();
    };
    shell::LevelHost& host = level_.host();
    if (host.puzzleSkipBought(level_.hintKey(puzzleId)))
        host.reduceSkip(host.walkNO(), puzzleId, result);
    else
        host.deductSkipPuzzleCoins(host.walkNO(), puzzleId, result, [this, life, puzzleId] {
            // Gives the host a way to ask whether the skip is still wanted: the level lives, is in
            // play and the puzzle is open.
            return !life.expired() && level_.views().inPlay() && stillOpen(puzzleId);
        });
}

void PuzzleView::skip(int puzzleId) {
    if (const PaidSkip* small = smallPuzzle(puzzleId)) {
        level_.progress().raise(small->key, small->solved);
        // The counter counts wherever the player is now, but sound and redrawing belong only to
        // the state that holds the puzzle.
        if (level_.viewLabel() != small->view || level_.views().state() != small->state) return;
        level_.playsound(small->sound);
        level_.views().lookAgain();
        return;
    }
    level_.progress().raise(level_.design().largePuzzle->key, level_.design().largePuzzle->solved);
    // The counter already stands at its solved value here, so solved() plays the film only if
    // celebrates lists that value.
    if (level_.viewLabel() == "zoom41") solved();
}

} // namespace quellmoor::level
