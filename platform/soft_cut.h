#pragma once

#include <atomic>
#include <cstdint>
#include <span>

namespace quellmoor::platform {

/// Lets what is cut off die away in some milliseconds, which would be heard as a pop otherwise. Music,
/// whose ring may begin under the echo of its end, comes in as softly.
class SoftCut {
public:
    /// Does what ends or exchanges sounds. Meanwhile the speakers' thread may ask for samples at any time.
    template <typename Cut>
    void during(Cut cut) {
        joints_ = endless;
        cut();
        joints_ = 1; // the samples that come next are the first ones after it
    }

    /// Goes over all that is heard, in stereo; called on the speakers' thread.
    void smooth(std::span<std::int16_t> samples);

private:
    static constexpr int endless = 1 << 30;

    std::atomic<int> joints_ = 0; // how many pieces are still to be joined to the one before
    float last_[2] = {}, rest_[2] = {};
};

} // namespace quellmoor::platform
