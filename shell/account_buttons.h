#pragma once

#include "platform/game_services.h"
#include "stage/clip.h"

namespace quellmoor::shell {

/// Offers to sign in or to switch the account on the settings panel, whichever fits now.
void showAccountButtons(const stage::Clip& settingPanels, const platform::GameServices& services);

} // namespace quellmoor::shell
