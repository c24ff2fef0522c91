/*
 * Opens the window, builds the game on the desktop's services and runs it until the player or the
 * game itself asks to quit. A start that can't claim the storage folder shows a notice in a small
 * window instead, driven by the same Loop. Each pass of the Loop handles window events, advances
 * the stage by the time that went by, polls the network and paints if the picture is out of date.
 */
#include "game/desktop.h"

#include "game/game.h"
#include "game/places.h"
#include "platform/exit_guard.h"
#include "platform/local_adverts.h"
#include "platform/local_game_services.h"
#include "platform/window.h"
#include "stage/library.h"
#include "stage/painter.h"

#include <SDL.h>
#include <chrono>
#include <cstdio>
#include <malloc.h>

namespace quellmoor {

namespace {

constexpr int frameTime = 16;
constexpr int longestSleep = 500;
constexpr double longestStep = 1000; // a machine that slept must not replay the night
constexpr int largeMemory = 256 << 10; // from here on it goes back to the system once it is free

// Milliseconds of the system's clock, which can jump when it is set. The Loop therefore measures
// its steps with SDL's ticks.
double dateNow() {
    using namespace std::chrono;
    return double(duration_cast<milliseconds>(system_clock::now().time_since_epoch()).count());
}

/// The window and the time that passes, for one run of the game.
class Loop {
public:
    Loop(platform::Window& window, stage::Stage& stage, platform::Http& http)
        : window_(window), stage_(stage), http_(http), painter_(window.width(), window.height()) {}

    /// Runs until `ended`. `events` say what becomes of the back key and of leaving.
    void run(const bool& ended, platform::WindowEvents events) {
        // The window reports positions as fractions of its size, so an x of 0.5 is the middle of
        // the stage however large the window is.
        const auto place = [](double x, double y) {
            return stage::Point{x * stage::Stage::width, y * stage::Stage::height};
        };
        events.onDown = [&](double x, double y) { stage_.pointerDown(place(x, y)); };
        events.onUp = [&](double x, double y) { stage_.pointerUp(place(x, y)); };
        events.onMove = [&](double x, double y) {
            stage_.pointerMove(place(x, y));
            window_.showHand(stage_.overButton());
        };
        events.onLeave = [&] { stage_.pointerLeave(); };
        events.onExposed = [&] {
            painter_.resize(window_.width(), window_.height());
            // Forgets the painted version, so that paint doesn't skip a stage that hasn't changed
            // since.
            painted_ = 0;
        };
        Uint64 last = SDL_GetTicks64();
        while (!ended) {
            window_.handleEvents(sleepTime(), events);
            const Uint64 now = SDL_GetTicks64();
            stage_.advance(std::min(longestStep, double(now - last)));
            // The full time is taken over even when the step was cut to 1000, so the rest is
            // dropped and not caught up in later passes.
            last = now;
            http_.poll();
            paint();
        }
    }

private:
    int sleepTime() const {
        // Keeps the frame rate while something moves, while the last picture wasn't sharp yet or
        // while a request is under way.
        if (stage_.busy() || !sharp_ || http_.busy()) return frameTime;
        const double next = stage_.untilNext();
        // A negative time means that nothing is due. Otherwise the added 1 makes up for the cut
        // fraction, so the loop doesn't wake just too early: 120.4 gives 121, and 900 is held to
        // 500.
        return next < 0 ? longestSleep : std::min(longestSleep, int(next) + 1);
    }
    void paint() {
        // A picture that isn't sharp is painted again even if the stage has kept its version.
        if (painted_ == stage_.version() && sharp_) return;
        painted_ = stage_.version();
        sharp_ = painter_.paint(stage_);
        window_.show(painter_.pixels(), painter_.changed());
    }

    platform::Window& window_;
    stage::Stage& stage_;
    platform::Http& http_;
    stage::Painter painter_;
    unsigned long painted_ = 0;
    bool sharp_ = true;
};

/// The game's own window writes all 25 languages, which the system's message boxes don't.
void tellAlreadyRunning(const platform::Storage& storage, const Places& places) {
    const auto state = storage.read(shell::MainState::file).value_or(platform::Value());
    platform::Clock clock;
    stage::Stage stage(clock);
    stage.setLanguage(state["Language"].asText("english"));
    stage::ArtStore art;
    stage::Library library(stage, art);
    library.addModule(places.assets / "main");
    const stage::OwnedClip notice = library.create("AlreadyRunning");
    // Written before the window is opened, so the message gets out even where there is no display.
    std::fprintf(stderr, "%s\n", notice["txt"].text().c_str());
    const auto window = platform::openWindow("Quellmoor", 640, 384);
    if (!window) return;
    stage.root().add(notice);
    bool read = false;
    const auto close = [&read] { read = true; };
    notice["ok"].onClick([close](const auto&) { close(); });
    const auto http = platform::makeHttp();
    // The button, the back key and closing the window all set read, which the Loop checks before
    // each pass.
    Loop(*window, stage, *http).run(read, {.onBack = close, .onBackground = [] {}, .onClose = close});
}

} // namespace

int playOnDesktop() {
    // Otherwise gaps stay between the pictures of rooms that come and go.
    mallopt(M_MMAP_THRESHOLD, largeMemory);
    const Places places = findPlaces();
    platform::Storage storage(platform::Storage::defaultFolder());
    // Claimed before the game is built, so a second run never starts playing on the same saved
    // files.
    if (!storage.claim()) {
        tellAlreadyRunning(storage, places);
        return 1;
    }
    const auto window = platform::openWindow("Quellmoor", int(stage::Stage::width), int(stage::Stage::height));
    if (!window) {
        std::fputs("Quellmoor needs a display: start it in a graphical session.\n", stderr);
        return 1;
    }
    stage::TextPicture::prepareFonts();
    platform::Clock clock;
    stage::Stage stage(clock);
    const auto speakers = platform::openSpeakers();
    const auto settings = platform::readSettings(platform::defaultSettingsFile());
    const auto http = platform::makeHttp();
    const auto links = platform::makeLinks(settings.linkSchemes);
    platform::DebugAnalytics analytics;
    platform::LocalAdverts adverts(clock);
    platform::LocalGameServices gameServices(clock, storage.folder() / "game-services");
    platform::NoPush push;
    // The device's callback, onClose and the Loop all refer to this one flag, so it has to outlive
    // them.
    bool quitting = false;
    shell::Device device{clock,   stage,        *speakers, storage,      settings,
                         *http,   *links,       analytics, adverts,      gameServices,
                         push,    places.assets, places.levels, QUELLMOOR_VERSION, dateNow,
                         [&quitting] { quitting = true; }};
    // Declared after the device and its services, so that it is destroyed before them.
    const auto game = makeGame(device);
    game->start();
    // Comes after the game for the same reason: its callback uses the game.
    const platform::ExitGuard guard([&game] { game->deActivate(); });
    platform::WindowEvents events;
    events.onBack = [&game] { game->buttonPressed(); };
    events.onBackground = [&game] { game->deActivate(); };
    events.onClose = [&game, &quitting] {
        game->deActivate(); // files what the player has reached
        quitting = true;
    };
    Loop(*window, stage, *http).run(quitting, std::move(events));
    return 0;
}

} // namespace quellmoor
