/*
 * Finds clips by dotted name and works out whether, and where, a tap would reach them. A path is
 * split into names and compared with the node tree, uppermost layers first; the clips found are
 * then judged by visibility and by asking the stage what it hits at sample points. Nothing is kept
 * between calls, so an answer describes the tree as it stands at that moment.
 */
#include "stage/finder.h"

#include "stage/node.h"

#include <sstream>

namespace quellmoor::stage {

namespace {

constexpr Rect screen{0, 0, Stage::width, Stage::height};

// An empty path gives no names, and matches() then refuses the node. A trailing dot adds nothing,
// so "a." is the same as "a".
std::vector<std::string> namesIn(const std::string& path) {
    std::vector<std::string> names;
    std::istringstream parts(path);
    for (std::string name; std::getline(parts, name, '.');) names.push_back(name);
    return names;
}

bool matches(const Node* node, const std::vector<std::string>& names) {
    if (names.empty() || node->name != names.back()) return false;
    std::size_t open = names.size() - 1;
    // Holders that don't fit are skipped: for "a.b", a b inside an x inside an a passes x by and
    // lets a bring open from 1 to 0. Taking the nearest fitting holder leaves the most holders for
    // the names still open.
    for (node = node->parent; node && open > 0; node = node->parent)
        if (node->name == names[open - 1]) --open;
    return open == 0;
}

void collect(const Node& node, const std::vector<std::string>& names, std::vector<Clip>& found) {
    for (auto layer = node.layers.rbegin(); layer != node.layers.rend(); ++layer) {
        if (!layer->node) continue;
        if (matches(layer->node.get(), names)) found.emplace_back(layer->node);
        // A clip comes before what it holds, and an upper layer's whole subtree before the layer
        // below it. The starting node itself is not tested.
        collect(*layer->node, names, found);
    }
}

bool within(const Clip& inner, const Clip& outer) {
    for (Clip at = inner; at; at = at.parent())
        if (at == outer) return true;
    return false;
}

} // namespace

std::vector<Clip> Finder::all(const std::string& path) const {
    std::vector<Clip> found;
    collect(stage_.rootNode(), namesIn(path), found);
    return found;
}

Clip Finder::find(const std::string& path) const {
    const auto clips = all(path);
    for (const Clip& clip : clips)
        if (seen(clip)) return clip;
    return clips.empty() ? Clip() : clips.front();
}

bool Finder::seen(const Clip& clip) const {
    const Rect bounds = clip.bounds();
    if (!clip.onStage() || !bounds.overlaps(screen)) return false;
    Rect window = screen;
    for (auto node = clip.node(); node;
         node = node->parent ? node->parent->shared_from_this() : nullptr) {
        if (!node->visible || node->opacity <= 0.02) return false;
        // Windows nest, so what can be seen is the common part of them all, measured on the stage.
        if (node->art->window)
            window = window.common(node->toStage() * *node->art->window);
    }
    return window.overlaps(bounds);
}

std::optional<Point> Finder::tapPlace(const Clip& clip) const {
    if (!seen(clip)) return std::nullopt;
    const Rect area = clip.bounds().common(screen);
    std::optional<Point> inside; // reaches a part of it
    constexpr int steps = 8;
    const auto reaches = [&](Point at) {
        const Clip hit = stage_.clipAt(at);
        if (hit == clip) return true;
        // Only a fallback: the search goes on, because a later place may hit the clip itself.
        if (!inside && within(hit, clip)) inside = at;
        return false;
    };
    if (reaches(area.centre())) return area.centre();
    for (int y = 0; y < steps; ++y)
        for (int x = 0; x < steps; ++x) {
            // Samples lie in the middle of their cells: a width of 80 gives offsets 5, 15 and so
            // on to 75, never the edge.
            const Point at{area.x + (x + 0.5) * area.width / steps,
                           area.y + (y + 0.5) * area.height / steps};
            if (reaches(at)) return at;
        }
    return inside;
}

std::string Finder::obstacle(const std::string& path) const {
    const auto clips = all(path);
    if (clips.empty()) return "there is no \"" + path + "\" on the stage";
    const Clip clip = find(path);
    if (!seen(clip)) return "\"" + path + "\" is hidden or outside the screen";
    for (Clip at = clip; at; at = at.parent())
        if (!at.takesInput())
            return "\"" + path + "\" takes no input" +
                   (at == clip ? "" : " (switched off in \"" + at.name() + "\")");
    const Clip above = stage_.clipAt(clip.bounds().centre());
    std::string name;
    for (Clip at = above; at && !(at == stage_.root()); at = at.parent())
        if (!at.name().empty()) name = at.name() + (name.empty() ? "" : ".") + name;
    return "\"" + path + "\" is covered by \"" + name + "\"";
}

} // namespace quellmoor::stage
