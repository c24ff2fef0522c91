/*
 * Probes an address at intervals and reports when the outcome differs from the last. Each start
 * opens a new run_ that timers and requests hang on, and stop drops it.
 */
#include "platform/reachability.h"

namespace quellmoor::platform {

Reachability::Reachability(Http& http, Clock& clock, std::string address)
    : http_(http), clock_(clock), address_(std::move(address)) {}

void Reachability::start(std::function<void(bool)> onStatus) {
    stop();
    run_ = newLifetime();
    onStatus_ = std::move(onStatus);
    if (address_.empty()) {
        clock_.after(run_, 0, [this] { found(true); });
        return;
    }
    probe();
    clock_.every(run_, interval, [this] { probe(); });
}

void Reachability::stop() {
    run_.reset();
    last_.reset();
}

void Reachability::probe() {
    // The limit of 10 seconds lies below the interval of 30, so one probe gives up before the next
    // begins.
    HttpRequest request{.address = address_, .maxMilliseconds = 10'000, .onlyHeaders = true};
    http_.get(run_, std::move(request), [this](const HttpAnswer& answer) { found(answer.ok); });
}

void Reachability::found(bool reachable) {
    // An empty last_ equals neither value, so the first finding after a start is reported even
    // when it is false.
    if (last_ == reachable) {
        return;
    }
    last_ = reachable;
    const auto onStatus = onStatus_; // it may stop or start this monitor
    onStatus(reachable);
}

} // namespace quellmoor::platform
