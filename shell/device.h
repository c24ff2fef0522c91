#pragma once

#include "platform/adverts.h"
#include "platform/analytics.h"
#include "platform/audio.h"
#include "platform/clock.h"
#include "platform/game_services.h"
#include "platform/http.h"
#include "platform/links.h"
#include "platform/push.h"
#include "platform/settings.h"
#include "platform/storage.h"
#include "stage/stage.h"

#include <filesystem>
#include <functional>
#include <string>

namespace quellmoor::shell {

/// Everything outside the game that the game stands on. The program and the tests each bring theirs.
struct Device {
    platform::Clock& clock;
    stage::Stage& stage;
    platform::Audio& audio;
    platform::Storage& storage;
    const platform::Settings& settings;
    platform::Http& http;
    platform::Links& links;
    platform::Analytics& analytics;
    platform::Adverts& adverts;
    platform::GameServices& gameServices;
    platform::Push& push;

    std::filesystem::path assets;   // the folder of the art modules
    std::filesystem::path levels;   // the folder of the levels' code
    std::string version;            // of the installed game
    std::function<double()> date;   // milliseconds since 1970, which go on while the game is off
    std::function<void()> quit;
};

} // namespace quellmoor::shell
