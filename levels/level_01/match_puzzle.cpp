#include "levels/level_01/match_puzzle.h"

#include "level_framework/level.h"
#include "levels/level_01/codes.h"

namespace quellmoor::level_01 {

using namespace level;
using stage::Clip;

namespace {

constexpr int pairCount = int(pairs.size());
constexpr int matched = 2; // frame of a sign that has found its partner

void draw(const Clip& place, Sign sign) { place["sign"].gotoAndStop(int(sign)); }

void drawSigns(const Views& views, const char* lights, const char* creatures) {
    for (int i = 1; i <= pairCount; ++i) {
        draw(views.part(lights, i), pairs[i - 1].light);
        draw(views.part(creatures, i), pairs[i - 1].creature);
    }
}

} // namespace

std::unique_ptr<Puzzle> matchPuzzle(Level& level) {
    drawSigns(level.views(), "r", "s");
    // Who hasn't seen the scroll could only guess.
    if (level.progress().number("ipuzzle3") < 1) return nullptr;
    return std::make_unique<MatchPuzzle>(level);
}

void drawPairs(Level& level) { drawSigns(level.views(), "light", "creature"); }

MatchPuzzle::MatchPuzzle(Level& level) : level_(level), time_(level.stage()) {
    for (int pair = 1; pair <= pairCount; ++pair)
        arm(light(pair), [this, pair] { pickLight(pair); });
}

Clip MatchPuzzle::light(int pair) const { return level_.views().part("r", pair); }
Clip MatchPuzzle::creature(int pair) const { return level_.views().part("s", pair); }

void MatchPuzzle::arm(const Clip& sign, std::function<void()> picked) {
    sign.setButton(true);
    sign.onClick([this, sign, picked = std::move(picked)](const auto&) {
        level_.hints().GlowVisFalseFun();
        level_.playsound("clicknew1");
        sign.setGlow({.colour = "#00ffff", .blur = 10});
        picked();
    });
}

void MatchPuzzle::disarm(const Clip& sign) {
    sign.setButton(false);
    sign.off(stage::Pointer::Click);
}

void MatchPuzzle::armCreatures() {
    for (int pair = 1; pair <= pairCount; ++pair)
        arm(creature(pair), [this, pair] { pickCreature(pair); });
}

void MatchPuzzle::pickLight(int pair) {
    if (picked_ != none) return drop(); // two lights are no pair
    picked_ = pair;
    armCreatures();
}

void MatchPuzzle::pickCreature(int pair) {
    if (picked_ != pair) return drop();
    match(pair);
}

void MatchPuzzle::match(int pair) {
    level_.enablefalse();
    light(pair).gotoAndStop(matched);
    creature(pair).gotoAndStop(matched);
    time_.after(200, [this, pair] {
        drop();
        disarm(light(pair));
        for (int each = 1; each <= pairCount; ++each) disarm(creature(each));
        level_.enabletrue();
        check();
    });
}

void MatchPuzzle::drop() {
    for (int pair = 1; pair <= pairCount; ++pair) {
        light(pair).clearGlow();
        creature(pair).clearGlow();
    }
    picked_ = none;
}

void MatchPuzzle::check() {
    for (int pair = 1; pair <= pairCount; ++pair)
        if (light(pair).frame() != matched) return;
    level_.progress().raise("puzzle4", 4);
    level_.bag().inerwindowfun(); // the scroll has served
    level_.views().moveOn("a5");
}

} // namespace quellmoor::level_01
