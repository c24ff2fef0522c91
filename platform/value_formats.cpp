/*
 * Converts a Value to JSON and CBOR and back by way of the nlohmann library. For writing, Tree
 * first copies the Value into a Json tree, which the library then turns into text or bytes. For
 * reading, the library reports what it finds to a Builder, which puts the Value together without a
 * Json tree in between. CBOR passes through isPlainCbor() before the library sees it. Exceeding a
 * limit on either way gives an empty optional.
 */
#include "platform/value.h"
#include "platform/value_limits.h"

#include <nlohmann/json.hpp>

#include <cstdint>

namespace quellmoor::platform {
namespace {

using Json = nlohmann::json;

/// The library's copy of a value; it grows no larger than the limits.
class Tree {
public:
    // bytes_ counts only texts and keys, and is compared when the next part begins. It bounds the
    // copy roughly; the exact size is known only after writing, when ifItFits() decides.
    std::optional<Json> of(const Value& value, int depth = 0) {
        if (depth > ValueLimits::depth || ++parts_ > ValueLimits::parts || bytes_ > ValueLimits::bytes) {
            return std::nullopt;
        }
        switch (value.kind()) {
        case Value::Kind::null:
            return Json();
        case Value::Kind::boolean:
            return Json(value.asBool());
        case Value::Kind::whole:
            return Json(value.asInt());
        case Value::Kind::real:
            return Json(value.asReal());
        case Value::Kind::text:
            return Json(counted(value.asText()));
        case Value::Kind::list:
            return list(value, depth);
        case Value::Kind::record:
            return record(value, depth);
        }
        return std::nullopt;
    }

private:
    std::string counted(std::string text) {
        bytes_ += text.size();
        return text;
    }

    std::optional<Json> list(const Value& value, int depth) {
        // Begins as an array because a default Json is null, and an empty list would come out as
        // null. The same goes for the object in record().
        Json result = Json::array();
        for (const auto& item : value.items()) {
            auto entry = of(item, depth + 1);
            if (!entry) {
                return std::nullopt;
            }
            result.push_back(std::move(*entry));
        }
        return result;
    }

    std::optional<Json> record(const Value& value, int depth) {
        // A Json object sorts its keys, so the fields are written in that order and not in the
        // order of keys().
        Json result = Json::object();
        for (const auto& key : value.keys()) {
            auto field = of(value[key], depth + 1);
            if (!field) {
                return std::nullopt;
            }
            result[counted(key)] = std::move(*field);
        }
        return result;
    }

    std::size_t parts_ = 0;
    std::size_t bytes_ = 0;
};

/// Builds the value while the text is read; returning false anywhere ends the reading.
class Builder : public nlohmann::json_sax<Json> {
public:
    bool null() override { return add({}); }
    bool boolean(bool value) override { return add(value); }
    bool number_integer(number_integer_t value) override { return add(value); }
    // The library reports whole numbers without a minus sign here, so 5 arrives as unsigned and -5
    // through number_integer().
    bool number_unsigned(number_unsigned_t value) override {
        // Beyond the whole numbers of a Value the nearest real has to do.
        return value > INT64_MAX ? add(static_cast<double>(value)) : add(value);
    }
    bool number_float(number_float_t value, const string_t&) override { return add(value); }
    bool string(string_t& value) override { return add(std::move(value)); }
    bool binary(binary_t&) override { return false; }
    bool start_object(std::size_t) override { return open(Value::record()); }
    bool start_array(std::size_t) override { return open(Value::list()); }
    bool end_object() override { return close(); }
    bool end_array() override { return close(); }
    bool key(string_t& value) override {
        // Kept until the value that belongs to it arrives in add(). A key comes only inside an
        // object, so open_ is not empty.
        open_.back().key = std::move(value);
        return true;
    }
    // The library leaves it to this method whether an error is thrown. Returning false makes
    // sax_parse() return false instead.
    bool parse_error(std::size_t, const std::string&, const nlohmann::detail::exception&) override {
        return false;
    }

