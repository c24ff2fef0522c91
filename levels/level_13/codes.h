#pragma once

#include <array>
#include <vector>

/// The answers of the pumping station. Locks compare with them, clue pictures are made from them.
namespace quellmoor::level_13 {

/// On the rubber boots by the wall, and on the wheels of the locker.
inline const std::vector<int> bootAnimals{4, 2, 5, 3}; // snail, frog, dragonfly, duck

/// Buttons of the cabinet, counted row by row from the top, in the order in which to press them.
inline const std::vector<int> buttonOrder{7, 3, 5, 10, 2};
inline constexpr int buttons = 10;

/// What a finger wrote on the mirror, button by button: nothing, or 1 to 5.
inline std::vector<int> fingerMarks() {
    std::vector<int> frames(buttons, 1);
    for (std::size_t i = 0; i < buttonOrder.size(); ++i) frames[buttonOrder[i] - 1] = int(i) + 2;
    return frames;
}

/// The floats in the water tray, from top to bottom: where they lie at first, and the outlets at
/// the right that each of them opens.
enum Float { Ring = 1, Triangle, Square, Cross, OpenWater };
inline constexpr std::array floatsAtFirst{Cross, Ring, Triangle, Square};
inline constexpr std::array outlets{Triangle, Cross, Square, Ring};

} // namespace quellmoor::level_13
