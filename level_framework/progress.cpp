/*
 * Reads look into the unsaved values first, then into the record, so an unsaved value hides a
 * saved one of the same name. Writes go to the record and report only real changes.
 */
#include "level_framework/progress.h"

namespace quellmoor::level {

platform::Value Progress::value(std::string_view key) const {
    return unsaved_.has(key) ? unsaved_[key] : record_[key];
}

void Progress::set(std::string_view key, platform::Value value) {
    // After drop() there is no record to write into.
    if (!record_.isRecord()) record_ = platform::Value::record();
    const bool shared = value.isList() || value.isRecord(); // then it may have changed in place
    if (!shared && record_[key] == value) return;
    record_.set(key, std::move(value));
    onChange(key);
}

void Progress::raise(std::string_view key, int value) {
    // At 3, raising to 2 or 3 changes nothing and tells nobody.
    if (number(key) >= value) return;
    set(key, value);
    onStep();
}

void Progress::adopt(const platform::Value& record) {
    unsaved_ = platform::Value::record();
    record_ = record.isRecord() ? record : platform::Value::record();
}

void Progress::reset() {
    unsaved_ = platform::Value::record();
    record_ = platform::Value::record();
}

void Progress::drop() { record_ = platform::Value(); }

} // namespace quellmoor::level
