#pragma once

#include "levels/level_16/dial.h"

namespace quellmoor::level_16 {

/// The dial in the wagon's door. Each right mark lights a lamp and draws the bolt back a little; a
/// wrong one lets it snap shut again.
class DoorDial : public Dial {
public:
    explicit DoorDial(level::Level& level);

private:
    void entered(int mark) override;
    void begin();

    stage::Clip bolt_;
    std::size_t found_ = 0;
};

} // namespace quellmoor::level_16
