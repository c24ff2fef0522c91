/*
 * Runs a matching game in which a light and a creature belong together when they share a pair
 * number. Clicks pass through `armSign` to `pickLight` or `pickCreature`, which match, refuse or
 * drop the light held in `picked_`. A match leaves both clips on frame `matched`, and `check`
 * reads the lights' frames to tell when the riddle is solved.
 */
#include "levels/level_01/match_puzzle.h"

#include "level_framework/level.h"
#include "levels/level_01/codes.h"

namespace quellmoor::level_01 {

using namespace level;
using stage::Clip;

namespace {

constexpr int pairCount = int(pairs.size());
constexpr int matched = 2; // frame of a sign that has found its partner
const stage::Glow pickedGlow{.colour = "#00ffff", .blur = 10};
const stage::Glow wrongGlow{.colour = "#ff3b2f", .blur = 14};

// The sign is a clip inside the place, so its frame doesn't disturb the place's own, which records
// a match.
void draw(const Clip& place, Sign sign) { place["sign"].gotoAndStop(int(sign)); }

void drawSigns(const Views& views) {
    for (int i = 1; i <= pairCount; ++i) {
        draw(views.part("r", i), pairs[i - 1].light);
        draw(views.part("s", i), pairs[i - 1].creature);
    }
}

} // namespace

std::unique_ptr<Puzzle> matchPuzzle(Level& level) {
    // Drawn before the test below, so the signs are set even when no puzzle is returned.
    drawSigns(level.views());
    // Who hasn't seen the scroll could only guess.
    if (level.progress().number("ipuzzle3") < 1) return nullptr;
    return std::make_unique<MatchPuzzle>(level);
}

MatchPuzzle::MatchPuzzle(Level& level)
    : Riddle(level, {.key = "puzzle4", .value = 4, .show = "a5"}) {
    // Only lights can start a pair; the creatures are armed by the first pick.
    for (int pair = 1; pair <= pairCount; ++pair)
        armSign(light(pair), [this, pair] { pickLight(pair); });
}

void MatchPuzzle::armSign(const Clip& sign, std::function<void()> picked) {
    sign.setButton(true);
    sign.onClick([this, sign, picked = std::move(picked)](const auto&) {
        level_.hints().GlowVisFalseFun();
        level_.playsound("clicknew1");
        // The glow comes before the callback, since `picked` may drop the pick and has to clear
        // this glow too.
        sign.setGlow(pickedGlow);
        picked();
    });
}

void MatchPuzzle::disarm(const Clip& sign) {
    sign.setButton(false);
    sign.off(stage::Pointer::Click);
}

void MatchPuzzle::armCreatures() {
    for (int pair = 1; pair <= pairCount; ++pair)
        armSign(creature(pair), [this, pair] { pickCreature(pair); });
}

void MatchPuzzle::pickLight(int pair) {
    // A second click on the waiting light takes it back; a different light counts as a wrong
    // partner.
    if (picked_ == pair) return drop();
    if (picked_ != none) return noPair(light(pair));
    picked_ = pair;
    armCreatures();
}

void MatchPuzzle::pickCreature(int pair) {
    // Creatures stay armed after a pick is dropped, so a click without a waiting light only clears
    // the glow it has just set.
    if (picked_ == none) return drop();
    if (picked_ != pair) return noPair(creature(pair));
    match(pair);
}

void MatchPuzzle::match(int pair) {
    // Input is shut off until the timer has cleared the pick and disarmed the signs.
    level_.enablefalse();
    light(pair).gotoAndStop(matched);
    creature(pair).gotoAndStop(matched);
    time_.after(200, [this, pair] {
        drop();
        disarm(light(pair));
        // All creatures are disarmed, not just this one: the next light has to be picked before
        // they answer again.
        for (int each = 1; each <= pairCount; ++each) disarm(creature(each));
        level_.enabletrue();
        check();
    });
}

void MatchPuzzle::noPair(const Clip& second) {
    // `picked_` must still hold the first light here; `drop` resets it later, in the callback.
    const std::vector<Clip> both{light(picked_), second};
    for (const Clip& sign : both) sign.setGlow(wrongGlow);
    refuse(both, 0, [this] { drop(); });
}

void MatchPuzzle::drop() {
    for (int pair = 1; pair <= pairCount; ++pair) {
        light(pair).clearGlow();
        creature(pair).clearGlow();
    }
    picked_ = none;
}

void MatchPuzzle::check() {
    // Looking at the lights is enough, as `match` moves both partners to the frame together. After
    // two pairs the third light is still on another frame, and nothing happens.
    for (int pair = 1; pair <= pairCount; ++pair)
        if (light(pair).frame() != matched) return;
    solve();
}

} // namespace quellmoor::level_01
