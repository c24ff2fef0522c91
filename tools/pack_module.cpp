// Makes the keys for remote modules, and packs a module's folder into one signed archive.

#include "platform/signed_archive.h"

#include <fcntl.h>
#include <fstream>
#include <iostream>
#include <string>
#include <unistd.h>
#include <vector>

using namespace quellmoor::platform;

namespace {

int fail(const std::string& problem) {
    std::cerr << "pack_module: " << problem << '\n';
    return 1;
}

// The secret goes only into the file; the terminal gets just the key that settings.json needs.
int makeKeys(const std::string& secretFile) {
    // Never over an existing key, and readable for nobody else from its first moment on.
    const int file = ::open(secretFile.c_str(), O_WRONLY | O_CREAT | O_EXCL | O_CLOEXEC, 0600);
    // O_EXCL makes open fail if the path already exists, so an old key is left untouched.
    if (file < 0) {
        return fail("cannot create " + secretFile);
    }
    const SigningKeys keys = makeSigningKeys();
    const std::string line = keys.secret + '\n';
    const bool written =
        ::write(file, line.data(), line.size()) == static_cast<ssize_t>(line.size());
    // close comes first in the test so that it runs even after a failed or short write, and its
    // own error counts too.
    if (::close(file) != 0 || !written) {
        return fail("cannot write " + secretFile);
    }
    std::cout << "trustedKey for settings.json: " << keys.trusted << '\n';
    return 0;
}

int pack(const std::string& secretFile, const std::string& name, const std::string& folder,
         const std::string& archiveFile) {
    std::string secret;
    // Reading stops at white space, which drops the newline that makeKeys puts after the key.
    if (!(std::ifstream(secretFile) >> secret)) {
        return fail("cannot read " + secretFile);
    }
    const auto archive = packModule(folder, name, secret);
    if (!archive) {
        return fail("cannot pack " + folder + " with the key in " + secretFile);
    }
    // Opened only once packing has succeeded, since opening empties an archive already there.
    std::ofstream output(archiveFile, std::ios::binary);
    output << *archive;
    // Closing flushes the buffer, so an error that shows up only then still reaches the check
    // below.
    output.close();
    return output ? 0 : fail("cannot write " + archiveFile);
}

} // namespace

int main(int count, char** arguments) {
    const std::vector<std::string> words(arguments + 1, arguments + count);
    if (words.size() == 2 && words[0] == "keys") {
        return makeKeys(words[1]);
    }
    if (words.size() == 5 && words[0] == "pack") {
        return pack(words[1], words[2], words[3], words[4]);
    }
    std::cerr << "pack_module keys <new secret key file>\n"
                 "pack_module pack <secret key file> <module name> <folder> <archive>\n";
    return 2;
}
