#pragma once

#include "platform/http.h"

#include <functional>
#include <optional>
#include <string>

namespace quellmoor::platform {

/// Watches whether the network is there by asking for a well-known page now and then.
///
/// Without an address there is nothing to ask; the network then counts as there, and whatever needs
/// it finds out by itself.
class Reachability {
public:
    static constexpr double interval = 30'000;

    Reachability(Http& http, Clock& clock, std::string address);
    Reachability(const Reachability&) = delete; // timers hold on to it
    Reachability& operator=(const Reachability&) = delete;

    /// Reports the first finding and then every change, until `stop` or the end of this object.
    void start(std::function<void(bool reachable)> onStatus);
    void stop();

private:
    void probe();
    void found(bool reachable);

    Http& http_;
    Clock& clock_;
    std::string address_;
    std::function<void(bool)> onStatus_;
    std::optional<bool> last_;
    Lifetime run_; // the timers and requests since the last start
};

} // namespace quellmoor::platform
