/*
 * Runs a memory game in which one mistake undoes all pairs found. A tap opens a box, the second
 * one starts a short wait, and judge then either keeps the pair or shuts everything and moves the
 * ring.
 */
#include "levels/level_16/earrings.h"

#include "level_framework/level.h"

namespace quellmoor::level_16 {

using stage::Clip;

namespace {

constexpr int pairs = 9;
constexpr double lookTime = 400, moveTime = 500;
/// The boxes that move, one behind the other.
constexpr const char* ring[] = {"N1", "N2", "S1", "S2", "S9", "S5",
                                "S8", "N8", "N7", "N6", "N5", "N3"};

// The last frame means open, so a found pair, left there, cannot be chosen again.
bool isOpen(const Clip& box) { return box.frame() == box.frames(); }
/// N1 and S1 belong together.
bool match(const Clip& a, const Clip& b) { return a.name().substr(1) == b.name().substr(1); }

} // namespace

Earrings::Earrings(level::Level& level) : Riddle(level, {}), judgement_(level.stage()) {
    for (const char* half : {"N", "S"})
        for (const Clip& box : row(half, pairs)) {
            boxes_.push_back(box);
            arm(box, [this, box] { open(box); });
            box.onFrame(box.frames(), [this] { level_.enabletrue(); });
        }
    // A new start leaves the boxes where they have moved to.
    level.puzzleView().resetButton().onClick([this](const auto&) {
        level_.playsound("clicknew1");
        shutAll();
    });
}

// The pending judgement must end first: judge would otherwise read chosen_[0] from an emptied
// list.
void Earrings::shutAll() {
    judgement_.end();
    chosen_.clear();
    found_ = 0;
    for (const Clip& box : boxes_) box.gotoAndStop(1);
}

void Earrings::open(const Clip& box) {
    level_.playsound("clicknew1");
    // Input returns when the second box is open, perhaps before the judgement, so a third box is
    // turned away here.
    if (isOpen(box) || chosen_.size() == 2) return;
    chosen_.push_back(box);
    level_.enablefalse();
    box.gotoAndPlay(2);
    if (chosen_.size() == 2) judgement_.after(lookTime, [this] { judge(); });
}

void Earrings::judge() {
    if (!match(chosen_[0], chosen_[1]))
        return refuse(chosen_, 0, [this] {
            shutAll();
            time_.after(0, [this] { moveRing(); }); // once the refusal has given the input back
        });
    chosen_.clear();
    if (++found_ == pairs) solve();
}

// Each box takes the place of the next in the list, and the last, N3, that of N1. All places are
// read before anything moves, and read anew each time, so a second mistake carries on from the
// first.
void Earrings::moveRing() {
    level_.enablefalse();
    const std::size_t count = std::size(ring);
    std::vector<stage::Point> places;
    for (const char* box : ring) places.push_back(part(box).position());
    for (std::size_t i = 0; i < count; ++i) {
        const stage::Point next = places[(i + 1) % count];
        time_.tween(part(ring[i]), {.x = next.x, .y = next.y}, moveTime);
    }
    time_.after(moveTime, [this] { level_.enabletrue(); });
}

} // namespace quellmoor::level_16
