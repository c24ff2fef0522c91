/*
 * Searches the node tree from the uppermost layer down for what lies under one point, carrying the
 * map to the stage along. Buttons left without a hit are remembered when the point is close to
 * them, and the nearest replaces a result that belongs to no button. That memory isn't reset, so
 * an object serves a single search.
 */
#include "stage/hit_test.h"

namespace quellmoor::stage {

std::shared_ptr<Node> buttonAround(std::shared_ptr<Node> node) {
    while (node && !node->button) node = node->parent ? node->parent->shared_from_this() : nullptr;
    return node;
}

std::shared_ptr<Node> HitTest::find(Node& root) {
    auto hit = search(root, root.matrix());
    return near_ && !buttonAround(hit) ? near_ : hit;
}

std::shared_ptr<Node> HitTest::search(Node& node, const Matrix& toStage) {
    // This shuts out the whole subtree, while takesOwnInput below shuts out just the node's own
    // drawing.
    if (!node.visible || !node.takesInput || node.content) return nullptr;
    const Point local = toStage.inverse() * at_;
    if (node.art->window && !node.art->window->contains(local)) return nullptr;
    // A marked hit area replaces the paint: pictures in the same node no longer count, but child
    // clips still do.
    const bool hasArea = !node.hitArea().empty();
    for (auto layer = node.layers.rbegin(); layer != node.layers.rend(); ++layer) {
        if (layer->node) {
            if (auto hit = search(*layer->node, toStage * layer->node->matrix())) return hit;
            continue;
        }
        if (!node.takesOwnInput) continue;
        const ClipElement& element = node.elementOf(*layer);
        const bool hit = hasArea ? element.kind == ClipElement::Kind::HitArea &&
                                       element.area.contains(local)
                                 : element.picture && element.picture->covers(local);
        if (hit) return node.shared_from_this();
    }
    if (node.button) considerNear(node, toStage);
    return nullptr;
}

void HitTest::considerNear(Node& node, const Matrix& toStage) {
    const Rect bounds = toStage * node.ownBounds();
    // Fills small sides up to the finger's size: a width of 20 gets (60 - 20) / 2 = 20 on both
    // sides, and one of 60 or more gets nothing.
    const Rect reach = bounds.grown(std::max(0.0, (finger - bounds.width) / 2),
                                    std::max(0.0, (finger - bounds.height) / 2));
    if (bounds.empty() || !reach.contains(at_)) return;
    const Point away = bounds.centre() - at_;
    const double distance = std::hypot(away.x, away.y);
    if (near_ && distance >= nearDistance_) return;
    near_ = node.shared_from_this();
    nearDistance_ = distance;
}

} // namespace quellmoor::stage
