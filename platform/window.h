#pragma once

#include "platform/pixels.h"

#include <functional>
#include <memory>
#include <vector>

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

    /// Its inner size in pixels.
    virtual int width() const = 0;
    virtual int height() const = 0;
    /// Shows those parts of a picture as large as the window; what is not named stays as it was.
    virtual void show(const Pixels& picture, const std::vector<PixelArea>& parts) = 0;
    /// Waits for up to so many milliseconds and hands out what has happened.
    virtual void handleEvents(int milliseconds, const WindowEvents& events) = 0;
    virtual void showHand(bool hand) = 0;
};

/// Nothing, with the reason as a debug line, when there is no display.
std::unique_ptr<Window> openWindow(const char* title, int width, int height);

} // namespace quellmoor::platform
