#pragma once

#include <memory>
#include <string>
#include <vector>

namespace quellmoor::platform {

/// Opens pages and mails outside the game.
class Links {
public:
    virtual ~Links() = default;

    /// False when the address is refused or nothing on the device opens it.
    virtual bool open(const std::string& address) = 0;
};

/// Hands links of the given schemes to the system. Addresses may come from remote files, so
/// anything of another kind, or that isn't a well-formed address, is refused.
std::unique_ptr<Links> makeLinks(std::vector<std::string> schemes);

/// Whether `address` is well formed and of one of the `schemes`.
bool isAllowedLink(const std::string& address, const std::vector<std::string>& schemes);

struct Mail {
    std::string to;
    std::vector<std::string> copies;
    std::string subject;
    std::string body;
};

/// The link that opens the player's mail program with everything filled in (RFC 6068).
std::string mailLink(const Mail& mail);

/// Opens nothing and remembers what it was asked for.
class RecordingLinks : public Links {
public:
    bool open(const std::string& address) override {
        opened.push_back(address);
        return true;
    }

    std::vector<std::string> opened;
};

} // namespace quellmoor::platform
