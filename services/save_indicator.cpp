/*
 * Slides the save clip in for signed-in players and out again when the save ends, or puts it back
 * without a slide after longestSave.
 */
#include "services/save_indicator.h"

namespace quellmoor::services {

namespace {
constexpr double restingX = 1346.25;
constexpr double shownX = 1120;
constexpr double longestSave = 9000;
} // namespace

void SaveIndicator::CheckTimeToSave() {
    if (!services_.isSignedIn()) return;
    // Without this the previous save's timer could hide the clip in the middle of this one.
    scope_.end();
    scope_.tween(saveMc_, {.x = shownX}, 500, [this] { saveMc_["mc"].gotoAndPlay(2); });
    scope_.after(longestSave, [this] {
        saveMc_["mc"].gotoAndStop(1);
        saveMc_.setPosition({restingX, saveMc_.position().y});
    });
}

void SaveIndicator::CheckTimeToSaveEnd() {
    scope_.end();
    saveMc_["mc"].gotoAndStop(1);
    scope_.tween(saveMc_, {.x = restingX}, 500);
}

} // namespace quellmoor::services
