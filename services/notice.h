#pragma once

#include "shell/shell.h"
#include "stage/scope.h"

namespace quellmoor::services {

/// The short notice that slides in from above when something about the account went well.
class Notice {
public:
    explicit Notice(shell::Shell& shell) : RS_POP_(shell["RS_POP"]), scope_(shell.device.stage) {}

    static constexpr double accountY = 170;  // signed in or out
    static constexpr double restoredY = 180; // the progress in the cloud was taken over

    void show(double y);

private:
    stage::Clip RS_POP_;
    stage::Scope scope_;
};

} // namespace quellmoor::services
