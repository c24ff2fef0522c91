/*
 * Places the popup and wires its two buttons; signing in doesn't hide it here, closing does.
 */
#include "services/login_popup.h"

namespace quellmoor::services {

void LoginPopup::show() {
    loginpopup_ = shell_.place("Placeholder_login", "loginP");
    shell_.button(loginpopup_["loginBtn"], signIn_);
    loginpopup_["clbtn"].onClick([this](const auto&) { hide(); });
}

void LoginPopup::hide() { loginpopup_.remove(); }

} // namespace quellmoor::services
