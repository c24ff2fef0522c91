#pragma once

#include "stage/clip.h"

/// Fills the sign from the answers, so that it can't disagree with its lock.
namespace quellmoor::level_12 {

/// Prices can be read only from near: the strongbox waits until the player has looked at them.
enum class Distance { Near, Far };
/// The enamel sign: what each stamp costs.
void showPostage(const stage::Clip& sign, Distance distance = Distance::Near);

} // namespace quellmoor::level_12
