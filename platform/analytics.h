#pragma once

#include <map>
#include <string>
#include <utility>
#include <vector>

namespace quellmoor::platform {

/// Takes note of what players do. Nothing comes back, and nothing in the game depends on it.
class Analytics {
public:
    using Parameters = std::map<std::string, std::string>;

    /// Names every service knows.
    static constexpr const char* appOpen = "APP_OPEN";
    static constexpr const char* levelName = "level_name";
    static constexpr const char* contentType = "content_type";
    static constexpr const char* itemId = "item_id";
    static constexpr const char* value = "value";

    virtual ~Analytics() = default;
    virtual void log(const std::string& event, const Parameters& parameters) = 0;
};

/// Writes events as debug lines; nothing leaves the device.
class DebugAnalytics : public Analytics {
public:
    void log(const std::string& event, const Parameters& parameters) override;
};

/// Remembers the events.
class RecordingAnalytics : public Analytics {
public:
    void log(const std::string& event, const Parameters& parameters) override {
        events.emplace_back(event, parameters);
    }

    std::vector<std::pair<std::string, Parameters>> events;
};

} // namespace quellmoor::platform
