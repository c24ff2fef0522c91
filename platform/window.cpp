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
    SdlWindow(const char* title, int width, int height) {
        SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "linear");
        if (SDL_Init(SDL_INIT_VIDEO) != 0 || !someoneCanSee()) return;
        // A closed terminal ends the game as SIGTERM does, which SDL turns into an event.
        if (std::signal(SIGHUP, [](int) { std::raise(SIGTERM); }) == SIG_IGN)
            std::signal(SIGHUP, SIG_IGN);
        window_.reset(SDL_CreateWindow(title, SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width,
                                       height, SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI));
        if (!window_) return;
        SDL_SetWindowMinimumSize(window_.get(), 640, 384);
        renderer_.reset(SDL_CreateRenderer(window_.get(), -1, SDL_RENDERER_PRESENTVSYNC));
        hand_.reset(SDL_CreateSystemCursor(SDL_SYSTEM_CURSOR_HAND));
        arrow_.reset(SDL_CreateSystemCursor(SDL_SYSTEM_CURSOR_ARROW));
    }
    ~SdlWindow() override {
        hand_.reset();
        arrow_.reset();
        renderer_.reset();
        window_.reset();
        SDL_QuitSubSystem(SDL_INIT_VIDEO);
    }

    bool open() const { return renderer_ != nullptr; }
    SDL_Renderer* renderer() override { return renderer_.get(); }
    void present() override { SDL_RenderPresent(renderer_.get()); }

    void showHand(bool hand) override {
        if (hand == handShown_) return;
        handShown_ = hand;
        SDL_SetCursor(hand ? hand_.get() : arrow_.get());
    }

    void handleEvents(int milliseconds, const WindowEvents& events) override {
        SDL_Event event;
        if (!SDL_WaitEventTimeout(&event, milliseconds)) return;
        do handle(event, events);
        while (SDL_PollEvent(&event));
    }

private:
    /// Without a display SDL paints into the void, unless it was asked to.
    static bool someoneCanSee() {
        const std::string driver = SDL_GetCurrentVideoDriver() ? SDL_GetCurrentVideoDriver() : "";
        return std::getenv("SDL_VIDEODRIVER") || (driver != "offscreen" && driver != "dummy");
    }

    void handle(const SDL_Event& event, const WindowEvents& events) {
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

    struct Free {
        void operator()(SDL_Window* window) const { SDL_DestroyWindow(window); }
        void operator()(SDL_Renderer* renderer) const { SDL_DestroyRenderer(renderer); }
        void operator()(SDL_Cursor* cursor) const { SDL_FreeCursor(cursor); }
    };
    std::unique_ptr<SDL_Window, Free> window_;
    std::unique_ptr<SDL_Renderer, Free> renderer_;
    std::unique_ptr<SDL_Cursor, Free> hand_;
    std::unique_ptr<SDL_Cursor, Free> arrow_;
    bool handShown_ = false;
};

} // namespace

std::unique_ptr<Window> openWindow(const char* title, int width, int height) {
    auto window = std::make_unique<SdlWindow>(title, width, height);
    if (window->open()) return window;
    debugLine(std::string("no window: ") + SDL_GetError());
    return nullptr;
}

} // namespace quellmoor::platform
