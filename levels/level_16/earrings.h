#pragma once

#include "level_framework/riddle.h"

namespace quellmoor::level_16 {

/// Eighteen boxes with nine pairs of earrings, to be found in one go. A mistake shuts all, and
/// those on the ring move on by one place.
class Earrings : public level::Riddle {
public:
    explicit Earrings(level::Level& level);

private:
    void shutAll();
    void open(const stage::Clip& box);
    void judge();
    void moveRing();

    std::vector<stage::Clip> boxes_;
    std::vector<stage::Clip> chosen_;
    int found_ = 0;
    stage::Scope judgement_; // ends when the player begins anew
};

} // namespace quellmoor::level_16
