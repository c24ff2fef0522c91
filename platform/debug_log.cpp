#include "platform/debug_log.h"

#include <algorithm>
#include <iostream>

namespace quellmoor::platform {
namespace {

// The one thing the whole program shares without handing it round: debug lines may come from
// anywhere, and nothing ever depends on them.
struct Output {
    bool shown = false;
    DebugCapture* capture = nullptr;
};

Output& output() {
    static Output instance;
    return instance;
}

} // namespace

void debugLine(std::string_view text) {
    if (output().shown) {
        std::cerr << text << '\n';
    }
    if (output().capture) {
        output().capture->lines_.emplace_back(text);
    }
}

void showDebugLines(bool shown) {
    output().shown = shown;
}

DebugCapture::DebugCapture() : outer_(output().capture) {
    output().capture = this;
}

DebugCapture::~DebugCapture() {
    output().capture = outer_;
}

bool DebugCapture::mentions(std::string_view text) const {
    return std::any_of(lines_.begin(), lines_.end(), [text](const std::string& line) {
        return line.find(text) != std::string::npos;
    });
}

} // namespace quellmoor::platform
