#pragma once

#include "level_framework/design.h"
#include "levels/level_12/line_drawing.h"
#include "stage/scope.h"

namespace quellmoor::level_12 {

/// The board beside the door: sixteen porcelain pegs over which the line from the telegram is drawn
/// in one stroke. It counts only once the telegraph has sent the telegram.
class LineBoard : public level::Puzzle {
public:
    explicit LineBoard(level::Level& level);

private:
    void puz_z31fun();
    void q_fun(int peg);
    void final_check();
    void show();
    stage::Clip part(const std::string& name) const;

    level::Level& level_;
    stage::Scope time_;
    LineDrawing drawing_;
    bool solved_ = false;
};

} // namespace quellmoor::level_12
