/*
 * Opens the game's window through SDL, copies finished pictures to it and turns SDL's events into
 * calls of WindowEvents. The constructor gives up early when a step fails, and openWindow() then
 * asks open() whether there is a window to hand out. After that the owner calls handleEvents()
 * again and again and show() whenever something has changed. Painting counts in pixels, while the
 * mouse is reported as a share of the window, so that callers need not know its scale.
 */
#include "platform/window.h"

#include "platform/debug_log.h"

#include <SDL.h>
#include <csignal>
#include <cstdlib>
#include <string>

namespace quellmoor::platform {

namespace {

class SdlWindow : public Window {
public:
    // Each early return leaves window_ empty, which open() reports as failure. SIGHUP is hooked
    // only once SDL has started, and if it was ignored before, as under nohup, it is set back to
    // being ignored.
    SdlWindow(const char* title, int width, int height) {
        // The game paints by itself and only where something changes. Handing that over directly
        // costs less than a graphics driver would, in time and memory, above all an emulated one.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
        if (!startVideo() || !someoneCanSee()) return;
        // A closed terminal ends the game as SIGTERM does, which SDL turns into an event.
        if (std::signal(SIGHUP, [](int) { std::raise(SIGTERM); }) == SIG_IGN)
            std::signal(SIGHUP, SIG_IGN);
        window_.reset(SDL_CreateWindow(title, SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width,
                                       height, SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI));
        if (!window_) return;
        SDL_SetWindowMinimumSize(window_.get(), 640, 384);
        hand_.reset(SDL_CreateSystemCursor(SDL_SYSTEM_CURSOR_HAND));
        arrow_.reset(SDL_CreateSystemCursor(SDL_SYSTEM_CURSOR_ARROW));
    }
    // Members are destroyed only after this body, which would be after SDL has shut its video
    // down. So cursors and window are released by hand first.
    ~SdlWindow() override {
        hand_.reset();
        arrow_.reset();
        window_.reset();
        SDL_QuitSubSystem(SDL_INIT_VIDEO);
    }

    // A window whose surface cannot be had is of no use to show(), so it counts as not open.
    bool open() const { return window_ && SDL_GetWindowSurface(window_.get()); }
    int width() const override { return size().first; }
    int height() const override { return size().second; }

    void show(const Pixels& picture, const std::vector<PixelArea>& parts) override {
        SDL_Surface* screen = SDL_GetWindowSurface(window_.get()); // another one after each resizing
        // The surface only wraps the picture's own memory. Free releases the wrapper and leaves
        // the pixels to the caller.
        const std::unique_ptr<SDL_Surface, Free> source(SDL_CreateRGBSurfaceWithFormatFrom(
            picture.data, picture.width, picture.height, 32, picture.stride, SDL_PIXELFORMAT_RGB888));
        if (!screen || !source) return;
        std::vector<SDL_Rect> areas;
        for (const PixelArea& part : parts) {
            // SDL writes the clipped rectangle back into to. In a window 100 pixels wide, a part
            // at x 90 with width 30 comes back 10 wide; one wholly outside comes back empty and is
            // not passed on.
            SDL_Rect from{part.x, part.y, part.width, part.height}, to = from;
            SDL_BlitSurface(source.get(), &from, screen, &to);
            if (to.w > 0 && to.h > 0) areas.push_back(to);
        }
        if (!areas.empty())
            SDL_UpdateWindowSurfaceRects(window_.get(), areas.data(), int(areas.size()));
    }

    void showHand(bool hand) override {
        // Called with the same answer again, this leaves SDL alone. handShown_ starts as false
        // because a new window has the arrow.
        if (hand == handShown_) return;
        handShown_ = hand;
        SDL_SetCursor(hand ? hand_.get() : arrow_.get());
    }

    void handleEvents(int milliseconds, const WindowEvents& events) override {
        SDL_Event event;
        // Only the first event is waited for. It is already off the queue, so it must be handled
        // before the loop polls for the rest.
        if (!SDL_WaitEventTimeout(&event, milliseconds)) return;
        do handle(event, events);
        while (SDL_PollEvent(&event));
    }

private:
    std::pair<int, int> size() const {
        int width = 1, height = 1;
        SDL_GetWindowSizeInPixels(window_.get(), &width, &height);
        return {width, height};
    }

