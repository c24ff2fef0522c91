#pragma once

#include "platform/value.h"

#include <filesystem>
#include <future>
#include <memory>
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

    /// False while another running game uses this folder. Both would overwrite each other's files.
    bool claim();

    /// Nothing for a file that is missing, empty, damaged or unreadable. One of the last two kinds is
    /// put aside as "<name>.damaged", so that a later write doesn't destroy what might be saved.
    std::optional<Value> read(std::string_view name) const;
    bool write(std::string_view name, const Value& value);
    /// The same without waiting for the disk. Whatever else is asked of the storage comes after it;
    /// the answer tells whether the last one that has ended went well.
    bool writeSoon(std::string_view name, const Value& value);

    std::optional<std::string> readBytes(std::string_view name) const;
    bool writeBytes(std::string_view name, std::string_view bytes);

    bool exists(std::string_view name) const;
    bool remove(std::string_view name);

    const std::filesystem::path& folder() const { return folder_; }

private:
    void putAside(std::string_view name) const;
    /// Waits for a write that is under way. The answer is how the last one went.
    bool finishWriting() const;
    /// Remembers how a write went, and says what went wrong.
    bool note(const std::string& problem) const;

    std::filesystem::path folder_;
    std::shared_ptr<const void> claim_; // the lock, as long as this storage lives
    mutable std::future<std::string> writing_; // tells what went wrong
    mutable bool wrote_ = true; // the last write went well
};

} // namespace quellmoor::platform
