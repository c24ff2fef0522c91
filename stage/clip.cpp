/*
 * Turns calls on a clip into work on the node behind it. A method locks the weak reference first;
 * the lock keeps the node alive until the method returns, and a failed lock leaves nothing done or
 * gives a neutral answer. Small methods build on a few central ones: labels are resolved to frame
 * numbers, and position and scale go through the whole placement. Playing and dragging are handed
 * to the node's stage, timers to a clock.
 */
#include "stage/clip.h"

#include "platform/debug_log.h"
#include "stage/node.h"
#include "stage/stage.h"

#include <algorithm>

namespace quellmoor::stage {

namespace {
// Methods that return a reference to a string need one that outlives the call when there is no
// node; this empty one serves them all.
const std::string none;
} // namespace

// ---- children

Clip Clip::operator[](std::string_view wanted) const {
    const Clip found = find(wanted);
    // A missing clip stays silent here, so in a chain such as a["b"]["c"] with no "b" just the
    // first miss is logged. A clip without an instance name is reported by its art's name.
    if (!found && exists())
        platform::debugLine("no \"" + std::string(wanted) + "\" in \"" +
                            (name().empty() ? node()->art->name : name()) + "\"");
    return found;
}

Clip Clip::find(std::string_view wanted) const {
    const auto n = node();
    return n ? Clip(n->findChild(wanted)) : Clip();
}

Clip Clip::parent() const {
    const auto n = node();
    return n && n->parent ? Clip(n->parent->shared_from_this()) : Clip();
}

const std::string& Clip::name() const {
    const auto n = node();
    return n ? n->name : none;
}

void Clip::setName(std::string name) const {
    if (const auto n = node()) n->name = std::move(name);
}

Clip Clip::add(const Clip& child) const {
    const auto n = node(), c = child.node();
    // A node with content, such as a text, takes no children. The child is returned either way, so
    // the result doesn't tell whether it was added.
    if (n && c && !n->content) n->addChild(c);
    return child;
}

Clip Clip::show(const Clip& child) const {
    // The child may sit inside one of the clips removed below; without this hold it could end with
    // them before it is added here.
    const auto keep = child.node();
    // The list is a copy, so removing clips doesn't disturb the loop. A child that is already here
    // is skipped, and adding it again follows.
    for (const Clip& old : added())
        if (!(old == child)) old.remove();
    return add(child);
}

void Clip::remove() const {
    // The parent is handed a plain reference, so this shared pointer must keep the node alive
    // while the parent lets go of it.
    const auto n = node();
    if (n && n->parent) n->parent->removeChild(*n);
}

void Clip::empty() const {
    for (const Clip& child : added()) child.remove();
}

std::vector<Clip> Clip::added() const {
    std::vector<Clip> result;
    if (const auto n = node())
        for (const auto& layer : n->layers)
            if (layer.element == Node::Layer::added) result.emplace_back(layer.node);
    return result;
}

void Clip::raise() const {
    const auto n = node();
    if (!n || !n->parent) return;
    auto& layers = n->parent->layers;
    const auto found = std::find_if(layers.begin(), layers.end(),
                                    [&](const Node::Layer& layer) { return layer.node == n; });
    // Moves this layer to the end and keeps the order of the others: raising a in a, b, c gives b,
    // c, a.
    std::rotate(found, found + 1, layers.end());
    n->touch();
}

bool Clip::onStage() const {
    const auto n = node();
    return n && n->isOnStage();
}

// ---- frames

int Clip::frame() const {
    const auto n = node();
    return n ? n->frame : 0;
}

int Clip::frames() const {
    const auto n = node();
    return n ? n->art->frames : 0;
}

const std::string& Clip::label() const {
    const auto n = node();
    const std::string* result = &none;
    if (n)
        for (const auto& [label, frame] : n->art->labels)
            if (frame <= n->frame) result = &label;
    return *result;
}

std::vector<std::string> Clip::labels() const {
    std::vector<std::string> result;
    if (const auto n = node())
        for (const auto& [label, frame] : n->art->labels) result.push_back(label);
    return result;
}

bool Clip::hasLabel(std::string_view label) const {
    const auto n = node();
    return n && n->art->frameOf(label) > 0;
}

bool Clip::playing() const {
    const auto n = node();
    return n && n->playing;
}

void Clip::play() const {
    const auto n = node();
    // With a single frame there is nothing to advance to, so such a clip never counts as playing.
    if (!n || n->art->frames < 2) return;
    n->playing = true;
    n->stage.keepPlaying(n);
}

void Clip::stop() const {
    if (const auto n = node()) n->playing = false;
}

void Clip::gotoAndStop(int frame) const {
    const auto n = node();
    if (!n) return;
    // Cleared before the frame is shown, so that a frame method which calls play() has the last
    // word.
    n->playing = false;
    n->showFrame(frame);
}

void Clip::gotoAndStop(std::string_view label) const {
    const auto n = node();
    if (!n) return;
    if (n->content) {
        // A text has one frame for every language.
        if (languagePosition(label)) n->setLanguage(std::string(label));
    } else if (const int frame = n->art->frameOf(label)) {
        gotoAndStop(frame);
    } else {
        platform::debugLine("no label \"" + std::string(label) + "\" in \"" + n->art->name + "\"");
    }
}

void Clip::gotoAndPlay(int frame) const {
    const auto n = node();
    if (!n) return;
    play(); // first, so that the frame's own method can stop it
    n->showFrame(frame);
}

void Clip::gotoAndPlay(std::string_view label) const {
    const auto n = node();
    // Unlike gotoAndStop, an unknown label is passed over without a debug line, and the clip goes
    // on as it was.
    const int frame = n ? n->art->frameOf(label) : 0;
    if (frame) gotoAndPlay(frame);
}

// Also stops a playing clip, since it goes through gotoAndStop.
void Clip::nextFrame() const { gotoAndStop(frame() + 1); }

void Clip::onFrame(int frame, FrameMethod method) const {
    // Just stores the method: attaching it to the frame that is showing now doesn't run it.
    if (const auto n = node()) n->methods[frame] = std::move(method);
}

void Clip::onFrame(std::string_view label, FrameMethod method) const {
    const auto n = node();
    // The label is turned into a number once, here; a label that isn't found drops the method
    // silently.
    if (const int frame = n ? n->art->frameOf(label) : 0) onFrame(frame, std::move(method));
}

// ---- looks

bool Clip::visible() const {
    const auto n = node();
    return n && n->visible;
}

void Clip::setVisible(bool visible) const {
    const auto n = node();
    if (!n || n->visible == visible) return;
    n->visible = visible;
    n->stage.touch();
}

double Clip::opacity() const {
    const auto n = node();
    return n ? n->opacity : 0;
}

void Clip::setOpacity(double opacity) const {
    const auto n = node();
    if (!n) return;
    n->opacity = opacity;
    n->touch();
}

Placement Clip::place() const {
    const auto n = node();
    return n ? n->place : Placement{};
}

void Clip::setPlace(const Placement& place) const {
    if (const auto n = node()) n->moveTo(place);
}

Point Clip::position() const { return {place().x, place().y}; }

void Clip::setPosition(Point position) const {
    // Starts from the present placement so that everything but x and y survives.
    Placement now = place();
    now.x = position.x;
    now.y = position.y;
    setPlace(now);
}

void Clip::setScale(double scale) const {
    Placement now = place();
    // Replaces both scales instead of multiplying: calling it twice with 2 leaves 2, not 4.
    now.scaleX = now.scaleY = scale;
    setPlace(now);
}

void Clip::setGlow(const Glow& glow) const {
    if (const auto n = node()) {
        n->glow = glow;
        n->touch();
    }
}

void Clip::clearGlow() const {
    if (const auto n = node()) {
        n->glow.reset();
        n->touch();
    }
}

const std::string& Clip::text() const {
    const auto n = node();
    const auto text = n ? n->textNode() : nullptr;
    return text ? text->content->text : none;
}

void Clip::setText(std::string text) const {
    const auto n = node();
    if (const auto field = n ? n->textNode() : nullptr) field->setText(std::move(text));
}

void Clip::setTextKey(std::string key) const {
    const auto n = node();
    if (const auto field = n ? n->textNode() : nullptr) field->setKey(std::move(key));
}

// ---- space

Rect Clip::bounds() const {
    const auto n = node();
    if (!n) return {};
    const Rect tapped = n->hitArea();
    // Both areas are in the node's own coordinates, so the matrix to the stage is applied to
    // whichever is chosen.
    return n->toStage() * (tapped.empty() ? n->ownBounds() : tapped);
}

bool Clip::overlaps(const Clip& other) const { return bounds().overlaps(other.bounds()); }

Point Clip::toStage(Point inHere) const {
    const auto n = node();
    return n ? n->toStage() * inHere : inHere;
}

Point Clip::fromStage(Point onStage) const {
    const auto n = node();
    return n ? n->toStage().inverse() * onStage : onStage;
}

// ---- input

void Clip::on(Pointer event, std::string_view id, PointerHandler handler) const {
    const auto n = node();
    if (!n) return;
    for (auto& listener : n->listeners)
        if (listener.event == event && listener.id == id) {
            // Replacing happens in place, so the listener keeps its position in the list, but it
            // is stamped with the event being handled now, just like a new one.
            listener.handler = std::move(handler);
            listener.armedIn = n->stage.handledEvent();
            return;
        }
    n->listeners.push_back({event, std::string(id), std::move(handler), n->stage.handledEvent()});
}

void Clip::off(Pointer event, std::string_view id) const {
    if (const auto n = node())
        std::erase_if(n->listeners, [&](const Node::Listener& listener) {
            return listener.event == event && listener.id == id;
        });
}

void Clip::setInput(bool on) const {
    if (const auto n = node()) n->takesInput = on;
}

bool Clip::takesInput() const {
    const auto n = node();
    return n && n->takesInput;
}

void Clip::setButton(bool button) const {
    if (const auto n = node()) n->button = button;
}

void Clip::startDrag() const {
    if (const auto n = node()) n->stage.startDrag(n);
}

void Clip::stopDrag() const {
    if (const auto n = node()) n->stage.stopDrag(*n);
}

void Clip::after(double milliseconds, std::function<void()> task) const {
    const auto n = node();
    if (!n) return;
    // The clock is chosen at the call. In a branch the wait stands still while the branch is held;
    // elsewhere the stage's own clock counts.
    const auto time = n->branchTime();
    (time ? time->clock : n->stage.clock()).after(n, milliseconds, std::move(task));
}

// Both the parent's hold and this one have to go; the node ends here unless something else still
// shares it.
void OwnedClip::discard() {
    remove();
    owned_.reset();
}

} // namespace quellmoor::stage
