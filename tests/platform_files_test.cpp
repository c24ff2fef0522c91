/*
 * Exercises the file layer against a real temporary folder: state that survives failed writes and
 * damage, the claim on a folder, names that try to climb out, and signed archives that replace a
 * module. The fixture gives each test a folder of its own, and its put and get go round Storage,
 * so a test can plant raw bytes and see what really lies on disk. Failures are provoked by real
 * means, such as a file size limit, a link to an unreadable file, or an archive built by hand with
 * libarchive.
 */
#include "platform/debug_log.h"
#include "platform/signature.h"
#include "platform/signed_archive.h"
#include "platform/storage.h"

#include <archive.h>
#include <archive_entry.h>
#include <gtest/gtest.h>

#include <csignal>
#include <fstream>
#include <iterator>
#include <sys/resource.h>

namespace quellmoor::platform {
namespace {

namespace fs = std::filesystem;

class PlatformFiles : public ::testing::Test {
protected:
    PlatformFiles() {
        // mkdtemp overwrites the six X in place, so it needs a buffer it may write to and not a
        // constant.
        std::string name = (fs::temp_directory_path() / "quellmoor-test-XXXXXX").string();
        folder = mkdtemp(name.data());
    }
    ~PlatformFiles() override { fs::remove_all(folder); }

    void put(const fs::path& name, const std::string& bytes) const {
        // Lets names such as "made/art/room.svg" be written without any preparation. The stream is
        // a temporary, so the bytes are flushed and the file is closed before put returns.
        fs::create_directories((folder / name).parent_path());
        std::ofstream(folder / name, std::ios::binary) << bytes;
    }

    std::string get(const fs::path& name) const {
        // A missing file reads as an empty text, so get alone can't tell the two apart.
        std::ifstream file(folder / name, std::ios::binary);
        return {std::istreambuf_iterator<char>(file), {}};
    }

