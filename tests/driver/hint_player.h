#pragma once

#include "level_framework/level.h"
#include "tests/driver/play_script.h"

#include <map>
#include <string>
#include <vector>

namespace quellmoor {

/// Somebody who does only what the hint button shows, at the very spot where the light lies: the
/// order "follow hints". He can open the locks because he watched the script play the level before.
class HintPlayer {
public:
    HintPlayer(TestMachine& machine, PlayScript& script);

private:
    using Words = PlayScript::Words;

    void watch(const Words& line);
    void play(int number);
    void follow();
    void openLock();
    void tap(stage::Point at);
    void settle();

    level::Level* level() const;
    bool finished() const { return level()->viewLabel() == "cong"; }
    std::string place() const;
    std::string moment() const;

    TestMachine& machine_;
    PlayScript& script_;
    std::map<std::string, std::vector<Words>> moves_; // by place, of the last stay there
    std::string watched_;                             // the place of the last move
};

} // namespace quellmoor
