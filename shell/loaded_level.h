#pragma once

#include "shell/level_game.h"
#include "stage/library.h"

#include <initializer_list>
#include <memory>
#include <string_view>
#include <vector>

namespace quellmoor::shell {

/// The level that is loaded, if one is.
class LoadedLevel {
public:
    LoadedLevel(stage::Stage& stage, stage::Clip holder) : stage_(stage), MC_(holder) {}

    explicit operator bool() const { return module_ != nullptr; }
    LevelGame* operator->() const { return module_->game.get(); }
    /// Its number; 0 while no level is loaded.
    int number() const { return module_ ? number_ : 0; }

    /// Whether a level is loaded and shows one of these views.
    bool at(std::initializer_list<std::string_view> labels) const;
    /// Whether a level is loaded and shows none of them.
    bool outside(std::initializer_list<std::string_view> labels) const;

    void put(int number, std::unique_ptr<LevelGame> game, std::unique_ptr<stage::Library> art);
    /// Takes the level off the stage at once. Its object ends a moment later, because the tap that
    /// leads out of a level is usually still running in one of its handlers.
    void unload();
    /// Ends everything now, for the end of the game.
    void end();

private:
    struct Module {
        ~Module();
        std::unique_ptr<stage::Library> art;
        std::unique_ptr<LevelGame> game; // ends first
    };

    stage::Stage& stage_;
    stage::Clip MC_;
    int number_ = 0;
    std::unique_ptr<Module> module_;
    std::vector<std::unique_ptr<Module>> left_; // those that end in a moment
    platform::Lifetime self_ = platform::newLifetime();
};

} // namespace quellmoor::shell
