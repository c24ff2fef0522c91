#pragma once

#include <cstddef>
#include <optional>
#include <string>
#include <string_view>

namespace quellmoor::platform {

/// Bytes a signature takes at the front of an archive.
constexpr std::size_t signatureSize = 64;

/// Whether `signature` was made over `name` and `content` with the secret half of `trustedKey`.
bool isSignedBy(const std::string& trustedKey, std::string_view signature, std::string_view name,
                std::string_view content);

std::optional<std::string> sign(const std::string& secretKey, std::string_view name,
                                std::string_view content);

} // namespace quellmoor::platform
