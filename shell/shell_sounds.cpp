/*
 * Each call asks the player's setting first, so a sound that is switched off is not even looked
 * up.
 */
#include "shell/shell_sounds.h"

namespace quellmoor::shell {

void Sounds::Playsound1(const std::string& name) {
    if (state_.effctsound()) audio_.play(library_.sound(name));
}

void Sounds::mainplaysound() {
    if (state_.bgsoundon())
        audio_.play(library_.sound("Mainsound"), 0.5, platform::Audio::endless);
}

} // namespace quellmoor::shell
