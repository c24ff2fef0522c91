/*
 * Puts the shell together and is the face that levels and the platform see. The constructor makes
 * the economy and the online services on the bare shell, then the parts, and start shows the first
 * state. After that, calls from a level are passed on: purchases to the economy, progress to the
 * state, endings to levelEnd. Little is decided here, so a rule for such a call is mostly to be
 * found in the part that receives it.
 */
#include "shell/shell_root.h"

#include "platform/debug_log.h"
#include "shell/common_ui/common_code.h"
#include "shell/exit_panel.h"
#include "shell/language_screen.h"
#include "shell/level_end.h"
#include "shell/level_map.h"
#include "shell/save_warning.h"
#include "shell/settings_screen.h"
#include "shell/startup.h"
#include "shell/title_screen.h"
#include "stage/texts.h"

#include <algorithm>

namespace quellmoor::shell {

/// The parts of the shell; each makes its own screens and panels work.
struct ShellRoot::Parts {
    explicit Parts(ShellRoot& root) : root_(root) {}

    // Members are made in the order they are declared, and many take references to earlier ones.
    // root_ has to come first because shell is read through it.
    ShellRoot& root_;
    Shell& shell = root_.shell_;

    SaveWarning saveWarning{shell};
    CommonCode commonObj{root_, shell.level};
    ModuleLoader modules{shell};
    ContactPage contact{shell};
    Rating rating{shell, contact};
    MoreGames moreGames{shell};
    UpdatePrompt update{shell};
    // Needs modules, and is itself needed by levelEnd, startUp and levelMap, so it stays between
    // them.
    LevelLaunch levelLaunch{shell, root_, modules};
    LevelEnd levelEnd{shell, levelLaunch, rating};
    ExitPanel exitPanel{shell, levelEnd};

