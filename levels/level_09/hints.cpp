/*
 * Supplies the level's hints as one table, with the follow-up hints it refers to by name. Each row
 * ties a view, and often one step of it, to a test on the progress counters and to what the hint
 * then does. The rows of a view follow the order in which the player needs things, so a missing
 * object is asked for before the step that uses it, and a row without a condition closes the
 * chain. The tests are only put together here and are asked during play.
 */
#include "levels/level_09/design_parts.h"
#include "levels/level_09/dial_lock.h"

namespace quellmoor::level_09 {

using namespace level;

namespace {

// The values run in step with the close-ups: zoom4 gives the clover key, so Caddy is 4. A place
// put in between would shift those after it.
enum Spot { BookSeat = 1, Chest, GlassCase, Caddy, Safe, Cupboard, Desk };

const Test always;
const Test bookUnread = !bookRead, nestsUnseen = !nestsSeen;
const Test diaryUnread = "ipuzzle5"_at < 1;
const Test fromSafe = openedFrom("zoom5");

/// What lies in the bag and waits to be used comes before anything new in the room.
std::vector<HintRule> roomHints() {
    // The laptop waits for both the diary and the loaded reader, as its name comes from the one
    // and its beacon needs the other.
    return {
        {"main1", "", "puzzle1"_at >= 1 && bookUnread, UseItem{Book, 21}},
        {"main1", "", "puzzle6"_at >= 2 && "puzzle5"_at >= 3 && "ipuzzle2"_at < 2,
         UseItem{ChipReader, 61}},
        {"main1", "", "puzzle7"_at >= 2 && nestsSeen && "ipuzzle3"_at < 3, UseItem{BriefCase, 71}},
        {"main1", "", "ipuzzle3"_at >= 3 && diaryUnread, UseItem{Diary, 81}},
        {"main1", "", !diaryUnread && "ipuzzle2"_at >= 2 && "ipuzzle4"_at < 4, UseItem{Laptop, 11}},
    };
}

std::vector<HintRule> closeUpHints() {
    return {
        {"zoom1", "", "puzzle1"_at < 1, PointAt{"obj1"}},

        {"zoom2", "", "puzzle2"_at < 1, PointAt{"mc2"}},
        {"zoom2", "", "puzzle2"_at < 2, PointAt{"obj3"}},

        {"zoom3", "", "puzzle7"_at >= 2 && "ipuzzle3"_at < 2, UseItem{BriefCase, 71}},

        {"zoom4", "", "puzzle4"_at < 1, PointAt{"mc4"}},
        {"zoom4", "", "puzzle4"_at < 2, PointAt{"obj4"}},

        {"zoom5", "a1", "puzzle5"_at < 1, PointAt{"mc5"}},
        {"zoom5", "a2", "puzzle1"_at < 1, GoTo{BookSeat, 1}},
        {"zoom5", "a2", bookUnread, UseItem{Book, 21}},
        {"zoom5", "a2", always, Tell{"hintDials", 101}},
        {"zoom5", "a3", "puzzle5"_at < 3, PointAt{"obj5"}},

        {"zoom6", "a1", "puzzle2"_at < 2, GoTo{Chest, 22}},
        {"zoom6", "a1", always, UseItem{RoundKey, 31}},
        {"zoom6", "a2", "puzzle6"_at < 2, PointAt{"obj6"}},

        {"zoom7", "a1", "puzzle4"_at < 2, GoTo{Caddy, 42}},
        {"zoom7", "a1", always, UseItem{CloverKey, 41}},
        {"zoom7", "a2", "puzzle7"_at < 2, PointAt{"obj7"}},
    };
}

std::vector<HintRule> windowHints() {
    // In iner1 fromSafe stands before GoTo{Safe, 52}, since a player who came from the safe needs
    // only the way back. The third step of iner4 asks for the whole road to the loaded reader:
    // with the book read and puzzle2 at 1, both book rows fail and the next one sends the player
    // to the Chest.
    return {
        {"iner1", "a1", always, PointAt{"imc1"}},
        {"iner1", "", fromSafe, GlowBack{}},
        {"iner1", "", "puzzle5"_at < 2, GoTo{Safe, 52}},

        {"iner2", "a1", "puzzle1"_at < 1, GoTo{BookSeat, 1}},
        {"iner2", "a1", bookUnread, Later{"puzzle12"}},
        {"iner2", "a1", "puzzle5"_at < 3, GoTo{Safe, 52}},
        {"iner2", "a1", always, UseItem{Chip, 51}},
        {"iner2", "a2", "ipuzzle2"_at < 2, PointAt{"obj8"}},

        {"iner3", "a1", always, PointAt{"imc3"}},
        {"iner3", "a2", nestsUnseen, GoTo{GlassCase, 32}},
        {"iner3", "a2", puzzleRight, PointAt{"lock1"}},
        {"iner3", "a2", always, Tell{"hintCase", 101}},
        {"iner3", "a3", "ipuzzle3"_at < 3, PointAt{"obj9"}},

        {"iner4", "a1", always, PointAt{"imc4"}},
        {"iner4", "a2", nestsUnseen, GoTo{GlassCase, 32}},
        {"iner4", "a2", "puzzle4"_at < 2, GoTo{Caddy, 42}},
        {"iner4", "a2", "puzzle7"_at < 2, GoTo{Desk, 27}},
        {"iner4", "a2", "ipuzzle3"_at < 3, Later{"puzzle11"}},
        {"iner4", "a2", diaryUnread, Later{"puzzle8"}},
        {"iner4", "a2", always, Tell{"hintLaptop", 444}},
        {"iner4", "a3", "puzzle1"_at < 1, GoTo{BookSeat, 12}},
        {"iner4", "a3", bookUnread, Later{"puzzle12"}},
        {"iner4", "a3", "puzzle2"_at < 2, GoTo{Chest, 22}},
        {"iner4", "a3", nestsUnseen, GoTo{GlassCase, 23}},
        {"iner4", "a3", "puzzle4"_at < 2, GoTo{Caddy, 24}},
        {"iner4", "a3", "puzzle5"_at < 3, GoTo{Safe, 25}},
        {"iner4", "a3", "puzzle6"_at < 2, GoTo{Cupboard, 26}},
        {"iner4", "a3", "ipuzzle2"_at < 2, Later{"puzzle13"}},
        {"iner4", "a3", always, UseItem{LoadedReader, 18}},
        {"iner4", "a4", always, PointAt{"r2"}},

        {"iner5", "a1", always, PointAt{"imc5"}},
        {"iner5", "", "ipuzzle4"_at < 2, Later{"puzzle10"}},
    };
}

} // namespace

// Each table names views of its own, main1, zoom or iner, so only the order inside a table
// matters.
std::vector<HintRule> hints() { return joined({roomHints(), closeUpHints(), windowHints()}); }

std::vector<LaterHint> laterHints() {
    // A name given to Later needs its entry here: puzzle12 leads to the Book.
    return {
        {"puzzle8", Diary, 91},
        {"puzzle10", Laptop, 12},
        {"puzzle11", BriefCase, 71},
        {"puzzle12", Book, 12},
        {"puzzle13", ChipReader, 16},
    };
}

} // namespace quellmoor::level_09
