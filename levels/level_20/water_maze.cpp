#include "levels/level_20/water_maze.h"

#include "level_framework/level.h"
#include "levels/level_20/codes.h"

namespace quellmoor::level_20 {

using stage::Clip;

namespace {
constexpr int basins = 25;
constexpr double flowTime = 900;
constexpr int lookTime = 600;
const stage::Glow wrong{.colour = "#ff0000", .blur = 10};
} // namespace

WaterMaze::WaterMaze(level::Level& level)
    : Riddle(level, {.key = "ipuzzle1", .value = 2, .delay = lookTime}) {
    for (int i = 2; i <= basins; ++i) arm(basin(i), [this, i] { tap(i); });
    dryUp();
}

void WaterMaze::dryUp() {
    reached_ = 0;
    for (int i = 1; i <= basins; ++i) {
        basin(i).gotoAndStop(i == channel[0] ? Drop : Dry);
        part("puz27.g", i).clearGlow();
    }
}

void WaterMaze::tap(int number) {
    if (basin(number).frame() != Dry) return;
    if (number == channel[reached_ + 1]) return flow();
    part("puz27.g", number).setGlow(wrong);
    refuse({basin(channel[reached_])}, 0, [this] { dryUp(); });
}

/// The drop slides as its basin's clip, which then stands at home again, full of water.
void WaterMaze::flow() {
    const Clip from = basin(channel[reached_]), to = basin(channel[reached_ + 1]);
    const stage::Point home = from.position(), there = to.position();
    level_.enablefalse();
    from.raise();
    time_.tween(from, {.x = there.x, .y = there.y}, flowTime, [this, from, to, home] {
        level_.enabletrue();
        from.setPosition(home);
        from.gotoAndStop(Wet);
        to.gotoAndStop(Drop);
        to.raise();
        if (++reached_ + 1 < int(channel.size())) return;
        part("puz27").gotoAndStop(2);
        solve();
    });
}

} // namespace quellmoor::level_20
