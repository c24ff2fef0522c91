/*
 * Turns a module's folder into a signed, gzipped tar held in one string, and such a string back
 * into a folder. Unpacking checks the signature first, then fills a draft folder beside the target
 * and swaps it in once the whole archive has been accepted. Problems travel upwards as text, with
 * an empty string for success, until unpackModule logs them and answers with a bool. Packing
 * collects the files in sorted order, streams them through libarchive into memory and puts the
 * signature in front.
 */
#include "platform/signed_archive.h"
#include "platform/debug_log.h"
#include "platform/signature.h"

#include <archive.h>
#include <archive_entry.h>

#include <algorithm>
#include <fstream>
#include <iterator>
#include <memory>
#include <vector>

namespace quellmoor::platform {
namespace {

namespace fs = std::filesystem;

struct ArchiveEnd {
    void operator()(archive* a) const { archive_free(a); } // frees readers and writers alike
};
using ArchivePtr = std::unique_ptr<archive, ArchiveEnd>;

struct EntryEnd {
    void operator()(archive_entry* entry) const { archive_entry_free(entry); }
};
using EntryPtr = std::unique_ptr<archive_entry, EntryEnd>;

/// A path that stays inside the folder it is put under.
bool staysInside(const fs::path& path) {
    // An absolute path would replace the folder when joined to it with "/". Parts are compared
    // whole, so "a/..b" passes, while "a/../b" is refused although it would end up inside.
    return !path.empty() && path.is_relative() &&
           std::none_of(path.begin(), path.end(),
                        [](const fs::path& part) { return part == ".."; });
}

/// Unpacks into a fresh folder and stops at the first thing that is out of order.
class Unpacker {
public:
    Unpacker(std::string_view content, const fs::path& folder, const ArchiveLimits& limits)
        : folder_(folder), limits_(limits), reader_(archive_read_new()) {
        archive_read_support_format_tar(reader_.get());
        archive_read_support_filter_gzip(reader_.get());
        // The reader points into `content` and makes no copy, so those bytes must outlive the
        // unpacker.
        opened_ =
            archive_read_open_memory(reader_.get(), content.data(), content.size()) == ARCHIVE_OK;
    }

    /// Empty when all went well.
    std::string run() {
        if (!opened_) {
            return "no archive";
        }
        archive_entry* entry = nullptr;
        for (std::size_t count = 0;; ++count) {
            const int result = archive_read_next_header(reader_.get(), &entry);
            if (result == ARCHIVE_EOF) {
                return "";
            }
            // Warnings end the run as well, since libarchive reports them with a code other than
            // ARCHIVE_OK.
            if (result != ARCHIVE_OK) {
                return "the archive is damaged";
            }
            // Checked after the end of the archive, so exactly `entries` headers pass: with a
            // limit of 5000, the 5001st arrives at count 5000 and is refused. Folders count too.
            if (count == limits_.entries) {
                return "too many files";
            }
            if (auto problem = unpack(entry); !problem.empty()) {
                return problem;
            }
        }
    }

private:
    std::string unpack(archive_entry* entry) {
        const char* name = archive_entry_pathname(entry);
        // An entry without a name becomes an empty path, which staysInside refuses.
        const fs::path path = name ? name : "";
        if (!staysInside(path)) {
            return "the path \"" + path.string() + "\" leads out of its folder";
        }
        const fs::path target = folder_ / path;
        // A hard link can carry the type of a regular file, so the type alone doesn't reveal it.
        // Through a link, a later entry could be written outside the folder.
        const bool isLink = archive_entry_hardlink(entry) || archive_entry_symlink(entry);
        std::error_code error;
        if (archive_entry_filetype(entry) == AE_IFDIR && !isLink) {
            fs::create_directories(target, error);
        } else if (archive_entry_filetype(entry) == AE_IFREG && !isLink) {
            // A file may come without an entry for its folder, so the parents are made here.
            fs::create_directories(target.parent_path(), error);
            return error ? error.message() : unpackFile(target);
        } else {
            return "\"" + path.string() + "\" is neither a file nor a folder";
        }
        return error ? error.message() : "";
    }

    // Counts the bytes as they come out of the decompression, not the sizes the headers claim. The
    // sum runs over all files of the archive and is checked before each piece is written.
    std::string unpackFile(const fs::path& target) {
        std::ofstream file(target, std::ios::binary);
        std::vector<char> buffer(64u << 10);
        for (;;) {
            const auto size = archive_read_data(reader_.get(), buffer.data(), buffer.size());
            if (size < 0) {
                return "the archive is damaged";
            }
            if (size == 0) {
                // Closing flushes what is still buffered. A failure to open or write stays in the
                // stream's state, so this one check covers them all.
                file.close();
                return file ? "" : "cannot write " + target.string();
            }
            unpacked_ += static_cast<std::size_t>(size);
            if (unpacked_ > limits_.bytes) {
                return "too large";
            }
            file.write(buffer.data(), size);
        }
    }

