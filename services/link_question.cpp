/*
 * Shows a yes-or-no panel for an address and opens the link only after a yes; either answer closes
 * the panel.
 */
#include "services/link_question.h"

namespace quellmoor::services {

void LinkQuestion::askFun1(const std::string& address) {
    if (address.empty()) return;
    const stage::Clip askpanel = shell_.place("askmc", "askpanel_mc");
    // The address is copied, since the press comes after askFun1() has returned.
    askpanel["yes"].onPress([this, address](const auto&) {
        shell_.sounds.btnSoundFun();
        close();
        shell_.openLink(address);
    });
    askpanel["no"].onPress([this](const auto&) {
        shell_.sounds.btnSoundFun();
        close();
    });
}

void LinkQuestion::close() { shell_["askmc"].empty(); }

} // namespace quellmoor::services
