#pragma once

#include "shell/contact_page.h"
#include "shell/main_state.h"
#include "shell/privacy_popup.h"
#include "shell/rating.h"

namespace quellmoor::shell {

class Shell;

/// Music and sounds, the language, the player's account, and ways to reach the maker.
class SettingsScreen {
public:
    SettingsScreen(Shell& shell, ContactPage& contact, Rating& rating);

private:
    void settingFun1();
    void wireSwitches();
    void wireButtons();

    Shell& shell_;
    ContactPage& contact_;
    Rating& rating_;
    PrivacyPopup privacy_;
    stage::Clip settingPanels_;
};

} // namespace quellmoor::shell
