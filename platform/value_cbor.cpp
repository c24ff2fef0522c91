/*
 * Turns a Value into CBOR bytes and back. toCbor() runs a Writer over the tree, fromCbor() a
 * Reader over the bytes; both go down recursively, handing the depth on as an argument, while the
 * count of parts is a member and so covers the whole run. A refusal at any level goes straight up
 * and ends as an empty optional, so a caller gets a complete result or none.
 */
#include "platform/value.h"
#include "platform/value_limits.h"

#include <bit>
#include <cmath>
#include <limits>

// State files are CBOR (RFC 8949). Only the part of it that a Value needs is read; the reader is
// our own because files may be damaged or hostile, and a bounded depth is easy to see here.

namespace quellmoor::platform {
namespace {

// The upper three bits of an item's first byte. 2 and 6 have no name here, so byte strings and
// tags end in the default case of Reader::read() and are refused.
enum Major : unsigned char {
    positive = 0,
    negative = 1,
    text = 3,
    list = 4,
    record = 5,
    simple = 7
};
// The lower five bits when the upper three say simple. real32 is only read; Writer puts reals down
// as real64.
enum Simple : unsigned char { isFalse = 20, isTrue = 21, null = 22, real32 = 26, real64 = 27 };

class Writer {
public:
    // The limits are looked at before each part, so a long last text can still carry out_ past the
    // byte limit; that is why toCbor() asks fits() as well. After false, out_ holds a torn
    // beginning that must not be used.
    bool write(const Value& value, int depth = 0) {
        if (depth > ValueLimits::depth || ++parts_ > ValueLimits::parts ||
            out_.size() > ValueLimits::bytes) {
            return false;
        }
        switch (value.kind()) {
        case Value::Kind::null:
            return byte(simple, null);
        case Value::Kind::boolean:
            return byte(simple, value.asBool() ? isTrue : isFalse);
        case Value::Kind::whole:
            return whole(value.asInt());
        case Value::Kind::real:
            byte(simple, real64);
            return bigEndian(std::bit_cast<std::uint64_t>(value.asReal()), 8);
        case Value::Kind::text:
            return textOf(value.asText());
        case Value::Kind::list:
            // The count goes out before the items, so size() has to agree with the number of items
            // the loop writes.
            head(list, value.size());
            for (const auto& item : value.items()) {
                if (!write(item, depth + 1)) {
                    return false;
                }
            }
            return true;
        case Value::Kind::record:
            head(record, value.size());
            for (const auto& key : value.keys()) {
                if (!textOf(key) || !write(value[key], depth + 1)) {
                    return false;
                }
            }
            return true;
        }
        return false;
    }

    std::string take() { return std::move(out_); }
    bool fits() const { return out_.size() <= ValueLimits::bytes; }

private:
    bool byte(Major major, unsigned info) {
        out_.push_back(static_cast<char>(major << 5 | info));
        return true;
    }

    // shift has to be signed: the loop ends when it goes from 0 to -8.
    bool bigEndian(std::uint64_t bits, int bytes) {
        for (int shift = (bytes - 1) * 8; shift >= 0; shift -= 8) {
            out_.push_back(static_cast<char>(bits >> shift & 0xff));
        }
        return true;
    }

    // Picks the shortest form that holds the number. For a list of 300 items power is 1, so the
    // first byte is 4 << 5 | 25 = 0x99, and two more follow: 0x01 and 0x2c.
    bool head(Major major, std::uint64_t number) {
        if (number < 24) {
            return byte(major, static_cast<unsigned>(number));
        }
        // 24 to 27 stand for a number in the 1, 2, 4 or 8 bytes that follow.
        const int power = number <= 0xff ? 0 : number <= 0xffff ? 1 : number <= 0xffffffff ? 2 : 3;
        byte(major, 24 + static_cast<unsigned>(power));
        return bigEndian(number, 1 << power);
    }

    // CBOR keeps a negative n as -1 - n, which is ~n in two's complement: -500 becomes 499. Unlike
    // a negation this cannot overflow, even for the smallest number.
    bool whole(std::int64_t number) {
        return number >= 0 ? head(positive, static_cast<std::uint64_t>(number))
                           : head(negative, ~static_cast<std::uint64_t>(number));
    }

    bool textOf(const std::string& string) {
        head(text, string.size());
        out_ += string;
        return true;
    }

    std::string out_;
    std::size_t parts_ = 0;
};

class Reader {
public:
    explicit Reader(std::string_view bytes) : rest_(bytes) {}

    bool atEnd() const { return rest_.empty(); }

