/*
 * Turns the design's rooms, close-ups and windows into what shows, and follows taps from one to
 * the other. bind ties the scene's labels to enterRoom and enterView, which put up the art through
 * showArt. A view with a state clip reaches its states by the clip's labels, each of which calls
 * arrive; that makes the state's offers and passes on from a finished state, so a returning player
 * lands in the first open one. During play lookAgain and moveOn push the clip further. Before new
 * art goes up, rest ends the old view's offers and puzzles.
 */
#include "level_framework/views.h"

#include "level_framework/frame_name.h"
#include "level_framework/level.h"
#include "level_framework/scene.h"

#include <algorithm>
#include <utility>

namespace quellmoor::level {

using stage::Clip;

// room_ is handed offers_, so offers_ has to stay declared ahead of it.
Views::Views(Level& level) : level_(level), offers_(level), room_(level, offers_) {}

void Views::bind() {
    const Clip scene = level_.gameMc();
    for (const Room& room : level_.design().rooms)
        scene.onFrame(room.label, [this, &room] { enterRoom(room); });
    for (const View& view : level_.design().views)
        scene.onFrame(view.label, [this, &view] { enterView(view); });
}

std::string Views::currentlabel() const {
    return level_.progress().value("labelname").asText(home);
}

void Views::saveLabel(const std::string& label) {
    level_.progress().set("labelname", label);
    level_.progress().set("saved", "saved");
}

bool Views::inPlay() const { return inPlay(level_.viewLabel()); }

bool Views::inPlay(const std::string& label) const {
    const auto shows = [&](const auto& place) { return place.label == label; };
    // The large puzzle counts as play even though it need not be listed among the views.
    return (level_.design().largePuzzle && label == "zoom41") ||
           std::ranges::any_of(level_.design().rooms, shows) ||
           std::ranges::any_of(level_.design().views, shows);
}

// ---- building

void Views::run(const Run& run) {
    if (auto puzzle = run.start(level_)) puzzles_.push_back(std::move(puzzle));
}

bool Views::puzzleRight() const {
    return std::ranges::any_of(puzzles_, [](const auto& puzzle) { return puzzle->right(); });
}

/// A puzzle may be leaving by its own doing, so it ends only after the present step. Its parts may
/// stay in sight, where nothing must lead to it any more.
void Views::rest() {
    offers_.end();
    room_.leave();
    // Without a view_, lookAgain and drawAhead do nothing until the next arrive.
    view_ = nullptr;
    level_.holder("view").setInput(false);
    if (puzzles_.empty()) return;
    // The puzzles live on in the capture of a callback that does nothing else, so one whose own
    // handler led here can finish that handler.
    level_.stage().clock().after(level_.scope().life(), 0, [ending = std::move(puzzles_)] {});
    puzzles_.clear();
}

Clip Views::showArt(const std::string& art, const std::string& name) {
    rest();
    stateClip_ = {};
    const bool window = isWindow(level_.viewLabel());
    // rest has just switched this input off. It comes back unless a window is about to cover the
    // view.
    level_.holder("view").setInput(!window);
    instance_ = level_.holder(window ? "window" : "view").show(level_.assets().create(art));
    instance_.setName(name);
    return instance_;
}

void Views::showPlace() {
    paintPlace(showArt(level_.design().rooms.front().art, "Bg1"));
}

void Views::paintPlace(const Clip& picture) {
    // Coming from showPlace, this second rest also takes back the input that showArt has just
    // given.
    rest();
    instance_ = picture;
    stateClip_ = {};
    room_.paint(level_.design().rooms.front());
}

void Views::enterRoom(const Room& room) {
    saveLabel(room.label);
    level_.enabletrue();
    level_.messages().hide();
    level_.holder("zoomUI").empty();
    showArt(room.art, "Bg1");
    room_.enter(room);
}

void Views::enterView(const View& view) {
    // Drops four characters: "zoom12" leaves "12" and names the clip "zmc12". A label shorter than
    // that would throw.
    const std::string number = view.label.substr(4);
    level_.enabletrue();
    if (isWindow(view.label)) {
        backdrop_ = level_.host().getClass("InvBg_Mc");
        level_.holder("InvBg").show(backdrop_);
        showArt(view.art, "Imc_" + number);
    } else {
        // Windows don't save their label, so a game left in one continues in the last room,
        // close-up or resuming story saved before it.
        saveLabel(view.label);
        frame_ = level_.host().getClass("gameZoom");
        level_.holder("zoomUI").show(frame_);
        showArt(view.art, "zmc" + number);
    }
    if (view.stateClip.empty()) {
        // With no clip there are no labels to wait for, so the first state is entered directly.
        return view.states.empty() ? level_.settled() : arrive(view, 0);
    }
    stateClip_ = part(view.stateClip);
    // An animation that runs out without reaching a state must not keep the player from playing.
    stateClip_.onFrame(stateClip_.frames(), [this] { runOut(); });
    for (const FrameSound& sound : view.sounds) {
        atFrame(stateClip_, sound.at, [this, name = sound.sound] {
            level_.playsound(name);
            // A sound placed on the last frame also has to do what running out does.
            if (stateClip_.frame() == stateClip_.frames()) runOut();
        });
    }
    for (std::size_t i = 0; i < view.states.size(); ++i)
        stateClip_.onFrame(view.states[i].label, [this, &view, i] { arrive(view, i); });
}

void Views::runOut() {
    stateClip_.stop();
    level_.enabletrue();
    level_.settled();
}

// ---- states

/// Some things hold for the picture as it is, so they also happen on the way through a finished state:
/// what was taken there is gone from the next ones, too.
static bool staysTrue(const Offer& offer) {
    return std::holds_alternative<Seen>(offer) || std::holds_alternative<Clue>(offer) ||
           std::holds_alternative<Look>(offer) || std::holds_alternative<Take>(offer);
}

void Views::arrive(const View& view, std::size_t index) {
    const State& state = view.states[index];
    view_ = &view;
    state_ = index;
    stateClip_.stop();
    offers_.end();
    level_.enabletrue();
    // An empty test would hold, so it is first asked whether there is one: a state without a test
    // is never done.
    const bool done = state.done && state.done.holds(level_);
    const Clip here = instance_;
    for (const Offer& each : state.offers) {
        if (!done || staysTrue(each)) offers_.make(each, state);
        // Making an offer can change the view or the state. Going on would then add offers of a
        // state that has been left.
        if (!(instance_ == here) || state_ != index) return; // it led away
    }
    // A finished finale whose goal is still untold plays its clip instead of being passed over.
    if (done && state.finale && !level_.goalTold()) {
        level_.enablefalse();
        return playOn("");
    }
    // Without a state clip there is nothing to pass on to, and the finished state settles like an
    // open one.
    if (done && stateClip_) return goOn(view, index);
    level_.puzzleView().offerSkip(view.label, state.label);
    level_.settled();
}

void Views::goOn(const View& view, std::size_t index) {
    // A named next goes before the order of the list. Landing on its label calls arrive again, so
    // with states 0 and 1 done and 2 open, the clip walks on to 2. A last state without a next
    // stays.
    if (const std::string& next = view.states[index].next; !next.empty())
        stateClip_.gotoAndStop(next);
    else if (index + 1 < view.states.size())
        stateClip_.gotoAndStop(view.states[index + 1].label);
}

bool Views::lookAgain() {
    if (!view_) return false;
    const State& state = view_->states[state_];
    for (const Offer& each : state.offers) // what has been added is seen at once
        if (std::holds_alternative<Look>(each)) offers_.make(each, state);
    const bool done = state.done && state.done.holds(level_);
    if (!done || !stateClip_) return false;
    // Offers end before the clip moves, so nothing more can be taken or used on the way. arrive or
    // runOut enables play again.
    offers_.end();
    level_.enablefalse();
    moveOn(state.next);
    return true;
}

void Views::moveOn(const std::string& label) {
    if (room_.shows()) return room_.refresh();
    if (label.empty()) return playOn("");
    // A copy, because the jump may lead away and replace stateClip_ before the frames are
    // compared.
    const Clip clip = stateClip_;
    const int before = clip.frame();
    clip.gotoAndStop(label);
    if (clip.frame() == before) runOut(); // no state was reached that would do it
}

void Views::playOn(const std::string& from) {
    // An unknown or empty label means playing on from the present one, and the look ahead has to
    // start from the same place.
    drawAhead(stateClip_.hasLabel(from) ? from : stateClip_.label());
    if (stateClip_.hasLabel(from))
        stateClip_.gotoAndPlay(from);
    else if (stateClip_.frame() < stateClip_.frames())
        stateClip_.play();
    else
        runOut(); // there is nothing more to play
}

/// What the clip plays towards may be seen before it gets there.
void Views::drawAhead(const std::string& from) {
    if (!view_) return;
    const auto labels = stateClip_.labels();
    // Goes through the labels after this one up to the first that names a state. With labels s1,
    // mid and s2, of which mid is no state, starting at s1 draws the clues of s2.
    for (auto at = std::ranges::find(labels, from); at != labels.end() && ++at != labels.end();) {
        const auto next = std::ranges::find(view_->states, *at, &State::label);
        if (next == view_->states.end()) continue;
        for (const Offer& each : next->offers)
            if (const auto* clue = std::get_if<Clue>(&each)) offers_.drawOnceSeen(*clue);
        return;
    }
}

Clip Views::find(const std::string& path) const {
    const auto follow = [&path](Clip at) {
        // For "mc5.obj5" the first round looks up "mc5", the second "obj5" inside it. A step that
        // finds nothing ends the search with an empty clip.
        for (std::size_t from = 0; at && from <= path.size();) {
            const std::size_t dot = std::min(path.find('.', from), path.size());
            at = at.find(std::string_view(path).substr(from, dot - from));
            from = dot + 1;
        }
        return at;
    };
    if (stateClip_ && path == stateClip_.name()) return stateClip_;
    if (const Clip found = follow(stateClip_)) return found;
    return follow(instance_);
}

Clip Views::part(const std::string& path) const {
    const Clip found = find(path);
    return found ? found : instance_[path]; // tells what is missing
}

// ---- ways

Clip Views::wayBack() const {
    const std::string view = level_.viewLabel();
    const char* holder = isWindow(view) ? "InvBg" : view == "zoom41" ? "scont" : "zoomUI";
    const auto shown = level_.holder(holder).added();
    return shown.empty() ? Clip() : shown.back().find(isWindow(view) ? "closeBtn" : "downbtn");
}

void Views::zoomFun(const stage::PointerEvent& click) {
    const Clip scene = level_.gameMc();
    // Climbs from the tapped clip through its parents, so a tap on something inside a button
    // counts for the button. The first name that leads somewhere wins.
    for (Clip at = click.target; at && !(at == scene); at = at.parent()) {
        const std::string& name = at.name();
        if (name == "downbtn") return leaveCloseUp();
        if (name == "closeBtn") return closeWindow();
        if (name.starts_with("main") && scene.hasLabel(name)) {
            level_.hints().GlowVisFalseFun();
            level_.playsound("clicknew1");
            return level_.show(name);
        }
        if (name.find("zoom") != name.npos && name[0] != 'f' && scene.hasLabel(name))
            return enterSpot(std::string(name));
    }
}

void Views::enterSpot(const std::string& name) {
    level_.hints().GlowVisFalseFun();
    const auto& spots = level_.design().spots;
    // Hints count spots from 1, so index 0 is spot 1. The loop runs to the end, and a view listed
    // for two spots marks both.
    for (std::size_t i = 0; i < spots.size(); ++i)
        if (spots[i].view == name) {
            level_.hints().spotFound(int(i) + 1);
            level_.host().addFreeSpot(level_.hintKey(int(i) + 1));
        }
    level_.messages().hide();
    level_.show(name);
}

void Views::leaveCloseUp() {
    level_.playsound("clicknew1");
    level_.hints().GlowVisFalseFun();
    level_.messages().hide();
    const auto view = std::ranges::find(level_.design().views, level_.viewLabel(), &View::label);
    // A view that the design doesn't list leads home.
    level_.show(view == level_.design().views.end() ? home : view->back);
}

void Views::openWindow(const std::string& label) {
    // Kept before show changes the label; closeWindow returns to it.
    lastFrame_ = level_.viewLabel();
    level_.messages().hide();
    level_.show(label);
}

void Views::closeWindow() {
    // A further tap after the window has closed must not lead anywhere.
    if (!isWindow(level_.viewLabel())) return;
    level_.playsound("clicknew1");
    level_.messages().hide();
    level_.holder("InvBg").empty();
    level_.holder("window").empty();
    level_.show(lastFrame_.empty() ? home : lastFrame_);
    level_.hints().GlowVisFalseFun();
    level_.bag().select(0);
    level_.hints().windowClosed();
}

} // namespace quellmoor::level