    fs::path folder;
};

/// Files cannot grow beyond `bytes` while this lives, as on a full disk.
class FullDisk {
public:
    // Growing a file past the limit raises SIGXFSZ, which by default ends the process. With the
    // signal ignored, the write returns an error instead, as it would on a full disk.
    explicit FullDisk(rlim_t bytes) : handler_(std::signal(SIGXFSZ, SIG_IGN)) {
        getrlimit(RLIMIT_FSIZE, &before_);
        // Only the soft limit is lowered. The hard limit stays as it was, because a process
        // without privileges could not raise it again in the destructor.
        const rlimit small{bytes, before_.rlim_max};
        setrlimit(RLIMIT_FSIZE, &small);
    }
    ~FullDisk() {
        // The limit goes back first: with the old handler in place and the low limit still set, a
        // write could end the process.
        setrlimit(RLIMIT_FSIZE, &before_);
        std::signal(SIGXFSZ, handler_);
    }

private:
    rlimit before_{};
    void (*handler_)(int);
};

TEST_F(PlatformFiles, AFailedWriteKeepsTheOldState) {
    Storage storage(folder / "new" / "folder");
    const Value old = Value::record({{"coins", 50}});
    ASSERT_TRUE(storage.write("State.conf", old));
    {
        // The limit counts for the whole process. 1000 bytes are too few for the text of 5000
        // below, so both writes must fail.
        FullDisk disk(1000);
        const Value large = Value::record({{"text", std::string(5000, 'x')}});
        DebugCapture debug;
        EXPECT_FALSE(storage.write("State.conf", large));
        storage.writeSoon("State.conf", large);
        // writeSoon returns nothing, so its failure shows only in the debug lines. This question
        // comes before they are counted because it waits for the pending write.
        EXPECT_TRUE(storage.exists("State.conf")) << "asked once the write has ended";
        EXPECT_EQ(debug.lines().size(), 2u) << "both say so";
    }
    EXPECT_EQ(storage.read("State.conf"), old);

    const Value next = Value::record({{"coins", 45}});
    ASSERT_TRUE(storage.write("State.conf", next));
    EXPECT_EQ(storage.read("State.conf"), next);
    EXPECT_EQ(std::distance(fs::directory_iterator(storage.folder()), {}), 1)
        << "drafts left behind";
}

TEST_F(PlatformFiles, DamagedFilesAreKeptAside) {
    Storage storage(folder);
    // Three kinds of damage follow: the last byte missing, one byte too many, and "no", whose
    // first byte announces a text of 14 bytes where only one follows.
    const std::string whole = *Value::record({{"list", Value::list({1, 2, 3})}}).toCbor();
    for (const auto& damaged :
         {whole.substr(0, whole.size() - 1), whole + "x", std::string("no")}) {
        put("State.conf", damaged);
        DebugCapture debug;
        EXPECT_FALSE(storage.read("State.conf"));
        EXPECT_TRUE(debug.mentions((folder / "State.conf").string()));
        // The damaged file has been renamed, so the name is free for the next write.
        EXPECT_FALSE(storage.exists("State.conf"));
    }
    // The first copy gets the plain suffix and the third the number 3, so a later copy doesn't
    // overwrite an earlier one.
    EXPECT_EQ(get("State.conf.damaged"), whole.substr(0, whole.size() - 1));
    EXPECT_EQ(get("State.conf.damaged3"), "no");

    // One that can't be read at all, as on a failing disk
    fs::create_symlink("/proc/self/mem", folder / "State.conf");
    // The link can be opened, but reading from its start fails because nothing is mapped at
    // address 0. The link itself is then renamed, not what it points to.
    EXPECT_FALSE(storage.read("State.conf"));
    EXPECT_TRUE(fs::is_symlink(folder / "State.conf.damaged4"));

    // An empty file is a state that was never written, not a damaged one.
    put("Empty.conf", "");
    EXPECT_FALSE(storage.read("Empty.conf"));
    // Still found under its own name, so the read above did not move it aside.
    EXPECT_EQ(storage.readBytes("Empty.conf"), "");
}

TEST_F(PlatformFiles, OneGameAtATime) {
    auto first = std::make_unique<Storage>(folder);
    Storage second(folder);
    EXPECT_TRUE(first->claim());
    // Both objects live in one process, so the claim must belong to the Storage object. A lock
    // that is held per process would let this one through.
    EXPECT_FALSE(second.claim());
    first.reset();
    EXPECT_TRUE(second.claim());
}

TEST_F(PlatformFiles, NamesStayInTheFolder) {
    Storage storage(folder / "inner");
    put("outside", "secret");
    // Joining an absolute path to a folder drops the folder, so "/etc/passwd" is as much a way out
    // as "..". Names with separators or a leading dot are refused too, even where they would stay
    // inside.
    for (const std::string name :
         {"../outside", "/etc/passwd", "..", ".", "", "a/b", "a\\b", ".hidden"}) {
        EXPECT_FALSE(storage.readBytes(name)) << name;
        EXPECT_FALSE(storage.writeBytes(name, "x")) << name;
        EXPECT_FALSE(storage.remove(name)) << name;
    }
    EXPECT_EQ(get("outside"), "secret");
    // is_empty throws for a missing folder, so this also shows that the folder was made.
    EXPECT_TRUE(fs::is_empty(folder / "inner"));
}

TEST_F(PlatformFiles, OnlyGenuineModulesAreUnpacked) {
    put("made/art/room.svg", "<svg/>");
    put("made/texts.json", std::string(200'000, ' '));
    const SigningKeys keys = makeSigningKeys();
    const auto archive = packModule(folder / "made", "QLM_21", keys.secret);
    ASSERT_TRUE(archive);

    const fs::path target = folder / "module";
    put("module/old.svg", "old");
    std::string changed = *archive;
    // One flipped bit keeps the length, so only a check of the content can notice it.
    changed[archive->size() / 2] ^= 1;
    EXPECT_FALSE(unpackModule(changed, "QLM_21", keys.trusted, target));
    EXPECT_FALSE(unpackModule(*archive, "QLM_22", keys.trusted, target))
        << "another module's archive";
    EXPECT_FALSE(unpackModule(*archive, "QLM_21", makeSigningKeys().trusted, target));
    EXPECT_FALSE(unpackModule(*archive, "QLM_21", "", target)) << "no key is set";
    EXPECT_FALSE(unpackModule("", "QLM_21", keys.trusted, target));
    // The two files unpack to 200,006 bytes, which is over this limit, and they are more than the
    // one entry allowed below.
    EXPECT_FALSE(unpackModule(*archive, "QLM_21", keys.trusted, target, {.bytes = 100'000}));
    EXPECT_FALSE(unpackModule(*archive, "QLM_21", keys.trusted, target, {.entries = 1}));
    EXPECT_EQ(get("module/old.svg"), "old") << "a refused archive changed the module";

    EXPECT_TRUE(unpackModule(*archive, "QLM_21", keys.trusted, target));
    EXPECT_EQ(get("module/art/room.svg"), "<svg/>");
    EXPECT_EQ(get("module/texts.json").size(), 200'000u);
    // The new module replaces the folder as a whole. Files of the old one are not mixed with it.
    EXPECT_FALSE(fs::exists(target / "old.svg"));
}

/// A signed archive of one entry, as the packer would never make it.
std::string strangeArchive(const std::string& path, unsigned type, const std::string& link,
                           const std::string& secretKey) {
    // One entry without content takes a header of 512 bytes and the closing blocks, which fits
    // easily.
    std::string content(20'000, '\0');
    std::size_t used = 0;
    archive* writer = archive_write_new();
    archive_write_set_format_ustar(writer);
    archive_write_open_memory(writer, content.data(), content.size(), &used);
    archive_entry* entry = archive_entry_new();
    archive_entry_set_pathname(entry, path.c_str());
    archive_entry_set_filetype(entry, type);
    archive_entry_set_perm(entry, 0644);
    if (type == AE_IFLNK) {
        archive_entry_set_symlink(entry, link.c_str());
    } else if (!link.empty()) {
        // In a tar archive a hard link is a regular entry that also names its target, so the type
        // alone doesn't reveal it.
        archive_entry_set_hardlink(entry, link.c_str());
    }
    archive_write_header(writer, entry);
    archive_entry_free(entry);
    // Freeing also closes the writer, which adds the closing blocks, so the size is final only
    // after this.
    archive_write_free(writer);
    content.resize(used);
    return *sign(secretKey, "QLM_21", content) + content;
}

TEST_F(PlatformFiles, EvenSignedArchivesCannotLeaveTheirFolder) {
    const SigningKeys keys = makeSigningKeys();
    const fs::path target = folder / "module";
    const std::string outside = (folder / "outside").string();
    put("outside", "secret");
    const struct {
        std::string path;
        unsigned type;
        std::string link;
    } entries[] = {
        {"../outside", AE_IFREG, ""}, {"art/../../outside", AE_IFREG, ""}, {outside, AE_IFREG, ""},
        {"climb", AE_IFLNK, ".."},    {"copy", AE_IFREG, outside},         {"pipe", AE_IFIFO, ""},
        {"../folder", AE_IFDIR, ""},
    };
    for (const auto& entry : entries) {
        DebugCapture debug;
        const auto archive = strangeArchive(entry.path, entry.type, entry.link, keys.secret);
        EXPECT_FALSE(unpackModule(archive, "QLM_21", keys.trusted, target)) << entry.path;
        // The message names the entry, which shows that the refusal was about the path and not
        // about the signature.
        EXPECT_TRUE(debug.mentions(entry.path)) << entry.path;
    }
    EXPECT_EQ(get("outside"), "secret");
    // Only "outside" itself may be there: no module folder and no half-unpacked draft.
    EXPECT_EQ(std::distance(fs::directory_iterator(folder), {}), 1) << "something was left behind";

    // The counter-check: an archive made the same way with a decent path is accepted, so the
    // refusals above were due to the entries.
    const auto harmless = strangeArchive("art/empty", AE_IFREG, "", keys.secret);
    EXPECT_TRUE(unpackModule(harmless, "QLM_21", keys.trusted, target));
}

} // namespace
} // namespace quellmoor::platform
