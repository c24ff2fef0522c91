/*
 * Lets the player pick a loose wire and then its two contacts, collecting the pressed numbers in
 * taken_. The first entry is a wire's end, 10 to 13, and the rest are contacts; press() checks the
 * row after each addition, so join() gets a complete, matching one. Both a refusal and a join
 * finish with drop(), which empties taken_ for the next wire.
 */
#include "levels/level_18/wire_panel.h"

#include "level_framework/level.h"
#include "levels/level_18/clues.h"
#include "levels/level_18/codes.h"
#include "levels/level_18/design_parts.h"

namespace quellmoor::level_18 {

using stage::Clip;

namespace {
constexpr int contacts = 9, firstEnd = 10; // h1 to h9, and h10 to h13
const stage::Glow taken{.colour = "#00ffff", .blur = 10};
} // namespace

WirePanel::WirePanel(level::Level& level)
    : Riddle(level, {.key = "puzzle10", .value = 3, .show = "a4"},
             {.seen = diaryRead, .waits = true}) {
    for (int i = 1; i <= contacts + int(wires.size()); ++i)
        arm(part("h", i), [this, i] { press(i); });
}

void WirePanel::press(int number) {
    if (!mayMove()) return;
    if (taken_.empty() && number < firstEnd) return; // no wire for it
    level_.playsound("numcick");
    taken_.push_back(number);
    part("h", number).setGlow(taken);
    if (!fits()) {
        std::vector<Clip> shaken;
        for (const int each : taken_) shaken.push_back(part("h", each));
        return refuse(shaken, 0, [this] { drop(); });
    }
    if (taken_.size() == 3) join(taken_.front() - firstEnd + 1);
}

/// Whether a wire has been taken, and only contacts of its own after it.
bool WirePanel::fits() const {
    // End 11 gives index 1, the wire between 6 and 8. Either contact may come first, but 6 twice
    // fails, and so does another wire's end.
    const auto [one, other] = wires[taken_.front() - firstEnd];
    for (std::size_t i = 1; i < taken_.size(); ++i)
        if ((taken_[i] != one && taken_[i] != other) || taken_[i] == taken_[i - 1]) return false;
    return true;
}

void WirePanel::join(int wire) {
    part("h", taken_.front()).setVisible(false);
    layWire(level_.views().stateClip(), wire);
    // Must follow the lines above, which still need taken_.
    drop();
    if (++joined_ == int(wires.size())) solve();
}

void WirePanel::drop() {
    for (const int each : taken_) part("h", each).clearGlow();
    taken_.clear();
}

} // namespace quellmoor::level_18
