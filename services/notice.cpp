#include "services/notice.h"

namespace quellmoor::services {

namespace {
constexpr double restingY = -200;
} // namespace

void Notice::show(double y) {
    scope_.end(); // the notice of a moment ago
    scope_.tween(RS_POP_, {.y = y}, 500, [this] {
        scope_.after(1800, [this] { scope_.tween(RS_POP_, {.y = restingY}, 500); });
    });
}

} // namespace quellmoor::services
