#pragma once

#include "stage/clip.h"

namespace quellmoor::level {

class Level;

/// The settings during play: sound, music and the level skip. Time stands still. The ways out of
/// the panel belong to the shell, which wires them.
class SettingsPanel {
public:
    explicit SettingsPanel(Level& level) : level_(level) {}

    void settings_fun();
    bool isOpen() const { return panel_.onStage(); }

private:
    void showSwitches();
    void skiplevelAction();

    Level& level_;
    stage::OwnedClip panel_;
};

} // namespace quellmoor::level
