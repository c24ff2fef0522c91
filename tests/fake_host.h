/*
 * Answers a level's calls from plain public fields, which a test sets beforehand and reads
 * afterwards. The three purchases run through pay(), which either settles at once or leaves one
 * purchase waiting for earn(). What was bought is kept under a text key, so that the level can ask
 * for it later.
 */
#pragma once

#include "shell/level_host.h"
#include "stage/stage.h"

#include <functional>
#include <set>
#include <string>

namespace quellmoor {

/// A shell with nothing but a purse: 5 coins for a hint, 15 for a puzzle, 30 for a level. A player
/// who is short can `earn`, which resumes what was waiting.
class FakeHost : public shell::LevelHost {
public:
    FakeHost(stage::Stage& stage, const stage::Library& shared) : stage_(stage), shared_(shared) {}

    void earn(int more) {
        coins += more;
        // Emptied before the call, because pay() may store itself again: with 10 coins and a level
        // for 30, earning 10 leaves the purchase waiting still.
        if (const auto resumed = std::exchange(waiting_, {})) resumed();
    }

    stage::Stage& stage() override { return stage_; }
    stage::OwnedClip getClass(const std::string& className) override {
        return shared_.create(className);
    }
    bool paused() const override { return away; }
    int walkNO() const override { return 77; }
    int totalCoins() const override { return coins; }
    int Langstr() const override { return 1; }
    bool effctsound() const override { return true; }
    bool bgsoundon() const override { return true; }
    void setEffctsound(bool) override {}
    void setBgsoundon(bool) override {}
    void playSound(const std::filesystem::path&, double, int) override {}
    void soundOff() override {}

    bool hintBought(const std::string& key, int kind) const override {
        // Spots and items with the same number get different keys, such as spot773 and hint773 for
        // the key 773.
        return bought.contains((kind ? "hint" : "spot") + key);
    }
    void addFreeSpot(const std::string& key) override { bought.insert("spot" + key); }
    bool puzzleSkipBought(const std::string& key) const override {
        return bought.contains("skip" + key);
    }
    void deductHintPuzzleCoins(shell::ResultCallback callback, int, int id, int kind,
                               shell::StillWanted wanted) override {
        // 77 is walkNO() written out, here and in the skips; the numbers must change together or
        // nothing bought is found again.
        pay(5, (kind ? "hint77" : "spot77") + std::to_string(id), callback, wanted);
    }
    // Granted at once and free of charge.
    void reduceHint(shell::ResultCallback callback, int, int, int) override { callback(true); }
    void deductSkipPuzzleCoins(int, int id, shell::ResultCallback callback,
                               shell::StillWanted wanted) override {
        pay(15, "skip77" + std::to_string(id), callback, wanted);
    }
    void reduceSkip(int, int, shell::ResultCallback callback) override { callback(true); }
    void skipThisLevel(int, shell::ResultCallback callback, shell::StillWanted wanted) override {
        pay(30, "level", [this, callback](bool granted) {
            // Set before the answer, so that a level which ends inside the callback already sees
            // lskipvar() as true.
            skipped = true;
            callback(granted);
        }, wanted);
    }
    void earnCoins(int) override {}

    void storeData1(const platform::Value& levelState) override { filed = levelState; }
    void keepProgress() override { ++kept; }
    void shared_object(int, int points) override { score = points; }
    void playAgainFun() override {}
    void setStarCount(int count) override { stars = count; }
    bool lskipvar() const override { return skipped; }
    void GotoTitle() override {}
    void GotoLevels() override {}
    void funRateUs() override {}

    bool away = false;
    int coins = 100;
    std::set<std::string> bought;
    platform::Value filed;
    int kept = 0; // how often the progress was saved
    bool skipped = false;
    // Both stay at -1 until the level reports a result, which tells "none yet" from a real 0.
    int stars = -1, score = -1;

private:
    // A purchase that is too dear gets no answer, and a later one that has to wait replaces it.
    // `wanted` is asked only when the coins suffice; if it says no, nothing is taken or answered.
    void pay(int price, const std::string& what, const shell::ResultCallback& callback,
             const shell::StillWanted& wanted) {
        if (coins < price) {
            // Captures copies, as the caller's arguments may be gone when earn() runs this.
            waiting_ = [=, this] { pay(price, what, callback, wanted); };
            return;
        }
        if (!wanted()) return;
        coins -= price;
        // The purchase is complete before the callback, which may ask about it or buy something
        // else.
        bought.insert(what);
        callback(true);
    }

    stage::Stage& stage_;
    const stage::Library& shared_;
    std::function<void()> waiting_;
};

} // namespace quellmoor
