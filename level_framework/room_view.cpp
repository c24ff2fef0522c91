#include "level_framework/room_view.h"

#include "level_framework/frame_name.h"
#include "level_framework/level.h"
#include "level_framework/scene.h"

#include <algorithm>

namespace quellmoor::level {

using stage::Clip;

namespace {
const State inRoom{};
} // namespace

void apply(const Look& look, const Level& level) {
    if (!look.when.holds(level)) return;
    for (const auto& [name, shown] : look.show) gotoFrame(level.views().part(name), shown);
    // What is hidden may be gone by now: a later look has changed the picture around it.
    for (const std::string& name : look.hide) level.views().find(name).setVisible(false);
}

RoomView::RoomView(Level& level, Offers& offers)
    : level_(level), offers_(offers), time_(level.stage()) {}

void RoomView::enter(const Room& room) {
    room_ = &room;
    refresh();
    if (!room_) return; // a film has led on
    room.entered(level_);
    if (room_ && room.label == home) level_.objective().roomEntered();
}

void RoomView::paint(const Room& room) {
    room_ = &room;
    dress();
    for (const Film& film : room.films)
        if (film.when.holds(level_)) level_.views().part(film.clip).gotoAndStop(film.to);
    leave();
}

void RoomView::leave() {
    room_ = nullptr;
    time_.end();
}

void RoomView::refresh() {
    time_.end();
    offers_.end();
    dress();
    level_.enabletrue(); // a press in the room made the player wait until now
    if (filmsPlay()) return;
    offer();
    if (room_) level_.settled();
}

void RoomView::dress() {
    // What a film has just uncovered was hidden until now.
    for (const Look& look : room_->looks)
        for (const std::string& name : look.hide) level_.views().find(name).setVisible(true);
    for (const Look& look : room_->looks) apply(look, level_);
    for (const Film& film : room_->films)
        if (film.when.holds(level_) && seen(film)) level_.views().part(film.clip).gotoAndStop(film.to);
    // Clues belong to the picture, and a film shows the whole of it.
    for (const Chance& chance : room_->chances) {
        if (!chance.when.holds(level_)) continue;
        for (const Offer& each : chance.offers)
            if (std::holds_alternative<Clue>(each)) offers_.make(each, inRoom);
    }
    room_->drawn(level_);
}

bool RoomView::seen(const Film& film) const {
    return level_.progress().number(film.key) >= film.value;
}

bool RoomView::filmsPlay() {
    for (const Film& film : room_->films) {
        if (!film.when.holds(level_)) continue;
        if (seen(film) && film.leadsTo.empty()) continue;
        seen(film) ? leadOn(film) : play(film);
        return true;
    }
    return false;
}

void RoomView::play(const Film& film) {
    level_.enablefalse();
    time_.after(film.delay, [this, &film] {
        level_.playsound(film.sound);
        const Clip clip = level_.views().part(film.clip);
        clip.onFrame(film.to, [this, &film, clip] {
            clip.stop();
            // Not from within the frame: what follows may take the clip away.
            time_.after(0, [this, &film, clip] {
                clip.onFrame(film.to, {}); // a look may show this frame again
                level_.progress().raise(film.key, film.value);
                level_.hud().refreshProgress();
                level_.enabletrue();
                film.leadsTo.empty() ? refresh() : leadOn(film);
            });
        });
        clip.play();
    });
}

void RoomView::leadOn(const Film& film) {
    level_.enablefalse();
    time_.after(film.pause, [this, &film] {
        level_.enabletrue();
        level_.show(film.leadsTo);
    });
}

void RoomView::offer() {
    const Room* here = room_;
    for (const Chance& chance : here->chances) {
        if (!chance.when.holds(level_)) continue;
        for (const Offer& each : chance.offers) {
            if (std::holds_alternative<Clue>(each)) continue; // drawn already
            offers_.make(each, inRoom);
            if (room_ != here) return; // it led away
        }
    }
}

bool RoomView::spotOpen(const std::string& spot) const {
    for (const Room& room : level_.design().rooms)
        for (const Look& look : room.looks)
            if (std::ranges::find(look.hide, spot) != look.hide.end() && look.when.holds(level_))
                return false;
    return true;
}

} // namespace quellmoor::level