    // Both are references, so the folder and the limits must live as long as the unpacker.
    const fs::path& folder_;
    const ArchiveLimits& limits_;
    ArchivePtr reader_;
    bool opened_ = false;
    std::size_t unpacked_ = 0;
};

std::string unpackInto(const fs::path& target, std::string_view content,
                       const ArchiveLimits& limits) {
    // "mods/a/" has no file name, so its parent "mods/a" is taken. Otherwise the draft would be
    // "mods/a/.new", inside the very folder that is removed before the rename.
    const fs::path folder =
        target.has_filename() ? target : target.parent_path(); // no "/" at its end
    const fs::path draft = folder.string() + ".new";
    std::error_code error;
    // An interrupted run may have left a draft, whose files would mix with the new ones.
    fs::remove_all(draft, error);
    fs::create_directories(draft, error);
    std::string problem = error ? error.message() : Unpacker(content, draft, limits).run();
    if (problem.empty()) {
        // A folder cannot be renamed onto one that still has files in it, so the old one goes
        // first. The draft lies beside it, which keeps the rename within one parent folder.
        fs::remove_all(folder, error);
        fs::rename(draft, folder, error);
        problem = error ? error.message() : "";
    }
    if (!problem.empty()) {
        fs::remove_all(draft, error);
    }
    return problem;
}

std::optional<std::string> contentOf(const fs::path& path) {
    std::ifstream file(path, std::ios::binary);
    std::string content(std::istreambuf_iterator<char>(file), {});
    // Without the check for an open file, one that cannot be opened would pass as empty.
    return file.is_open() && !file.bad() ? std::optional(std::move(content)) : std::nullopt;
}

// Receives the finished output from libarchive piece by piece; the returned size tells it that
// everything was taken.
la_ssize_t append(archive*, void* user, const void* data, std::size_t size) {
    static_cast<std::string*>(user)->append(static_cast<const char*>(data), size);
    return static_cast<la_ssize_t>(size);
}

// The size has to be set before the header is written, because tar stores it ahead of the data.
// With fixed permissions and no file times, the result depends on names and contents alone.
bool packFile(archive* writer, const std::string& name, const std::string& content) {
    const EntryPtr entry(archive_entry_new());
    archive_entry_set_pathname(entry.get(), name.c_str());
    archive_entry_set_filetype(entry.get(), AE_IFREG);
    archive_entry_set_perm(entry.get(), 0644);
    archive_entry_set_size(entry.get(), static_cast<la_int64_t>(content.size()));
    return archive_write_header(writer, entry.get()) == ARCHIVE_OK &&
           archive_write_data(writer, content.data(), content.size()) ==
               static_cast<la_ssize_t>(content.size());
}

} // namespace

bool unpackModule(std::string_view archive, std::string_view name, const std::string& trustedKey,
                  const fs::path& folder, const ArchiveLimits& limits) {
    // An archive shorter than a signature gives a shorter `signature` and empty content: 10 bytes
    // become 10 and 0. Cutting at signature.size() stays in range, where signatureSize would
    // throw.
    const auto signature = archive.substr(0, signatureSize);
    const auto content = archive.substr(signature.size());
    const std::string problem = isSignedBy(trustedKey, signature, name, content)
                                    ? unpackInto(folder, content, limits)
                                    : "it isn't signed with the trusted key";
    if (!problem.empty()) {
        debugLine("module " + std::string(name) + " refused: " + problem);
    }
    return problem.empty();
}

std::optional<std::string> packModule(const fs::path& folder, std::string_view name,
                                      const std::string& secretKey) {
    std::error_code error;
    std::vector<fs::path> files;
    // An error turns the iterator into the end, so `error` must be looked at after the loop to
    // tell a full walk from a broken one. Folders have no entries of their own, so empty ones are
    // left out.
    for (fs::recursive_directory_iterator it(folder, error), end; !error && it != end;
         it.increment(error)) {
        if (it->is_regular_file()) {
            files.push_back(it->path());
        }
    }
    if (error) {
        return std::nullopt;
    }
    std::sort(files.begin(), files.end()); // the same folder always gives the same archive

    // Declared before the writer so that it is destroyed after it: on an early return, freeing the
    // writer may still call `append`.
    std::string content;
    const ArchivePtr writer(archive_write_new());
    archive_write_set_format_pax_restricted(writer.get());
    archive_write_add_filter_gzip(writer.get());
    // A time in the gzip header would make two archives of the same folder differ.
    archive_write_set_options(writer.get(), "gzip:!timestamp");
    archive_write_set_bytes_in_last_block(writer.get(), 1); // no padding
    if (archive_write_open(writer.get(), &content, nullptr, &append, nullptr) != ARCHIVE_OK) {
        return std::nullopt;
    }
    for (const auto& file : files) {
        const auto bytes = contentOf(file);
        if (!bytes || !packFile(writer.get(), file.lexically_relative(folder).string(), *bytes)) {
            return std::nullopt;
        }
    }
    // Closing writes the end of the tar and the rest of the gzip stream, so `content` is complete,
    // and can be signed, only from here on.
    if (archive_write_close(writer.get()) != ARCHIVE_OK) {
        return std::nullopt;
    }
    auto signature = sign(secretKey, name, content);
    return signature ? std::optional(*signature + content) : std::nullopt;
}

} // namespace quellmoor::platform
