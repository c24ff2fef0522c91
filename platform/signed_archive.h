#pragma once

#include <cstddef>
#include <filesystem>
#include <optional>
#include <string>
#include <string_view>

namespace quellmoor::platform {

// A module from the remote folder is one archive: a signature, then a compressed tar of the
// module's folder. The signature covers the module's name as well, so that nobody can serve one
// genuine module in the place of another.

struct ArchiveLimits {
    std::size_t bytes = 256u << 20; // unpacked
    std::size_t entries = 5'000;
};

/// Unpacks the module `name` into `folder`, replacing what was there. Nothing in the archive is
/// looked at before its signature has been found good, and `folder` changes only once all of it is
/// unpacked. A refused archive leaves a debug line that names the module and the reason.
bool unpackModule(std::string_view archive, std::string_view name, const std::string& trustedKey,
                  const std::filesystem::path& folder, const ArchiveLimits& limits = {});

/// Keys as hexadecimal digits: `trusted` goes into the settings, `secret` stays with the maker.
struct SigningKeys {
    std::string trusted;
    std::string secret;
};

SigningKeys makeSigningKeys();

/// Packs and signs a module's folder; nothing when the folder cannot be read or the key is no key.
std::optional<std::string> packModule(const std::filesystem::path& folder, std::string_view name,
                                      const std::string& secretKey);

} // namespace quellmoor::platform
