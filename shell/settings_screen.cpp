/*
 * Builds the settings panel when its state is shown and empties the holder when the state is left.
 * The panel is new each time, so settingFun1 wires the switches and buttons again on every visit.
 * The switches write straight into the main state, while the buttons hand over to other screens
 * and services.
 */
#include "shell/settings_screen.h"

#include "shell/account_buttons.h"
#include "shell/shell.h"

namespace quellmoor::shell {

namespace {
// Frame 1 of a switch shows on, frame 2 off.
int faceOf(bool on) { return on ? 1 : 2; }
} // namespace

SettingsScreen::SettingsScreen(Shell& shell, ContactPage& contact, Rating& rating)
    : shell_(shell), contact_(contact), rating_(rating), privacy_(shell) {
    // The first function builds the panel, the second clears it away.
    shell.states.define(State::settingpanel,
                        {[this] { settingFun1(); }, [this] { shell_["SMmc1"].empty(); }});
}

void SettingsScreen::settingFun1() {
    settingPanels_ = shell_.place("SMmc1", "settingPanels_mc");
    settingPanels_.setName("settingPanels");
    wireSwitches();
    wireButtons();
    showAccountButtons(settingPanels_, shell_.device.gameServices);
}

void SettingsScreen::wireSwitches() {
    // The click handler outlives this call but refers to the setting itself, so the field passed
    // in must outlive the panel. The fields of the main state do.
    const auto wire = [this](const char* name, Field<bool>& setting, auto changed) {
        setting.keep();
        const stage::Clip button = settingPanels_[name];
        button.gotoAndStop(faceOf(setting()));
        button.onClick([this, button, &setting, changed](const auto&) {
            setting = !setting();
            button.gotoAndStop(faceOf(setting()));
            shell_.state.MainStorage();
            // Runs after the new value is set and saved, so the music starts or stops under the
            // setting it belongs to.
            changed(setting());
        });
    };
    // Nothing has to happen at once here, whereas the music below must follow its switch
    // immediately.
    wire("btnMute", shell_.state.effctsound, [](bool) {});
    wire("bgsnd_btn", shell_.state.bgsoundon, [this](bool on) {
        if (on) shell_.sounds.mainplaysound();
        else shell_.sounds.soundOff();
    });
    shell_.state.MainStorage();
}

void SettingsScreen::wireButtons() {
    const auto& panel = settingPanels_;
    // These go through the shell's button, which adds the click sound.
    shell_.button(panel["close_btn"], [this] { shell_.states.show(State::Title); });
    shell_.button(panel["LangBtn"], [this] { shell_.states.show(State::LangBg); });
    shell_.button(panel["rate_mc"], [this] { rating_.rate("Setting"); });
    shell_.button(panel["pribtn"], [this] { privacy_.ShowPrivacyPop(); });
    shell_.button(panel["mailPnx"], [this] { contact_.show(ContactPage::Face::settings); });
    wireSocialButtons(shell_, panel, true);
    // The online services click by themselves.
    panel["gplayLogin"].onClick([this](const auto&) { shell_.online->login(); });
    panel["switchAcc1"].onClick([this](const auto&) { shell_.online->SwitchBetweenAccounts(); });
    panel["LoadcloudSave"].onClick([this](const auto&) { shell_.online->CheckSnapShots(); });
}

} // namespace quellmoor::shell
