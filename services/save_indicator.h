#pragma once

#include "shell/shell.h"
#include "stage/scope.h"

namespace quellmoor::services {

/// The little cloud at the edge of the screen while the game is being saved.
class SaveIndicator {
public:
    explicit SaveIndicator(shell::Shell& shell)
        : services_(shell.device.gameServices), saveMc_(shell["saveMc"]),
          scope_(shell.device.stage) {}

    /// It leaves by itself when nobody ends it for too long.
    void CheckTimeToSave();
    void CheckTimeToSaveEnd();

private:
    const platform::GameServices& services_;
    stage::Clip saveMc_;
    stage::Scope scope_;
};

} // namespace quellmoor::services
