/*
 * Describes the main room, where the tables are seen from afar and their looks follow from the
 * stored progress. The looks pick a label for each table and take away what is used up, and the
 * chances add clues and the press on the cable. Both read the progress keys that the close-up
 * views write, and the clues come from the same functions and codes, so room and close-up agree.
 */
#include "levels/level_18/clues.h"
#include "levels/level_18/codes.h"
#include "levels/level_18/design_parts.h"

namespace quellmoor::level_18 {

using namespace level;

namespace {

// Tests say "at least", so at puzzle2 = 3 the rows for 1, 2 and 3 all hold. The rows of one part
// therefore stand in rising order, with the furthest state last. The fern cabinet changes more
// often than the table around it: at puzzle5 = 4, mc5 is at a3 while mc5.cabinet is at a5.
std::vector<Look> looks() {
    return {
        {"puzzle1"_at >= 1, {}, {"obj1", "zoom1"}},

        {"puzzle2"_at >= 1, {{"mc2", "a2"}}}, // the spark mill
        {"puzzle2"_at >= 2, {{"mc2", "a3"}}},
        {"puzzle2"_at >= 3, {{"mc2", "a4"}}},
        {"puzzle2"_at >= 4, {{"mc2", "a5"}}, {"zoom2"}},
        {currentFlows, {{"mc2", "a6"}, {"mc3", "a2"}, {"mc3.lock", "a2"}}},
        {"puzzle3"_at >= 2, {{"mc3.lock", "a3"}}}, // the leaf lock
        {"puzzle3"_at >= 3, {{"mc3", "a3"}, {"mc3.lock", "a4"}}},

        {"puzzle4"_at >= 1, {{"mc4", "a2"}}}, // the cupboard
        {"puzzle4"_at >= 2, {}, {"mc4.obj2"}},
        {"puzzle4a"_at >= 1, {}, {"mc4.obj3"}},
        {"puzzle4"_at >= 4 && "puzzle4a"_at >= 1, {{"mc4", "a4"}}, {"zoom4"}},

        {"puzzle5"_at >= 1, {{"mc5", "a2"}, {"mc5.cabinet", "a2"}}}, // the fern cabinet
        {"puzzle5"_at >= 2, {{"mc5.cabinet", "a3"}}},
        {"puzzle5"_at >= 3, {{"mc5", "a3"}, {"mc5.cabinet", "a4"}}},
        {"puzzle5"_at >= 4, {{"mc5.cabinet", "a5"}}},
        {fernOpen, {{"mc5", "a4"}, {"mc5.cabinet", "a6"}, {"mc6", "a2"}}, {"zoom5"}},
        {marblesHome, {{"mc6", "a3"}}},
        {"puzzle6"_at >= 3, {{"mc6", "a4"}}},

        {"puzzle7"_at >= 1, {{"mc7", "a2"}}}, // the satchel
        {"puzzle7"_at >= 2, {}, {"mc7.obj4"}},
        {"puzzle7a"_at >= 1, {}, {"mc7.obj5"}},
        {satchelEmpty, {}, {"zoom7"}},

        {"puzzle8"_at >= 1, {{"mc8", "a2"}}}, // the slice of wood and the screen
        {woodScanned, {{"mc8", "a3"}, {"mc9", "a2"}}, {"zoom8"}},
        {"puzzle3"_at >= 4, {}, {"zoom9"}},

        {"puzzle10"_at >= 1, {{"mc10", "a2"}}}, // the wires
        {"puzzle10"_at >= 2, {{"mc10", "a3"}}},
        {heartAwake, {{"mc10", "a4"}}, {"zoom10"}},

        {"puzzle11"_at >= 1, {{"mc11", "a2"}}}, // the heart of the oak
        {heartAwake, {{"mc11", "a3"}}},
        {"puzzle11"_at >= 3, {{"mc11", "a4"}}},
        {"puzzle11"_at >= 4, {{"mc11", "a5"}}},
        {"puzzle11"_at >= 5, {}, {"mc11.obj6"}},
    };
}

// The cable can be pressed only here, in the room: it takes puzzle2 from 4 to 5, which is
// currentFlows. The fingerprints go once puzzle5 reaches 4, when the fern's picture takes over.
std::vector<Chance> chances() {
    return {
        {"puzzle2"_at >= 4 && "puzzle2"_at < 5, {Press{"mc2.w1", "puzzle2", 5, ""}}},
        {currentFlows, {Seen{"puzzle3", 1}}},
        // Whatever was solved can be seen from afar.
        {woodScanned, {Clue{"mc9.c", dottedLeaves()}}},
        {"puzzle3"_at >= 3, {Clue{"mc3.lock.map.p", mapFields(Half::Left)}}},
        {"puzzle6"_at >= 3, {Clue{"mc6.map.p", mapFields(Half::Right)}}},
        {"puzzle5"_at >= 2 && "puzzle5"_at < 4, {Clue{"mc5.cabinet.p", fingerprints()}}},
        {"puzzle5"_at >= 4, {Clue{"mc5.cabinet.g", openFern}}},
        {fernOpen, {Clue{"mc5.cabinet.n", openFern}}},
    };
}

} // namespace

Room room() {
    return {.label = "main1", .art = "MainBg1_mc", .looks = looks(), .chances = chances(),
            .drawn = [](Level& level) {
                // The wires' places are computed from the contacts and not part of the label a4,
                // so they have to be laid again when the room is drawn.
                if (heartAwake.holds(level)) layAllWires(level.views().part("mc10"));
            }};
}

} // namespace quellmoor::level_18
