/*
 * Turns the answers in codes.h into frame numbers for the clue pictures, and places wire clips
 * between their contacts. Panes, keys and leaves count from 1 but vectors from 0, so lookups by
 * them subtract 1. The map is worked out whole before it is split, so both halves show the same
 * way.
 */
#include "levels/level_18/clues.h"

#include "levels/level_18/codes.h"

#include <cmath>
#include <string>

namespace quellmoor::level_18 {

using stage::Clip;
using stage::Point;

namespace {

constexpr int plain = 1, marked = 2;
constexpr int fieldsInRow = panesInRow / 2;

/// Which side of a pane its neighbour is on, as the map's frames count them.
int side(int pane, int neighbour) {
    const int step = neighbour - pane;
    // Up is 1, right 2, down 4, and whatever is left over counts as left, 8, so pass direct
    // neighbours only.
    return step == -panesInRow ? 1 : step == 1 ? 2 : step == panesInRow ? 4 : 8;
}

/// A frame for each way through a field; the end of the way has frames of its own.
std::vector<int> wayOverPanes() {
    std::vector<int> frames(panes, plain);
    for (std::size_t i = 1; i < way.size(); ++i) {
        // Sides add up on the plain frame: pane 34 has 33 on its left and 26 above, giving 1 + 8 +
        // 1 = 10. This works only while the way visits no pane twice.
        frames[way[i - 1] - 1] += side(way[i - 1], way[i]);
        frames[way[i] - 1] += side(way[i], way[i - 1]);
    }
    frames[way.back() - 1] += 16;
    return frames;
}

} // namespace

std::vector<int> dottedLeaves() {
    std::vector<int> frames(9, plain);
    for (std::size_t i = 0; i < leafOrder.size(); ++i) frames[leafOrder[i] - 1] = int(i) + 2;
    return frames;
}

std::vector<int> fingerprints() {
    std::vector<int> frames(9, plain);
    for (const int key : touchedKeys) frames[key - 1] = marked;
    return frames;
}

std::vector<int> mapFields(Half half) {
    const std::vector<int> whole = wayOverPanes();
    std::vector<int> fields;
    for (int pane = 0; pane < panes; ++pane)
        if ((pane % panesInRow < fieldsInRow) == (half == Half::Left))
            fields.push_back(whole[pane]);
    return fields;
}

std::vector<int> landmarks() {
    std::vector<int> frames(panes, plain);
    frames[way.front() - 1] = 2;
    frames[way.back() - 1] = 3;
    return frames;
}

void layWire(const Clip& picture, int wire) {
    constexpr double drawnLength = 100;
    const auto contact = [&](int number) {
        return picture["h" + std::to_string(number)].position();
    };
    const Point from = contact(wires[wire - 1].first), way = contact(wires[wire - 1].second) - from;
    const Clip clip = picture["w" + std::to_string(wire)];
    // Contacts 30 across and 40 down apart are 50 from each other, so scaleX is 0.5 and the
    // rotation about 53 degrees.
    clip.setPlace({.x = from.x,
                   .y = from.y,
                   .scaleX = std::hypot(way.x, way.y) / drawnLength,
                   .rotation = std::atan2(way.y, way.x) * 180 / M_PI});
    clip.gotoAndStop(2);
}

void layAllWires(const Clip& picture) {
    for (int wire = 1; wire <= int(wires.size()); ++wire) layWire(picture, wire);
}

} // namespace quellmoor::level_18
