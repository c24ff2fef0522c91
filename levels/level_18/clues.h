#pragma once

#include "stage/clip.h"

#include <vector>

/// The pictures that give an answer away, drawn from the answers themselves.
namespace quellmoor::level_18 {

/// The leaves on the round screen, with a dot more for each one to press.
std::vector<int> dottedLeaves();
/// Which of the nine keys show a fingerprint.
std::vector<int> fingerprints();

enum class Half { Left, Right };
/// The fields on one half of the torn map, each with its piece of the way.
std::vector<int> mapFields(Half half);
/// Where the way begins and ends, on the panes themselves.
std::vector<int> landmarks();

/// Lays a wire, counted from 1, between its two contacts. The panel and the diary look alike.
void layWire(const stage::Clip& picture, int wire);
void layAllWires(const stage::Clip& picture);

} // namespace quellmoor::level_18
