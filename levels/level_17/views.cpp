/*
 * Builds the museum as data: close-ups and item windows as chains of states, and the room with the
 * rules that show how far each table has come. Keys such as puzzle5 carry the progress: a take,
 * press, drop or lock writes a number, and the tests on states and looks read it. Finds cross
 * between the two groups, as when the box from zoom4 yields the star key for zoom5 in its own
 * window. Answers come from the shared lists, so locks and clue pictures agree.
 */
#include "level_framework/button_code.h"
#include "level_framework/face_board.h"
#include "level_framework/wheel_lock.h"
#include "levels/level_17/codes.h"
#include "levels/level_17/design_parts.h"

namespace quellmoor::level_17 {

using namespace level;

namespace {

const stage::Glow pressed{.colour = "#ff0000", .blur = 10, .inner = true};

using Shown = std::vector<std::pair<std::string, std::string>>;

/// The three dials as they must stand: k1 to k3 on the lantern's picture, a1 to a3 on the tab.
Shown setDials(const std::string& name, Shown shown = {}) {
    // With the name "a" this gives a1 "1", a2 "3" and a3 "2". Looks handed in stay in front, so in
    // the room mc3 is put on a2 before the dials of its slide are set.
    for (std::size_t i = 0; i < dialSetting.size(); ++i)
        shown.push_back({name + std::to_string(i + 1), std::to_string(dialSetting[i])});
    return shown;
}

/// The remote's button flares up under the finger, while the lantern is still warming up.
void lightRemote(Level& level) {
    // Press listens on the same clip and waits 500 before it shows a4; frame 2 is seen in that
    // time. The handler keeps its own copy of the clip, since the local one ends with this
    // function.
    const stage::Clip remote = level.views().part("t");
    remote.onPress([remote](const auto&) { remote.gotoAndStop(2); });
}

void offerFilmAgain(Level& level) {
    // Offered in a3 only, after the lock is solved, and the handler itself writes no key, so a
    // repeat leaves the progress as it is. It holds level by reference and must not outlive it.
    level.views().part("repeat").onPress([&level](const auto&) {
        level.enablefalse();
        level.hints().GlowVisFalseFun();
        level.views().playOn("film");
    });
}

/// The tab: dials that turn one way, and a button with a tick.
Run knobLock() {
    // Solving writes 2 to ipuzzle3, which is what filmSeen asks for and what the statue's lock
    // needs. No dial is right at the outset: they stand at 2, 1, 3 and must come to 1, 3, 2.
    return openLock({.answer = {dialSetting.begin(), dialSetting.end()},
                     .solved = {"ipuzzle3", 2},
                     .clue = {pictureSeen, UnknownCode},
                     .wrongMessage = WrongCode,
                     .turning = Turning::Taps,
                     .openButton = "e_btn",
                     .start = {dialsAtFirst.begin(), dialsAtFirst.end()},
                     .pauses = false});
}

std::vector<View> closeUps() {
    // The answer is the list that also colours the lid, whose nine frames come out as 1, 2, 1, 2,
    // 2, 1, 2, 1, 2. Solving writes 4, which ends a4 and lets the lid leave the bag.
    const Run stars = buttonCode({.answer = redStars, .buttons = 9, .solved = {"puzzle5", 4, "box"},
                                  .clue = {lidSeen, UnknownCode}, .wrongMessage = WrongCode,
                                  .anyOrder = true, .openButton = "lock1", .prefix = "n",
                                  .glow = pressed});
    // A state is over when its test holds, so the numbers must match what is written: in zoom3 the
    // cloth gives 1, the loaded remote's drop 2 and the press 3. In a3 of zoom6 the press leads to
    // the ponds the first time and Lead does so afterwards; the ponds themselves write 3. In a4
    // the look must stand before Seen: it has to find glassUp still unset, or the lift would be
    // left out the very first time.
    return {
        {"zoom1", "zm1_mc", "", {{"", {}, {Take{"obj1", Remote, "puzzle1", 1}}}}},
        {"zoom2", "zm2_mc", "", {{"", {}, {Take{"obj2", Battery, "puzzle2", 1}}}}},
        {"zoom3", "zm3_mc", "mc3", {
            {"a1", "puzzle3"_at >= 1, {Open{"puzzle3", "cloth"}}},
            {"a2", "puzzle3"_at >= 2, {Say{SomethingMissing, "ipuzzle1"_at < 4}}},
            {"a3", pictureSeen, {Press{.clip = "t", .key = "puzzle3", .value = 3, .show = "a4",
                                       .delay = 500},
                                 Do{lightRemote}}},
            {"a4", {}, {Clue{"light.slide.k", dialSetting}}},
        }},
        {"zoom4", "zm4_mc", "mc4", {
            {"a1", "puzzle4"_at >= 1, {Open{"puzzle4", "box"}}},
            {"a2", {}, {Take{"obj4", Box, "puzzle4", 2}}},
        }},
        {"zoom5", "zm5_mc", "mc5", {
            {"a1", "puzzle5"_at >= 1, {Open{"puzzle5", "clicknew1"}}},
            {"a2", "puzzle5"_at >= 2, {Say{SomethingMissing, "ipuzzle2a"_at < 1}}},
            {"a3", "puzzle5"_at >= 3, {Press{"t", "puzzle5", 3, "clicknew1", "a4"}}},
            {"a4", "puzzle5"_at >= 4, {Say{UnknownCode, !lidSeen}, stars}},
            {"a5", {}, {Take{"obj5", DropKey, "puzzle5", 5}}},
        }},
        {"zoom6", "zm6_mc", "mc6", {
            {"a1", "puzzle6"_at >= 1, {Open{"puzzle6", "cloth"}}},
            {"a2", "puzzle6"_at >= 2, {Say{SomethingMissing, "puzzle5"_at < 5}}},
            {"a3", "puzzle6"_at >= 3, {
                Lead{"zoom41", 0, "puzzlesolved8"_at >= 1},
                Press{.clip = "t", .key = "puzzlesolved8", .value = 1, .delay = 200,
                      .leadsTo = "zoom41"},
            }},
            {"a4", {}, {
                Look{"glassUp"_at >= 1, {}, {"lift"}}, // the glass rises only once
                Seen{"glassUp", 1},
                Take{"obj6", Statue, "puzzle6", 4},
            }},
        }},
        {"zoom7", "zm7_mc", ""},
        {"zoom8", "zm8_mc", "", {{"", {}, {
            Look{!pictureSeen, {}, {"slide"}},
            Look{pictureSeen, setDials("slide.k")},
            Look{springFound, {{"found", "2"}}},
        }}}},
    };
}

std::vector<View> windows() {
    // Only three places differ between start and goal: place 3 wants tile 5, place 5 wants 7 and
    // place 7 wants 3.
    const Run lid = faceBoard({.start = {1, 2, 3, 4, 5, 6, 7, 8, 9}, .goal = lidPicture,
                               .solved = {.key = "ipuzzle2", .value = 2, .sound = "box",
                                          .show = "a3"},
                               .glow = {.colour = "#00ffff", .blur = 20}});
    // Unlike the stars, the signs must be pressed in the order of the list: 3, 9, 6, 2, 8, 1.
    const Run plinth = buttonCode({.answer = statueSigns, .buttons = 9,
                                   .solved = {.key = "ipuzzle4", .value = 2, .sound = "stone",
                                              .show = "a3"},
                                   .clue = {filmSeen, UnknownCode}, .wrongMessage = WrongCode,
                                   .litStays = true, .glow = pressed});
    // The two takes in a4 of iner2 write different keys, so either can come first without hiding
    // the other. In iner3 the clue of the film is set in a2, before the lock starts it. Taking the
    // chip makes springFound true, and a3 leads to the room as long as puzzlesolved7, the key of
    // the finale there, is unset. Opening iner6 is enough to count the lid as seen.
    return {
        {"iner1", "zmInv_1", "imc1", {
            {"a1", "ipuzzle1"_at >= 1, {Open{"ipuzzle1", "clicknew1"}}},
            {"a2", "ipuzzle1"_at >= 2},
            {"a3", "ipuzzle1"_at >= 3, {Press{"t", "ipuzzle1", 3, "clicknew1", "a4"}}},
            {"a4", {}, {Take{"iobj1", LoadedRemote, "ipuzzle1", 4}}},
        }},
        {"iner2", "zmInv_2", "imc2", {
            {"a1", "ipuzzle2"_at >= 1, {Open{"ipuzzle2", "clicknew1"}}},
            {"a2", "ipuzzle2"_at >= 2, {lid}},
            {"a3", "ipuzzle2"_at >= 3, {Take{"iobj2", BoxCap, "ipuzzle2", 3}}},
            {"a4", {}, {Take{"iobj2a", Tab, "ipuzzle2", 4}, Take{"iobj2b", StarKey, "ipuzzle2a", 1}}},
        }},
        {"iner3", "zmInv_3", "imc3", {
            {"a1", "ipuzzle3"_at >= 1, {Press{"t", "ipuzzle3", 1, "clicknew1", "a2"}}},
            {"a2", filmSeen, {Clue{"f", statueSigns}, Say{UnknownCode, !pictureSeen},
                              knobLock()}},
            {"a3", {}, {Look{{}, setDials("a")}, Do{offerFilmAgain}}},
        }, {{"s1", "numcick"}, {"s2", "numcick"}, {"s3", "numcick"},
            {"s4", "numcick"}, {"s5", "numcick"}, {"s6", "numcick"}}},
        {"iner4", "zmInv_4", "imc4", {
            {"a1", "ipuzzle4"_at >= 1, {Press{"t", "ipuzzle4", 1, "stone", "a2"}}},
            {"a2", "ipuzzle4"_at >= 2, {Say{UnknownCode, !filmSeen}, plinth}},
            {"a3", {}, {Take{"iobj4", Camera, "ipuzzle4", 3}}},
        }},
        {"iner5", "zmInv_5", "imc5", {
            {"a1", "ipuzzle5"_at >= 1, {Open{"ipuzzle5", "shutter"}}},
            {"a2", springFound, {Take{"iobj5", Chip, "ipuzzle5", 2}}},
            {"a3", {}, {Lead{"main1", 0, "puzzlesolved7"_at < 1}}}, // where its picture comes home
        }},
        {"iner6", "zmInv_6", "", {{"", {}, {Seen{"ipuzzle6", 1}, Clue{"s", starsOnLid()}}}}},
    };
}

} // namespace

// Where rules for one clip overlap, the later has to prevail: with puzzle5 at 4, mc5 stands on a2
// and its door gets look 2, then 3. The looks of mc3.front end with pictureSeen instead, because
// mc3 itself changes to a2 then, and mc5.moon is set at exactly 1.
std::vector<Room> rooms() {
    return {{"main1", "MainBg1_mc", {
        {"puzzle1"_at >= 1, {}, {"obj1", "zoom1"}},
        {"puzzle2"_at >= 1, {}, {"obj2", "zoom2"}},
        {"puzzle3"_at >= 1 && !pictureSeen, {{"mc3.front", "2"}}}, // the cloth is off
        {"puzzle3"_at >= 2 && !pictureSeen, {{"mc3.front", "3"}}}, // the remote is in
        {pictureSeen, setDials("mc3.slide.k", {{"mc3", "a2"}})},
        {filmSeen, {}, {"zoom3"}},
        {"puzzle4"_at >= 1, {{"mc4", "a2"}}},
        {"puzzle4"_at >= 2, {}, {"mc4.obj4", "zoom4"}},
        {"puzzle5"_at >= 1 && "puzzle5"_at < 2, {{"mc5.moon", "2"}}}, // beside the lock
        {"puzzle5"_at >= 2, {{"mc5", "a2"}}},
        {"puzzle5"_at >= 3, {{"mc5.door", "2"}}}, // the stars
        {"puzzle5"_at >= 4, {{"mc5.door", "3"}}}, // open
        {"puzzle5"_at >= 5, {{"mc5.door", "4"}}, {"zoom5"}},
        {"puzzle6"_at >= 1, {{"mc6", "a2"}}},
        {"puzzle6"_at >= 2, {{"mc6", "a3"}}},
        {"puzzle6"_at >= 3, {{"mc6", "a4"}}},
        {"puzzle6"_at >= 4, {}, {"mc6.obj6", "zoom6"}},
    }, {
        {.clip = "finale", .when = springFound, .key = "puzzlesolved7", .sound = "reveal"},
    }}};
}

// Drops, spots, inspected items and hints find these views by the text of their labels, so a new
// name is needed in all of them at once.
std::vector<View> views() { return joined({closeUps(), windows()}); }

} // namespace quellmoor::level_17
