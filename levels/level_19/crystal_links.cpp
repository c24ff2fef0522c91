/*
 * Joins three pairs of crystals, either by two taps or by pulling from one to the other. A tap
 * sets chosen_, and a second tap on another end tries the join; a pull is replayed as two taps, so
 * both ways share the same checks. A pair's visible line is also the record that it is joined.
 */
#include "levels/level_19/crystal_links.h"

#include "level_framework/level.h"

#include <utility>

namespace quellmoor::level_19 {

using stage::Clip;

namespace {

struct Pair {
    char letter;
    const char* line;
};
constexpr Pair pairs[] = {{'a', "bc"}, {'b', "rc"}, {'c', "yc"}};

constexpr double lookTime = 200;
const stage::Glow chosenGlow{.blur = 20, .inner = true};

} // namespace

CrystalLinks::CrystalLinks(level::Level& level)
    : Riddle(level, {.key = "puzzle3", .value = 4, .sound = "gems"}) {
    for (const Pair& pair : pairs) {
        part(pair.line).setVisible(false);
        for (const Clip& end : row({pair.letter}, 2)) {
            // All three handlers sit on the same clip, so a plain tap also reaches pullTo(), which
            // ignores it because press and release met on one end.
            arm(end, [this, end] { tap(end); });
            end.on(stage::Pointer::Press, "pull", [this, end](const auto&) { pressed_ = end; });
            end.on(stage::Pointer::Release, "pull", [this, end](const auto&) { pullTo(end); });
        }
    }
}

Clip CrystalLinks::lineOf(const Clip& end) const {
    for (const Pair& pair : pairs)
        if (pair.letter == end.name()[0]) return part(pair.line);
    return {};
}

void CrystalLinks::drop() {
    chosen_.clearGlow();
    chosen_ = {};
}

void CrystalLinks::tap(const Clip& end) {
    level_.playsound("clicknew1");
    if (lineOf(end).visible()) return; // joined already
    if (chosen_ == end) return drop();
    if (chosen_) return join(end);
    chosen_ = end;
    end.setGlow(chosenGlow);
}

void CrystalLinks::pullTo(const Clip& end) {
    const Clip from = std::exchange(pressed_, {});
    if (!from || from == end) return; // a tap
    // An older choice would otherwise make tap(from) try a join.
    if (chosen_) drop();
    if (lineOf(from).visible()) return;
    tap(from);
    tap(end);
}

void CrystalLinks::join(const Clip& end) {
    const Clip line = lineOf(end);
    if (!(line == lineOf(chosen_))) {
        // Kept because drop() empties chosen_.
        const Clip first = chosen_;
        drop();
        return refuse({first, end});
    }
    end.setGlow(chosenGlow);
    line.setVisible(true);
    level_.playsound("gems");
    // Input stays off until the callback clears the glow and chosen_, so no tap can meet a
    // half-finished join.
    level_.enablefalse();
    time_.after(lookTime, [this, end] {
        end.clearGlow();
        drop();
        level_.enabletrue();
        if (++joined_ == int(std::size(pairs))) solve();
    });
}

} // namespace quellmoor::level_19