    std::optional<Value> read(int depth = 0) {
        // The emptiness check must precede front(), which is undefined on an empty view. It also
        // stops a list whose head promises more items than the bytes hold.
        if (depth > ValueLimits::depth || ++parts_ > ValueLimits::parts || rest_.empty()) {
            return std::nullopt;
        }
        const auto first = static_cast<unsigned char>(rest_.front());
        const unsigned major = first >> 5;
        const unsigned info = first & 31;
        rest_.remove_prefix(1);
        // Must come before argument(): here 26 and 27 announce the bytes of a real, which
        // argument() would already have taken away from simpleValue().
        if (major == simple) {
            return simpleValue(info);
        }
        const auto number = argument(info);
        if (!number) {
            return std::nullopt;
        }
        switch (major) {
        case positive:
        case negative:
            return wholeValue(*number, major == negative);
        case text:
            return textValue(*number);
        case list:
            return listValue(*number, depth);
        case record:
            return recordValue(*number, depth);
        default:
            return std::nullopt;
        }
    }

private:
    std::optional<std::uint64_t> bigEndian(std::size_t bytes) {
        if (rest_.size() < bytes) {
            return std::nullopt;
        }
        std::uint64_t bits = 0;
        for (std::size_t i = 0; i < bytes; ++i) {
            bits = bits << 8 | static_cast<unsigned char>(rest_[i]);
        }
        rest_.remove_prefix(bytes);
        return bits;
    }

    std::optional<std::uint64_t> argument(unsigned info) {
        if (info < 24) {
            return info;
        }
        // 24 to 27 give 1, 2, 4 or 8 bytes. 28 to 30 are reserved and 31 means a length left open,
        // so they are refused.
        return info <= 27 ? bigEndian(std::size_t{1} << (info - 24)) : std::nullopt;
    }

    std::optional<Value> simpleValue(unsigned info) {
        switch (info) {
        case isFalse:
        case isTrue:
            return Value(info == isTrue);
        case null:
            return Value();
        case real32:
            if (const auto bits = bigEndian(4)) {
                return Value(std::bit_cast<float>(static_cast<std::uint32_t>(*bits)));
            }
            return std::nullopt;
        case real64:
            if (const auto bits = bigEndian(8)) {
                return Value(std::bit_cast<double>(*bits));
            }
            return std::nullopt;
        default:
            return std::nullopt;
        }
    }

    static std::optional<Value> wholeValue(std::uint64_t number, bool isNegative) {
        // One bound serves both signs: the largest number allowed, 2^63 - 1, turns into -2^63 when
        // negative, which still fits.
        if (number > static_cast<std::uint64_t>(std::numeric_limits<std::int64_t>::max())) {
            return std::nullopt;
        }
        const auto whole = static_cast<std::int64_t>(number);
        return Value(isNegative ? -1 - whole : whole);
    }

    std::optional<Value> textValue(std::uint64_t length) {
        // Compared before anything is cut off, since remove_prefix() beyond the end is undefined.
        if (length > rest_.size()) {
            return std::nullopt;
        }
        Value value(rest_.substr(0, length));
        rest_.remove_prefix(length);
        return value;
    }

    // count comes from the bytes and may be enormous, so nothing is reserved for it; the loop ends
    // with the first item that cannot be read.
    std::optional<Value> listValue(std::uint64_t count, int depth) {
        Value value = Value::list();
        for (; count > 0; --count) {
            auto item = read(depth + 1);
            if (!item) {
                return std::nullopt;
            }
            value.push(std::move(*item));
        }
        return value;
    }

    std::optional<Value> recordValue(std::uint64_t count, int depth) {
        Value value = Value::record();
        for (; count > 0; --count) {
            const auto key = read(depth + 1);
            // CBOR allows keys of other kinds, but a record here has only texts for keys.
            if (!key || !key->isText()) {
                return std::nullopt;
            }
            auto field = read(depth + 1);
            if (!field) {
                return std::nullopt;
            }
            value.set(key->asText(), std::move(*field));
        }
        return value;
    }

    std::string_view rest_;
    std::size_t parts_ = 0;
};

} // namespace

std::optional<std::string> Value::toCbor() const {
    Writer writer;
    if (!writer.write(*this) || !writer.fits()) {
        return std::nullopt;
    }
    return writer.take();
}

std::optional<Value> Value::fromCbor(std::string_view bytes) {
    if (bytes.size() > ValueLimits::bytes) {
        return std::nullopt;
    }
    Reader reader(bytes);
    auto value = reader.read();
    // Bytes left over after the first value make the whole input invalid.
    return value && reader.atEnd() ? value : std::nullopt;
}

} // namespace quellmoor::platform
