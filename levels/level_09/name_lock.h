#pragma once

#include "level_framework/level.h"

namespace quellmoor::level_09 {

/// The laptop: a name typed on its keys and confirmed. Nothing that was typed outlives the view.
class NameLock : public level::Puzzle {
public:
    explicit NameLock(level::Level& level);

private:
    void type(char sign);
    void clear();
    void enter();
    void open();
    void show();

    level::Level& level_;
    std::vector<stage::Clip> keys_;
    std::string entry_;
};

} // namespace quellmoor::level_09
