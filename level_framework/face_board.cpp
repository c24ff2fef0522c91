/*
 * Runs a board on which pictures change places by taps or ring buttons. The pictures are frame
 * numbers in faces_; the clips only travel for show and then return to homes_. A move goes from
 * slide through one glide per place to arrive, which shifts the frames and has the board judged.
 * Input is off from slide to arrive, so moves can't overlap.
 */
#include "level_framework/face_board.h"

#include "level_framework/level.h"

#include <algorithm>

namespace quellmoor::level {

using stage::Clip;

// The base copies its parts of the design before the move empties it, and faces_ reads design_,
// which must stay declared first.
FaceBoard::FaceBoard(Level& level, FaceBoardDesign design)
    : Riddle(level, design.solved, design.clue), design_(std::move(design)),
      faces_(design_.start) {
    for (int i = 1; i <= count(); ++i) {
        homes_.push_back(place(i).position());
        if (design_.rings.empty()) arm(place(i), [this, i] { tap(i); });
    }
    for (const Ring& ring : design_.rings)
        arm(part(ring.button), [this, places = ring.places] {
            level_.playsound(design_.click);
            if (mayMove()) slide(places);
        });
    if (!design_.resetButton.empty())
        arm(part(design_.resetButton), [this] {
            level_.playsound(design_.click);
            reset();
        });
    if (!design_.enterButton.empty()) arm(part(design_.enterButton), [this] { enter(); });
    // A deriving class's reset can't run yet during construction, so only the board's own part is
    // done here.
    FaceBoard::reset();
}

void FaceBoard::reset() {
    drop();
    for (int i = 1; i <= count(); ++i) setFace(i, design_.start[i - 1]);
}

void FaceBoard::setFace(int number, int picture) {
    faces_[number - 1] = picture;
    place(number).gotoAndStop(picture);
}

// ---- choosing

void FaceBoard::tap(int number) {
    level_.playsound(design_.click);
    if (!mayMove()) return;
    const bool onGap = design_.gap && face(number) == design_.gap;
    // Here one tap is a whole move. A tap on a gap, or on a picture with no gap beside it, does
    // nothing.
    if (design_.gap && !design_.choosesGap) {
        if (const int gap = onGap ? 0 : gapBeside(number)) {
            choose(number);
            slide({number, gap});
        }
        return;
    }
    // With gaps, a tap on any picture makes it the chosen one, replacing an earlier choice; only a
    // gap goes on. Without gaps, the first tap chooses and the second exchanges.
    if (design_.gap ? !onGap : !chosen_) return choose(number);
    if (!chosen_) return;
    if (chosen_ == number) return choseAgain();
    if (!touch(chosen_, number))
        return refuse({place(chosen_), place(number)}, 0, [this] { drop(); });
    place(number).setGlow(design_.glow);
    slide({chosen_, number});
}

void FaceBoard::choose(int number) {
    drop();
    chosen_ = number;
    place(number).setGlow(design_.glow);
}

void FaceBoard::drop() {
    chosen_ = 0;
    for (int i = 1; i <= count(); ++i) place(i).clearGlow();
}

// Only the row of `a` is read, so a pair that may move both ways must be listed in both rows.
bool FaceBoard::touch(int a, int b) const {
    return design_.neighbours.empty() ||
           std::ranges::find(design_.neighbours[a - 1], b) != design_.neighbours[a - 1].end();
}

/// With two gaps to go to, the neighbour that is named last.
int FaceBoard::gapBeside(int number) const {
    int gap = 0;
    const auto look = [&](int each) {
        if (face(each) == design_.gap) gap = each;
    };
    if (design_.neighbours.empty())
        for (int i = 1; i <= count(); ++i) look(i);
    else
        std::ranges::for_each(design_.neighbours[number - 1], look);
    return gap;
}

// ---- moving

/// The clips slide as if they were the pictures; then they stand at home again with other frames.
void FaceBoard::slide(const std::vector<int>& places) {
    level_.enablefalse();
    moving_ = int(places.size());
    for (std::size_t i = places.size(); i-- > 0;) // the first one, which was tapped, on top
        glide(places[i], places[(i + 1) % places.size()], [this, places] {
            if (--moving_ == 0) arrive(places);
        });
}

void FaceBoard::glide(int from, int to, std::function<void()> done) {
    const Clip clip = place(from);
    clip.raise();
    const auto leg = [this, clip](stage::Point end, std::function<void()> then) {
        time_.tween(clip, {.x = end.x, .y = end.y}, design_.slideTime, std::move(then),
                    stage::Ease::InOut);
    };
    const stage::Point home = homes_[to - 1];
    for (const Bend& bend : design_.bends)
        if (std::minmax(bend.from, bend.to) == std::minmax(from, to))
            return leg(part(bend.by).position(), [leg, home, done] { leg(home, done); });
    leg(home, std::move(done));
}

void FaceBoard::arrive(const std::vector<int>& places) {
    for (const int each : places) place(each).setPosition(homes_[each - 1]);
    moved(places);
    // Has to follow moved, which has just put the last place's picture here.
    if (design_.leftBehind) setFace(places.front(), design_.leftBehind);
    if (design_.choosesGap)
        choose(places.back()); // it may go on
    else
        drop();
    level_.enabletrue();
    check();
}

void FaceBoard::moved(const std::vector<int>& places) {
    const int last = face(places.back());
    // Runs backwards so that each face is read before it is overwritten: 5, 6, 7 become 7, 5, 6.
    for (std::size_t i = places.size() - 1; i > 0; --i) setFace(places[i], face(places[i - 1]));
    setFace(places.front(), last);
}

// ---- judging

bool FaceBoard::right() const {
    // A goal of {3, 0, 2} accepts 3, 1, 2. Lists of unequal length never match, so goal needs an
    // entry for each place.
    return std::ranges::equal(faces_, design_.goal,
                              [](int face, int goal) { return !goal || face == goal; });
}

void FaceBoard::check() {
    if (!design_.enterButton.empty() || !right()) return;
    if (!clueSeen()) return refuse(row(design_.places, count()));
    drop(); // the last piece has nowhere to go on to
    solve();
}

void FaceBoard::enter() {
    level_.playsound(design_.click);
    if (right() && clueSeen()) return solve();
    // A right board whose clue hasn't been seen also ends here and starts again, while check asks
    // for no reset.
    refuse(row(design_.places, count()), design_.wrongMessage, [this] { reset(); });
}

} // namespace quellmoor::level
