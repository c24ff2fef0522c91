/*
 * Keeps values as CBOR files in one folder and replaces a file by writing a hidden draft, syncing
 * it and renaming it over the old one. Background writes form a chain of futures, each waiting for
 * the one before. Direct reads, writes, checks and removals first wait for that chain to end, so
 * they see the files as the earlier calls left them. A file that cannot be turned back into a
 * value is moved aside.
 */
#include "platform/storage.h"
#include "platform/debug_log.h"

#include <SDL.h>

#include <algorithm>
#include <cerrno>
#include <chrono>
#include <cstdlib>
#include <cstring>
#include <fcntl.h>
#include <fstream>
#include <sstream>
#include <pwd.h>
#include <sys/file.h>
#include <sys/stat.h>
#include <unistd.h>

namespace quellmoor::platform {
namespace {

namespace fs = std::filesystem;

/// An open file of the system, closed with the object.
class Descriptor {
public:
    // O_CLOEXEC keeps the file from programs the game starts; one that inherited it would hold the
    // lock on after the game has ended. The mode matters only when the file is created.
    Descriptor(const fs::path& path, int flags)
        : fd_(::open(path.c_str(), flags | O_CLOEXEC, 0600)) {}
    ~Descriptor() { close(); }
    Descriptor(const Descriptor&) = delete;
    Descriptor& operator=(const Descriptor&) = delete;

    bool isOpen() const { return fd_ >= 0; }
    bool sync() { return ::fsync(fd_) == 0; }
    /// False when another process holds it; a file system without locks lets everybody in.
    bool lock() { return ::flock(fd_, LOCK_EX | LOCK_NB) == 0 || errno != EWOULDBLOCK; }

    // The system may take only part of the bytes: if 60 of 100 are written, the next round offers
    // the other 40. An interrupted call is simply repeated.
    bool write(std::string_view bytes) {
        while (!bytes.empty()) {
            const auto written = ::write(fd_, bytes.data(), bytes.size());
            if (written < 0 && errno == EINTR) {
                continue;
            }
            if (written <= 0) {
                return false;
            }
            bytes.remove_prefix(static_cast<std::size_t>(written));
        }
        return true;
    }

