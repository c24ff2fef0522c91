/*
 * Runs one instance of a clip: which elements of its art exist on the current frame, where motion
 * puts them, which frame method runs and how children are attached. Changing frame sets the
 * number, rebuilds the layers, asks for painting and then runs the method, in that order. Layers
 * share ownership of their children, while the parent link is a bare pointer that must be cleared
 * whenever a child leaves or its parent dies. A text is a node with content and an empty art.
 */
#include "stage/node.h"

#include "stage/stage.h"

#include <algorithm>

namespace quellmoor::stage {

Node::Node(Stage& s, std::shared_ptr<const ClipArt> a) : stage(s), art(std::move(a)) {
    button = art->button;
    visible = art->visible;
    takesInput = art->input != ClipArt::Input::Off;
    takesOwnInput = art->input == ClipArt::Input::On;
    // Art with a single frame never counts as playing, even if it is marked to play.
    playing = art->play != ClipArt::Play::Stand && art->frames > 1;
    buildChildren();
}

Node::Node(Stage& s, std::shared_ptr<const ClipElement> text)
    : stage(s), art(std::make_shared<const ClipArt>()) {
    content = TextContent{text, text->key, text->text, stage.language(), nullptr};
    takesInput = false; // words never stand between the finger and the button below
    fresh = false;
    refreshText();
}

/// Children that somebody owns live on, without a parent.
Node::~Node() {
    for (const Layer& layer : layers)
        if (layer.node) layer.node->parent = nullptr;
}

// ---- frames

void Node::showFrame(int target) {
    // Out of range means the nearest end: with 10 frames, 0 shows 1 and 99 shows 10. Asking for
    // the current frame does nothing, so its method doesn't run again.
    target = std::clamp(target, 1, art->frames);
    if (target == frame) return;
    // The frame's method may take this clip off its parent and drop the last other reference; this
    // one keeps the node until the function returns.
    const auto alive = shared_from_this();
    frame = target;
    fresh = false;
    buildChildren();
    touch();
    // Comes last so that the method finds this frame's children in place and may itself move on to
    // another frame.
    runMethod();
}

void Node::runMethod() {
    const auto found = methods.find(frame);
    if (found == methods.end() || !found->second) return;
    const FrameMethod method = found->second; // it may attach another one to this frame
    method();
}

void Node::runFreshMethod() {
    if (!fresh) return;
    // Cleared before the call, so that a method which leads back here doesn't run a second time.
    fresh = false;
    runMethod();
}

void Node::advanceFrame() {
    if (!playing || isHeld()) return;
    if (frame < art->frames) {
        showFrame(frame + 1);
    } else if (art->play == ClipArt::Play::Loop) {
        showFrame(1);
    } else {
        // The last frame stays for one more step before playing ends: with 3 frames the steps show
        // 2 and 3, and the next one only clears the flag.
        playing = false;
    }
}

void Node::buildChildren() {
    const auto present = [this](int index) { return art->elements[index].on.has(frame); };
    std::vector<std::shared_ptr<Node>> leaving;
    // A layer present on both the old and the new frame is kept, so its child goes on with its own
    // frame, handlers and placement. Clips added by code stay on all frames.
    std::erase_if(layers, [&](Layer& layer) {
        if (layer.element == Layer::added || present(layer.element)) return false;
        if (layer.node) leaving.push_back(layer.node);
        return true;
    });
    // The list above has kept these nodes alive through the erasing. Those with another owner live
    // on, so they must not point back here.
    for (const auto& node : leaving) node->parent = nullptr;
    for (int i = 0; i < int(art->elements.size()); ++i) {
        if (!present(i)) continue;
        const ClipElement& element = art->elements[i];
        auto known = std::find_if(layers.begin(), layers.end(),
                                  [i](const Layer& layer) { return layer.element == i; });
        if (known == layers.end()) {
            // Keeps the art's drawing order: with layers 0 and 3 present, element 2 goes in before
            // 3. The number for added clips is far above ordinary element numbers, so they stay on
            // top.
            const auto behind = std::find_if(layers.begin(), layers.end(),
                                             [i](const Layer& layer) { return layer.element > i; });
            known = layers.insert(behind, Layer{i, makeChild(element)});
        }
        if (known->node && !element.motion.empty()) applyMotion(*known->node, element);
    }
}

// Shapes and hit areas get no node and are read from the art directly. A text's pointer refers to
// the element but shares ownership of the whole art, so the element can't vanish while the text
// lives.
std::shared_ptr<Node> Node::makeChild(const ClipElement& element) {
    std::shared_ptr<Node> child;
    if (element.kind == ClipElement::Kind::Clip)
        child = stage.makeNode(element.clip);
    else if (element.kind == ClipElement::Kind::Text)
        child = std::make_shared<Node>(stage, std::shared_ptr<const ClipElement>(art, &element));
    else
        return nullptr;
    child->name = element.name;
    child->place = element.place;
    child->opacity = element.opacity;
    child->parent = this;
    return child;
}

void Node::applyMotion(Node& child, const ClipElement& element) const {
    const auto& keys = element.motion;
    // Relies on the keys being in frame order. Before the first key the first one applies, and
    // after the last key the last one holds.
    auto next = std::find_if(keys.begin(), keys.end(),
                             [this](const MotionKey& key) { return key.frame > frame; });
    MotionKey now = next == keys.begin() ? keys.front() : *(next - 1);
    if (next != keys.begin() && next != keys.end()) {
        // Eases in and out between two keys. With keys at frames 1 and 5, frame 2 has part 0.25
        // and t = 0.0625 * 2.5, about 0.16, so a move of 100 units has covered about 16.
        const double part = double(frame - now.frame) / (next->frame - now.frame);
        const double t = part * part * (3 - 2 * part);
        const auto mix = [t](double from, double to) { return from + (to - from) * t; };
        const Placement &from = now.offset, &to = next->offset;
        now.offset = {mix(from.x, to.x), mix(from.y, to.y), mix(from.scaleX, to.scaleX),
                      mix(from.scaleY, to.scaleY), mix(from.rotation, to.rotation)};
        now.opacity = mix(now.opacity, next->opacity);
    }
    // Once code has placed the child, the motion leaves its opacity alone as well.
    if (child.placedByCode) return;
    const Placement& home = element.place;
    // Motion is relative to the drawn place: shifts and turns are added, scales and opacity
    // multiplied.
    child.place = {home.x + now.offset.x, home.y + now.offset.y, home.scaleX * now.offset.scaleX,
                   home.scaleY * now.offset.scaleY, home.rotation + now.offset.rotation};
    child.opacity = element.opacity * now.opacity;
}

// ---- children

std::shared_ptr<Node> Node::findChild(std::string_view wanted) const {
    // The uppermost direct child wins over anything deeper. A child with another name isn't
    // searched, so its contents stay its own.
    for (auto layer = layers.rbegin(); layer != layers.rend(); ++layer)
        if (layer->node && layer->node->name == wanted) return layer->node;
    for (const Layer& layer : layers) // groups without a name only hold things together
        if (layer.node && layer.node->name.empty())
            if (auto found = layer.node->findChild(wanted)) return found;
    return nullptr;
}

void Node::addChild(const std::shared_ptr<Node>& child) {
    for (const Node* above = this; above; above = above->parent)
        if (above == child.get()) return; // nothing can hold itself
    // A clip has one parent at a time. Adding it again to the same parent brings it to the top.
    if (child->parent) child->parent->removeChild(*child);
    child->parent = this;
    layers.push_back({Layer::added, child});
    touch();
}

void Node::removeChild(Node& child) {
    const auto found = std::find_if(layers.begin(), layers.end(), [&](const Layer& layer) {
        return layer.node.get() == &child;
    });
    if (found == layers.end()) return;
    touch();
    // The layer may hold the last reference, so the node is kept until its parent link is cleared
    // and the layer is gone.
    const auto alive = found->node;
    alive->parent = nullptr;
    layers.erase(found);
}

bool Node::isOnStage() const {
    const Node* top = this;
    while (top->parent) top = top->parent;
    return top == &stage.rootNode();
}

std::shared_ptr<BranchTime> Node::branchTime() const {
    // The nearest holder with a living time decides; one whose time has expired is passed over.
    for (const Node* at = this; at; at = at->parent)
        if (auto found = at->time.lock()) return found;
    return nullptr;
}

bool Node::isHeld() const {
    const auto found = branchTime();
    return found && found->held();
}

// ---- space

Matrix Node::toStage() const {
    Matrix result = matrix();
    // The outer map goes on the left because it is applied after the inner ones.
    for (const Node* above = parent; above; above = above->parent) result = above->matrix() * result;
    return result;
}

Rect Node::ownBounds() const {
    if (content) return content->picture ? content->picture->bounds() : Rect{};
    Rect result;
    for (const Layer& layer : layers) {
        if (layer.node) {
            // Hidden children take no room, so showing or hiding one can change the bounds of what
            // holds it.
            if (layer.node->visible) result = result.joined(layer.node->matrix() * layer.node->ownBounds());
        } else {
            const ClipElement& element = elementOf(layer);
            result = result.joined(element.picture ? element.picture->bounds() : element.area);
        }
    }
    return art->window ? result.common(*art->window) : result;
}

Rect Node::hitArea() const {
    Rect result;
    for (const Layer& layer : layers)
        if (!layer.node && elementOf(layer).kind == ClipElement::Kind::HitArea)
            result = result.joined(elementOf(layer).area);
    return result;
}

void Node::moveTo(const Placement& newPlace) {
    place = newPlace;
    // From now on applyMotion leaves this clip where it was put, on later frames too.
    placedByCode = true;
    touch();
}

// ---- text

void Node::refreshText() {
    if (!content->key.empty())
        content->text = content->element->texts->get(content->key, content->language);
    // Empty words have no picture, and so no bounds.
    content->picture = content->text.empty()
                           ? nullptr
                           : std::make_shared<TextPicture>(content->text, content->element->style,
                                                           content->language);
    touch();
}

void Node::setText(std::string text) {
    // A text with a key goes on even when the words are equal: it has to lose the key, or the next
    // change of language would replace what was set.
    if (content->key.empty() && content->text == text) return;
    content->key.clear();
    content->text = std::move(text);
    refreshText();
}

void Node::setKey(std::string key) {
    content->key = std::move(key);
    refreshText();
}

void Node::setLanguage(const std::string& language) {
    if (content && content->language != language) {
        content->language = language;
        if (!content->key.empty()) refreshText();
    }
    for (const Layer& layer : layers)
        if (layer.node) layer.node->setLanguage(language);
}

std::shared_ptr<Node> Node::textNode() {
    if (content) return shared_from_this();
    // Goes depth first from the lowest layer, so the result is the first text in drawing order.
    for (const Layer& layer : layers)
        if (layer.node)
            if (auto text = layer.node->textNode()) return text;
    return nullptr;
}

void Node::touch() const {
    for (const Node* at = this; at; at = at->parent)
        if (!at->visible) return; // nobody sees it, so nothing needs painting
    stage.touch();
}

} // namespace quellmoor::stage
