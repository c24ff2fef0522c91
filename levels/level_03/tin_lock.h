#pragma once

#include "level_framework/face_board.h"

namespace quellmoor::level_03 {

/// The tin: any two of its four animals change places. A second tap on a chosen one puts all back.
class TinLock : public level::FaceBoard {
public:
    explicit TinLock(level::Level& level);

protected:
    void choseAgain() override { reset(); }
};

} // namespace quellmoor::level_03
