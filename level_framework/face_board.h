#pragma once

#include "level_framework/riddle.h"

namespace quellmoor::level {

/// A button that moves the pictures of a ring or row one place on, the last one to the first place.
struct Ring {
    std::string button;
    std::vector<int> places;
};

/// A way that isn't straight: pictures between these two places pass the clip `by`.
struct Bend {
    int from, to;
    std::string by;
};

/// What a board of pictures needs to know of its level. Places count from 1, pictures are frames.
///
///     faceBoard({.start = {1, 2, 3}, .goal = {3, 1, 2}, .solved = {"puzzle5", 2}}) // exchange two
///     faceBoard({..., .gap = 9})                       // a tap slides a picture into the gap
///     faceBoard({..., .rings = {{"n1", {1, 2, 3}}}})   // a button turns a ring
struct FaceBoardDesign {
    std::vector<int> start;
    std::vector<int> goal; // 0 where any picture will do
    Solved solved;
    NeededClue clue = {};
    int wrongMessage = 0;

    std::string places = "q";                      // q1, q2, ...; also "puz41.q"
    std::vector<std::vector<int>> neighbours = {}; // of place 1, 2, ...; all touch when left out
    int gap = 0;              // the picture that is no picture; there may be several gaps
    bool choosesGap = false;  // the player taps a picture and then the gap for it
    int leftBehind = 0;       // what a picture leaves where it was, unless that is a gap again
    std::vector<Ring> rings = {};
    std::vector<Bend> bends = {};
    std::string resetButton = "";
    std::string enterButton = ""; // judges the board, which starts again when wrong; else by itself
    double slideTime = 500;
    std::string click = "numcick";
    stage::Glow glow = {.blur = 15}; // a chosen picture
};

/// Pictures that move between fixed places: two exchange, one slides into a gap, or a whole ring
/// turns. The board starts afresh with each visit.
///
/// A level with a rule on top of these derives its own puzzle from this one.
class FaceBoard : public Riddle {
public:
    FaceBoard(Level& level, FaceBoardDesign design);

protected:
    /// Puts all back as it was in the beginning.
    virtual void reset();
    /// The chosen picture was tapped again; the choice is dropped.
    virtual void choseAgain() { drop(); }
    /// The pictures of these places have just moved on by one, the last one to the first.
    virtual void moved(const std::vector<int>& places);
    /// Whether the board is as it should be.
    bool right() const override;

    /// Looks whether the board is solved; for moves of the level's own.
    void check();
    void drop();
    int face(int place) const { return faces_[place - 1]; }
    void setFace(int place, int picture);
    stage::Clip place(int number) const { return Riddle::part(design_.places, number); }
    int count() const { return int(design_.start.size()); }

private:
    void tap(int place);
    void choose(int place);
    void slide(const std::vector<int>& places);
    void glide(int from, int to, std::function<void()> done);
    void arrive(const std::vector<int>& places);
    void enter();
    bool touch(int a, int b) const;
    int gapBeside(int place) const;

    FaceBoardDesign design_;
    std::vector<int> faces_;
    std::vector<stage::Point> homes_;
    int moving_ = 0; // pictures on their way
    int chosen_ = 0;
};

/// For a design's `Run`.
inline Run faceBoard(FaceBoardDesign design) {
    return {[design](Level& level) { return std::make_unique<FaceBoard>(level, design); }};
}

} // namespace quellmoor::level
