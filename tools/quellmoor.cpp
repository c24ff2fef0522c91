/*
 * Starts the desktop game, turning on debug lines first if asked; any other argument prints the
 * usage and ends the program.
 */
#include "game/desktop.h"
#include "platform/debug_log.h"

#include <cstdio>
#include <cstring>

int main(int count, char** words) {
    for (int i = 1; i < count; ++i) {
        if (std::strcmp(words[i], "--debug")) {
            std::puts("quellmoor [--debug]    --debug writes what the game does to the terminal");
            // strcmp gives 0 for equal words, so --help exits with 0 and an unknown word with 2.
            return std::strcmp(words[i], "--help") ? 2 : 0;
        }
        quellmoor::platform::showDebugLines(true);
    }
    return quellmoor::playOnDesktop();
}
