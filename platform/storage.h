#pragma once

#include "platform/value.h"

#include <filesystem>
#include <optional>
#include <string>
#include <string_view>

namespace quellmoor::platform {

/// The files of one folder, each read and written whole.
///
/// A write either replaces the file completely or leaves the old one untouched, even when the
/// machine dies half-way. Names are plain: letters, digits, blank and "._-", not starting with a
/// dot.
class Storage {
public:
    explicit Storage(std::filesystem::path folder);

    /// The player's own folder for the game. QUELLMOOR_STORAGE names another one.
    static std::filesystem::path defaultFolder();

    /// Nothing for a file that is missing, empty or damaged. A damaged one is put aside as
    /// "<name>.damaged", so that a later write doesn't destroy what might still be saved by hand.
    std::optional<Value> read(std::string_view name) const;
    bool write(std::string_view name, const Value& value);

    std::optional<std::string> readBytes(std::string_view name) const;
    bool writeBytes(std::string_view name, std::string_view bytes);

    bool exists(std::string_view name) const;
    bool remove(std::string_view name);

    const std::filesystem::path& folder() const { return folder_; }

private:
    void putAside(std::string_view name) const;

    std::filesystem::path folder_;
};

} // namespace quellmoor::platform
