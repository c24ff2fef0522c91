/*
 * Ties together the main art, the saved state, the sounds and the loaded level, and offers the
 * small services that the other parts share. Construction opens the art first, since the state
 * machine and the level are built on root. The most delicate path is adopt, which swaps the saved
 * record under a running game and then brings language, level, economy and screen into line with
 * it.
 */
#include "shell/shell.h"

namespace quellmoor::shell {

Shell::Shell(Device& device)
    : device(device), library(device.stage, art), root(openMainArt()),
      state(device.storage), levelStates(device.storage, state),
      sounds(device.audio, library, state), log(device.analytics), states(root),
      level(device.stage, root["MC"]), pause(*this) {}

Shell::~Shell() {
    level.end(); // while its place on the stage still exists
    root.remove();
}

// Runs while the members are still being made: device, art and library exist, but nothing declared
// after root does, so it must not touch those.
stage::Clip Shell::openMainArt() {
    library.addModule(device.assets / "main");
    library.addModule(device.assets / "kit");
    return device.stage.root().add(getClass("ShellRoot"));
}

stage::OwnedClip Shell::getClass(const std::string& className) const {
    return library.create(className);
}

stage::Clip Shell::place(std::string_view holder, const std::string& className) const {
    const stage::OwnedClip clip = getClass(className);
    return root[holder].show(clip);
}

void Shell::button(const stage::Clip& clip, std::function<void()> action) {
    clip.onClick([this, action = std::move(action)](const auto&) {
        sounds.btnSoundFun();
        action();
    });
}

void Shell::hidePromotion() const {
    for (const char* part : {"newReleaseButton", "PromoFrame", "NewDummy", "OutMc"})
        root[part].setVisible(false);
}

void Shell::openLink(const std::string& address) const {
    if (!address.empty()) device.links.open(address);
}

void Shell::openMail(const platform::Mail& mail) const {
    if (!mail.to.empty()) openLink(platform::mailLink(mail));
}

bool Shell::adopt(const platform::Value& record) {
    // A refused record ends here, before the language, level or economy is touched.
    if (!state.adopt(record)) return false;
    // Stays alive to the end of the function and so spans the writes below.
    const OneWrite whole(state);
    languageChanged();
    if (level) bringLevelAlong();
    economy->stateReplaced();
    state.MainStorage();
    // Comes last, so that the screen is built again from the new language and values.
    if (states.at(State::gameselection) || states.at(State::settingpanel)) states.showAgain();
    return true;
}

/// A level that is being played goes on and belongs to the new state from now on. One that still
/// shows its title offers what the new state knows of it.
void Shell::bringLevelAlong() {
    // Needs a loaded level. At "start" the level receives the new record's data; at "cong" nothing
    // is done, so the finished level isn't stored into the new record; anywhere else its running
    // state is written there.
    if (level.at({"start"})) {
        level->getAccess(levelStates.Game(level.number()));
        level->show("empty");
    } else if (!level.at({"cong"})) {
        levelStates.storeData1(level.number(), level->levelState());
    }
}

void Shell::languageChanged() { device.stage.setLanguage(state.Language()); }

} // namespace quellmoor::shell
