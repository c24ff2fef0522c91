/*
 * Checks the marks entered on the dial one by one against doorMarks, moving lamps and bolt along.
 */
#include "levels/level_16/door_dial.h"

#include "level_framework/level.h"
#include "levels/level_16/codes.h"

namespace quellmoor::level_16 {

namespace {
constexpr int marks = 9;
// Entry 0 is the shut bolt, so there must be one rest more than there are marks.
constexpr int boltRests[] = {1, 5, 11, 15, 30}; // frames, by the number of marks found
constexpr int lookTime = 600;
} // namespace

DoorDial::DoorDial(level::Level& level)
    : Dial(level, marks, "cit",
           {.key = "puzzle5", .value = 5, .sound = "boxopen", .delay = lookTime},
           {.seen = level::At{"ipuzzle1"} >= 1, .waits = true}),
      bolt_(part("loadmc.kk")) {
    for (const int frame : boltRests) bolt_.onFrame(frame, [bolt = bolt_] { bolt.stop(); });
}

// The dial itself stays where it is; only the entry starts over.
void DoorDial::begin() {
    found_ = 0;
    for (const stage::Clip& lamp : row("a1.n", int(doorMarks.size()))) lamp.gotoAndStop(1);
    bolt_.gotoAndStop(1);
}

// From the start, 3, 4, 3 and 4 turns enter 4, 8, 2 and 6.
void DoorDial::entered(int mark) {
    if (mark != doorMarks[found_]) return refuse({part("a1")}, 0, [this] { begin(); });
    part("a1.n", int(++found_)).gotoAndStop(2);
    bolt_.play();
    if (found_ == doorMarks.size()) solve();
}

} // namespace quellmoor::level_16