    StartUp startUp{shell, modules, update, levelLaunch, exitPanel};
    TitleScreen title{shell, moreGames};
    LevelMap levelMap{shell, levelLaunch, moreGames, update};
    SettingsScreen settings{shell, contact, rating};
    LanguageScreen language{shell};
};

ShellRoot::ShellRoot(Device& device, const Subsystems& subsystems) : shell_(device) {
    // Both services must be in place before the parts are made, as the parts work on a shell that
    // already has them.
    shell_.economy = subsystems.economy(shell_);
    shell_.online = subsystems.online(shell_);
    parts_ = std::make_unique<Parts>(*this);
}

// Defined here because Parts is a complete type only in this place, and destroying it needs that.
ShellRoot::~ShellRoot() = default;

void ShellRoot::start() {
    // Without its art the shell has an empty root, and no state could show anything.
    if (!shell_.root) {
        platform::debugLine("no game art in " + shell_.device.assets.string());
        return shell_.device.quit();
    }
    shell_.states.show(State::launch);
}

void ShellRoot::deActivate() { shell_.pause.deActivate(); }
void ShellRoot::buttonPressed() { parts_->exitPanel.buttonPressed(); }

// ---- for the levels

stage::Stage& ShellRoot::stage() { return shell_.device.stage; }

// Unlike the shell's own getClass, this also passes the clip through commonObj, with the class
// name, before the level gets it.
stage::OwnedClip ShellRoot::getClass(const std::string& className) {
    stage::OwnedClip clip = shell_.getClass(className);
    parts_->commonObj.bringToLife(className, clip);
    return clip;
}

bool ShellRoot::paused() const {
    // A level has to hold still for any of these: the pause pop-up, an advert, the exit panel or a
    // panel of the economy.
    return shell_.pause.covered() || parts_->exitPanel.isOpen() || shell_.economy->panelOpen();
}

int ShellRoot::walkNO() const { return shell_.level.number(); }
int ShellRoot::totalCoins() const { return shell_.state.totalCoins(); }
int ShellRoot::Langstr() const {
    // Levels count languages from 1, so a position of 0 or below also reads as 1, while 4 stays 4.
    return std::max(1, stage::languagePosition(shell_.state.Language()));
}
bool ShellRoot::effctsound() const { return shell_.state.effctsound(); }
bool ShellRoot::bgsoundon() const { return shell_.state.bgsoundon(); }

// Stores the choice and nothing more; a sound that is already playing is not stopped.
void ShellRoot::setEffctsound(bool on) {
    shell_.state.effctsound = on;
    shell_.state.MainStorage();
}

void ShellRoot::setBgsoundon(bool on) {
    // Unlike the switch in the settings, this neither starts nor stops the music. A level uses
    // soundOff for silence.
    shell_.state.bgsoundon = on;
    shell_.state.MainStorage();
}

void ShellRoot::playSound(const std::filesystem::path& file, double volume, int repeats) {
    // Goes straight to the device without looking at the sound setting, which a level can read
    // through effctsound.
    shell_.device.audio.play(file, volume, repeats);
}
void ShellRoot::soundOff() { shell_.sounds.soundOff(); }

// ---- hints and skips

bool ShellRoot::hintBought(const std::string& hintKey, int kind) const {
    const MainState& state = shell_.state;
    // Kind 0 looks in one list and every other kind in the second, so the same key can be bought
    // in one and not in the other.
    return (kind == 0 ? state.SarrShownHint : state.ZSarrShownHint).has(hintKey);
}

void ShellRoot::addFreeSpot(const std::string& hintKey) {
    // Enters the key in the list for kind 0, so hintBought then finds it there just like a paid
    // one.
    shell_.state.SarrShownHint.add(hintKey);
}

bool ShellRoot::puzzleSkipBought(const std::string& hintKey) const {
    return shell_.state.SSKarrShownHint.has(hintKey);
}

void ShellRoot::deductHintPuzzleCoins(ResultCallback callback, int level, int hintId, int kind,
                                      StillWanted wanted) {
    // The deduct calls and skipThisLevel also take wanted; the reduce calls do without it. Mind
    // the place of the callback, which comes first for hints and last for puzzle skips.
    shell_.economy->deductHintPuzzleCoins(std::move(callback), level, hintId, kind,
                                          std::move(wanted));
}

void ShellRoot::reduceHint(ResultCallback callback, int level, int hintId, int kind) {
    shell_.economy->reduceHint(std::move(callback), level, hintId, kind);
}

void ShellRoot::deductSkipPuzzleCoins(int level, int puzzleId, ResultCallback callback,
                                      StillWanted wanted) {
    shell_.economy->deductSkipPuzzleCoins(level, puzzleId, std::move(callback), std::move(wanted));
}

void ShellRoot::reduceSkip(int level, int puzzleId, ResultCallback callback) {
    shell_.economy->reduceSkip(level, puzzleId, std::move(callback));
}

void ShellRoot::skipThisLevel(int level, ResultCallback callback, StillWanted wanted) {
    shell_.economy->skipThisLevel(level, std::move(callback), std::move(wanted));
}

void ShellRoot::earnCoins(int state) { shell_.economy->earnCoins(state); }

// ---- progress and ways out

void ShellRoot::storeData1(const platform::Value& levelState) {
    // The number comes from the loaded level, not from the caller, so a level can't write into
    // another one's record.
    shell_.levelStates.storeData1(shell_.level.number(), levelState);
}

void ShellRoot::keepProgress() { shell_.state.saveSoon(); }

void ShellRoot::shared_object(int level, int score) { parts_->levelEnd.shared_object(level, score); }
void ShellRoot::playAgainFun() { parts_->levelEnd.playAgainFun(); }
void ShellRoot::setStarCount(int stars) { parts_->levelEnd.setStarCount(stars); }
bool ShellRoot::lskipvar() const { return shell_.state.lskipvar(); }

// Both ways out run through MainMenu and differ just in the state they name. Showing the state
// directly would pass levelEnd by.
void ShellRoot::GotoTitle() { parts_->levelEnd.MainMenu(State::Title); }
void ShellRoot::GotoLevels() { parts_->levelEnd.MainMenu(State::gameselection); }
void ShellRoot::funRateUs() { parts_->rating.rate("LevelSetting"); }

} // namespace quellmoor::shell
