#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace quellmoor::platform {

/// Writes one plain line to stderr when debug lines are shown. There are no levels and no log file.
void debugLine(std::string_view text);

/// Debug lines are off until the program switches them on.
void showDebugLines(bool shown);

/// Collects the debug lines written while it lives, shown or not. The innermost capture gets them.
class DebugCapture {
public:
    DebugCapture();
    ~DebugCapture();
    DebugCapture(const DebugCapture&) = delete;
    DebugCapture& operator=(const DebugCapture&) = delete;

    const std::vector<std::string>& lines() const { return lines_; }

    /// Whether some line holds `text`.
    bool mentions(std::string_view text) const;

private:
    friend void debugLine(std::string_view text);

    std::vector<std::string> lines_;
    DebugCapture* outer_;
};

} // namespace quellmoor::platform
