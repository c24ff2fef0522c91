#pragma once

#include "stage/picture.h"
#include "stage/text_picture.h"
#include "stage/texts.h"

#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

namespace quellmoor::stage {

/// Frames on which something exists; all of them unless ranges are given.
class FrameSet {
public:
    static constexpr int open = 1 << 30;

    void add(int first, int last) { ranges_.emplace_back(first, last); }
    bool has(int frame) const {
        if (ranges_.empty()) return true;
        for (auto [first, last] : ranges_)
            if (frame >= first && frame <= last) return true;
        return false;
    }
    /// The highest frame that is named.
    int highest() const {
        int highest = 1;
        for (auto [first, last] : ranges_) highest = std::max(highest, last == open ? first : last);
        return highest;
    }
    friend bool operator==(const FrameSet&, const FrameSet&) = default;

private:
    std::vector<std::pair<int, int>> ranges_;
};

/// A place on the way of something that moves with its parent's frames.
struct MotionKey {
    int frame = 1;
    Placement offset; // added to the place in the drawing; scales multiply
    double opacity = 1;
};

struct ClipElement;

/// What an art file says of a clip: everything that its instances have in common.
struct ClipArt {
    enum class Play { Stand, Once, Loop };
    enum class Input { On, SelfOff, Off };

    std::string name; // its class, for messages
    Rect viewBox;     // its page; what is placed by an <image> is scaled by it
    int frames = 1;
    std::vector<std::pair<std::string, int>> labels; // in frame order
    Play play = Play::Stand;
    Input input = Input::On;
    bool button = false;
    bool visible = true;
    std::optional<Rect> window; // children show only inside it
    std::vector<ClipElement> elements; // from the back to the front

    int frameOf(std::string_view label) const; // 0 when there is none
    /// Nothing but shapes on one frame: it can be painted into a larger picture.
    bool still() const;
};

/// One thing in a clip's drawing.
struct ClipElement {
    enum class Kind { Shape, Clip, Text, HitArea };

    Kind kind = Kind::Shape;
    FrameSet on;
    std::string name;
    Placement place;
    double opacity = 1;
    std::vector<MotionKey> motion;

    PicturePtr picture;                  // Shape
    std::shared_ptr<const ClipArt> clip; // Clip
    Rect area;                           // HitArea
    TextStyle style;                     // Text
    std::string text;                    // Text: the first content, when it has no key
    std::string key;                     // Text: its key in `texts`
    std::shared_ptr<const Texts> texts;
};

} // namespace quellmoor::stage
