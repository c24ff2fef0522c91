/*
 * Turns an event into one debug line, with its parameters appended as name=text in the map's key
 * order.
 */
#include "platform/analytics.h"
#include "platform/debug_log.h"

namespace quellmoor::platform {

void DebugAnalytics::log(const std::string& event, const Parameters& parameters) {
    std::string line = "analytics: " + event;
    for (const auto& [name, text] : parameters) {
        line += " " + name + "=" + text;
    }
    debugLine(line);
}

} // namespace quellmoor::platform
