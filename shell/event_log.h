/*
 * Gives each reported event its own method, so that callers pass plain values and event names stay
 * in one place.
 */
#pragma once

#include "platform/analytics.h"

#include <string>

namespace quellmoor::shell {

/// The few events that the game reports.
class EventLog {
public:
    explicit EventLog(platform::Analytics& analytics) : analytics_(analytics) {}

    void logPlayerEntryEvent();
    void logLevelStartEvent(int level);
    void logLevelEndEvent(int level);
    void logSpendCoinsEvent(int coins, int level);
    void logLanguageEvent(const std::string& language);
    void logRatingEvent(const std::string& source);
    void logRewardVideoClickedEvent(const std::string& source);
    void logLevelBonusEvent();
    void logMoreGameEvent(const std::string& game);
    void logNewReleaseEvent(const std::string& game);

private:
    // Not owned; it must outlive this object, which hands it every event.
    platform::Analytics& analytics_;
};

} // namespace quellmoor::shell
