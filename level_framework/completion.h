#pragma once

#include "stage/clip.h"

namespace quellmoor::level {

class Level;

/// The end of a level: a short celebration, then the congratulation screen with stars and score.
class Completion {
public:
    explicit Completion(Level& level) : level_(level) {}

    /// The celebration.
    void zoom55Handler();
    /// The result.
    void congHandler();

    stage::Clip panel() const { return panel_; }

private:
    int stars() const;
    void showPlace();
    void showStars(int stars);
    void Cong_playagnfn(); // "play again"

    Level& level_;
    stage::OwnedClip panel_;
};

} // namespace quellmoor::level
