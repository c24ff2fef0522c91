#pragma once

#include "level_framework/riddle.h"

namespace quellmoor::level_18 {

/// Nine contacts and four loose wires: the player takes a wire and then the two contacts that it
/// joins. Anything else drops the wire again.
class WirePanel : public level::Riddle {
public:
    explicit WirePanel(level::Level& level);

private:
    void press(int number);
    bool fits() const;
    void join(int wire);
    void drop();

    std::vector<int> taken_; // a wire's end, then contacts
    int joined_ = 0;
};

} // namespace quellmoor::level_18
