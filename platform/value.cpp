/*
 * Reads, changes, copies and compares values that are either plain or point to a shared list or
 * record. Most methods start from listData or recordData, which give null for any other kind;
 * reads then fall back to null or a default, and changes return false. Copying and comparing walk
 * down nested values, which may be shared or contain themselves, so one remembers the objects it
 * has met and the other limits its depth and steps.
 */
#include "platform/value.h"
#include "platform/value_limits.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <map>
#include <unordered_map>

namespace quellmoor::platform {

// A Value holds only a pointer to this struct, which is what lets a list contain Values again.
struct Value::List {
    std::vector<Value> items;
};

// std::less<> allows a search by string_view without building a string. The sorted order also
// shows in keys(), and operator== depends on it.
struct Value::Record {
    std::map<std::string, Value, std::less<>> fields;
};

namespace {

std::string_view trimmed(std::string_view text) {
    const auto first = text.find_first_not_of(" \t\r\n");
    if (first == std::string_view::npos) {
        return {};
    }
    return text.substr(first, text.find_last_not_of(" \t\r\n") - first + 1);
}

// The whole text must be used up, apart from white space around it. "12px" gives nothing, and
// neither does "1.5" as a whole number, which sends asInt on to its second attempt.
template <typename Number>
std::optional<Number> parseNumber(std::string_view text) {
    text = trimmed(text);
    Number number{};
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    if (text.empty() || error != std::errc{} || end != text.data() + text.size()) {
        return std::nullopt;
    }
    return number;
}

std::int64_t truncated(double real, std::int64_t otherwise) {
    constexpr double limit = 9223372036854775808.0; // 2^63, the first real too large
    // Casting a real outside this range would be undefined. The condition is phrased so that NaN,
    // which fails every comparison, gets `otherwise` too. -2^63 itself still fits, and -2.7
    // becomes -2.
    if (!(real >= -limit && real < limit)) {
        return otherwise;
    }
    return static_cast<std::int64_t>(real);
}

std::string realText(double real) {
    char buffer[32];
    const auto end = std::to_chars(buffer, buffer + sizeof buffer, real).ptr;
    return {buffer, end};
}

} // namespace

Value Value::list(std::vector<Value> items) {
    Value value;
    value.data_ = std::make_shared<List>(List{std::move(items)});
    return value;
}

Value Value::record(std::initializer_list<std::pair<std::string_view, Value>> fields) {
    Value value;
    value.data_ = std::make_shared<Record>();
    // When a key occurs twice, the later field wins, since `set` overwrites.
    for (const auto& [key, field] : fields) {
        value.set(key, field);
    }
    return value;
}

// Const, yet it hands out a list that can be changed: constness covers the pointer in this Value,
// not the object shared behind it.
Value::List* Value::listData() const {
    const auto* ref = std::get_if<ListRef>(&data_);
    return ref ? ref->get() : nullptr;
}

Value::Record* Value::recordData() const {
    const auto* ref = std::get_if<RecordRef>(&data_);
    return ref ? ref->get() : nullptr;
}

std::int64_t Value::asInt(std::int64_t otherwise) const {
    switch (kind()) {
    case Kind::boolean:
        return std::get<bool>(data_) ? 1 : 0;
    case Kind::whole:
        return std::get<std::int64_t>(data_);
    case Kind::real:
        return truncated(std::get<double>(data_), otherwise);
    case Kind::text:
        // Tried as a whole number first, because a double would round large ones such as
        // 9007199254740993. Text like "3.9" or "1e3" fails here and is read as a real below,
        // giving 3 and 1000.
        if (const auto whole = parseNumber<std::int64_t>(std::get<std::string>(data_))) {
            return *whole;
        }
        if (const auto real = parseNumber<double>(std::get<std::string>(data_))) {
            return truncated(*real, otherwise);
        }
        return otherwise;
    default:
        return otherwise;
    }
}

double Value::asReal(double otherwise) const {
    switch (kind()) {
    case Kind::boolean:
        return std::get<bool>(data_) ? 1 : 0;
    case Kind::whole:
        return static_cast<double>(std::get<std::int64_t>(data_));
    case Kind::real:
        return std::get<double>(data_);
    case Kind::text:
        return parseNumber<double>(std::get<std::string>(data_)).value_or(otherwise);
    default:
        return otherwise;
    }
}

bool Value::asBool(bool otherwise) const {
    switch (kind()) {
    case Kind::boolean:
        return std::get<bool>(data_);
    case Kind::whole:
        return std::get<std::int64_t>(data_) != 0;
    case Kind::real:
        return std::get<double>(data_) != 0;
    case Kind::text: {
        const auto& text = std::get<std::string>(data_);
        // Texts are compared, not parsed, so "0.0" is true although the number 0.0 is false.
        return !text.empty() && text != "0" && text != "false";
    }
    default:
        return otherwise;
    }
}

std::string Value::asText(std::string_view otherwise) const {
    switch (kind()) {
    case Kind::boolean:
        return std::get<bool>(data_) ? "true" : "false";
    case Kind::whole:
        return std::to_string(std::get<std::int64_t>(data_));
    case Kind::real:
        return realText(std::get<double>(data_));
    case Kind::text:
        return std::get<std::string>(data_);
    default:
        return std::string(otherwise);
    }
}

std::size_t Value::size() const {
    if (const auto* list = listData()) {
        return list->items.size();
    }
    const auto* record = recordData();
    return record ? record->fields.size() : 0;
}

// The result is a Value of its own, but a list or record in it is still the shared one, so
// changing it reaches this record. A missing field gives a loose null, and setting something on
// that adds nothing here.
Value Value::operator[](std::string_view key) const {
    const auto* record = recordData();
    if (!record) {
        return {};
    }
    const auto field = record->fields.find(key);
    return field == record->fields.end() ? Value() : field->second;
}

bool Value::has(std::string_view key) const {
    const auto* record = recordData();
    return record && record->fields.contains(key);
}

bool Value::set(std::string_view key, Value value) {
    auto* record = recordData();
    if (!record) {
        return false;
    }
    record->fields.insert_or_assign(std::string(key), std::move(value));
    return true;
}

bool Value::erase(std::string_view key) {
    auto* record = recordData();
    return record && record->fields.erase(std::string(key)) > 0;
}

std::vector<std::string> Value::keys() const {
    std::vector<std::string> keys;
    if (const auto* record = recordData()) {
        for (const auto& [key, field] : record->fields) {
            keys.push_back(key);
        }
    }
    return keys;
}

Value Value::at(std::size_t index) const {
    const auto* list = listData();
    return list && index < list->items.size() ? list->items[index] : Value();
}

bool Value::setAt(std::size_t index, Value value) {
    auto* list = listData();
    if (!list || index >= ValueLimits::parts /* a stray index must not eat the memory */) {
        return false;
    }
    // Setting index 4 in a list of 2 makes it 5 long, with null at 2 and 3.
    if (index >= list->items.size()) {
        list->items.resize(index + 1);
    }
    list->items[index] = std::move(value);
    return true;
}

bool Value::push(Value value) {
    auto* list = listData();
    if (!list) {
        return false;
    }
    list->items.push_back(std::move(value));
    return true;
}

bool Value::eraseAt(std::size_t index) {
    auto* list = listData();
    if (!list || index >= list->items.size()) {
        return false;
    }
    list->items.erase(list->items.begin() + static_cast<std::ptrdiff_t>(index));
    return true;
}

// Compares with operator==, so 1 is found in a list that holds 1.0.
bool Value::contains(const Value& value) const {
    const auto* list = listData();
    return list && std::find(list->items.begin(), list->items.end(), value) != list->items.end();
}

std::vector<Value> Value::items() const {
    const auto* list = listData();
    return list ? list->items : std::vector<Value>();
}

void Value::clear() {
    if (auto* list = listData()) {
        list->items.clear();
    } else if (auto* record = recordData()) {
        record->fields.clear();
    }
}

Value Value::copy() const {
    // Remembering what was copied keeps shared parts shared within the copy, and ends on cycles.
    std::unordered_map<const void*, Value> copies;
    const auto copyOf = [&copies](const auto& self, const Value& from) -> Value {
        const void* object = from.isList() ? static_cast<const void*>(from.listData())
                                           : static_cast<const void*>(from.recordData());
        // Neither a list nor a record: a plain value is copied by returning it.
        if (!object) {
            return from;
        }
        if (const auto known = copies.find(object); known != copies.end()) {
            return known->second;
        }
        Value to = from.isList() ? list() : record();
        // Entered while still empty, before its parts are copied. A record that contains itself
        // then meets this entry on the way down and ends up pointing to its own copy; entered
        // later, the recursion would never end. The entry shares its object with `to`, so it sees
        // what is added afterwards.
        copies.emplace(object, to);
        if (const auto* items = from.listData()) {
            for (const auto& item : items->items) {
                to.push(self(self, item));
            }
        } else {
            for (const auto& [key, field] : from.recordData()->fields) {
                to.set(key, self(self, field));
            }
        }
        return to;
    };
    return copyOf(copyOf, *this);
}

// The kind is checked first because two plain values both give null pointers, which would
// otherwise pass as the same object.
bool Value::sameObject(const Value& other) const {
    return (isList() && listData() == other.listData()) ||
           (isRecord() && recordData() == other.recordData());
}

bool operator==(const Value& a, const Value& b) {
    std::size_t parts = 0; // bounds the work where parts are shared over and over
    const auto equal = [&parts](const auto& self, const Value& x, const Value& y,
                                int depth) -> bool {
        // Only mixed pairs go through double. Two whole numbers are compared exactly at the end,
        // where large neighbours stay different.
        if (x.isNumber() && y.isNumber() && x.kind() != y.kind()) {
            return x.asReal() == y.asReal();
        }
        // Running into a limit counts as unequal, so two separate lists that each contain
        // themselves end with false. Equal sizes are also what keeps the walks below within `y`.
        if (x.kind() != y.kind() || x.size() != y.size() || depth > ValueLimits::depth ||
            ++parts > ValueLimits::parts) {
            return false;
        }
        // Saves the walk through shared parts, and makes a list that contains itself equal to
        // itself.
        if (x.sameObject(y)) {
            return true;
        }
        if (const auto* list = x.listData()) {
            for (std::size_t i = 0; i < list->items.size(); ++i) {
                if (!self(self, list->items[i], y.listData()->items[i], depth + 1)) {
                    return false;
                }
            }
            return true;
        }
        if (const auto* record = x.recordData()) {
            // Both maps are sorted and of equal size, so they can be walked side by side. The
            // first differing key settles it, and `other` cannot run past its end.
            auto other = y.recordData()->fields.begin();
            for (const auto& [key, field] : record->fields) {
                if (key != other->first || !self(self, field, other->second, depth + 1)) {
                    return false;
                }
                ++other;
            }
            return true;
        }
        // Only plain values of the same kind get here. A NaN is unequal even to itself.
        return x.data_ == y.data_;
    };
    return equal(equal, a, b, 0);
}

} // namespace quellmoor::platform
