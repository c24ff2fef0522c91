/*
 * Hands out a FakeLevel through the entry function of levels.
 */
#include "fake_level.h"

extern "C" std::unique_ptr<quellmoor::shell::LevelGame> quellmoorLevel(
    quellmoor::shell::LevelHost& host, quellmoor::stage::Library&) {
    return std::make_unique<quellmoor::FakeLevel>(host);
}
