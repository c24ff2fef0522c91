#pragma once

#include "platform/storage.h"
#include "platform/value.h"
#include "shell/shipped_levels.h"

#include <algorithm>
#include <functional>
#include <string>
#include <vector>

namespace quellmoor::shell {

/// One value of the saved record: `coins()` reads it, `coins = 5` writes it. Nothing is kept beside
/// the record, so there is nothing that could differ from what will be saved.
/// Numbers from a file or the cloud may be anything: they read as at least 0, and small enough to
/// count on with.
template <typename T>
class Field {
public:
    Field(const platform::Value& record, const char* key, T otherwise)
        : record_(record), key_(key), otherwise_(std::move(otherwise)) {}
    Field(const Field&) = delete;

    T operator()() const {
        const platform::Value value = record_[key_];
        if constexpr (std::is_same_v<T, bool>) return value.asBool(otherwise_);
        else if constexpr (std::is_same_v<T, int>)
            return int(std::clamp<std::int64_t>(value.asInt(otherwise_), 0, 1'000'000'000));
        else if constexpr (std::is_same_v<T, double>) return value.asReal(otherwise_);
        else return value.asText(otherwise_);
    }
    void operator=(T value) { record_.set(key_, platform::Value(std::move(value))); }
    void operator+=(T more) { *this = (*this)() + more; }
    void operator-=(T less) { *this = (*this)() - less; }
    const T& otherwise() const { return otherwise_; }
    /// Saves the value even if it has never been changed.
    void keep() { *this = (*this)(); }

private:
    platform::Value record_; // shared with the MainState
    const char* key_;
    T otherwise_;
};

/// A list of the saved record that is used as a set.
class SetField {
public:
    SetField(const platform::Value& record, const char* key) : record_(record), key_(key) {}
    SetField(const SetField&) = delete;

    bool has(const platform::Value& value) const { return record_[key_].contains(value); }
    /// Adds what isn't there yet.
    void add(const platform::Value& value);
    void clear() { record_.set(key_, platform::Value::list()); }
    std::vector<platform::Value> items() const { return record_[key_].items(); }

private:
    platform::Value record_;
    const char* key_;
};

/// A list with a number for every level, each 0 at first. Place 0 stays empty.
platform::Value numberForEachLevel();

/// All that the shell remembers from one run to the next, whole in one file. Whoever changes
/// something calls `MainStorage` in the same step.
class MainState {
private:
    friend class OneWrite;
    int together_ = 0;
    bool due_ = false;
    platform::Storage& storage_;
    platform::Value record_ = platform::Value::record({{"data", platform::Value::record()}});

public:
    static constexpr const char* file = "Quellmoor.conf";

    explicit MainState(platform::Storage& storage) : storage_(storage) {}

    /// Reads the file. Without the mark of a player who has seen the title it is not worth keeping:
    /// then the file is emptied and everything starts from its default.
    void restore();
    /// Writes the whole record.
    void MainStorage();
    /// The same without waiting for the disk.
    void saveSoon();
    /// Told after every write whether the disk took it.
    std::function<void(bool)> onWritten = [](bool) {};

    /// Marks the record as one worth restoring.
    void markValid();
    bool isValid() const { return record_.has("tcoin"); }

    /// Takes over a record from elsewhere. What it lacks stays as it is here; without the mark it is
    /// refused.
    bool adopt(const platform::Value& other);

    /// The record itself, for the cloud and for the levels' records that are kept in it.
    platform::Value record() const { return record_; }

    // The player
    Field<int> totalCoins{record_, "totalCoins", 50};
    Field<std::string> Language{record_, "Language", "english"};
    Field<std::string> Langstr{record_, "Langstr", ""}; // position of a chosen language, else empty
    Field<bool> LangPanelSaw{record_, "LangPanelSaw", false};
    Field<bool> effctsound{record_, "effctsound", true};
    Field<bool> bgsoundon{record_, "bgsoundon", true};

    // Launches
    Field<int> SessionNumber{record_, "SessionNumber", 1}; // 1 to 5, then stays
    Field<int> GameOpened{record_, "GameOpened", 0};
    Field<bool> IEntered{record_, "IEntered", false}; // the title has been reached once
    Field<bool> isNotificationDenied{record_, "isNotificationDenied", false};

    // Levels
    Field<int> ssst{record_, "ssst", 0};               // the level last chosen on the map
    Field<int> lastEntryNo{record_, "lastEntryNo", 0}; // the level last entered
    SetField arrWaitingRemove{record_, "arrWaitingRemove"}; // the unlocked levels
    Field<std::string> ReleasedLevels{record_, "ReleasedLevels", std::to_string(OfflineFileCount)};
    Field<int> LearderValue{record_, "LearderValue", 0}; // number of completed levels
    Field<bool> levelComplete{record_, "levelComplete", false}; // by a paid skip
    Field<bool> lskipvar{record_, "lskipvar", false};           // its coins were taken
    /// Notes that the player goes into a level.
    void setLaunched(int level);
    bool completed(int level) const;
    void setCompleted(int level);
    bool isReleased(int level) const;

    // Hints and skips that were paid for
    SetField SarrShownHint{record_, "SarrShownHint"};
    SetField ZSarrShownHint{record_, "ZSarrShownHint"};
    SetField SSKarrShownHint{record_, "SSKarrShownHint"};

    // Rewards
    SetField LevelBonusNo{record_, "LevelBonusNo"}; // levels whose reward was claimed
    Field<int> RewardStance{record_, "RewardStance", 0};
    Field<bool> isGiftBoxAvaiable{record_, "isGiftBoxAvaiable", false};
    Field<bool> GofferTimeFinish{record_, "GofferTimeFinish", true};
    Field<double> GsaveTime{record_, "GsaveTime", 0};
    Field<bool> IsUpdateClicked{record_, "IsUpdateClicked", false};

    // Offers and prompts
    Field<int> CurMore{record_, "CurMore", 0};
    Field<int> LastShownPromo{record_, "LastShownPromo", 0};
    Field<std::string> CurChange{record_, "CurChange", "1"};
    Field<bool> CloudCheck1{record_, "CloudCheck1", false};
    Field<std::string> CloudPlayer{record_, "CloudPlayer", ""}; // whose cloud this game was last in

    // Part of every stored game, on the device and in the cloud, though nothing depends on them
    Field<int> currarr{record_, "currarr", 1};               // the level last launched
    Field<int> TLevelSelectNO{record_, "TLevelSelectNO", 1}; // the page of the map last seen
    Field<int> SstarCount{record_, "SstarCount", 0};         // all stars together
    void setStars(int level, int stars);
    SetField Arr_hintUse{record_, "Arr_hintUse"}; // levels with hints, until one is completed
    Field<int> claimstr{record_, "claimstr", 0};  // what a video was last asked for
    Field<bool> RewardShown{record_, "RewardShown", false}; // an update was rewarded
    Field<bool> ReadPrivacy{record_, "ReadPrivacy", false};
    Field<bool> Rate_Now{record_, "Rate_Now", false}; // went to the store page from the prompt
    Field<int> starRating{record_, "starRating", 0};
};

/// Holds back all writes while it lives, then makes a single one: a sudden end finds either all of
/// what belongs together on the disk, or nothing.
class OneWrite {
public:
    explicit OneWrite(MainState& state) : state_(state) { ++state_.together_; }
    OneWrite(const OneWrite&) = delete;
    ~OneWrite() {
        if (--state_.together_ == 0 && state_.due_) state_.MainStorage();
    }

private:
    MainState& state_;
};

} // namespace quellmoor::shell
