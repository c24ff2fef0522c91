/*
 * Joins the shell root with the factories for the economy and the online services.
 */
#include "game/game.h"

#include "economy/economy.h"
#include "services/online.h"

namespace quellmoor {

std::unique_ptr<shell::ShellRoot> makeGame(shell::Device& device) {
    return std::make_unique<shell::ShellRoot>(
        device, shell::Subsystems{economy::makeEconomy, services::makeOnline});
}

} // namespace quellmoor
