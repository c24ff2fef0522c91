#include "platform/soft_cut.h"

#include <gtest/gtest.h>

#include <cstdlib>
#include <vector>

namespace quellmoor::platform {
namespace {

using Samples = std::vector<std::int16_t>;

TEST(SoftCut, WhatIsCutDiesAwayUnderWhatIsStillHeard) {
    const Samples before = {100, -100, 20000, -9000}; // left and right in turn
    const Samples click(8192, 500);
    SoftCut cut;
    Samples heard = before;
    cut.smooth(heard);
    EXPECT_EQ(heard, before);

    cut.during([] {});
    heard = click;
    cut.smooth(heard);
    int last[] = {20000, -9000};
    for (std::size_t i = 0; i < heard.size(); ++i) {
        ASSERT_LE(std::abs(heard[i] - last[i % 2]), 100) << "a pop at " << i;
        last[i % 2] = heard[i];
    }
    EXPECT_EQ(heard.back(), 500);

    heard = before; // a loud sound that begins is none that was cut
    cut.smooth(heard);
    EXPECT_EQ(heard, before);
}

} // namespace
} // namespace quellmoor::platform
