/*
 * Describes the room, the close-ups and the locker's window of the lift house as tables of states
 * tied to progress keys. Taking, opening, dropping and solving raise a key, and the tests in the
 * tables turn the new value into the state to show. The answers landings and song feed both the
 * locks and the clues that reveal them, and song also feeds the sounds, so a changed answer stays
 * consistent throughout.
 */
#include "level_framework/button_code.h"
#include "level_framework/wheel_lock.h"
#include "levels/level_19/codes.h"
#include "levels/level_19/crystal_links.h"
#include "levels/level_19/design_parts.h"

namespace quellmoor::level_19 {

using namespace level;

namespace {

std::string soundOf(int note) { return "note" + std::to_string(note); }

/// Whoever turns a note on the locker hears it.
void soundNotes(Level& level) {
    // There is one dial for each note of the song, numbered from r1.
    for (std::size_t i = 0; i < song.size(); ++i) {
        const stage::Clip dial = level.views().part("r", int(i) + 1);
        // The last frame gets no sound, because the loop stops before it: a dial of nine frames
        // sounds on 1 to 8.
        for (int note = 1; note < dial.frames(); ++note)
            dial.onFrame(note, [&level, note] { level.playsound(soundOf(note)); });
    }
}

// The test beside a state tells when that state is over, and a final state has none. In the
// cabinet puzzle3 runs from 0 to 4: the key's drop sets 1, the spanner's drop 2, opening 3, and
// the joined crystals bring the 4 that linksMade asks for. A new step therefore means renumbering
// the drops, the room's looks and the hints too.
std::vector<View> closeUps() {
    return {
        {"zoom1", "zm1_mc", "", {{"", {}, {Take{"obj1", Spanner, "puzzle1", 1}}}}},
        {"zoom2", "zm2_mc", "mc2", {
            {"a1", "puzzle2"_at >= 1, {Open{"puzzle2", "boxopen"}}},
            {"a2", {}, {Take{"obj2", Key, "puzzle2", 2}}},
        }},
        // The cabinet that feeds the lift
        {"zoom3", "zm3_mc", "mc3", {
            {"a1", "puzzle3"_at >= 1, {Cover{"t", "puzzle2"_at >= 2, NeedsKey}}},
            {"a2", "puzzle3"_at >= 2, {Cover{"t1", "puzzle1"_at >= 1, NeedsSpanner}}},
            {"a3", "puzzle3"_at >= 3, {Open{"puzzle3", "clicknew1"}}},
            {"a4", linksMade, {puzzle<CrystalLinks>()}},
            {"a5", {}, {Lead{"zoom4", 500}}},
        }, {{"s1", "rotate"}, {"s2", "rotate"}}},
        // The picture on the wall
        {"zoom4", "zm4_mc", "mc4", {
            {"a1", "puzzle4"_at >= 1, {Look{linksMade, {{"lines", "2"}}},
                                       Unfold{"puzzle4", linksMade, "door"}}},
            {"a2", pictureWhole, {Press{.clip = "t1", .onClick = true, .leadsTo = "zoom41"}}},
            {"a3", {}, {Clue{"q", landings}}},
        }},
        {"zoom5", "zm5_mc", "mc5", {
            {"a1", "puzzle5"_at >= 1, {Open{"puzzle5", "clicknew1"}}},
            {"a2", "puzzle5"_at >= 2, {
                Cover{"t2", pictureWhole, OrderUnknown},
                buttonCode({.answer = {landings.begin(), landings.end()}, .buttons = 9,
                            .solved = {"puzzle5", 2, "gems"},
                            .progress = "rb.r", .progressStep = 5}),
            }},
            {"a3", {}, {Lead{"zoom6", 200}}},
        }},
        {"zoom6", "zm6_mc", "mc6", {
            {"a1", "puzzle6"_at >= 1, {Clue{"n", song},
                                       Unfold{"puzzle6", "puzzle5"_at >= 2, "liftup"}}},
            {"a2", {}, {Take{"obj3", Locker, "puzzle6", 2}}},
        }, sung(10, 15)},
    };
}

// Here ipuzzle1 goes to 1 on opening, 2 on the right song and 3 when the box is taken, which is
// what boxFound tests. The lock and soundNotes work on the same dials, r1 onwards.
std::vector<View> windows() {
    return {{"iner1", "zmInv_1", "imc1", {
        {"a1", "ipuzzle1"_at >= 1, {Open{"ipuzzle1", "clicknew1"}}},
        {"a2", "ipuzzle1"_at >= 2, {
            openLock({.answer = {song.begin(), song.end()}, .solved = {"ipuzzle1", 2},
                      .turning = Turning::Taps, .wheels = "r", .openButton = "", .click = ""}),
            Do{soundNotes},
        }},
        {"a3", {}, {Take{"obj4", Box, "ipuzzle1", 3}}},
    }, {{"s1", "box"}}}};
}

} // namespace

// Works on its own copy of the frame number, moving it on after each note: sung(10, 15) places the
// notes on frames 10, 25, 40 and so on. The animation must be long enough to reach the last one.
std::vector<FrameSound> sung(int from, int apart) {
    std::vector<FrameSound> sounds;
    for (const int note : song) {
        sounds.push_back({std::to_string(from), soundOf(note)});
        from += apart;
    }
    return sounds;
}

// The looks add up, as a test with >= goes on holding at higher values. With puzzle3 at 4, the
// rows for 1, 2, 3 and linksMade all hold and each names a state for mc3, so the highest must
// stand last. For the same reason the row that sends mc6 back to a1 follows the one that sets a2.
// The last list in a row names what disappears, such as an item already taken.
std::vector<Room> rooms() {
    return {{"main1", "MainBg1_mc", {
        {"puzzle1"_at >= 1, {}, {"obj1", "zoom1"}},
        {"puzzle2"_at >= 1, {{"mc2", "a2"}}},
        {"puzzle2"_at >= 2, {}, {"mc2.obj2", "zoom2"}},
        {"puzzle3"_at >= 1, {{"mc3", "a2"}}},
        {"puzzle3"_at >= 2, {{"mc3", "a3"}}},
        {"puzzle3"_at >= 3, {{"mc3", "a4"}}},
        {"puzzle3"_at >= 3 && !linksMade, {}, {"mc3.bc", "mc3.rc", "mc3.yc"}},
        {linksMade, {{"mc3", "a5"}, {"lines", "2"}}, {"zoom3"}},
        {"puzzle4"_at >= 1, {{"mc4", "a2"}}},
        {pictureWhole, {{"mc4", "a3"}}},
        {"puzzle41"_at < 1 || pictureWhole, {}, {"zoom41"}},
        {"puzzle5"_at >= 1, {{"mc5", "a2"}}},
        {"puzzle5"_at >= 2, {{"mc5", "a3"}}, {"zoom4", "zoom5"}},
        {"puzzle6"_at >= 1, {{"mc6", "a2"}, {"light", "2"}}},
        {"puzzle6"_at >= 2, {}, {"mc6.obj3"}},
        {"puzzlesolved2"_at >= 1, {{"mc6", "a1"}, {"light", "1"}}}, // down in the shaft again
        {"puzzle5"_at < 2 || "puzzle6"_at >= 2, {}, {"zoom6"}},
    }, {}, {
        {{}, {Clue{"mc6.n", song}}},
        {pictureWhole, {Clue{"mc4.q", landings}}},
    }}};
}

std::vector<View> views() { return joined({closeUps(), windows()}); }

} // namespace quellmoor::level_19
