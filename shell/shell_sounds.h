#pragma once

#include "platform/audio.h"
#include "shell/main_state.h"
#include "stage/library.h"

#include <string>

namespace quellmoor::shell {

/// The shell's own effects and its music, as far as the player wants them.
class Sounds {
public:
    Sounds(platform::Audio& audio, const stage::Library& library, const MainState& state)
        : audio_(audio), library_(library), state_(state) {}

    void Playsound1(const std::string& name);
    void btnSoundFun() { Playsound1("clicknew1"); }
    void GameFinishClapSnd() { Playsound1("clap"); }
    /// The menu music, from its start.
    void mainplaysound();
    /// Stops everything that is heard, whoever started it.
    void soundOff() { audio_.stopAll(); }

private:
    platform::Audio& audio_;
    const stage::Library& library_;
    const MainState& state_;
};

} // namespace quellmoor::shell
