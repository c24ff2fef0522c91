/*
 * Gives the stage another time to drive and ties clips to it by marking their nodes.
 */
#include "stage/branch.h"

namespace quellmoor::stage {

Branch::Branch(Stage& stage, std::function<bool()> held)
    : stage_(stage), time_(std::make_shared<BranchTime>()) {
    time_->held = std::move(held);
    stage.drive(time_);
}

void Branch::take(const Clip& clip) const {
    if (const auto node = clip.node()) node->time = time_;
}

} // namespace quellmoor::stage
