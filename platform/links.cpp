/*
 * Builds mail links and hands links to the system through SDL once they clear a check. SystemLinks
 * keeps the schemes it was made with and runs each address through isAllowedLink before SDL sees
 * it. mailLink encodes its parts with the same unreserved set that isAllowedLink accepts, so its
 * links pass that check wherever mailto is among the schemes.
 */
#include "platform/links.h"
#include "platform/debug_log.h"

#include <SDL.h>

#include <algorithm>
#include <string_view>

namespace quellmoor::platform {
namespace {

constexpr std::string_view unreserved =
    "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-._~";

/// Percent-encodes everything but unreserved characters and those in `kept`. Line breaks become the
/// pair that mails use.
std::string encoded(std::string_view text, std::string_view kept = "") {
    constexpr char digits[] = "0123456789ABCDEF";
    std::string result;
    // Works byte by byte, so a UTF-8 "é" becomes %C3%A9. Carriage returns are dropped and the line
    // feed alone writes the pair, so "\r\n" and "\n" both give a single %0D%0A.
    for (const char c : text) {
        if (unreserved.find(c) != std::string_view::npos ||
            kept.find(c) != std::string_view::npos) {
            result += c;
        } else if (c == '\n') {
            result += "%0D%0A";
        } else if (c != '\r') {
            // Where char is signed, bytes above 127 would give negative indexes without the cast.
            // 0xC3 picks digits[12] and digits[3], hence "%C3".
            const auto byte = static_cast<unsigned char>(c);
            result += {'%', digits[byte >> 4], digits[byte & 15]};
        }
    }
    return result;
}

class SystemLinks : public Links {
public:
    explicit SystemLinks(std::vector<std::string> schemes) : schemes_(std::move(schemes)) {}

    bool open(const std::string& address) override {
        if (!isAllowedLink(address, schemes_)) {
            debugLine("links: refused \"" + address + "\"");
            return false;
        }
        if (SDL_OpenURL(address.c_str()) != 0) {
            debugLine("links: cannot open \"" + address + "\": " + SDL_GetError());
            return false;
        }
        return true;
    }

private:
    std::vector<std::string> schemes_;
};

} // namespace

std::unique_ptr<Links> makeLinks(std::vector<std::string> schemes) {
    return std::make_unique<SystemLinks>(std::move(schemes));
}

bool isAllowedLink(const std::string& address, const std::vector<std::string>& schemes) {
    const auto colon = address.find(':');
    const auto isLinkCharacter = [](char c) {
        return unreserved.find(c) != std::string_view::npos ||
               std::string_view(":/?#[]@!$&'()*+,;=%").find(c) != std::string_view::npos;
    };
    return colon != std::string::npos && colon > 0 &&
           std::all_of(address.begin(), address.end(), isLinkCharacter) &&
           std::any_of(schemes.begin(), schemes.end(), [&](const std::string& scheme) {
               return scheme.size() == colon &&
                      SDL_strncasecmp(scheme.c_str(), address.c_str(), colon) == 0;
           });
}

// A comma inside an address becomes %2C, so the plain commas in cc only separate addresses.
// Likewise "&" in the subject becomes %26 and can't begin another field.
std::string mailLink(const Mail& mail) {
    std::string copies;
    for (const auto& copy : mail.copies) {
        copies += (copies.empty() ? "" : ",") + encoded(copy, "@");
    }
    return "mailto:" + encoded(mail.to, "@") + "?" + (copies.empty() ? "" : "cc=" + copies + "&") +
           "subject=" + encoded(mail.subject) + "&body=" + encoded(mail.body);
}

} // namespace quellmoor::platform
