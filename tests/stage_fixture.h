/*
 * Gives the stage tests a stage with its clock, art and library. put() makes a clip and adds it to
 * the root, while keep() only makes it, for a test to add elsewhere.
 */
#pragma once

#include "platform/clock.h"
#include "stage/library.h"
#include "stage/scope.h"
#include "tests/tap.h"

#include <gtest/gtest.h>

namespace quellmoor {

/// A stage with the small art of tests/art/stage.
class StageTest : public testing::Test {
protected:
    StageTest() { library.addModule(folder); }

    stage::Clip put(const std::string& className) { return stage.root().add(keep(className)); }
    stage::Clip keep(const std::string& className) {
        kept.push_back(library.create(className));
        return kept.back();
    }
    void tap(stage::Point at) {
        calmTap(stage, at);
    }

    static constexpr const char* folder = QUELLMOOR_TESTS "/art/stage";
    platform::Clock clock;
    stage::Stage stage{clock};
    stage::ArtStore art;
    stage::Library library{stage, art};
    // Owns the clips a test makes; declared last, it is destroyed before the library and the
    // stage.
    std::vector<stage::OwnedClip> kept;
};

} // namespace quellmoor
