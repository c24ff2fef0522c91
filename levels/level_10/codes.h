#pragma once

#include "level_framework/face_board.h"

#include <vector>

/// The answer of the ice house: the storage box compares with it, the picture on the wall shows it.
namespace quellmoor::level_10 {

enum Tile { Snowflake = 1, Fir, Water, Hare, Fish };

/// The lid of the storage box, row by row: three pushes to the right away from the picture.
inline const std::vector<int> tilesAstray{Snowflake, Fir,       Fir,   //
                                          Hare,      Snowflake, Water, //
                                          Water,     Water,     Fish};
/// The hare on the ice, as the picture on the wall has it.
inline const std::vector<int> tilesInPlace{Fir,   Snowflake, Fir,       //
                                           Water, Hare,      Snowflake, //
                                           Fish,  Water,     Water};

/// Each arrow pushes its row or column one tile on. They stand clockwise round the lid, from the
/// one above the left column.
inline const std::vector<level::Ring> arrows{
    {"n1", {1, 4, 7}},  {"n2", {2, 5, 8}},  {"n3", {3, 6, 9}},  // down
    {"n4", {3, 2, 1}},  {"n5", {6, 5, 4}},  {"n6", {9, 8, 7}},  // to the left
    {"n7", {9, 6, 3}},  {"n8", {8, 5, 2}},  {"n9", {7, 4, 1}},  // up
    {"n10", {7, 8, 9}}, {"n11", {4, 5, 6}}, {"n12", {1, 2, 3}}, // to the right
};

} // namespace quellmoor::level_10
