#include "levels/level_12/hints.h"

#include "level_framework/level.h"
#include "levels/level_12/codes.h"

#include <string>

namespace quellmoor::level_12 {

using namespace level;

namespace {

/// The spots in the order of the design's table.
enum { book = 1, sign, letterBox, strongbox, charger, telegraph, lineBoard };

struct Need {
    Test missing;
    Hint hint;
};

/// The road through the level. A view that waits for something from elsewhere hints at the first
/// thing on it that the player has not done yet.
const std::vector<Need>& road() {
    static const std::vector<Need> needs{
        {"puzzle1"_at < 1, GoTo{sign, 22}},
        {"puzzle2"_at < 1, GoTo{book, 12}},
        {"ipuzzle1"_at < 2, UseItem{1, 11}},
        {"puzzle3"_at < 5, GoTo{strongbox, 42}},
        {"puzzle3a"_at < 1, GoTo{strongbox, 42}},
        {"puzzle4"_at < 2, GoTo{letterBox, 32}},
        {"puzzle5"_at < 5, GoTo{charger, 52}},
        {"ipuzzle3"_at < 3, UseItem{3, 31}},
        {"puzzle6"_at < 4, GoTo{telegraph, 62}},
    };
    return needs;
}
enum { codeKnown = 3, chargerFound = 4, remoteLoaded = 8, lineKnown = 9 };

bool wheelsRight(const Level& level) {
    const auto code = boxCode();
    for (std::size_t i = 0; i < code.size(); ++i)
        if (level.views().part("a" + std::to_string(i + 1)).frame() != code[i]) return false;
    return true;
}

class Rules {
public:
    Rules& in(std::string view, std::string state = "") {
        view_ = std::move(view);
        state_ = std::move(state);
        return *this;
    }
    Rules& when(Test test, Hint hint) {
        rules_.push_back({view_, state_, std::move(test), std::move(hint)});
        return *this;
    }
    Rules& otherwise(Hint hint) { return when({}, std::move(hint)); }
    Rules& upTo(int steps) {
        for (int i = 0; i < steps; ++i) when(road()[i].missing, road()[i].hint);
        return *this;
    }
    std::vector<HintRule> take() { return std::move(rules_); }

private:
    std::string view_, state_;
    std::vector<HintRule> rules_;
};

void addCloseUps(Rules& hints) {
    hints.in("zoom1")
        .when("puzzle3"_at < 4 && "ipuzzle1"_at >= 2, GoTo{strongbox, 42})
        .otherwise(GlowBack{});
    hints.in("zoom2").when("puzzle2"_at < 1, PointAt{"obj1"}).otherwise(GlowBack{});
    hints.in("zoom3", "a1").otherwise(PointAt{"mc3"});
    hints.in("zoom3", "a2").otherwise(PointAt{"mc3a"});
    hints.in("zoom3", "a4")
        .upTo(codeKnown)
        .when(wheelsRight, PointAt{"lock1"})
        .otherwise(Tell{"hintBox", 46});
    hints.in("zoom3", "a5")
        .when("puzzle3"_at < 5, PointAt{"obj2"})
        .when("puzzle3a"_at < 1, PointAt{"obj4"})
        .otherwise(GlowBack{});
    hints.in("zoom4")
        .when("puzzle4"_at < 1, PointAt{"mc4"})
        .when("puzzle4"_at < 2, PointAt{"obj3"})
        .otherwise(GlowBack{});
    hints.in("zoom5", "a1").upTo(chargerFound).otherwise(UseItem{2, 21});
    hints.in("zoom5", "a2").otherwise(PointAt{"mc5"});
    hints.in("zoom5", "a3").when("puzzle4"_at < 2, GoTo{letterBox, 32}).otherwise(UseItem{4, 41});
    hints.in("zoom5", "a4").otherwise(PointAt{"mc5"});
    hints.in("zoom5", "a5").when("puzzle5"_at < 5, PointAt{"iobj1"}).otherwise(GlowBack{});
    hints.in("zoom6", "a1").upTo(remoteLoaded).otherwise(UseItem{6, 61});
    hints.in("zoom6", "a2").otherwise(PointAt{"remot"});
    hints.in("zoom6", "a3").otherwise(PointAt{"zoom41"});
    hints.in("zoom6", "a4").when("puzzle7"_at < 2, GoTo{lineBoard, 72}).otherwise(GlowBack{});
    hints.in("zoom7")
        .when("puzzle7"_at < 1, PointAt{"doorbtn"})
        .when("puzzle7"_at >= 2, GlowBack{})
        .upTo(lineKnown)
        .otherwise(Tell{"hintLine", 74});
    hints.in("zoom41").otherwise(Tell{"hintCalls", 412});
}

void addWindows(Rules& hints) {
    const Test fromBox = [](const Level& level) { return level.views().lastFrame() == "zoom3"; };
    hints.in("iner1")
        .when("ipuzzle1"_at < 1, PointAt{"imc1"})
        .when(!fromBox && "puzzle3"_at < 4 && "ipuzzle1"_at >= 2 && "puzzle1"_at >= 1,
              GoTo{strongbox, 42})
        .otherwise(GlowBack{});
    hints.in("iner3", "a1").otherwise(PointAt{"imc3"});
    hints.in("iner3", "a2")
        .when("puzzle4"_at < 2, GoTo{letterBox, 32})
        .when("puzzle5"_at < 5, GoTo{charger, 52})
        .otherwise(UseItem{5, 51});
    hints.in("iner3", "a3").when("ipuzzle3"_at < 3, PointAt{"iobj2"}).otherwise(GlowBack{});
}

} // namespace

std::vector<HintRule> hintRules() {
    Rules hints;
    hints.in("main1")
        .when("puzzle2"_at >= 1 && "puzzle4"_at < 2, GoTo{letterBox, 32})
        .when("ipuzzle1"_at < 2 && "puzzle2"_at >= 1 && "puzzle1"_at >= 1, UseItem{1, 411})
        .when("ipuzzle3"_at < 3 && "puzzle3a"_at >= 1 && "puzzle5"_at >= 5, UseItem{3, 413});
    addCloseUps(hints);
    addWindows(hints);
    return hints.take();
}

} // namespace quellmoor::level_12
