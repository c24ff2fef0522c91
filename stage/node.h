#pragma once

#include "stage/clip.h"
#include "stage/clip_art.h"

#include <map>
#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace quellmoor::stage {

class Stage;
struct BranchTime;

/// What a Clip refers to: one instance of some art, with its frame, its children and its handlers.
/// Only the stage's own classes use it; the game speaks to clips.
class Node : public std::enable_shared_from_this<Node> {
public:
    /// One thing in drawing order: a part of the art, or a clip that was added.
    struct Layer {
        static constexpr int added = 1 << 30;
        int element = added;        // its place in the art
        std::shared_ptr<Node> node; // null for shapes and hit areas
    };
    struct TextContent {
        std::shared_ptr<const ClipElement> element;
        std::string key;
        std::string text;
        std::string language;
        PicturePtr picture;
    };

    Node(Stage& stage, std::shared_ptr<const ClipArt> art);
    Node(Stage& stage, std::shared_ptr<const ClipElement> text);
    ~Node();
    Node(const Node&) = delete;
    Node& operator=(const Node&) = delete;

    // Frames
    void showFrame(int frame);
    void advanceFrame();
    void runFreshMethod();
    void runMethod();
    void buildChildren();

    // Children
    std::shared_ptr<Node> findChild(std::string_view name) const;
    void addChild(const std::shared_ptr<Node>& child);
    void removeChild(Node& child);
    bool isOnStage() const;
    /// The time it lives in, when that is not the stage's own.
    std::shared_ptr<BranchTime> branchTime() const;
    bool isHeld() const;
    const ClipElement& elementOf(const Layer& layer) const { return art->elements[layer.element]; }

    // Space
    Matrix matrix() const { return place.matrix(); }
    Matrix toStage() const;
    Rect ownBounds() const; // in its own units
    Rect hitArea() const;   // marked in the drawing; empty when it is tapped on its paint
    void moveTo(const Placement& newPlace);

    // Text
    void setText(std::string text);
    void setLanguage(const std::string& language);
    void setKey(std::string key);
    std::shared_ptr<Node> textNode();

    void touch() const;

    Stage& stage;
    std::shared_ptr<const ClipArt> art; // empty for a text
    Node* parent = nullptr;
    std::string name;
    std::weak_ptr<BranchTime> time; // for this clip and all in it

    int frame = 1;
    bool playing = false;
    bool fresh = true;        // nothing has run on its first frame yet
    std::map<int, FrameMethod> methods;
    std::vector<Layer> layers;

    Placement place;
    bool placedByCode = false; // the drawing's motion no longer moves it
    double opacity = 1;
    bool visible = true;
    bool takesInput = true;    // with its children
    bool takesOwnInput = true; // its own drawing
    bool button = false;
    std::optional<Glow> glow;
    std::optional<TextContent> content;

    struct Listener {
        Pointer event;
        std::string id;
        PointerHandler handler;
        unsigned long armedIn = 0; // the pointer event that was being handled, if one was
    };
    std::vector<Listener> listeners;

private:
    std::shared_ptr<Node> makeChild(const ClipElement& element);
    void applyMotion(Node& child, const ClipElement& element) const;
    void refreshText();
};

} // namespace quellmoor::stage
