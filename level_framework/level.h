#pragma once

#include "level_framework/bag.h"
#include "level_framework/completion.h"
#include "level_framework/design.h"
#include "level_framework/hints.h"
#include "level_framework/hud.h"
#include "level_framework/item_use.h"
#include "level_framework/message_strip.h"
#include "level_framework/object_taking.h"
#include "level_framework/objective_panel.h"
#include "level_framework/progress.h"
#include "level_framework/puzzle_view.h"
#include "level_framework/settings_panel.h"
#include "level_framework/story_pages.h"
#include "level_framework/title_screen.h"
#include "level_framework/views.h"
#include "shell/hint_key.h"
#include "shell/level_game.h"
#include "shell/level_host.h"
#include "stage/scope.h"

namespace quellmoor::level {

/// A running level: its design, what the player has reached, and the parts that bring it to life.
///
/// The scene clip `gameMc` shows one label at a time; showing a label runs what belongs to it. The
/// parts reach each other through the level and none of them knows which level it is.
class Level : public shell::LevelGame {
public:
    Level(shell::LevelHost& host, stage::Library& assets, Design design);
    ~Level() override;

    const Design& design() const { return design_; }
    Progress& progress() { return progress_; }
    const Progress& progress() const { return progress_; }
    shell::LevelHost& host() const { return host_; }
    const stage::Library& assets() const { return assets_; }
    /// The level's part of the stage, whose time stands still while the player is away or a panel lies
    /// over the level.
    const stage::Branch& stage() const { return branch_; }
    /// Timers that may outlive a view but not the level.
    stage::Scope& scope() { return scope_; }

    Views& views() { return views_; }
    const Views& views() const { return views_; }
    Bag& bag() { return bag_; }
    const Bag& bag() const { return bag_; }
    Hints& hints() { return hints_; }
    Hud& hud() { return hud_; }
    ObjectTaking& taking() { return taking_; }
    ObjectivePanel& objective() { return objective_; }
    MessageStrip& messages() { return messages_; }
    PuzzleView& puzzleView() { return puzzleView_; }

    /// A holder of the scene; each exists on the labels that need it.
    stage::Clip holder(const char* name) const { return scene_.find(name); }
    /// Switches pointer input of the whole scene off while something runs by itself, and on again.
    void enablefalse();
    void enabletrue() { scene_.setInput(true); }
    void playsound(const std::string& name, int delay = 0);
    std::string hintKey(int id) const { return shell::HintKey(host_.walkNO(), id); }
    std::string itemName(int item) const { return assets_.text("item" + std::to_string(item)); }

    /// A press on an item of the bag: it opens, or the player holds it.
    void pressItem(int slot, int item);
    /// Where this item would be used in the view that shows now; null when nowhere.
    const Drop* dropFor(int item) const { return use_.dropFor(item); }
    void openSettings() { settings_.settings_fun(); }

    /// Starts or continues play after the title.
    void startgame();
    /// The view waits for the player again: what he has reached takes effect around it.
    void settled();
    /// Shows the goal over the present view, or over the room when nothing is being played.
    void tellGoal();
    /// The player has been told that the goal is reached, and has gone on.
    bool goalTold() const;
    /// The counters say that all is done, but the player has not yet gone on to the end.
    bool endIsDue() const;
    /// Nothing is left to do.
    bool finished() const;

    // The shell's side
    stage::Clip root() const override { return root_; }
    stage::Clip gameMc() const override { return scene_; }
    std::string viewLabel() const override { return scene_.label(); }
    void getAccess(const platform::Value& levelState) override;
    void show(const std::string& viewLabel) override;
    platform::Value levelState() const override { return progress_.record(); }
    void clear() override;
    void dropState() override { progress_.drop(); }
    void removel() override;
    void resumePlay() override;
    void soundreset() override { paused_ = false; }
    void gamesound() override;
    bool pausevar() const override { return paused_; }
    void setPausevar(bool paused) override { paused_ = paused; }
    void updateCoins() override;
    void SupFun() override { bag_.refresh(); }
    void recall_Supfun() override { bag_.refresh(); }
    stage::Clip mcGamePlayUI() const override { return hud_.panel(); }
    stage::Clip mcGameCong() const override { return completion_.panel(); }
    std::string min() const override { return hud_.minutes(); }
    std::string sec() const override { return hud_.seconds(); }

private:
    /// Something lies over the level.
    bool covered() const;
    void bindLabels();
    void gameHandler();
    void resume();
    std::string whereLeft() const;
    void listen();
    void letGo();
    void keepSoon();

    shell::LevelHost& host_;
    stage::Library& assets_;
    Design design_;
    Progress progress_;
    stage::Branch branch_;
    stage::OwnedClip root_;
    stage::Clip scene_;
    stage::Scope scope_;
    stage::Scope keeper_; // saves the progress, even while the level's time stands still
    double kept_ = 0;     // when it did so last
    bool keeping_ = false;
    bool paused_ = false;

    MessageStrip messages_{*this};
    Hud hud_{*this};
    Bag bag_{*this};
    ItemUse use_{*this};
    ObjectTaking taking_{*this};
    Views views_{*this};
    Hints hints_{*this};
    ObjectivePanel objective_{*this};
    StoryPages stories_{*this};
    PuzzleView puzzleView_{*this};
    SettingsPanel settings_{*this};
    TitleScreen title_{*this};
    Completion completion_{*this};
};

/// The library function of a level module, given the level's design.
#define QUELLMOOR_LEVEL(design)                                                                    \
    extern "C" std::unique_ptr<quellmoor::shell::LevelGame> quellmoorLevel(                        \
        quellmoor::shell::LevelHost& host, quellmoor::stage::Library& assets) {                    \
        return std::make_unique<quellmoor::level::Level>(host, assets, design);                    \
    }

} // namespace quellmoor::level
