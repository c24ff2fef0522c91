#pragma once

#include "stage/clip.h"

/// Fills the clue pictures from the answers, so that a clue can't disagree with its lock.
namespace quellmoor::level_12 {

/// Prices can be read only from near: the strongbox waits until the player has looked at them.
enum class Distance { Near, Far };
/// The enamel sign: what each stamp costs.
void showPostage(const stage::Clip& sign, Distance distance = Distance::Near);
/// The book's page: the stamps below the strongbox's windows.
void showStamps(const stage::Clip& page);
/// The valley on the call board: whose house stands how high.
void showHouses(const stage::Clip& valley);

} // namespace quellmoor::level_12