    // Leaves -1 behind, so replaceFile can close early to learn the result and the destructor then
    // does nothing.
    bool close() {
        const int fd = std::exchange(fd_, -1);
        return fd < 0 || ::close(fd) == 0;
    }

private:
    int fd_;
};

bool isPlainName(std::string_view name) {
    const auto isPlain = [](unsigned char c) {
        return (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z') || (c >= '0' && c <= '9') ||
               std::strchr(" ._-", c);
    };
    // A leading dot is kept for drafts and the lock file, and this also rules out "..". The zero
    // byte needs its own test, because strchr finds the end of its own string and would count it
    // as plain.
    const bool plain = !name.empty() && name.size() <= 100 && name.front() != '.' &&
                       name.find('\0') == name.npos &&
                       std::all_of(name.begin(), name.end(), isPlain);
    if (!plain) {
        debugLine("storage: refused the file name \"" + std::string(name) + "\"");
    }
    return plain;
}

/// Tells what went wrong; nothing when the file has been written.
std::string replaceFile(const fs::path& folder, const std::string& name, const std::string& bytes) {
    // The leading dot keeps the half-written file out of reach of every plain name.
    const fs::path draft = folder / ("." + name + ".new");
    Descriptor file(draft, O_WRONLY | O_CREAT | O_TRUNC);
    // The order matters: were the rename to come before the sync, a power cut could leave the
    // final name on a file whose bytes never reached the disk.
    if (!file.isOpen() || !file.write(bytes) || !file.sync() || !file.close() ||
        ::rename(draft.c_str(), (folder / name).c_str()) != 0) {
        // Taken before the unlink, which may change errno.
        const std::string problem = std::strerror(errno);
        ::unlink(draft.c_str());
        return "storage: cannot write " + (folder / name).string() + ": " + problem;
    }
    // The file is whole by now; syncing the folder makes the rename itself outlive a power cut.
    Descriptor(folder, O_RDONLY | O_DIRECTORY).sync();
    return {};
}

std::optional<std::string> bytesOf(std::string_view name, const Value& value) {
    auto bytes = value.toCbor();
    if (!bytes) {
        debugLine("storage: the state for " + std::string(name) +
                  " contains itself or is too large");
    }
    return bytes;
}

} // namespace

Storage::Storage(fs::path folder) : folder_(std::move(folder)) {
    std::error_code error;
    fs::create_directories(folder_, error);
    if (error) {
        debugLine("storage: no folder " + folder_.string() + ": " + error.message());
    }
}

fs::path Storage::defaultFolder() {
    if (const char* chosen = std::getenv("QUELLMOOR_STORAGE"); chosen && *chosen) {
        return chosen;
    }
    const std::unique_ptr<char, decltype(&SDL_free)> path(SDL_GetPrefPath(nullptr, "quellmoor"),
                                                          SDL_free);
    if (path) return path.get();
    // Without a word about the player's home in the environment, the system still knows it. A folder
    // for everybody would not do: others could prepare it.
    const passwd* player = ::getpwuid(::getuid());
    const bool known = player && player->pw_dir && player->pw_dir[0] == '/';
    // Nothing can be created below /dev/null, so without a known home the writes fail instead of
    // landing in some other place.
    return fs::path(known ? player->pw_dir : "/dev/null") / ".local/share/quellmoor";
}

// The lock belongs to this opening of the file, not to the process, so a second call on the same
// storage finds its own lock in the way and returns false. When the lock file cannot be opened,
// the claim still counts as granted.
bool Storage::claim() {
    const auto lock = std::make_shared<Descriptor>(folder_ / ".running", O_RDWR | O_CREAT);
    if (lock->isOpen() && !lock->lock()) return false;
    claim_ = lock;
    return true;
}

std::optional<Value> Storage::read(std::string_view name) const {
    const auto bytes = readBytes(name);
    // Empty and missing files end here. What goes on is either bytes to decode or a file that
    // exists but couldn't be read; the latter is put aside like a damaged one.
    if (bytes ? bytes->empty() : !exists(name)) {
        return std::nullopt;
    }
    auto value = bytes ? Value::fromCbor(*bytes) : std::nullopt;
    if (!value) {
        putAside(name);
    }
    return value;
}

bool Storage::write(std::string_view name, const Value& value) {
    const auto bytes = bytesOf(name, value);
    return bytes && writeBytes(name, *bytes);
}

bool Storage::writeSoon(std::string_view name, const Value& value) {
    using namespace std::chrono_literals;
    // Collects a write that has ended, without waiting, so that its problem is logged and the
    // answer below is up to date.
    if (writing_.valid() && writing_.wait_for(0s) == std::future_status::ready) finishWriting();
    // Encoded on the calling thread, because lists and records are shared and may change while the
    // task runs.
    const auto bytes = bytesOf(name, value);
    if (!bytes || !isPlainName(name)) return false;
    // A slow disk keeps the next write waiting, but never the game.
    writing_ = std::async(std::launch::async, [before = std::move(writing_), folder = folder_,
                                               file = std::string(name), bytes = *bytes] {
        if (before.valid()) before.wait();
        return replaceFile(folder, file, bytes);
    });
    return wrote_;
}

// get() leaves the future invalid, so later calls answer from `wrote_`. Even const methods change
// both members, so one storage must not be used from two threads at once.
bool Storage::finishWriting() const {
    return writing_.valid() ? note(writing_.get()) : wrote_;
}

bool Storage::note(const std::string& problem) const {
    if (!problem.empty()) debugLine(problem);
    return wrote_ = problem.empty();
}

std::optional<std::string> Storage::readBytes(std::string_view name) const {
    finishWriting();
    if (!exists(name)) {
        return std::nullopt;
    }
    std::ifstream file(folder_ / name, std::ios::binary);
    std::ostringstream bytes;
    // Inserting an empty buffer would count as a failure of `bytes`. An empty file therefore skips
    // it and gives an empty string, not nothing.
    if (file && file.peek() != std::ifstream::traits_type::eof()) {
        bytes << file.rdbuf();
    }
    if (file.bad() || !file.is_open()) {
        debugLine("storage: cannot read " + (folder_ / name).string());
        return std::nullopt;
    }
    return std::move(bytes).str();
}

bool Storage::writeBytes(std::string_view name, std::string_view bytes) {
    if (!isPlainName(name)) {
        return false;
    }
    // Two writes of the same name share one draft, so a background write must have ended before
    // this one starts.
    finishWriting();
    return note(replaceFile(folder_, std::string(name), std::string(bytes)));
}

// Also checks the name, which readBytes and remove rely on before they build a path from it.
bool Storage::exists(std::string_view name) const {
    finishWriting();
    std::error_code error;
    return isPlainName(name) && fs::is_regular_file(folder_ / name, error);
}

bool Storage::remove(std::string_view name) {
    std::error_code error;
    return exists(name) && fs::remove(folder_ / name, error);
}

void Storage::putAside(std::string_view name) const {
    std::error_code error;
    const fs::path file = folder_ / name;
    fs::path aside = file.string() + ".damaged";
    // Earlier damaged copies are kept: the names tried are ".damaged", ".damaged2", ".damaged3"
    // and so on, until one is free.
    for (int copy = 2; fs::exists(aside, error); ++copy) {
        aside = file.string() + ".damaged" + std::to_string(copy);
    }
    fs::rename(file, aside, error);
    debugLine("storage: " + file.string() + " is damaged" +
              (error ? "" : ", kept as " + aside.filename().string()));
}

} // namespace quellmoor::platform
