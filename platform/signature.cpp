/*
 * Signs and verifies named content with libsodium's detached signatures and makes the key pairs
 * for it. Keys are passed as hexadecimal text, signatures as raw bytes. Signing and verifying
 * build their message through the same messageOf, so a signature holds for a name and its content
 * together. The public functions call sodium_init themselves, so callers needn't.
 */
#include "platform/signature.h"
#include "platform/signed_archive.h"

#include <sodium.h>

namespace quellmoor::platform {
namespace {

// Buffers and checks here use signatureSize, while the library reads and writes its own size; the
// two must agree.
static_assert(signatureSize == crypto_sign_BYTES);

const unsigned char* bytesOf(std::string_view text) {
    return reinterpret_cast<const unsigned char*>(text.data());
}

std::string hexOf(const std::string& bytes) {
    // sodium_bin2hex writes two digits for each byte and a closing zero: 32 bytes need 65
    // characters. The zero is then removed, which leaves 64.
    std::string hex(bytes.size() * 2 + 1, '\0');
    sodium_bin2hex(hex.data(), hex.size(), bytesOf(bytes), bytes.size());
    hex.pop_back();
    return hex;
}

/// The key's bytes, or nothing when it hasn't exactly `size` of them.
std::optional<std::string> keyFrom(const std::string& hex, std::size_t size) {
    std::string key(size, '\0');
    std::size_t length = 0;
    const char* end = nullptr;
    // Decoding stops at the first character that isn't a digit and may still report success, so
    // the end is compared too. The length test catches keys that are too short.
    if (sodium_hex2bin(reinterpret_cast<unsigned char*>(key.data()), key.size(), hex.data(),
                       hex.size(), nullptr, &length, &end) != 0 ||
        length != size || end != hex.data() + hex.size()) {
        return std::nullopt;
    }
    return key;
}

/// The zero byte keeps the end of the name apart from the start of the content.
std::string messageOf(std::string_view name, std::string_view content) {
    // Name "ab" with content "c" and name "a" with content "bc" would both give "abc" without the
    // zero. This holds for names that contain no zero byte themselves.
    std::string message(name);
    message += '\0';
    message += content;
    return message;
}

} // namespace

bool isSignedBy(const std::string& trustedKey, std::string_view signature, std::string_view name,
                std::string_view content) {
    const auto key = keyFrom(trustedKey, crypto_sign_PUBLICKEYBYTES);
    // sodium_init returns 1 when it has already run, so only a negative result is a failure. The
    // signature's size is tested here because verification takes no length for it and would read
    // past a shorter one.
    if (sodium_init() < 0 || !key || signature.size() != signatureSize) {
        return false;
    }
    const auto message = messageOf(name, content);
    return crypto_sign_verify_detached(bytesOf(signature), bytesOf(message), message.size(),
                                       bytesOf(*key)) == 0;
}

std::optional<std::string> sign(const std::string& secretKey, std::string_view name,
                                std::string_view content) {
    const auto key = keyFrom(secretKey, crypto_sign_SECRETKEYBYTES);
    if (sodium_init() < 0 || !key) {
        return std::nullopt;
    }
    const auto message = messageOf(name, content);
    std::string signature(signatureSize, '\0');
    crypto_sign_detached(reinterpret_cast<unsigned char*>(signature.data()), nullptr,
                         bytesOf(message), message.size(), bytesOf(*key));
    return signature;
}

SigningKeys makeSigningKeys() {
    std::string trusted(crypto_sign_PUBLICKEYBYTES, '\0');
    std::string secret(crypto_sign_SECRETKEYBYTES, '\0');
    // The library must be initialised before it draws random keys, so the order of these two calls
    // matters.
    if (sodium_init() < 0 ||
        crypto_sign_keypair(reinterpret_cast<unsigned char*>(trusted.data()),
                            reinterpret_cast<unsigned char*>(secret.data())) != 0) {
        return {};
    }
    return {hexOf(trusted), hexOf(secret)};
}

} // namespace quellmoor::platform
