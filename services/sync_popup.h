#pragma once

#include "shell/shell.h"

#include <cstdint>

namespace quellmoor::services {

/// Lets the player choose between the progress in the cloud and that on this device.
class SyncPopup {
public:
    /// Why the question comes up; the number of the frame that says so.
    enum class Reason { found = 1, cloudAhead };
    enum class Choice { none, keepLocal, takeCloud };
    struct Progress {
        std::int64_t levels;
        std::int64_t coins;
    };

    SyncPopup(shell::Shell& shell, std::function<void(Choice)> proceed)
        : shell_(shell), proceed_(std::move(proceed)) {}

    void ShowSyncPop(Reason reason, const Progress& cloud, const Progress& local);
    bool isOpen() const { return SYNC_POP_.onStage(); }
    /// Takes it away together with a choice that waits to be confirmed.
    void drop();

private:
    void choose(Choice choice);
    void showConfirmation() const;
    void confirmed();

    shell::Shell& shell_;
    std::function<void(Choice)> proceed_;
    stage::Clip SYNC_POP_;
    Choice CloudOrLocal_ = Choice::none; // stays when the pop-up is closed over the confirmation
};

} // namespace quellmoor::services
