/*
 * Gives the network 3000 units of the clock to answer; the first good answer or the deadline ends
 * both the monitor and the window.
 */
#include "services/first_check.h"

namespace quellmoor::services {

namespace {
constexpr double PreCheckAutoSaveDelay = 3000;
} // namespace

void FirstCheck::CheckNetBeforeAutoSave(std::function<void()> onReachable) {
    window_ = platform::newLifetime();
    clock_.after(window_, PreCheckAutoSaveDelay, [this] { stop(); });
    CloudMonitor2_.start([this, onReachable = std::move(onReachable)](bool reachable) {
        if (!reachable) return;
        // Stopped first, so that the callback can't run twice.
        stop();
        onReachable();
    });
}

void FirstCheck::stop() {
    window_.reset();
    CloudMonitor2_.stop();
}

} // namespace quellmoor::services
