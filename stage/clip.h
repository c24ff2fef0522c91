#pragma once

#include "stage/geometry.h"

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace quellmoor::stage {

class Clip;
class Node;

enum class Pointer {
    Press,   // pointer down
    Release, // pointer up, wherever it went down
    Click,   // down and up on the same thing
    Leave,   // the pointer left the window
};

struct PointerEvent;
using PointerHandler = std::function<void(const PointerEvent&)>;
using FrameMethod = std::function<void()>;

/// A soft light around (or inside) what a clip shows.
struct Glow {
    std::string colour = "#ffffff";
    double opacity = 1;
    double blur = 4;
    bool inner = false;

    friend bool operator==(const Glow&, const Glow&) = default;
};

/// Something on the stage: a drawing with frames, a button, a text.
///
/// A Clip is a light reference. It may outlive what it names: then, and when nothing was ever found
/// under a name, every call does nothing and every question has a harmless answer. So a late timer
/// or an answer that comes after the player has gone can do no damage.
class Clip {
public:
    Clip() = default;
    explicit Clip(const std::shared_ptr<Node>& node) : node_(node) {}

    bool exists() const { return !node_.expired(); }
    explicit operator bool() const { return exists(); }
    friend bool operator==(const Clip& a, const Clip& b) { return a.node() == b.node(); }

    // Children
    /// A child by its instance name; a debug line tells when there is none.
    Clip operator[](std::string_view name) const;
    /// The same without a word, for asking whether it is there.
    Clip find(std::string_view name) const;
    Clip parent() const;
    const std::string& name() const;
    void setName(std::string name) const;
    /// Puts a clip on top of what is in here, taking it from where it was.
    Clip add(const Clip& child) const;
    /// Like `add`, but what was added before leaves first: a holder shows one thing.
    Clip show(const Clip& child) const;
    /// Takes this clip off its parent. Unless somebody owns it, that is its end.
    void remove() const;
    /// Removes all that was added, leaving what the drawing itself holds.
    void empty() const;
    /// Clips that were added to what the drawing itself holds.
    std::vector<Clip> added() const;
    void raise() const;
    bool onStage() const;

    // Frames
    int frame() const;
    int frames() const;
    /// The label of this frame, or of the last one before it that has a label.
    const std::string& label() const;
    std::vector<std::string> labels() const;
    bool hasLabel(std::string_view label) const;
    bool playing() const;
    void play() const;
    void stop() const;
    void gotoAndStop(int frame) const;
    void gotoAndStop(std::string_view label) const;
    void gotoAndPlay(int frame) const;
    void gotoAndPlay(std::string_view label) const;
    void nextFrame() const;
    /// The method that runs whenever this frame is arrived at; the last one attached counts.
    void onFrame(int frame, FrameMethod method) const;
    void onFrame(std::string_view label, FrameMethod method) const;

    // Looks
    bool visible() const;
    void setVisible(bool visible) const;
    double opacity() const;
    void setOpacity(double opacity) const;
    Placement place() const;
    void setPlace(const Placement& place) const;
    Point position() const;
    void setPosition(Point position) const;
    void setScale(double scale) const;
    void setGlow(const Glow& glow) const;
    void clearGlow() const;
    const std::string& text() const;
    /// A text field's content, or that of the only text in a clip.
    void setText(std::string text) const;
    /// Shows another of the module's texts in the player's language.
    void setTextKey(std::string key) const;

    // Space
    /// Its place on the stage: what the drawing marks as tapped, or else all that is visible.
    Rect bounds() const;
    bool overlaps(const Clip& other) const;
    Point toStage(Point inHere) const;
    Point fromStage(Point onStage) const;

    // Input
    /// One handler per event and id: adding again replaces, removing what isn't there is harmless.
    void on(Pointer event, std::string_view id, PointerHandler handler) const;
    void off(Pointer event, std::string_view id = "") const;
    void onPress(PointerHandler handler) const { on(Pointer::Press, "", std::move(handler)); }
    void onClick(PointerHandler handler) const { on(Pointer::Click, "", std::move(handler)); }
    /// Whether the clip and all in it take the pointer.
    void setInput(bool on) const;
    bool takesInput() const;
    /// Buttons show a hand, dip while pressed and forgive a tap right beside them.
    void setButton(bool button) const;
    void startDrag() const;
    void stopDrag() const;

    // Time, ending with the clip
    void after(double milliseconds, std::function<void()> task) const;

    std::shared_ptr<Node> node() const { return node_.lock(); }

private:
    std::weak_ptr<Node> node_;
};

/// A clip that stays alive while nobody shows it.
class OwnedClip : public Clip {
public:
    OwnedClip() = default;
    explicit OwnedClip(std::shared_ptr<Node> node) : Clip(node), owned_(std::move(node)) {}
    /// Takes it off the stage and ends it.
    void discard();

private:
    std::shared_ptr<Node> owned_;
};

struct PointerEvent {
    Pointer kind;
    Clip target;  // the deepest clip under the pointer
    Clip current; // the clip whose handler runs
    Point at;     // on the stage
};

} // namespace quellmoor::stage
