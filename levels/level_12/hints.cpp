/*
 * Builds the level's hint rules as one list in which the order of rows decides. Small tables cover
 * the room, the close-ups and the item windows, and roadTo adds the earlier steps for views that
 * wait on progress made elsewhere. The tests read the same counts that the views and drops raise,
 * so a renumbered step has to be changed here too.
 */
#include "levels/level_12/design_parts.h"

namespace quellmoor::level_12 {

using namespace level;

namespace {

// Places in design.spots, counted from 1: SignSpot is 2 because zoom1 stands second there.
// Reordering either list sends hints to the wrong place.
enum Spot { BookSpot = 1, SignSpot, LetterBox, Strongbox, ChargerSpot, Telegraph, LineSpot };

const Test always;
// Keeps the book's window from sending the player to the strongbox when it was opened from there.
const Test fromBox = openedFrom("zoom3");

/// The road through the level, up to what a view waits for from elsewhere: it hints at the first
/// thing on it that the player has not done yet.
enum Stop { CodeKnown = 3, ChargerFound = 4, RemoteLoaded = 8, LineKnown = 9 };
// A stop is the number of rows to keep. CodeKnown is 3 and keeps the sign, the taking of the book
// and the reading of it. A row added to the road shifts the stops behind it.
std::vector<HintRule> roadTo(Stop stop, const std::string& view, const std::string& state) {
    std::vector<HintRule> road{
        {view, state, "puzzle1"_at < 1, GoTo{SignSpot, 22}},
        {view, state, "puzzle2"_at < 1, GoTo{BookSpot, 12}},
        {view, state, "ipuzzle1"_at < 2, UseItem{Book, 11}},
        {view, state, "puzzle3"_at < 5, GoTo{Strongbox, 42}},
        {view, state, "puzzle3a"_at < 1, GoTo{Strongbox, 42}},
        {view, state, "puzzle4"_at < 2, GoTo{LetterBox, 32}},
        {view, state, "puzzle5"_at < 5, GoTo{ChargerSpot, 52}},
        {view, state, "ipuzzle3"_at < 3, UseItem{Remote, 31}},
        {view, state, "puzzle6"_at < 4, GoTo{Telegraph, 62}},
    };
    // The list has nine rows, so a stop above 9 would pad it with blank rules.
    road.resize(stop);
    return road;
}

// The letter box comes before the unread book: with the book taken and puzzle4 still below 2, the
// first row holds whatever the others say.
std::vector<HintRule> roomHints() {
    const Test bookUnread = "ipuzzle1"_at < 2, remoteFlat = "ipuzzle3"_at < 3;
    return {
        {"main1", "", "puzzle2"_at >= 1 && "puzzle4"_at < 2, GoTo{LetterBox, 32}},
        {"main1", "", bookUnread && "puzzle2"_at >= 1 && "puzzle1"_at >= 1, UseItem{Book, 411}},
        {"main1", "", remoteFlat && "puzzle3a"_at >= 1 && "puzzle5"_at >= 5, UseItem{Remote, 413}},
    };
}

// Within one state the row with a condition stands before the one marked always, which would
// otherwise hide it. In a4 of zoom3 the lock is pointed at once the puzzle is right, and until
// then the text is told.
std::vector<HintRule> closeUpHints() {
    return {
        {"zoom1", "", "puzzle3"_at < 4 && "ipuzzle1"_at >= 2, GoTo{Strongbox, 42}},

        {"zoom2", "", "puzzle2"_at < 1, PointAt{"obj1"}},

        {"zoom3", "a1", always, PointAt{"mc3"}},
        {"zoom3", "a2", always, PointAt{"mc3a"}},
        {"zoom3", "a4", puzzleRight, PointAt{"lock1"}},
        {"zoom3", "a4", always, Tell{"hintBox", 46}},
        {"zoom3", "a5", "puzzle3"_at < 5, PointAt{"obj2"}},
        {"zoom3", "a5", "puzzle3a"_at < 1, PointAt{"obj4"}},

        {"zoom4", "", "puzzle4"_at < 1, PointAt{"mc4"}},
        {"zoom4", "", "puzzle4"_at < 2, PointAt{"obj3"}},

        {"zoom5", "a1", always, UseItem{Charger, 21}},
        {"zoom5", "a2", always, PointAt{"mc5"}},
        {"zoom5", "a3", "puzzle4"_at < 2, GoTo{LetterBox, 32}},
        {"zoom5", "a3", always, UseItem{FlatBattery, 41}},
        {"zoom5", "a4", always, PointAt{"mc5"}},
        {"zoom5", "a5", "puzzle5"_at < 5, PointAt{"iobj1"}},

        {"zoom6", "a1", always, UseItem{LoadedRemote, 61}},
        {"zoom6", "a2", always, PointAt{"remot"}},
        {"zoom6", "a3", always, PointAt{"zoom41"}},
        {"zoom6", "a4", "puzzle7"_at < 2, GoTo{LineSpot, 72}},

        {"zoom7", "", always, Tell{"hintLine", 74}},
        {"zoom41", "", always, Tell{"hintCalls", 412}},
    };
}

// For the remote's state a2 the rows follow the battery: fetch it from the letter box, charge it,
// then use it.
std::vector<HintRule> windowHints() {
    return {
        {"iner1", "", "ipuzzle1"_at < 1, PointAt{"imc1"}},
        {"iner1", "", !fromBox && "puzzle3"_at < 4 && "ipuzzle1"_at >= 2 && "puzzle1"_at >= 1,
         GoTo{Strongbox, 42}},

        {"iner3", "a1", always, PointAt{"imc3"}},
        {"iner3", "a2", "puzzle4"_at < 2, GoTo{LetterBox, 32}},
        {"iner3", "a2", "puzzle5"_at < 5, GoTo{ChargerSpot, 52}},
        {"iner3", "a2", always, UseItem{Battery, 51}},
        {"iner3", "a3", "ipuzzle3"_at < 3, PointAt{"iobj2"}},
    };
}

} // namespace

std::vector<HintRule> hints() {
    const std::vector<HintRule> doorBoard{
        {"zoom7", "", "puzzle7"_at < 1, PointAt{"doorbtn"}},
        {"zoom7", "", "puzzle7"_at >= 2, GlowBack{}},
    };
    // The roads come before the close-up hints because those hold rows marked always for the same
    // states. The door board's own rows come before its road, so a shut cover is hinted at first
    // even while the telegram is still to be found.
    return joined({
        roomHints(),
        roadTo(CodeKnown, "zoom3", "a4"),
        roadTo(ChargerFound, "zoom5", "a1"),
        roadTo(RemoteLoaded, "zoom6", "a1"),
        doorBoard,
        roadTo(LineKnown, "zoom7", ""),
        closeUpHints(),
        windowHints(),
    });
}

} // namespace quellmoor::level_12
