/*
 * Turns moments of the game into analytics events, each with a name and one or two text
 * parameters. Every call goes straight to the analytics object: nothing is stored, counted or
 * filtered here, so calling twice reports twice.
 */
#include "shell/event_log.h"

namespace quellmoor::shell {

using platform::Analytics;

namespace {
// Level 7 becomes "Lvl_7". The start and end events share this form, so they can be matched by
// level.
std::string levelName(int level) { return "Lvl_" + std::to_string(level); }
} // namespace

void EventLog::logPlayerEntryEvent() {
    analytics_.log(Analytics::appOpen, {{Analytics::value, "PLAYER_ENTRY"}});
}

void EventLog::logLevelStartEvent(int level) {
    analytics_.log("LEVEL_START", {{Analytics::levelName, levelName(level)},
                                   {Analytics::contentType, "LEVEL_STARTED"}});
}

void EventLog::logLevelEndEvent(int level) {
    analytics_.log("LEVEL_END", {{Analytics::levelName, levelName(level)},
                                 {Analytics::contentType, "LEVEL_ENDED"}});
}

// Amount and level share one parameter: 30 coins in level 4 give "30_in_L4". An amount of 0 is
// reported too.
void EventLog::logSpendCoinsEvent(int coins, int level) {
    analytics_.log("COINS_SPENT", {{Analytics::itemId, std::to_string(coins) + "_in_L" +
                                                           std::to_string(level)}});
}

void EventLog::logLanguageEvent(const std::string& language) {
    analytics_.log("LANGUAGE", {{Analytics::itemId, language},
                                {Analytics::contentType, "LANGUAGE_SELECTED"}});
}

void EventLog::logRatingEvent(const std::string& source) {
    analytics_.log("RATE", {{Analytics::itemId, source}});
}

void EventLog::logRewardVideoClickedEvent(const std::string& source) {
    analytics_.log("REW_AD_CLICK", {{Analytics::itemId, source}});
}

void EventLog::logLevelBonusEvent() {
    analytics_.log("REWARDED_AD-GIFT", {{Analytics::itemId, "LVL BONUS"},
                                        {Analytics::contentType, "LEVEL BONUS"}});
}

void EventLog::logMoreGameEvent(const std::string& game) {
    analytics_.log("MOREGAMES", {{Analytics::itemId, game}});
}

// Carries the game in itemId as logMoreGameEvent does, but with a content type besides.
void EventLog::logNewReleaseEvent(const std::string& game) {
    analytics_.log("NEW_RELEASE", {{Analytics::itemId, game},
                                   {Analytics::contentType, "NEW_RELEASE"}});
}

} // namespace quellmoor::shell
