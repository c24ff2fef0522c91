/*
 * Builds the barn, its close-ups and the windows of opened items as lists of states with tests on
 * progress keys. What happens in a state raises a key, which ends that state, and the looks in
 * barn() read the same keys to hide or change things in the room. The windows depend on one
 * another: book() gives the clues for handbook() and birchBox(), and solving the handbook opens
 * the way to the close-ups of tilda().
 */
#include "level_framework/face_board.h"
#include "level_framework/line_board.h"
#include "levels/level_03/codes.h"
#include "levels/level_03/design_parts.h"
#include "levels/level_03/tin_lock.h"

namespace quellmoor::level_03 {

using namespace level;

namespace {

const Test legFitted = "puzzle10"_at >= 1, hipFitted = "puzzle11"_at >= 1;

// ---- clues

/// Boots where the safe way begins, a flag where it ends.
std::vector<int> tussocks() {
    enum { Plain = 1, Boots = 3, Flag = 4 };
    // Places count from 1, so a way that begins at place 3 puts Boots in frames[2]. safeWay must
    // not be empty, and its ends must lie within 1 to 9.
    std::vector<int> frames(9, Plain);
    frames[safeWay.front() - 1] = Boots;
    frames[safeWay.back() - 1] = Flag;
    return frames;
}

// ---- close-ups

std::vector<View> barnThings() {
    // The two things in zoom3 have separate keys, puzzle3 and puzzle3a, so either can be taken
    // first. In zoom9 the NoAir message and Unfold split at the same value, puzzle8 of 3, so their
    // tests must change together.
    return {
        {"zoom1", "zm1_mc", "", {{"", {}, {Take{"obj1", Screwdriver, "puzzle1", 1}}}}},
        {"zoom2", "zm2_mc", "", {{"", {}, {Take{"obj2", Tape, "puzzle2", 1}}}}},
        {"zoom3", "zm3_mc", "mc3", {
            {"a1", "puzzle3"_at >= 1, {Open{"puzzle3", "slide"}}},
            {"a2", {}, {Take{"obj3", Book, "puzzle3", 2}, Take{"obj4", Handle, "puzzle3a", 1}}},
        }},
        {"zoom4", "zm4_mc", "", {{"", {}, {Take{"obj5", BirchBox, "puzzle4", 1}}}}},
        {"zoom5", "zm5_mc", "mc5", {
            {"a1", "puzzle5"_at >= 1, {Open{"puzzle5", "slide"}}},
            {"a2", {}, {Take{"obj7", Tin, "puzzle5", 2}}},
        }},
        {"zoom6", "zm6_mc", "", {{"", {}, {Seen{"puzzle6", 1}, Clue{"b", animals}}}}},
        {"zoom7", "zm7_mc", "", {{"", {}, {Take{"obj8", Spanner, "puzzle7", 1}}}}},
        {"zoom8", "zm8_mc", "mc8", {
            {"a1", "puzzle8"_at >= 1, {Say{LooseNut}}},
            {"a2", "puzzle8"_at >= 2, {Say{.message = Torn, .onArrival = false}}},
            {"a3", "puzzle8"_at >= 3, {Open{"puzzle8", "clicknew1"}}},
            {"a4", {}, {Lead{"zoom9"}}},
        }, {{"s1", "spanner"}, {"s2", "spanner"}}},
        {"zoom9", "zm9_mc", "mc9", {
            {"a1", "puzzle9"_at >= 1, {Say{NoAir, "puzzle8"_at < 3},
                                       Unfold{"puzzle9", "puzzle8"_at >= 3, "slide", 400}}},
            {"a2", {}, {Take{"obj9", Wheel, "puzzle9", 2}}},
        }},
    };
}

std::vector<View> tilda() {
    // Each close-up hides the other part until that is fitted: zoom10, where the leg goes, hides
    // the hip while puzzle11 is below 1.
    const Look hip{!hipFitted, {}, {"hip"}}, leg{!legFitted, {}, {"leg"}};
    return {
        {"zoom10", "zm10_mc", "mc10", {{"a1", legFitted, {hip}}, {"a2", {}, {hip}}}},
        {"zoom11", "zm11_mc", "mc11", {{"a1", hipFitted, {leg}}, {"a2", {}, {leg}}}},
        {"zoom12", "zm12_mc", "mc12",
         {{"a1", "puzzle12"_at >= 1}, {"a2", "puzzle12"_at >= 2}, {"a3"}},
         {{"s1", "screw"}, {"s2", "screw"}, {"s3", "screw"}, {"s4", "screw"}}},
    };
}

// ---- windows

Press turnPage(const std::string& clip, const std::string& page) {
    // Names no key, so turning a page records nothing by itself; the Seen on the page that appears
    // does.
    return {.clip = clip, .sound = "", .show = page, .onClick = true};
}

View handbook() {
    const Run bog = lineBoard({.wires = steps, .pegs = 9, .lines = {safeWay},
                               .solved = {"ipuzzle1", 4}, .clue = {"ipuzzle2"_at >= 2, BookUnread},
                               .oneWay = true, .enterButton = "key"});
    // Solving bog writes 4, which ends a4 and also lifts shut in barn(). The pages then go round:
    // a5, a6, a7 and back to a5.
    return {"iner1", "zmInv_1", "imc1", {
        {"a1", "ipuzzle1"_at >= 1, {Open{"ipuzzle1", "clicknew1"}}},
        {"a2", "ipuzzle1"_at >= 2, {Say{LooseScrews}}},
        {"a3", "ipuzzle1"_at >= 3, {Say{Torn}}},
        {"a4", "ipuzzle1"_at >= 4, {bog}},
        {"a5", {}, {Seen{"ipuzzle1", 5}, turnPage("imc1", "a6")}},
        {"a6", {}, {Seen{"ipuzzle1", 6}, turnPage("imc1", "a7")}},
        {"a7", {}, {Seen{"ipuzzle1", 7}, turnPage("imc1", "a5")}},
    }, {{"s1", "screw"}, {"s2", "screw"}, {"s3", "screw"}, {"s4", "screw"}}};
}

View book() {
    // Page a2 writes 2, which the bog puzzle's clue test wants, and page a3 writes 3, which the
    // birch box wants. If the pages change places, those tests must follow.
    return {"iner2", "zmInv_2", "imc2", {
        {"a1", "ipuzzle2"_at >= 1, {Open{"ipuzzle2", "clicknew1"}}},
        {"a2", {}, {Seen{"ipuzzle2", 2}, Clue{"path.q", tussocks()},
                    Clue{"path.l", wireFrames(steps, safeWay)}, turnPage("imc2", "a3")}},
        {"a3", {}, {Seen{"ipuzzle2", 3}, Clue{"rings.a", ringPictures}, turnPage("imc2", "a2")}},
    }};
}

View birchBox() {
    const std::vector<int> medals{1, 2, 3, 4, 5, 7, 6}; // as the box opens
    // The rings share places 2 and 5, where a medal passes from one ring to the next. One step of
    // a ring of three equals two exchanges, so the number of exchanges between start and goal must
    // be even. The medals are one exchange (7 and 6) from sorted order and could never reach it.
    const Run rings = faceBoard({.start = medals,
                                 .goal = {ringPictures.begin(), ringPictures.end()},
                                 .solved = {"ipuzzle3", 2, "woodenbox", "", 500},
                                 .clue = {"ipuzzle2"_at >= 3, BookUnread},
                                 .places = "a",
                                 .rings = {{"n1", {1, 3, 2}},
                                           {"n2", {4, 2, 5}},
                                           {"n3", {6, 5, 7}}}});
    return {"iner3", "zmInv_3", "imc3", {
        {"a1", "ipuzzle3"_at >= 1},
        {"a2", "ipuzzle3"_at >= 2, {Clue{"a", medals}, rings}},
        {"a3", {}, {Take{"obj6", Leg, "ipuzzle3", 3}}},
    }};
}

View tin() {
    // TinLock writes 2, which ends a2 and also puts away zoom6 in the barn.
    return {"iner4", "zmInv_4", "imc4", {
        {"a1", "ipuzzle4"_at >= 1, {Open{"ipuzzle4", "clicknew1"}}},
        {"a2", "ipuzzle4"_at >= 2, {puzzle<TinLock>()}},
        {"a3", {}, {Take{"obj10", Hip, "ipuzzle4", 3}}},
    }, {{"30", "woodenbox"}}};
}

} // namespace

Room barn() {
    const Test shut = "ipuzzle1"_at < 4; // nobody knows yet where Tilda's parts belong
    // Row order matters where rows name the same clip: with puzzle8 at 3, the rows for 1, 2 and 3
    // all hold, and the last has to win so that mc8 shows a4.
    return {.label = "main1", .art = "MainBg1_mc", .looks = {
        {"puzzle1"_at >= 1, {}, {"obj1", "zoom1"}},
        {"puzzle2"_at >= 1, {}, {"obj2", "zoom2"}},
        {"puzzle3"_at >= 1, {{"mc3", "a2"}}},
        {"puzzle3"_at >= 2, {}, {"mc3.obj3"}},
        {"puzzle3a"_at >= 1, {}, {"mc3.obj4"}},
        {"puzzle3"_at >= 2 && "puzzle3a"_at >= 1, {}, {"zoom3"}},
        {"puzzle4"_at >= 1, {}, {"obj5", "zoom4"}},
        {"puzzle5"_at >= 1, {{"mc5", "a2"}}},
        {"puzzle5"_at >= 2, {}, {"mc5.obj7", "zoom5"}},
        {"ipuzzle4"_at >= 2, {}, {"zoom6"}},
        {"puzzle7"_at >= 1, {}, {"obj8", "zoom7"}},
        {"puzzle8"_at >= 1, {{"mc8", "a2"}}},
        {"puzzle8"_at >= 2, {{"mc8", "a3"}}},
        {"puzzle8"_at >= 3, {{"mc8", "a4"}}, {"zoom8"}},
        {"puzzle9"_at >= 1, {{"new_mc9", "2"}}},
        {"puzzle9"_at >= 2, {{"new_mc9", "3"}}, {"zoom9"}},
        {!legFitted, {}, {"robot.leg"}},
        {!hipFitted, {}, {"robot.hip"}},
        {"puzzle12"_at >= 1, {{"robot.leg1", "2"}}},
        {"puzzle12"_at >= 2, {{"robot.leg1", "3"}}},
        {shut || legFitted, {}, {"zoom10"}},
        {shut || hipFitted, {}, {"zoom11"}},
        {shut || "puzzle12"_at >= 2, {}, {"zoom12"}},
        {tildaWhole && "puzzlesolved5"_at >= 1, {{"robot", "a2"}}}, // out on the moor
    }, .chances = {
        {shut, {Say{.message = PagesUnread, .clip = "robot", .onArrival = false}}},
    }};
}

std::vector<View> views() {
    return joined({barnThings(), tilda(), {handbook(), book(), birchBox(), tin()}});
}

} // namespace quellmoor::level_03
