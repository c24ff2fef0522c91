#include "shell/level_states.h"

namespace quellmoor::shell {

using platform::Value;

namespace {

/// "1to20" for the first bucket, "21to40" for the next.
std::string rangeOf(int level) {
    const int first = (level - 1) / LevelStates::perBucket * LevelStates::perBucket + 1;
    return std::to_string(first) + "to" + std::to_string(first + LevelStates::perBucket - 1);
}

std::string bucketOf(int level) { return "Object" + rangeOf(level); }
std::string fileOf(int level) { return "File" + rangeOf(level) + ".conf"; }

} // namespace

void LevelStates::restore() {
    for (int level = 1; level <= lastLevel; level += perBucket) {
        if (!storage_.exists(fileOf(level))) storage_.writeBytes(fileOf(level), "");
        if (const auto bucket = storage_.read(fileOf(level)); bucket && bucket->isRecord())
            state_.record().set(bucketOf(level), *bucket);
    }
}

Value LevelStates::Game(int level) const {
    const Value game = state_.record()[bucketOf(level)]["Game" + std::to_string(level)];
    return game.isRecord() ? game : Value::record();
}

void LevelStates::storeData1(int level, const Value& levelState) {
    if (!levelState.isRecord() || level < 1 || level > lastLevel) return;
    Value record = state_.record();
    if (!record[bucketOf(level)].isRecord()) record.set(bucketOf(level), Value::record());
    Value bucket = record[bucketOf(level)];
    bucket.set("Game" + std::to_string(level), levelState);
    // The main state goes first: should the game end in between, the newer one is what counts.
    state_.MainStorage();
    storage_.write(fileOf(level), bucket);
}

} // namespace quellmoor::shell
