#pragma once

#include "stage/node.h"

#include <memory>

namespace quellmoor::stage {

/// Finds what a finger at some place means: the deepest clip whose visible drawing (or hit area) is
/// there, or a small button right beside it when there is nothing else to tap.
class HitTest {
public:
    explicit HitTest(Point at) : at_(at) {}

    std::shared_ptr<Node> find(Node& root);

private:
    static constexpr double finger = 60; // smallest side of what a finger hits, in stage units

    std::shared_ptr<Node> search(Node& node, const Matrix& toStage);
    void considerNear(Node& node, const Matrix& toStage);

    Point at_;
    std::shared_ptr<Node> near_;
    double nearDistance_ = 0;
};

/// The button that a clip is or lies in.
std::shared_ptr<Node> buttonAround(std::shared_ptr<Node> node);

} // namespace quellmoor::stage
