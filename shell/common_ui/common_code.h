#pragma once

#include "shell/level_host.h"
#include "shell/loaded_level.h"
#include "stage/clip.h"

#include <string>

namespace quellmoor::shell {

/// What the panels that all levels share do by themselves: close, and lead out of the level.
class CommonCode {
public:
    CommonCode(LevelHost& shell, const LoadedLevel& level) : shell_(shell), level_(level) {}

    /// Gives a new instance of a shared asset class its own behaviour; other classes have none.
    void bringToLife(const std::string& className, const stage::Clip& clip) const;

private:
    void wireSettingsPanel(const stage::Clip& panel) const;
    void close(const stage::Clip& panel) const;

    LevelHost& shell_;
    const LoadedLevel& level_;
};

} // namespace quellmoor::shell
