/*
 * Shows either the login pair or the switch pair, as both follow one flag. An unsupported service
 * counts as signed out without being asked.
 */
#include "shell/account_buttons.h"

namespace quellmoor::shell {

void showAccountButtons(const stage::Clip& settingPanels, const platform::GameServices& services) {
    const bool supported =
        services.availability() != platform::GameServices::Availability::unsupported;
    const bool signedIn = supported && services.isSignedIn();
    for (const char* part : {"gplayLogin", "ctxt7"}) settingPanels[part].setVisible(!signedIn);
    for (const char* part : {"switchAcc1", "ctxt7a"}) settingPanels[part].setVisible(signedIn);
}

} // namespace quellmoor::shell
