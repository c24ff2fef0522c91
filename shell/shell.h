#pragma once

#include "shell/device.h"
#include "shell/economy_port.h"
#include "shell/event_log.h"
#include "shell/level_states.h"
#include "shell/loaded_level.h"
#include "shell/main_state.h"
#include "shell/online_port.h"
#include "shell/pause.h"
#include "shell/shell_sounds.h"
#include "shell/shell_state.h"
#include "stage/art_store.h"
#include "stage/library.h"

#include <memory>
#include <string>

namespace quellmoor::shell {

/// What all parts of the shell, the economy and the online services stand on. It decides nothing by
/// itself; whoever needs something of the shell takes a `Shell&`.
class Shell {
public:
    explicit Shell(Device& device);
    ~Shell();
    Shell(const Shell&) = delete;

    /// A new instance of an asset class from the shell's modules.
    stage::OwnedClip getClass(const std::string& className) const;
    /// A clip placed in the main art, such as the holders that take panels.
    stage::Clip operator[](std::string_view name) const { return root[name]; }
    /// A new instance in a holder, on top of what the holder's own art shows. What was put there
    /// before leaves.
    stage::Clip place(std::string_view holder, const std::string& className) const;

    /// Makes a clip a button of the shell: a click, then what it does.
    void button(const stage::Clip& clip, std::function<void()> action);

    /// Hides the promotion of another game, which only the start-up shows.
    void hidePromotion() const;

    /// Opens a page outside the game; without an address, its feature is off.
    void openLink(const std::string& address) const;
    void openMail(const platform::Mail& mail) const;

    /// Takes over a saved record from elsewhere, with everything that hangs on it, and saves it.
    /// False when the record holds no game.
    bool adopt(const platform::Value& record);
    /// Makes the texts follow the language of the main state.
    void languageChanged();

    Device& device;
    stage::ArtStore art;
    stage::Library library;
    stage::Clip root; // the main art, with all holders and placed panels

    MainState state;
    LevelStates levelStates;
    Sounds sounds;
    EventLog log;
    StateMachine states;
    LoadedLevel level;
    Pause pause;

    // Set once by ShellRoot, before the first state.
    std::unique_ptr<Economy> economy;
    std::unique_ptr<Online> online;

private:
    stage::Clip openMainArt();
    void bringLevelAlong();
};

} // namespace quellmoor::shell
