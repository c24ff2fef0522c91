#pragma once

#include "levels/level_01/guiding_hand.h"

namespace quellmoor::level_01 {

/// Pip the robin, who shows new players how to play: a question whether help is wanted, four pages
/// to begin with, then a tip for every situation until the player goes to the door.
///
/// The tip follows from what the player has reached, so it fits whatever order they play in. It
/// never stands in the way: only its own buttons take the pointer.
class Tutorial {
public:
    explicit Tutorial(level::Level& level);

    void playStarted();
    void roomEntered();
    /// The player does something: the tip has been followed, or not.
    void acting();
    /// A view waits for the player: which tip helps now?
    void settled();

private:
    bool answered() const;
    bool running() const;

    void ask();
    void yestutFun();
    void notutFun();

    void goOn();
    void TutorialFUn(); // shows what the record says
    void tutFun1();     // next page
    void show(int frame);
    void save(int frame);

    void SkipFun();
    void yesskip_tutorial();
    void endAtDoor();

    level::Level& level_;
    stage::OwnedClip question_;
    stage::OwnedClip overlay_;
    GuidingHand hand_;
    /// Declined or finished. It outlives a new game, for the player has not changed.
    bool Tutvar_ = false;
};

void addTutorial(level::Design& design);

} // namespace quellmoor::level_01
