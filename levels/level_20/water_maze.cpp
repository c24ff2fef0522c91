/*
 * Leads a drop along the basins listed in channel, one tap for each step. A tap on the next basin
 * raises asked_, and flow slides the drop after it, raising reached_ on each landing until the two
 * meet. A wrong tap while the drop rests is refused and sets everything back through dryUp;
 * reaching the end solves the riddle.
 */
#include "levels/level_20/water_maze.h"

#include "level_framework/level.h"
#include "levels/level_20/codes.h"

namespace quellmoor::level_20 {

using stage::Clip;

namespace {
constexpr int basins = 25;
const int steps = int(channel.size()) - 1;
constexpr double flowTime = 900;
constexpr int lookTime = 600;
const stage::Glow wrong{.colour = "#ff0000", .blur = 10};
} // namespace

WaterMaze::WaterMaze(level::Level& level)
    : Riddle(level, {.key = "ipuzzle1", .value = 2, .delay = lookTime}) {
    for (int i = 2; i <= basins; ++i) arm(basin(i), [this, i] { tap(i); });
    dryUp();
}

std::vector<int> WaterMaze::dryBasins() {
    std::vector<int> looks(basins, Dry);
    looks[channel[0] - 1] = Drop;
    return looks;
}

void WaterMaze::dryUp() {
    reached_ = asked_ = 0;
    const auto looks = dryBasins();
    for (int i = 1; i <= basins; ++i) {
        basin(i).gotoAndStop(looks[i - 1]);
        part("puz27.g", i).clearGlow();
    }
}

void WaterMaze::tap(int number) {
    // A basin tapped ahead still looks Dry; a second tap on it fails the comparison below and is
    // ignored because the drop is moving.
    if (basin(number).frame() != Dry || asked_ == steps) return;
    const bool flowing = asked_ > reached_;
    if (number == channel[asked_ + 1]) {
        ++asked_;
        // A flow under way goes on by itself, so a second one would move the same drop twice.
        if (!flowing) flow();
        return;
    }
    if (flowing) return;
    part("puz27.g", number).setGlow(wrong);
    refuse({basin(channel[reached_])}, 0, [this] { dryUp(); });
}

/// The drop slides as its basin's clip, which then stands at home again, full of water. It goes on as
/// far as the player has tapped ahead.
void WaterMaze::flow() {
    const Clip from = basin(channel[reached_]), to = basin(channel[reached_ + 1]);
    const stage::Point home = from.position(), there = to.position();
    from.raise();
    time_.tween(from, {.x = there.x, .y = there.y}, flowTime, [this, from, to, home] {
        from.setPosition(home);
        from.gotoAndStop(Wet);
        to.gotoAndStop(Drop);
        to.raise();
        if (++reached_ < asked_) return flow();
        if (reached_ < steps) return;
        part("puz27").gotoAndStop(2);
        solve();
    });
}

} // namespace quellmoor::level_20
