#pragma once

#include "platform/clock.h"

#include <cstddef>
#include <functional>
#include <memory>
#include <string>

namespace quellmoor::platform {

struct HttpRequest {
    std::string address;
    std::size_t maxBytes = 4u << 20;
    int maxMilliseconds = 30'000;
    bool onlyHeaders = false;
    /// Bytes arrived and bytes expected (0 while unknown).
    std::function<void(std::size_t, std::size_t)> onProgress = {};
};

struct HttpAnswer {
    bool ok = false;
    std::string body;
    std::string problem; // for a debug line
};

/// Fetches files by address without holding up the game. Every answer arrives from `poll`, never
/// from within `get`. An empty address stands for a feature that is off: it fails without touching
/// the network.
class Http {
public:
    using Handler = std::function<void(const HttpAnswer&)>;

    virtual ~Http() = default;

    /// Fetches until `owner` ends; then the transfer is dropped and `onAnswer` never called.
    virtual void get(const Lifetime& owner, HttpRequest request, Handler onAnswer) = 0;

    /// Moves the transfers on and hands out answers. Called by the main loop.
    virtual void poll() = 0;

    /// Whether `poll` still has something to do soon.
    virtual bool busy() const = 0;
};

enum class LocalFiles { refused, allowed };

/// Speaks http and https with verified certificates; file: addresses only where a test allows them.
std::unique_ptr<Http> makeHttp(LocalFiles files = LocalFiles::refused);

} // namespace quellmoor::platform
