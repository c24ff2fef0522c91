#pragma once

#include <functional>
#include <memory>

struct SDL_Renderer;

namespace quellmoor::platform {

/// What the player and the system do to the window. Places are parts of the window, from 0 to 1.
struct WindowEvents {
    std::function<void(double x, double y)> onDown;
    std::function<void(double x, double y)> onMove;
    std::function<void(double x, double y)> onUp;
    std::function<void()> onLeave;
    std::function<void()> onBack;       // the back key; Escape on a keyboard
    std::function<void()> onBackground; // sent to the background
    std::function<void()> onExposed;    // must be painted again
    std::function<void()> onClose;
};

/// The game's window.
class Window {
public:
    virtual ~Window() = default;

    virtual SDL_Renderer* renderer() = 0;
    /// Waits for up to so many milliseconds and hands out what has happened.
    virtual void handleEvents(int milliseconds, const WindowEvents& events) = 0;
    virtual void showHand(bool hand) = 0;
    virtual void present() = 0;
};

/// Nothing, with the reason as a debug line, when there is no display.
std::unique_ptr<Window> openWindow(const char* title, int width, int height);

} // namespace quellmoor::platform
