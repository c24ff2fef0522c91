#pragma once

#include "platform/adverts.h"
#include "shell/shell.h"

namespace quellmoor::economy {

/// The film of an advert: it lies over everything and counts down to the reward.
class AdvertScreen {
public:
    explicit AdvertScreen(shell::Shell& shell) : shell_(shell) {}

    /// Shows this advert whenever it plays.
    void follow(platform::RewardedAdvert& advert);

private:
    shell::Shell& shell_;
    platform::Lifetime life_ = platform::newLifetime();
};

} // namespace quellmoor::economy
