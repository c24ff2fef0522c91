/*
 * Runs a sliding puzzle of twelve cells and a turning disc, in which each stream must end up with
 * three pearls of its own number. The numbers in pearls_ and held_ are the state, and the clips
 * show them as frames. Sliding and exchanging change that state and then check it, while turning
 * only changes which cell the disc faces. Input is blocked during each tween, so no second step
 * can start from a half-finished one.
 */
#include "levels/level_20/four_streams.h"

#include "level_framework/level.h"

#include <cmath>

namespace quellmoor::level_20 {

using stage::Clip;

namespace {
constexpr int streams = 4, cells = 12, gap = 5;
// Each pearl occurs three times, once for every cell of its stream. The only gap begins in the
// disc, so the first exchange is what makes room on the board.
const std::vector<int> start{1, 2, 3, 4, 2, 1, 2, 3, 3, 4, 1, 4};
constexpr double turnTime = 500, slideTime = 500, lookTime = 560;

constexpr int streamOf(int cell) { return (cell - 1) % streams + 1; }
} // namespace

FourStreams::FourStreams(level::Level& level) : Riddle(level, {}), pearls_(start), held_(gap) {
    for (int i = 1; i <= cells; ++i) {
        cell(i).gotoAndStop(pearls_[i - 1]);
        arm(cell(i), [this, i] { move(i); });
    }
    part("rot.mc").gotoAndStop(held_);
    arm(part("rot"), [this] { exchange(); });
    arm(part("r1"), [this] { turn(-1); });
    arm(part("r2"), [this] { turn(1); });
}

void FourStreams::setPearl(int number, int pearl) {
    pearls_[number - 1] = pearl;
    cell(number).gotoAndStop(pearl);
}

/// The cell beside the disc to which it is turned: upright that is the second stream's.
int FourStreams::faced() const {
    // The angle is not limited and may be negative, hence the double remainder. Upright gives
    // quarter 1 and cell 10; at -180 degrees quarter is -1, which wraps to 3 and gives cell 12.
    const int quarter = int(std::lround(angle_ / 90)) + 1;
    return cells - streams + 1 + (quarter % streams + streams) % streams;
}

void FourStreams::move(int number) {
    if (pearls_[number - 1] == gap) return;
    // Cells of one stream lie four apart, so cell 6 can only reach 2 and 10.
    for (const int next : {number - streams, number + streams}) {
        if (next < 1 || next > cells || pearls_[next - 1] != gap) continue;
        const Clip pearl = cell(number);
        const stage::Point home = pearl.position(), there = cell(next).position();
        level_.enablefalse();
        pearl.raise();
        time_.tween(pearl, {.x = there.x, .y = there.y}, slideTime, [this, pearl, home, number, next] {
            level_.enabletrue();
            pearl.setPosition(home);
            // The clip has gone back to its own cell, and only the number moves on. The target
            // must be filled first, since clearing the old cell would lose the pearl.
            setPearl(next, pearls_[number - 1]);
            setPearl(number, gap);
            check();
        });
        return;
    }
}

/// Whatever the two hold: the disc may also take a pearl for a pearl.
void FourStreams::exchange() {
    const int number = faced(), taken = pearls_[number - 1];
    setPearl(number, held_);
    held_ = taken;
    part("rot.mc").gotoAndStop(held_);
    check();
}

void FourStreams::turn(int direction) {
    const Clip button = part(direction < 0 ? "r1" : "r2");
    button.gotoAndStop(2);
    level_.enablefalse();
    // The angle keeps growing past a full circle, so a step from 270 goes on to 360 instead of
    // spinning back to 0.
    angle_ += 90 * direction;
    time_.tween(part("rot"), {.rotation = angle_}, turnTime, [this, button] {
        button.gotoAndStop(1);
        level_.enabletrue();
    });
}

// The disc needs no test of its own: when all twelve cells are right, only the gap is left for it.
void FourStreams::check() {
    for (int i = 1; i <= cells; ++i)
        if (pearls_[i - 1] != streamOf(i)) return;
    level_.enablefalse(); // nothing may throw the solution away while the player looks at it
    time_.after(lookTime, [this] { solve(); });
}

} // namespace quellmoor::level_20
