#pragma once

#include "level_framework/design.h"
#include "stage/scope.h"

#include <string>

namespace quellmoor::level {

class Level;
class Offers;

/// Dresses a room as far as the player has come: its looks, the films that are due, and what can be
/// done in it.
class RoomView {
public:
    RoomView(Level& level, Offers& offers);

    void enter(const Room& room);
    /// Only dresses it, as the player leaves it.
    void paint(const Room& room);
    /// Something was done in the room itself.
    void refresh();
    /// A close-up or a window shows now.
    void leave();
    bool shows() const { return room_ != nullptr; }
    /// Whether a room still shows this spot.
    bool spotOpen(const std::string& spot) const;

private:
    void dress();
    /// Begins the next film that is due; tells whether the player has to wait.
    bool filmsPlay();
    bool seen(const Film& film) const;
    void play(const Film& film);
    void leadOn(const Film& film);
    void offer();

    Level& level_;
    Offers& offers_;
    const Room* room_ = nullptr;
    stage::Scope time_;
};

/// Sets each part of the present view to its frame or label.
void apply(const Look& look, const Level& level);

} // namespace quellmoor::level
