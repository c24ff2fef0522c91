/*
 * Writes a Value as JSON text and reads it back. toJson() lets a Writer append to one string while
 * it goes down the tree; nlohmann is used there only for single texts and reals. fromJson() has
 * the library parse the text and report each piece to a Builder, which keeps the lists and records
 * still open on a stack. Both ways obey ValueLimits and give an empty optional when a limit is
 * passed.
 */
#include "platform/value.h"
#include "platform/value_limits.h"

#include <nlohmann/json.hpp>

#include <cmath>

namespace quellmoor::platform {
namespace {

using Json = nlohmann::json;

// dump() adds the quotes and the escapes, so callers append the result as it is.
std::string quoted(const std::string& text) {
    // Bytes that are no UTF-8 become replacement characters instead of spoiling the whole text.
    return Json(text).dump(-1, ' ', false, Json::error_handler_t::replace);
}

class Writer {
public:
    // The size is checked before each part, not after, so toJson() compares it once more at the
    // end. When this returns false, out breaks off somewhere in the middle.
    bool write(const Value& value, int depth = 0) {
        if (depth > ValueLimits::depth || ++parts_ > ValueLimits::parts ||
            out.size() > ValueLimits::bytes) {
            return false;
        }
        switch (value.kind()) {
        case Value::Kind::null:
            out += "null";
            return true;
        case Value::Kind::real:
            // JSON has no infinity and no NaN; dump() writes null for them.
            out += Json(value.asReal()).dump(); // keeps ".0", so that it comes back as a real
            return true;
        case Value::Kind::text:
            out += quoted(value.asText());
            return true;
        case Value::Kind::list:
            return list(value, depth);
        case Value::Kind::record:
            return record(value, depth);
        default:
            // Booleans and whole numbers end up here. Their text goes out without quotes, so
            // asText() has to spell them as JSON does.
            out += value.asText();
            return true;
        }
    }

    std::string out;

private:
    bool list(const Value& value, int depth) {
        out += '[';
        // Empty before the first item and a comma from then on: 1 and 2 give "[1,2]", and an empty
        // list gives "[]" without a special case.
        const char* separator = "";
        for (const auto& item : value.items()) {
            out += separator;
            separator = ",";
            if (!write(item, depth + 1)) {
                return false;
            }
        }
        out += ']';
        return true;
    }

    bool record(const Value& value, int depth) {
        out += '{';
        const char* separator = "";
        // Fields come out in the order of keys(); a Json object would have sorted them.
        for (const auto& key : value.keys()) {
            out += separator + quoted(key) + ':';
            separator = ",";
            if (!write(value[key], depth + 1)) {
                return false;
            }
        }
        out += '}';
        return true;
    }

    std::size_t parts_ = 0;
};

/// Builds the value while the text is read; returning false anywhere ends the reading.
class Builder : public nlohmann::json_sax<Json> {
public:
    bool null() override { return add({}); }
    bool boolean(bool value) override { return add(value); }
    bool number_integer(number_integer_t value) override { return add(value); }
    bool number_unsigned(number_unsigned_t value) override {
        // Beyond the whole numbers of a Value the nearest real has to do.
        return value > INT64_MAX ? add(static_cast<double>(value)) : add(value);
    }
    bool number_float(number_float_t value, const string_t&) override { return add(value); }
    // The library passes its own buffer by reference and allows it to be moved from.
    bool string(string_t& value) override { return add(std::move(value)); }
    bool binary(binary_t&) override { return false; }
    bool start_object(std::size_t) override { return open(Value::record()); }
    bool start_array(std::size_t) override { return open(Value::list()); }
    bool end_object() override { return close(); }
    bool end_array() override { return close(); }
    bool key(string_t& value) override {
        open_.back().key = std::move(value);
        return true;
    }
    bool parse_error(std::size_t, const std::string&, const nlohmann::detail::exception&) override {
        return false;
    }

    Value result;

private:
    struct Level {
        Value value;
        std::string key;
    };

    // For {"a":[1]} the record becomes result and goes on the stack, "a" is kept as its key, the
    // list is set under "a" and goes on the stack, and 1 is pushed to the list. That makes three
    // parts, since keys are not counted.
    bool add(const Value& value) {
        if (++parts_ > ValueLimits::parts) {
            return false;
        }
        if (open_.empty()) {
            result = value;
            return true;
        }
        // The innermost open holder takes the value. For a record, key is the one that key()
        // stored last.
        auto& [holder, key] = open_.back();
        return holder.isList() ? holder.push(value) : holder.set(key, value);
    }

    bool open(const Value& holder) {
        if (open_.size() > ValueLimits::depth || !add(holder)) {
            return false;
        }
        open_.push_back({holder, {}});
        return true;
    }

    bool close() {
        open_.pop_back();
        return true;
    }

    std::vector<Level> open_;
    std::size_t parts_ = 0;
};

} // namespace

std::optional<std::string> Value::toJson() const {
    Writer writer;
    if (!writer.write(*this) || writer.out.size() > ValueLimits::bytes) {
        return std::nullopt;
    }
    // A member of a local object is not moved by a plain return, so without the move the text
    // would be copied.
    return std::move(writer.out);
}

std::optional<Value> Value::fromJson(std::string_view text) {
    Builder builder;
    if (text.size() > ValueLimits::bytes || !Json::sax_parse(text, &builder)) {
        return std::nullopt;
    }
    return builder.result;
}

} // namespace quellmoor::platform
