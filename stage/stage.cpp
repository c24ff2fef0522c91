/*
 * Moves the stage through time and turns pointer positions into events for its clips. advance()
 * plays any stretch of time frame by frame: timers first, then tweens, then playing clips and
 * frame tasks, with settle() in between to run the first frames of new clips. A pointer call looks
 * for the clip under the point, and dispatch() numbers the event and carries it from there up to
 * the root. Handlers may change the lists being walked, so the code runs over copies, or collects
 * first and calls afterwards.
 */
#include "stage/stage.h"

#include "stage/hit_test.h"

#include <algorithm>

namespace quellmoor::stage {

namespace {

constexpr double frameLength = 1000.0 / platform::Clock::frameRate;

// Back passes its goal and returns: at t = 0.5 it gives 1 - 0.3375 + 0.425 = 1.0875, where Out
// gives 0.75 and InOut 0.5. All four lead from 0 to 1.
double eased(Ease ease, double t) {
    switch (ease) {
    case Ease::Out: return 1 - (1 - t) * (1 - t);
    case Ease::InOut: return t * t * (3 - 2 * t);
    case Ease::Back: return 1 + 2.7 * std::pow(t - 1, 3) + 1.7 * std::pow(t - 1, 2);
    case Ease::Linear: break;
    }
    return t;
}

constexpr double doubleTapReach = 50; // how far apart its halves may lie

/// What a press at a clip is meant for: the nearest thing around it that answers to a finger.
std::shared_ptr<Node> thingAround(std::shared_ptr<Node> node) {
    // Where nothing on the way up has a button or a listener, the climb ends at the topmost node,
    // so all bare background counts as one thing.
    while (node && !node->button && node->listeners.empty() && node->parent)
        node = node->parent->shared_from_this();
    return node;
}

/// Only what was armed before the event numbered `since` hears it.
void tell(const std::shared_ptr<Node>& node, const PointerEvent& event, unsigned long since) {
    const auto listeners = node->listeners; // they may come and go while they run
    for (const auto& listener : listeners)
        if (listener.event == event.kind && listener.armedIn < since) listener.handler(event);
}

} // namespace

struct Stage::Tween {
    std::weak_ptr<const void> owner;
    std::weak_ptr<Node> node;
    TweenTarget target;
    Placement from;
    double opacity = 1;
    double begin = 0;
    double length = 0;
    std::function<void()> done;
    Ease ease = Ease::Out;

