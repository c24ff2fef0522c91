/*
 * Flips a touched leaflet between frames 1 and 2, and solves the riddle once the whole row matches
 * openFern.
 */
#include "levels/level_18/fern.h"

#include "level_framework/level.h"
#include "levels/level_18/codes.h"

#include <algorithm>

namespace quellmoor::level_18 {

using stage::Clip;

Fern::Fern(level::Level& level)
    : Riddle(level, {.key = "puzzle5", .value = 5, .show = "a6", .delay = 100}) {
    for (const Clip& leaflet : row("n", openFern.size())) {
        leaflet.gotoAndStop(1);
        arm(leaflet, [this, leaflet] { touch(leaflet); });
    }
}

void Fern::touch(const Clip& leaflet) {
    level_.playsound("numcick");
    leaflet.gotoAndStop(leaflet.frame() == 1 ? 2 : 1);
    // Compared after the flip, leaflet by leaflet, so the frame numbers must keep the meaning that
    // openFern gives them.
    if (std::ranges::equal(row("n", openFern.size()), openFern, {}, &Clip::frame)) solve();
}

} // namespace quellmoor::level_18
