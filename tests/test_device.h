#pragma once

#include "platform/local_adverts.h"
#include "platform/local_game_services.h"
#include "shell/device.h"
#include "tests/local_push.h"

#include <filesystem>
#include <functional>
#include <memory>
#include <string>

namespace quellmoor {

/// A device without a screen, speakers or anybody on the other end, for one run of a game.
template <typename Services = platform::LocalGameServices>
struct TestDevice {
    /// What a test brings along; the folders outlive the run.
    struct Setup {
        std::filesystem::path saves, accounts, assets, levels;
        const platform::Settings& settings;
        platform::Http* http; // null for the real one
        std::string version;
        std::function<double()> date;
    };

    explicit TestDevice(const Setup& setup)
        : storage(setup.saves), realHttp(setup.http ? nullptr : platform::makeHttp()),
          http(setup.http ? *setup.http : *realHttp), services(clock, setup.accounts),
          device{clock,     stage,   audio,    storage, setup.settings, http,         links,
                 analytics, adverts, services, push,    setup.assets,   setup.levels, setup.version,
                 setup.date, [this] { quit = true; }} {}
    TestDevice(const TestDevice&) = delete;

    platform::Clock clock;
    stage::Stage stage{clock};
    platform::SilentAudio audio;
    platform::Storage storage;
    std::unique_ptr<platform::Http> realHttp;
    platform::Http& http;
    platform::RecordingLinks links;
    platform::RecordingAnalytics analytics;
    platform::LocalAdverts adverts{clock};
    Services services;
    platform::LocalPush push;
    bool quit = false;
    shell::Device device;
};

} // namespace quellmoor
