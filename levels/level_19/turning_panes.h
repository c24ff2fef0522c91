#pragma once

#include "level_framework/face_board.h"

namespace quellmoor::level_19 {

/// The picture on the wall: six round panes that change places, each turned by its own button.
/// A pane takes its turn along.
class TurningPanes : public level::FaceBoard {
public:
    explicit TurningPanes(level::Level& level);

private:
    void turn(int pane);
    void moved(const std::vector<int>& places) override;
    bool right() const override;
    void show(int pane);

    std::vector<int> turns_; // of each place, in twelfths
};

} // namespace quellmoor::level_19