    Value result;

private:
    struct Level {
        Value value;
        std::string key;
    };

    bool add(const Value& value) {
        if (++parts_ > ValueLimits::parts) {
            return false;
        }
        if (open_.empty()) {
            result = value;
            return true;
        }
        auto& [holder, key] = open_.back();
        return holder.isList() ? holder.push(value) : holder.set(key, value);
    }

    bool open(const Value& holder) {
        // Before the push, the size of open_ is the depth of the new holder: 0 for the outermost,
        // and 100 is the last one let in.
        if (open_.size() > ValueLimits::depth || !add(holder)) {
            return false;
        }
        open_.push_back({holder, {}});
        return true;
    }

    // Nothing is handed to the parent here, as open() has already added the holder there. What is
    // filled in afterwards shows up in the parent only if copies of a Value share their contents.
    bool close() {
        open_.pop_back();
        return true;
    }

    std::vector<Level> open_;
    std::size_t parts_ = 0;
};

/// Whether CBOR (RFC 8949) holds only what the game writes. The library follows texts in pieces of
/// pieces until the stack ends, and takes whole numbers beyond a Value's for others.
bool isPlainCbor(std::string_view bytes) {
    enum Major { positive, negative, binary, text };
    while (!bytes.empty()) {
        const auto first = static_cast<unsigned char>(bytes.front());
        const int major = first >> 5, info = first & 31;
        // 24 to 27 stand for a number in the 1, 2, 4 or 8 bytes that follow.
        const std::size_t length = info < 24 ? 0 : std::size_t{1} << (info - 24);
        bytes.remove_prefix(1);
        if (info > 27 || length > bytes.size()) {
            return false;
        }
        // For the bytes 0x19 0x01 0x2c, info is 25 and length 2, so number becomes 1 * 256 + 44 =
        // 300.
        std::uint64_t number = info < 24 ? static_cast<std::uint64_t>(info) : 0;
        for (std::size_t i = 0; i < length; ++i) {
            number = number << 8 | static_cast<unsigned char>(bytes[i]);
        }
        bytes.remove_prefix(length);
        // For a negative the stored number is -1 - n, so the same bound keeps it within int64. The
        // length of a text must be checked before remove_prefix() skips it.
        if ((major <= negative && number > INT64_MAX) || major == binary ||
            (major == text && number > bytes.size())) {
            return false;
        }
        bytes.remove_prefix(major == text ? number : 0);
    }
    return true;
}

// Escapes, quotes and numbers add to what Tree has counted, so the finished output is measured
// again.
std::optional<std::string> ifItFits(std::string bytes) {
    return bytes.size() > ValueLimits::bytes ? std::nullopt : std::optional(std::move(bytes));
}

std::optional<Value> read(std::string_view bytes, Json::input_format_t format) {
    Builder builder;
    // sax_parse() is strict unless told otherwise, so anything but white space after a JSON value
    // fails. On failure builder.result may be half filled and is not looked at.
    if (bytes.size() > ValueLimits::bytes || !Json::sax_parse(bytes, &builder, format)) {
        return std::nullopt;
    }
    return builder.result;
}

} // namespace

std::optional<std::string> Value::toJson() const {
    const auto tree = Tree().of(*this);
    // Bytes that are no UTF-8 become replacement characters instead of spoiling the whole text.
    return tree ? ifItFits(tree->dump(-1, ' ', false, Json::error_handler_t::replace)) : std::nullopt;
}

std::optional<Value> Value::fromJson(std::string_view text) {
    return read(text, Json::input_format_t::json);
}

std::optional<std::string> Value::toCbor() const {
    const auto tree = Tree().of(*this);
    if (!tree) {
        return std::nullopt;
    }
    std::string bytes;
    Json::to_cbor(*tree, bytes);
    return ifItFits(std::move(bytes));
}

std::optional<Value> Value::fromCbor(std::string_view bytes) {
    return isPlainCbor(bytes) ? read(bytes, Json::input_format_t::cbor) : std::nullopt;
}

} // namespace quellmoor::platform
