#pragma once

#include "shell/shell.h"

#include <functional>

namespace quellmoor::services {

/// The pictures of the promoted games: a signed module of art from the server, kept on the device
/// until there is a newer one. Its class "newRelease" is drawn around its middle, 336 units by 164.
class PromotionArt {
public:
    explicit PromotionArt(shell::Shell& shell);

    /// Throws the kept module away.
    void discard();
    /// Opens the kept module, or fetches one. A kept one that can't be opened is fetched again.
    /// Without any, `onReady` never runs.
    void load_Promotion(std::function<void()> onReady);

    /// The picture with one frame for every promoted game.
    stage::OwnedClip newRelease() const { return library_.create("newRelease"); }

private:
    void fetch();
    bool open();

    shell::Shell& shell_;
    platform::Storage cache_;
    stage::Library library_;
    std::function<void()> onReady_;
    platform::Lifetime life_ = platform::newLifetime();
};

} // namespace quellmoor::services
