/*
 * Keeps the shell's saved values in one record and writes it whole. The fields work directly on
 * that record, and restore and adopt merge other records into it. While a OneWrite lives,
 * MainStorage and saveSoon only note that a write is due.
 */
#include "shell/main_state.h"

namespace quellmoor::shell {

using platform::Value;

void SetField::add(const Value& value) {
    if (!record_[key_].isList()) clear();
    if (!has(value)) record_[key_].push(value);
}

Value numberForEachLevel() {
    // Place 0 plus places for levels 1 to 101.
    std::vector<Value> numbers(102, Value(0));
    numbers.front() = "";
    return Value::list(std::move(numbers));
}

void MainState::restore() {
    const auto stored = storage_.read(file);
    if (!stored || !adopt(*stored)) storage_.writeBytes(file, "");
}

void MainState::MainStorage() {
    due_ = together_ > 0;
    if (due_) return;
    totalCoins.keep();
    // Only refreshes a mark that is there: saving alone must not make a record worth restoring.
    if (isValid()) markValid();
    onWritten(storage_.write(file, record_));
}

void MainState::saveSoon() {
    if (together_ > 0) return MainStorage();
    onWritten(storage_.writeSoon(file, record_));
}

void MainState::markValid() { record_.set("tcoin", totalCoins()); }

bool MainState::adopt(const Value& other) {
    if (!other.has("tcoin")) return false;
    const Value theirs = other.copy(); // the giver may change it later
    // A null counts as lacking, so the value here stays.
    for (const auto& key : theirs.keys())
        if (!theirs[key].isNull()) record_.set(key, theirs[key]);
    return true;
}

void MainState::setLaunched(int level) {
    ssst = level;
    currarr = level;
    if (!record_["data"].isRecord()) record_.set("data", Value::record());
    record_["data"].set("currarr", level);
    record_.set("arrcurrentLevel", Value::list({"", level}));
}

bool MainState::completed(int level) const {
    return record_["completed"]["Game" + std::to_string(level)].asBool();
}

void MainState::setCompleted(int level) {
    if (!record_["completed"].isRecord()) record_.set("completed", Value::record());
    const std::string game = "Game" + std::to_string(level);
    record_["completed"].set(game, true);
    record_.set(game, Value::record());
    // The list is shared with the record, so erasing shortens the stored one: after
    // setLaunched(7), "" and 7 become just "".
    Value arrcurrentLevel = record_["arrcurrentLevel"];
    if (arrcurrentLevel.size() > 0) arrcurrentLevel.eraseAt(arrcurrentLevel.size() - 1);
    Arr_hintUse.clear();
}

void MainState::setStars(int level, int stars) {
    if (!record_["StarArray"].isList()) record_.set("StarArray", numberForEachLevel());
    // Three stars are stored as 4, and a rating of none as 1.
    record_["StarArray"].setAt(level, stars + 1); // 0 stands for a level never rated
}

bool MainState::isReleased(int level) const {
    // The number is kept as text. One that reads below 1, such as "0", gives way to
    // OfflineFileCount.
    const double released = Value(ReleasedLevels()).asReal();
    return level <= (released >= 1 ? released : Value(ReleasedLevels.otherwise()).asReal());
}

} // namespace quellmoor::shell
