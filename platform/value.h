#pragma once

#include <concepts>
#include <cstddef>
#include <cstdint>
#include <initializer_list>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <variant>
#include <vector>

namespace quellmoor::platform {

/// A piece of state: nothing, a bool, a whole or real number, a text, a list or a record.
///
/// Lists and records are shared between copies of a Value: a change through one copy is seen
/// through all of them, which lets a level write straight into the state that the shell will save.
/// `copy()` breaks the tie. Reading never fails: what is missing, or of another kind, reads as null
/// or as the default given.
class Value {
public:
    enum class Kind { null, boolean, whole, real, text, list, record };

    Value() = default;
    Value(std::nullptr_t) {}
    template <std::same_as<bool> T> // a template, so that no pointer slips in as a bool
    Value(T boolean) : data_(boolean) {}
    template <std::integral T>
    requires(!std::same_as<T, bool> && !std::same_as<T, char>)
    Value(T whole) : data_(static_cast<std::int64_t>(whole)) {}
    template <std::floating_point T>
    Value(T real) : data_(static_cast<double>(real)) {}
    Value(const char* text) : data_(std::string(text ? text : "")) {}
    Value(std::string_view text) : data_(std::string(text)) {}
    Value(std::string text) : data_(std::move(text)) {}

    static Value list(std::vector<Value> items = {});
    static Value record(std::initializer_list<std::pair<std::string_view, Value>> fields = {});

    Kind kind() const { return static_cast<Kind>(data_.index()); }
    bool isNull() const { return kind() == Kind::null; }
    bool isNumber() const { return kind() == Kind::whole || kind() == Kind::real; }
    bool isText() const { return kind() == Kind::text; }
    bool isList() const { return kind() == Kind::list; }
    bool isRecord() const { return kind() == Kind::record; }

    /// Texts that hold a number read as that number; numbers read as text the way a player would
    /// write them; empty texts, "0" and "false" are false.
    std::int64_t asInt(std::int64_t otherwise = 0) const;
    double asReal(double otherwise = 0) const;
    bool asBool(bool otherwise = false) const;
    std::string asText(std::string_view otherwise = "") const;

    /// Entries of a list, fields of a record, otherwise 0.
    std::size_t size() const;

    // Records. Changing a Value that is no record does nothing and returns false.
    Value operator[](std::string_view key) const;
    bool has(std::string_view key) const;
    bool set(std::string_view key, Value value);
    bool erase(std::string_view key);
    std::vector<std::string> keys() const;

    // Lists. Changing a Value that is no list does nothing and returns false.
    Value at(std::size_t index) const;
    Value operator[](std::size_t index) const { return at(index); }
    /// Entries between the end of the list and `index` are filled with null.
    bool setAt(std::size_t index, Value value);
    bool push(Value value);
    bool eraseAt(std::size_t index);
    bool contains(const Value& value) const;
    /// The entries as they are now; safe to walk through while the list changes.
    std::vector<Value> items() const;

    /// Empties a list or record, for everyone who shares it.
    void clear();

    /// A deep copy that shares nothing with this one.
    Value copy() const;

    /// Whether both are the very same list or record.
    bool sameObject(const Value& other) const;

    /// Equal in content; 1 equals 1.0. Values nested without end are never equal.
    friend bool operator==(const Value& a, const Value& b);

    /// Files and messages. Writing fails for a value that contains itself or is beyond all measure;
    /// reading fails for anything damaged, nested too deep or with something left over at the end.
    /// Whole and real numbers come back as the kind they were.
    std::optional<std::string> toJson() const;
    static std::optional<Value> fromJson(std::string_view text);
    std::optional<std::string> toCbor() const;
    static std::optional<Value> fromCbor(std::string_view bytes);

private:
    struct List;
    struct Record;
    using ListRef = std::shared_ptr<List>;
    using RecordRef = std::shared_ptr<Record>;

    List* listData() const;
    Record* recordData() const;

    // In the order of Kind.
    std::variant<std::monostate, bool, std::int64_t, double, std::string, ListRef, RecordRef> data_;
};

} // namespace quellmoor::platform
