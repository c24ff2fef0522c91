/*
 * Hides the jump after a cut by adding the gap between the old and new sound to the new samples,
 * separately for left and right, and shrinking it with each one.
 */
#include "platform/soft_cut.h"

#include <algorithm>
#include <cmath>

namespace quellmoor::platform {

namespace {
constexpr float decay = 0.995F; // a sample
} // namespace

void SoftCut::smooth(std::span<std::int16_t> samples) {
    if (samples.empty()) return;
    if (joints_ > 0) {
        --joints_;
        // Going from 1000 to 200 leaves a rest of 800, so the first new sample still comes out as
        // 1000.
        for (int side : {0, 1}) rest_[side] = last_[side] - samples[side];
    }
    for (std::size_t i = 0; i < samples.size(); ++i) {
        float& rest = rest_[i % 2];
        if (std::abs(rest) >= 1) {
            samples[i] = std::int16_t(std::clamp(samples[i] + rest, -32768.F, 32767.F));
            rest *= decay;
        }
        last_[i % 2] = samples[i];
    }
}

} // namespace quellmoor::platform
