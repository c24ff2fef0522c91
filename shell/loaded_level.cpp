/*
 * Holds the loaded level and takes it down in two steps: unload clears the stage and moves the
 * module to left_, and a clock callback destroys it later. put unloads the old level first; end
 * skips the wait.
 */
#include "shell/loaded_level.h"

#include "stage/stage.h"

#include <algorithm>

namespace quellmoor::shell {

LoadedLevel::Module::~Module() {
    // Explicit, because members would end only after this body, when the art is already cleared.
    game.reset();
    art->clear();
}

bool LoadedLevel::at(std::initializer_list<std::string_view> labels) const {
    return module_ &&
           std::find(labels.begin(), labels.end(), module_->game->viewLabel()) != labels.end();
}

bool LoadedLevel::outside(std::initializer_list<std::string_view> labels) const {
    // With no level loaded, both at and outside are false.
    return module_ && !at(labels);
}

void LoadedLevel::put(int number, std::unique_ptr<LevelGame> game,
                      std::unique_ptr<stage::Library> art) {
    unload();
    number_ = number;
    module_ = std::make_unique<Module>(std::move(art), std::move(game));
    MC_.show(module_->game->root());
}

void LoadedLevel::unload() {
    if (!module_) return;
    module_->game->root().remove();
    left_.push_back(std::move(module_));
    stage_.clock().after(self_, 0, [this] { left_.clear(); });
}

void LoadedLevel::end() {
    unload();
    left_.clear();
}

} // namespace quellmoor::shell
