#pragma once

#include "level_framework/design.h"
#include "stage/scope.h"

namespace quellmoor::level {

class Level;

/// Texts that tell the story before and after play: pages with Next, Back and Skip.
class StoryPages {
public:
    explicit StoryPages(Level& level);

    void bind();

private:
    void open(const Story& story);
    void play(const Story& story, const stage::Clip& film);
    void tell(const Story& story);
    void turn(const Story& story, int page);
    void end(const Story& story);

    Level& level_;
    stage::Clip pages_;
    int page_ = 1;
    stage::Scope time_;
};

} // namespace quellmoor::level
