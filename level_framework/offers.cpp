/*
 * Brings the offers of a view's state to life. make sends each kind of offer to its handling: some
 * take effect at once, some listen on clips under the name "state", and some wait on time_. armed_
 * and time_ hold what belongs to the present state, and end drops both. Handlers that move the
 * view on call end first, so that nothing of the old state can still fire.
 */
#include "level_framework/offers.h"

#include "level_framework/level.h"

#include <utility>

namespace quellmoor::level {

using stage::Clip;

namespace {
// Joins the lambdas into one object whose call operator is chosen by the type of the offer. A new
// kind of offer without a case in make doesn't compile.
template <typename... Cases>
struct Overloaded : Cases... {
    using Cases::operator()...;
};
} // namespace

// The waits run on the level's part of the stage, so they stand still with it.
Offers::Offers(Level& level) : level_(level), time_(level.stage()) {}

void Offers::make(const Offer& offer, const State& state) {
    std::visit(Overloaded{
                   [&](const Open& open) { arm(open, state); },
                   [&](const Take& take) { level_.taking().object_takenfun(take); },
                   [&](const Press& press) { arm(press); },
                   [&](const Unfold& unfold) { arm(unfold, state); },
                   [&](const Lead& lead) { follow(lead); },
                   [&](const Cover& cover) { arm(cover); },
                   [&](const Say& say) { arm(say); },
                   [&](const Clue& clue) { draw(clue); },
                   [&](const Look& look) { apply(look, level_); },
                   [&](const Seen& seen) {
                       // Counts as soon as the state is made, without a press. The display is
                       // refreshed after the raise so that it shows the new number.
                       level_.progress().raise(seen.key, seen.value);
                       level_.hud().refreshProgress();
                   },
                   [&](const Do& step) { happen(step); },
                   [&](const Run& puzzle) { level_.views().run(puzzle); },
               },
               offer);
}

void Offers::end() {
    time_.end();
    // The list doesn't say which event a clip was armed for, so both are taken off. Handlers under
    // other names, such as "take", stay.
    for (const Clip& clip : std::exchange(armed_, {}))
        for (const auto event : {stage::Pointer::Press, stage::Pointer::Click})
            clip.off(event, "state");
}

void Offers::listen(const Clip& clip, stage::Pointer event, stage::PointerHandler handler) {
    armed_.push_back(clip);
    clip.on(event, "state", std::move(handler));
}

void Offers::arm(const Open& open, const State& state) {
    const Views& views = level_.views();
    const Clip clip = open.clip.empty() ? views.stateClip() : views.part(open.clip);
    // The value is fixed while arming: a number of 2 makes the click raise the key to 3, whatever
    // happens to the key in between.
    const int value = level_.progress().number(open.key) + 1;
    const std::string from = open.playFrom.empty() ? state.label : open.playFrom;
    clip.setButton(true);
    listen(clip, stage::Pointer::Click, [this, open, clip, value, from](const auto&) {
        level_.enablefalse();
        level_.design().acting(level_);
        level_.playsound(open.sound);
        level_.progress().raise(open.key, value);
        level_.hints().GlowVisFalseFun();
        // Disarms the clip before the view plays on, so a second click can't open it again.
        end();
        clip.setButton(false);
        level_.views().playOn(from);
    });
}

void Offers::arm(const Press& press) {
    const Clip clip = level_.views().part(press.clip);
    const auto event = press.onClick ? stage::Pointer::Click : stage::Pointer::Press;
    clip.setButton(true);
    listen(clip, event, [this, press](const auto&) {
        level_.playsound(press.sound);
        level_.hints().GlowVisFalseFun();
        if (!press.key.empty()) {
            level_.progress().raise(press.key, press.value);
            level_.hud().refreshProgress();
        }
        // Must come before soon, because end also stops time_ and would cancel the wait that
        // begins here. The key is already raised, so the press counts even if the wait is cut
        // short.
        end();
        soon(press.delay, [this, press] {
            if (!press.leadsTo.empty()) return level_.show(press.leadsTo);
            // After a delay soon has just given input back, so it is switched off again for the
            // move.
            level_.enablefalse();
            level_.views().moveOn(press.show);
        });
    });
}

void Offers::arm(const Unfold& unfold, const State& state) {
    // Judged once, when the state is made. If it doesn't hold, nothing waits for it, and the next
    // chance comes with the next make.
    if (!unfold.ready.holds(level_)) return;
    soon(unfold.delay, [this, unfold, from = state.label] {
        level_.enablefalse();
        level_.playsound(unfold.sound);
        // Unlike for Open, the number is read when the delay is over, not when it begins.
        level_.progress().raise(unfold.key, level_.progress().number(unfold.key) + 1);
        end();
        level_.views().playOn(from);
    });
}

void Offers::follow(const Lead& lead) {
    // The condition isn't asked again after the delay; end is what stops a lead that is already
    // waiting.
    if (!lead.when.holds(level_)) return;
    soon(lead.delay, [this, view = lead.view] { level_.show(view); });
}

void Offers::arm(const Say& say) {
    // Takes whatever arguments come, so that it serves both the direct call on arrival and the
    // pointer handler. The condition is judged anew at each press.
    const auto tell = [this, say](const auto&...) {
        if (say.when.holds(level_)) level_.messages().Mcfun(say.message, say.milliseconds);
    };
    if (say.onArrival) tell();
    const Views& views = level_.views();
    listen(say.clip.empty() ? views.instance() : views.part(say.clip), stage::Pointer::Press, tell);
}

template <typename Part>
static void fill(const Clue& clue, Part part) {
    const auto& frames = clue.answer.frames();
    for (std::size_t i = 0; i < frames.size(); ++i) part(int(i) + 1).gotoAndStop(frames[i]);
    const std::string& signs = clue.answer.signs();
    for (std::size_t i = 0; i < signs.size(); ++i) part(int(i) + 1).setText(signs.substr(i, 1));
}

void Offers::draw(const Clue& clue) {
    fill(clue, [&](int number) { return level_.views().part(clue.parts, number); });
}

void Offers::drawOnceSeen(const Clue& clue) {
    const auto part = [this, &clue](int number) {
        return level_.views().find(clue.parts + std::to_string(number));
    };
    if (part(1)) return; // it still belongs to the state before
    // The clue is held by reference and drawn again frame after frame, so it must live until time_
    // ends.
    time_.eachFrame([&clue, part] { fill(clue, part); });
}

void Offers::arm(const Cover& cover) {
    const Clip clip = level_.views().part(cover.clip);
    // Once ready, the cover is hidden and gets no handler. Until then its message is told at once
    // and again on each press.
    if (cover.ready.holds(level_)) return clip.setVisible(false);
    level_.messages().Mcfun(cover.message);
    listen(clip, stage::Pointer::Press,
           [this, message = cover.message](const auto&) { level_.messages().Mcfun(message); });
}

void Offers::happen(const Do& step) {
    soon(step.delay, [this, happen = step.happen] { happen(level_); });
}

/// The player waits for it, and it doesn't happen once the state has been left.
void Offers::soon(double delay, std::function<void()> step) {
    // Without a delay the step runs inside the caller and input is left as it is. With one, input
    // comes back before the step, so a step that switches it off has the last word.
    if (delay <= 0) return step();
    level_.enablefalse();
    time_.after(delay, [this, step = std::move(step)] {
        level_.enabletrue();
        step();
    });
}

} // namespace quellmoor::level
