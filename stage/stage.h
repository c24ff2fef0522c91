#pragma once

#include "platform/clock.h"
#include "stage/clip.h"
#include "stage/clip_art.h"
#include "stage/node.h"

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace quellmoor::stage {

/// Where a tween leads; what is not given stays as it is.
struct TweenTarget {
    std::optional<double> x, y, scaleX, scaleY, rotation, opacity;
};

enum class Ease { Out, InOut, Linear, Back };

/// The time of a part of the stage (see Branch).
struct BranchTime {
    platform::Clock clock;
    std::function<bool()> held;
};

/// The stage: one tree of clips, the pointer, and all that moves by itself.
class Stage {
public:
    static constexpr double width = 1280;
    static constexpr double height = 768;
    /// How soon after a tap the next one still belongs to a double tap.
    static constexpr double doubleTapTime = 300;

    explicit Stage(platform::Clock& clock);
    ~Stage();
    Stage(const Stage&) = delete;
    Stage& operator=(const Stage&) = delete;

    Clip root() const { return Clip(root_); }
    OwnedClip create(std::shared_ptr<const ClipArt> art);
    platform::Clock& clock() const { return clock_; }

    /// The language that texts show, now and when they are created.
    const std::string& language() const { return language_; }
    void setLanguage(std::string language);

    // Time
    /// Moves everything on: timers, playing clips, tweens. Safe to call with any length.
    void advance(double milliseconds);
    /// Runs `task` on every frame while the owner lives.
    void eachFrame(const platform::Lifetime& owner, std::function<void()> task);
    void tween(const platform::Lifetime& owner, const Clip& clip, const TweenTarget& target,
               double milliseconds, std::function<void()> done = {}, Ease ease = Ease::Out);
    /// Whether something moves without timers, so that the next frame can't wait.
    bool busy() const;
    /// Milliseconds until the next timer is due; negative when none waits.
    double untilNext() const;

    // Pointer, in stage units
    void pointerDown(Point at);
    void pointerMove(Point at);
    void pointerUp(Point at);
    void pointerLeave();
    /// The deepest clip that would take a tap here.
    Clip clipAt(Point at) const;
    /// Whether the thing under the pointer can be tapped.
    bool overButton() const;

    /// Announces something that will be shown soon: whoever paints makes it ready in quiet moments.
    void await(const Clip& clip);
    const std::vector<Clip>& awaited() const { return awaited_; }

    /// Changes whenever the picture may have changed.
    unsigned long version() const { return version_; }
    void touch() { ++version_; }

    // For the stage's own classes
    Node& rootNode() const { return *root_; }
    std::shared_ptr<Node> makeNode(std::shared_ptr<const ClipArt> art);
    void startDrag(const std::shared_ptr<Node>& node);
    void stopDrag(const Node& node);
    void keepPlaying(const std::shared_ptr<Node>& node);
    void drive(const std::shared_ptr<BranchTime>& time) { branches_.push_back(time); }
    /// The number of the pointer event that is being handled; 0 while none is.
    unsigned long handledEvent() const { return handled_; }
    const Node* pressedButton() const { return pressedButton_.lock().get(); }

private:
    struct Tween;
    struct FrameTask {
        std::weak_ptr<const void> owner;
        std::function<void()> task;
    };

    void settle();
    void pass(double milliseconds);
    void nextFrame();
    void updateTweens();
    void dispatch(Pointer kind, const std::shared_ptr<Node>& target, Point at);
    bool strayTap(const std::shared_ptr<Node>& hit, Point at);

    platform::Clock& clock_;
    std::string language_ = "english";
    unsigned long version_ = 1;
    std::vector<std::weak_ptr<Node>> fresh_;
    std::vector<std::weak_ptr<Node>> playing_;
    std::vector<FrameTask> frameTasks_;
    std::vector<std::unique_ptr<Tween>> tweens_;
    double tweensMoved_ = 0; // when
    std::vector<std::weak_ptr<BranchTime>> branches_;
    double frameDue_ = 0;
    std::vector<Clip> awaited_;

    struct Tap {
        std::weak_ptr<Node> thing;
        Point at;
        double time = -1e9;
    };
    Tap lastTap_;
    unsigned long events_ = 0, handled_ = 0, press_ = 0; // numbers of pointer events
    std::weak_ptr<Node> pressed_;
    std::weak_ptr<Node> pressedButton_;
    std::weak_ptr<Node> dragged_;
    Point grip_;
    Point pointer_;

    std::shared_ptr<Node> root_;
};

} // namespace quellmoor::stage