    /// SDL gets ready for typing, which the game never asks for, and reads the language's long table of
    /// composed letters. In the plain locale there is none.
    static bool startVideo() {
        // Copied into kept at once, because setenv() may overwrite what getenv() points to.
        // Afterwards present only tells whether the variable existed, so that one that was missing
        // is removed again rather than left empty.
        const char* present = std::getenv("LC_ALL");
        const std::string kept = present ? present : "";
        setenv("LC_ALL", "C", true);
        const bool started = SDL_Init(SDL_INIT_VIDEO) == 0;
        present ? setenv("LC_ALL", kept.c_str(), true) : unsetenv("LC_ALL");
        return started;
    }

    /// Without a display SDL paints into the void, unless it was asked to.
    static bool someoneCanSee() {
        // Without a running video driver SDL returns null, from which no std::string may be made.
        const std::string driver = SDL_GetCurrentVideoDriver() ? SDL_GetCurrentVideoDriver() : "";
        return std::getenv("SDL_VIDEODRIVER") || (driver != "offscreen" && driver != "dummy");
    }

    // The callback for an event is called without a check, and an empty std::function throws, so
    // all of WindowEvents has to be filled in.
    void handle(const SDL_Event& event, const WindowEvents& events) {
        // Mouse events use window units, not pixels, hence SDL_GetWindowSize() and not size().
        // With 800 units on 1600 pixels, x 400 is 0.5; dividing by the pixels would give 0.25.
        // Starting at 1 keeps the divisor from being unset.
        int width = 1, height = 1;
        SDL_GetWindowSize(window_.get(), &width, &height);
        const auto part = [&](int x, int y) { return std::pair{double(x) / width, double(y) / height}; };
        switch (event.type) {
        case SDL_MOUSEBUTTONDOWN:
        case SDL_MOUSEBUTTONUP:
            if (event.button.button == SDL_BUTTON_LEFT) {
                const auto [x, y] = part(event.button.x, event.button.y);
                (event.type == SDL_MOUSEBUTTONDOWN ? events.onDown : events.onUp)(x, y);
            }
            break;
        case SDL_MOUSEMOTION: {
            const auto [x, y] = part(event.motion.x, event.motion.y);
            events.onMove(x, y);
            break;
        }
        case SDL_KEYDOWN:
            // A key held down repeats; only the first press goes back a step.
            if (!event.key.repeat && (event.key.keysym.sym == SDLK_AC_BACK ||
                                      event.key.keysym.sym == SDLK_ESCAPE))
                events.onBack();
            break;
        case SDL_APP_WILLENTERBACKGROUND: events.onBackground(); break;
        case SDL_WINDOWEVENT:
            if (event.window.event == SDL_WINDOWEVENT_MINIMIZED) events.onBackground();
            if (event.window.event == SDL_WINDOWEVENT_LEAVE) events.onLeave();
            if (event.window.event == SDL_WINDOWEVENT_EXPOSED ||
                event.window.event == SDL_WINDOWEVENT_SIZE_CHANGED)
                events.onExposed();
            break;
        case SDL_QUIT: events.onClose(); break;
        }
    }

    // One deleter for three types; the overload is chosen by the pointer.
    struct Free {
        void operator()(SDL_Window* window) const { SDL_DestroyWindow(window); }
        void operator()(SDL_Surface* surface) const { SDL_FreeSurface(surface); }
        void operator()(SDL_Cursor* cursor) const { SDL_FreeCursor(cursor); }
    };
    std::unique_ptr<SDL_Window, Free> window_;
    std::unique_ptr<SDL_Cursor, Free> hand_;
    std::unique_ptr<SDL_Cursor, Free> arrow_;
    bool handShown_ = false;
};

} // namespace

std::unique_ptr<Window> openWindow(const char* title, int width, int height) {
    auto window = std::make_unique<SdlWindow>(title, width, height);
    if (window->open()) return window;
    // The failed window still exists here, so its destructor has not yet made further calls to
    // SDL.
    debugLine(std::string("no window: ") + SDL_GetError());
    return nullptr;
}

} // namespace quellmoor::platform