    void apply(Node& moved, double t) const {
        // Works from the start value, not from the last step, so uneven frames add no error. A
        // value without a target isn't changed, which leaves it free for another tween.
        const auto mix = [t](double start, const std::optional<double>& end, double& now) {
            if (end) now = start + (*end - start) * t;
        };
        Placement place = moved.place;
        mix(from.x, target.x, place.x);
        mix(from.y, target.y, place.y);
        mix(from.scaleX, target.scaleX, place.scaleX);
        mix(from.scaleY, target.scaleY, place.scaleY);
        mix(from.rotation, target.rotation, place.rotation);
        mix(opacity, target.opacity, moved.opacity);
        moved.moveTo(place);
    }
};

Stage::Stage(platform::Clock& clock) : clock_(clock), frameDue_(clock.now() + frameLength) {
    root_ = makeNode(std::make_shared<const ClipArt>());
    root_->name = "stage";
}

// Stands here because a vector of unique_ptr<Tween> can only be destroyed where Tween is complete.
Stage::~Stage() = default;

std::shared_ptr<Node> Stage::makeNode(std::shared_ptr<const ClipArt> art) {
    auto node = std::make_shared<Node>(*this, std::move(art));
    fresh_.push_back(node);
    if (node->playing) keepPlaying(node);
    return node;
}

OwnedClip Stage::create(std::shared_ptr<const ClipArt> art) {
    return art ? OwnedClip(makeNode(std::move(art))) : OwnedClip();
}

void Stage::setLanguage(std::string language) {
    language_ = std::move(language);
    root_->setLanguage(language_);
}

// ---- time

void Stage::keepPlaying(const std::shared_ptr<Node>& node) {
    // A clip listed twice would advance two frames at a time.
    for (const auto& known : playing_)
        if (known.lock() == node) return;
    playing_.push_back(node);
}

/// First frames wait for the handler that created their clips, so that it can attach their methods.
void Stage::settle() {
    // A first method may create more clips. The list is emptied before the methods run, so those
    // land in the next round.
    while (!fresh_.empty()) {
        const auto clips = std::exchange(fresh_, {});
        for (const auto& clip : clips)
            if (const auto node = clip.lock()) node->runFreshMethod();
    }
}

void Stage::nextFrame() {
    const auto clips = playing_;
    for (const auto& clip : clips)
        if (const auto node = clip.lock()) node->advanceFrame();
    // Stopped clips leave the list, so one that plays again has to go through keepPlaying().
    std::erase_if(playing_, [](const auto& clip) {
        const auto node = clip.lock();
        return !node || !node->playing;
    });
    std::erase_if(frameTasks_, [](const FrameTask& task) { return task.owner.expired(); });
    // A task may add others, which wait for the next frame, or end the owner of a later one, hence
    // the second check.
    const auto tasks = frameTasks_;
    for (const FrameTask& task : tasks)
        if (!task.owner.expired()) task.task();
}

/// Lets time pass for all clocks that aren't held.
void Stage::pass(double milliseconds) {
    clock_.advance(milliseconds);
    std::erase_if(branches_, [](const auto& branch) { return branch.expired(); });
    const auto branches = branches_; // a timer may start another one, or end its own
    for (const auto& branch : branches)
        if (const auto time = branch.lock(); time && !time->held()) time->clock.advance(milliseconds);
}

double Stage::untilNext() const {
    // Negative means that nothing waits and must not count as soonest: with -1 here and branches
    // due in 40 and 15, the result is 15.
    double next = clock_.untilNext();
    for (const auto& branch : branches_) {
        const auto time = branch.lock();
        const double due = time && !time->held() ? time->clock.untilNext() : -1;
        if (due >= 0 && (next < 0 || due < next)) next = due;
    }
    return next;
}

void Stage::advance(double milliseconds) {
    settle();
    const double end = clock_.now() + milliseconds;
    // If frames were 20 long and the next one due in 10, a stretch of 40 would run frames at 10
    // and 30 and leave 10 for the pass after the loop.
    while (frameDue_ <= end) {
        pass(std::max(0.0, frameDue_ - clock_.now()));
        frameDue_ += frameLength;
        settle();
        updateTweens();
        nextFrame();
        settle();
    }
    pass(std::max(0.0, end - clock_.now()));
    settle();
    updateTweens();
    settle();
}

void Stage::eachFrame(const platform::Lifetime& owner, std::function<void()> task) {
    frameTasks_.push_back({owner, std::move(task)});
}

void Stage::tween(const platform::Lifetime& owner, const Clip& clip, const TweenTarget& target,
                  double milliseconds, std::function<void()> done, Ease ease) {
    const auto node = clip.node();
    if (!node) return;
    auto tween = std::make_unique<Tween>();
    *tween = {owner,        node,         target,          node->place, node->opacity,
              clock_.now(), milliseconds, std::move(done), ease};
    tweens_.push_back(std::move(tween));
}

void Stage::updateTweens() {
    const double step = clock_.now() - std::exchange(tweensMoved_, clock_.now());
    std::vector<Tween> finished;
    std::erase_if(tweens_, [&](const auto& tween) {
        const auto node = tween->node.lock();
        if (!node || tween->owner.expired()) return true;
        if (node->isHeld()) {
            // Moving the begin along with the time keeps the elapsed part as it was. The cap is
            // for tweens younger than the step: last update at 100, begun at 110, now 116 would
            // give 126, a begin in the future.
            tween->begin = std::min(clock_.now(), tween->begin + step);
            return false;
        }
        const double part = tween->length > 0 ? (clock_.now() - tween->begin) / tween->length : 1;
        tween->apply(*node, eased(tween->ease, std::clamp(part, 0.0, 1.0)));
        if (part < 1) return false;
        // `done` may start a tween, which must not add to tweens_ while erase_if walks through it.
        if (tween->done) finished.push_back(std::move(*tween));
        return true;
    });
    for (const Tween& tween : finished)
        if (!tween.owner.expired()) tween.done(); // one that came before may have ended its owner
}

bool Stage::busy() const {
    return !playing_.empty() || !frameTasks_.empty() || !tweens_.empty() || !fresh_.empty();
}

void Stage::await(const Clip& clip) {
    std::erase_if(awaited_, [](const Clip& known) { return !known.exists(); });
    awaited_.push_back(clip);
    touch();
}

// ---- pointer

/// One tap is one step: what a handler arms doesn't hear the event that is being handled, nor the click
/// that ends the same tap.
void Stage::dispatch(Pointer kind, const std::shared_ptr<Node>& target, Point at) {
    handled_ = ++events_;
    if (kind == Pointer::Press) press_ = handled_;
    // With press 7, release 8 and click 9, the click compares with 7, so a listener armed during 7
    // or 8 doesn't hear it.
    const unsigned long since = kind == Pointer::Click ? press_ : handled_;
    // The way up is fixed and its nodes kept alive before any handler runs, even if one moves or
    // removes a clip.
    std::vector<std::shared_ptr<Node>> path;
    for (Node* node = target.get(); node; node = node->parent) path.push_back(node->shared_from_this());
    for (const auto& node : path) tell(node, {kind, Clip(target), Clip(node), at}, since);
    settle();
    handled_ = 0;
}

Clip Stage::clipAt(Point at) const { return Clip(HitTest(at).find(*root_)); }

bool Stage::overButton() const { return buttonAround(HitTest(pointer_).find(*root_)) != nullptr; }

/// Whether a press is the second half of a double tap whose first half has already put something
/// else under the finger. The player can't mean what he hasn't seen yet.
bool Stage::strayTap(const std::shared_ptr<Node>& hit, Point at) {
    const auto thing = thingAround(hit), last = lastTap_.thing.lock();
    // A tap at 1000 replaces A by B, and a press at 1200 hits B 10 units away: 200 < 300 and 10 <
    // 50, so the two belong together.
    const bool doubled = clock_.now() - lastTap_.time < doubleTapTime &&
                         std::hypot(at.x - lastTap_.at.x, at.y - lastTap_.at.y) < doubleTapReach;
    // If the first thing still lies at the old spot, the finger only slid to a neighbour and the
    // press counts. A stray press isn't noted in lastTap_, so it doesn't prolong the wait.
    if (doubled && thing != last && thingAround(HitTest(lastTap_.at).find(*root_)) != last)
        return true;
    lastTap_ = {thing, at, clock_.now()};
    return false;
}

void Stage::pointerDown(Point at) {
    pointerMove(at);
    const auto hit = HitTest(at).find(*root_);
    if (strayTap(hit, at)) return;
    pressed_ = hit;
    pressedButton_ = buttonAround(hit);
    touch();
    if (hit) dispatch(Pointer::Press, hit, at);
}

void Stage::pointerMove(Point at) {
    pointer_ = at;
    const auto node = dragged_.lock();
    if (!node || !node->parent) return;
    const Point there = node->parent->toStage().inverse() * at;
    Placement place = node->place;
    place.x = there.x + grip_.x;
    place.y = there.y + grip_.y;
    node->moveTo(place);
}

void Stage::pointerUp(Point at) {
    pointerMove(at);
    const auto pressed = pressed_.lock(), button = pressedButton_.lock();
    pressed_.reset();
    pressedButton_.reset();
    touch();
    const bool dragged = std::hypot(at.x - lastTap_.at.x, at.y - lastTap_.at.y) > doubleTapReach;
    if (dragged) lastTap_ = {}; // that was no tap
    const auto hit = HitTest(at).find(*root_);
    if (!hit) return dispatch(Pointer::Release, root_, at);
    dispatch(Pointer::Release, hit, at);
    // A release handler may have taken the clip off the stage, and then no click follows.
    if (!hit->isOnStage()) return;
    if (hit == pressed)
        dispatch(Pointer::Click, hit, at);
    else if (button && button == buttonAround(hit)) // one of its parts has moved under the finger
        dispatch(Pointer::Click, button, at);
}

void Stage::pointerLeave() {
    pressed_.reset();
    pressedButton_.reset();
    touch();
    // Each listening clip is told directly, not by way of its parents. They are gathered first
    // because a handler may change the tree.
    std::vector<std::shared_ptr<Node>> open{root_}, listening;
    while (!open.empty()) {
        const auto node = open.back();
        open.pop_back();
        if (std::ranges::count(node->listeners, Pointer::Leave, &Node::Listener::event))
            listening.push_back(node);
        for (const auto& layer : node->layers)
            if (layer.node) open.push_back(layer.node);
    }
    for (const auto& node : listening)
        tell(node, {Pointer::Leave, Clip(node), Clip(node), pointer_}, events_ + 1);
    settle();
}

void Stage::startDrag(const std::shared_ptr<Node>& node) {
    if (!node->parent) return;
    dragged_ = node;
    // Both points are in the parent's units. With the clip at x 100 and the pointer at 110 the
    // grip is -10, so a move to 150 puts the clip at 140 and it doesn't jump to the finger.
    const Point there = node->parent->toStage().inverse() * pointer_;
    grip_ = {node->place.x - there.x, node->place.y - there.y};
}

void Stage::stopDrag(const Node& node) {
    if (dragged_.lock().get() == &node) dragged_.reset();
}

} // namespace quellmoor::stage
