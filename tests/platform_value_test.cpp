/*
 * Pins down how values are shared, converted, written and read back. Lists and records act as
 * handles to common content, which makes circles and hugely repeated parts possible, so writing
 * and comparing must know when to give up. The readers for CBOR and JSON get the same treatment:
 * what was written comes back with its kinds intact, and malformed input yields nothing.
 */
#include "platform/value.h"

#include <gtest/gtest.h>

#include <cstdint>
#include <limits>

namespace quellmoor::platform {
namespace {

TEST(PlatformValue, ListsAndRecordsAreShared) {
    Value level = Value::record({{"shown", Value::list()}});
    Value state = Value::record({{"Game3", level}});
    // Changed only after it was put into the state, so the state sees this just because both hold
    // the same record.
    level.set("saved", true);
    level["shown"].push("31");
    EXPECT_TRUE(state["Game3"]["saved"].asBool());
    EXPECT_EQ(state["Game3"]["shown"], Value::list({"31"}));
    EXPECT_TRUE(state["Game3"].sameObject(level));

    // Copies the nested records as well, so clearing the level below doesn't reach it.
    const Value copy = state.copy();
    level.clear();
    EXPECT_FALSE(state["Game3"].has("saved"));
    EXPECT_TRUE(copy["Game3"]["saved"].asBool());
}

TEST(PlatformValue, ReadsLeniently) {
    const struct {
        Value value;
        std::int64_t whole;
        double real;
        std::string text;
        bool truth;
    } cases[] = {
        {" 20 ", 20, 20, " 20 ", true},     {"1.75", 1, 1.75, "1.75", true},
        {"1.7.5", -1, -1, "1.7.5", true},   {"", -1, -1, "", false},
        {2.5, 2, 2.5, "2.5", true},         {3.0, 3, 3, "3", true},
        {1e300, -1, 1e300, "1e+300", true}, {true, 1, 1, "true", true},
        {Value(), -1, -1, "none", false},   {Value::list({1}), -1, -1, "none", false},
    };
    // The -1 and "none" are the fallbacks handed in. "1.75" gives the whole number 1, but "1.7.5"
    // is not read up to its second dot and falls back. 1e300 is a valid real that fits no 64-bit
    // integer, so only its whole number falls back.
    for (const auto& [value, whole, real, text, truth] : cases) {
        EXPECT_EQ(value.asInt(-1), whole) << text;
        EXPECT_EQ(value.asReal(-1), real) << text;
        EXPECT_EQ(value.asText("none"), text);
        EXPECT_EQ(value.asBool(), truth) << text;
    }
    // Looking into something that is no record or list gives null again, so a long path needs no
    // check at each step.
    EXPECT_TRUE(Value("text")["key"][5]["deeper"].isNull());
}

TEST(PlatformValue, ComesBackFromFilesAsWritten) {
    // These lie on both sides of the points where CBOR needs a longer form: 23 fits into the first
    // byte and 24 doesn't, 255 takes one more byte and 256 two, and 4294967296 is the first to
    // need eight.
    Value numbers = Value::list({0, 23, 24, -1, -24, -25, 255, 256, 65535, 65536, 4294967296,
                                 std::numeric_limits<std::int64_t>::max(),
                                 std::numeric_limits<std::int64_t>::min()});
    // 1.0 and 1720000000123.0 have no fraction, so a careless JSON writer would turn them into
    // whole numbers. The kinds are checked below for that reason.
    Value reals = Value::list({1.0, -0.5, 0.1, 1e300, 1720000000123.0});
    const Value state =
        Value::record({{"numbers", numbers},
                       {"reals", reals},
                       {"texts", Value::list({"", "20", "مرحبا\n\"\\", std::string(70000, 'x')})},
                       {"none", Value()},
                       {"flags", Value::list({true, false})},
                       {"empty", Value::record({{"", Value::list()}})}});
    const auto fromBytes = Value::fromCbor(state.toCbor().value());
    const auto fromText = Value::fromJson(state.toJson().value());
    for (const auto& read : {fromBytes, fromText}) {
        ASSERT_TRUE(read);
        EXPECT_EQ(*read, state);
        for (std::size_t i = 0; i < reals.size(); ++i) {
            EXPECT_EQ((*read)["reals"][i].kind(), Value::Kind::real) << i;
        }
        for (std::size_t i = 0; i < numbers.size(); ++i) {
            EXPECT_EQ((*read)["numbers"][i].kind(), Value::Kind::whole) << i;
        }
        // The text "20" looks like a number but must stay a text.
        EXPECT_TRUE((*read)["texts"][1].isText());
    }
}

TEST(PlatformValue, FilesOfEarlierVersionsStayReadable) {
    // The bytes are fixed because writer and reader could change together and still agree with
    // each other. The literal is split after some escapes, as a following "c" or "3" would count
    // as a hex digit, and the length is given because it contains zero bytes.
    const std::string file("\xa3\x65""coins\x18\x2d\x64""rate\xfb\x3f\xf8\x00\x00\x00\x00\x00\x00"
                           "\x65""shown\x84\x62""31\xf5\xf6\x20", 36);
    const Value state = Value::record(
        {{"coins", 45}, {"rate", 1.5}, {"shown", Value::list({"31", true, Value(), -1})}});
    EXPECT_EQ(Value::fromCbor(file), state);
}

TEST(PlatformValue, EndlessValuesAreRefused) {
    Value circle = Value::record();
    circle.set("self", circle);
    Value twin = circle.copy();
    // The copy refers to itself, not back to the original.
    EXPECT_TRUE(twin["self"].sameObject(twin));
    EXPECT_FALSE(circle.toJson());
    EXPECT_FALSE(circle.toCbor());
    // Comparing would never end, so it gives up and answers no, though both have the same shape.
    EXPECT_FALSE(circle == twin);
    circle.clear(); // a circle would never be freed
    twin.clear();

    // Small in memory, but 2^80 parts when written out.
    Value wide = 1;
    // Each round holds the former list twice, so 80 rounds make only 80 lists.
    for (int i = 0; i < 80; ++i) {
        wide = Value::list({wide, wide});
    }
    EXPECT_FALSE(wide.toJson());
    EXPECT_FALSE(wide.toCbor());
    // The copy must keep shared parts shared, or it would itself have to make 2^80 of them.
    EXPECT_FALSE(wide == wide.copy());
}

TEST(PlatformValue, HostileBytesAreUnreadable) {
    const std::string hostile[] = {
        "",
        std::string(1'000'000, '\x81'),                         // lists in lists in lists
        std::string(1'000'000, '\x7f'),                         // texts in pieces in pieces
        std::string("\x9b\xff\xff\xff\xff\xff\xff\xff\xff", 9), // a list of 2^64 entries
        std::string("\x7b\xff\xff\xff\xff\xff\xff\xff\xff", 9), // a text of 2^64 bytes
        std::string("\x1b\xff\xff\xff\xff\xff\xff\xff\xff", 9), // a number too large
        std::string("\x3b\xff\xff\xff\xff\xff\xff\xff\xff", 9), // and one too small
        std::string("\xa1\x01\x01", 3),                         // a key that is no text
        std::string("\x82\x01", 2),                             // cut off
        std::string("\x01\x01", 2),                             // something left over
        std::string(1'000'000, '['),
        "{\"a\":1",
        "{} {}",
    };
    // Both readers get every input, also those made for the other. The deeply nested ones must be
    // refused without using up the stack.
    for (const auto& bytes : hostile) {
        EXPECT_FALSE(Value::fromCbor(bytes)) << bytes.substr(0, 10);
        EXPECT_FALSE(Value::fromJson(bytes)) << bytes.substr(0, 10);
    }
}

} // namespace
} // namespace quellmoor::platform
