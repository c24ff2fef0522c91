#pragma once

#include "level_framework/design.h"

/// Fills the clue pictures from the answers, so that a clue can't disagree with its lock.
namespace quellmoor::level_02 {

/// The book's open page: a digit beside each flag.
level::Do bookPage();
/// What the console receives in the end.
level::Do receivedCode();
/// The chart on the wall: the faces of the star lock.
level::Do starChart();

} // namespace quellmoor::level_02
