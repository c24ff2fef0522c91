/*
 * Runs a board of twelve tiles on which two picked neighbours exchange faces until all match the
 * chart. A first click picks a tile; a second one exchanges, refuses or puts it down again, and
 * each of these ends in becomeIdle(), which frees the board and checks it. faces_ holds the truth,
 * while the clips only slide for show and then return to their homes. Tile numbers start at 1,
 * which leaves 0 free to mean that nothing is picked.
 */
#include "levels/level_02/star_lock.h"

#include "level_framework/level.h"
#include "levels/level_02/codes.h"
#include "levels/level_02/level_02.h"

#include <algorithm>

namespace quellmoor::level_02 {

using stage::Clip;

namespace {
constexpr int tileCount = 12;
constexpr double slideTime = 500, settleTime = 120, refuseTime = 500, restTime = 100;
constexpr double pickedScale = 1.08;
const level::Test chartSeen = level::At{"puzzle7"} >= 1;
const stage::Glow pickedGlow{.colour = "#ffffff", .blur = 15};
} // namespace

// The homes have to be read before puzz6(), which sets the tiles back to them.
StarLock::StarLock(level::Level& level) : level_(level), time_(level.stage()) {
    for (int i = 1; i <= tileCount; ++i) homes_[i] = tile(i).position();
    puzz6();
}

Clip StarLock::tile(int number) const {
    return level_.views().part("puzz65.a", number);
}

void StarLock::puzz6() {
    time_.end();
    picked_ = 0;
    busy_ = false;
    unlight();
    for (int i = 1; i <= tileCount; ++i) {
        const Clip clip = tile(i);
        faces_[i] = tiles[i - 1].start;
        clip.gotoAndStop(faces_[i]);
        clip.setPosition(homes_[i]);
        clip.setScale(1);
        clip.setButton(true);
        clip.onClick([this, i](const auto&) { puzz65m_fun(i); });
    }
    const Clip reset = level_.views().part("puzz65.reset_btn");
    reset.onPress([this](const auto&) { puzz6(); });
}

void StarLock::unlight() {
    for (int i = 1; i <= tileCount; ++i) tile(i).clearGlow();
}

void StarLock::puzz65m_fun(int number) {
    // A player who has not seen the chart may still move tiles, but puzz65checkFun() will not
    // accept the result.
    if (!chartSeen.holds(level_)) level_.messages().Mcfun(clueMissing);
    if (busy_) return;
    level_.hints().GlowVisFalseFun();
    tile(number).setGlow(pickedGlow);
    if (!picked_) {
        picked_ = number;
        tile(number).raise();
        tile(number).setScale(pickedScale);
        return;
    }
    busy_ = true;
    level_.enablefalse();
    // Tile 1 lists 2, 3 and 4, so 1 and then 3 exchange while 1 and then 7 are refused. No tile
    // lists itself, so a second click on the same tile also lands below and just settles faster.
    const std::vector<int>& neighbours = tiles[picked_ - 1].neighbours;
    if (std::ranges::find(neighbours, number) != neighbours.end()) return exchange(picked_, number);
    unlight();
    settle(picked_, number, picked_ == number ? settleTime : refuseTime);
    becomeIdle();
}

/// The tiles slide into each other's places; then they stand at home again with exchanged faces.
void StarLock::exchange(int first, int second) {
    const stage::Point a = homes_[first], b = homes_[second];
    time_.tween(tile(first), {.x = b.x, .y = b.y}, slideTime, {}, stage::Ease::InOut);
    // Only the second slide carries the continuation, so the exchange happens once. Both slides
    // take equally long, so the first tile has arrived too.
    time_.tween(tile(second), {.x = a.x, .y = a.y}, slideTime, [this, first, second] {
        settle(first, second, settleTime);
        time_.after(settleTime, [this, first, second] {
            unlight();
            std::swap(faces_[first], faces_[second]);
            for (const int each : {first, second}) {
                tile(each).setPosition(homes_[each]);
                tile(each).gotoAndStop(faces_[each]);
            }
            becomeIdle();
        });
    }, stage::Ease::InOut);
}

void StarLock::settle(int first, int second, double milliseconds) {
    for (const int each : {first, second})
        time_.tween(tile(each), {.scaleX = 1, .scaleY = 1}, milliseconds);
}

/// Input stays off until the board has been looked at, so that a solved board can't be left unseen.
void StarLock::becomeIdle() {
    time_.after(restTime, [this] {
        picked_ = 0;
        busy_ = false;
        level_.enabletrue();
        puzz65checkFun();
    });
}

// Exchanges never change how many tiles show a face, so the goal must hold the same faces as the
// start, as it does now with four stars and two of each other face.
void StarLock::puzz65checkFun() {
    if (!chartSeen.holds(level_)) return;
    for (int i = 1; i <= tileCount; ++i)
        if (faces_[i] != tiles[i - 1].goal) return;
    level_.playsound("boxopen");
    level_.progress().raise("puzzle5", 2);
    level_.views().moveOn("a3");
}

} // namespace quellmoor::level_02
