/*
 * Describes how the main room looks for any state of progress, as one list of tests with the clip
 * states to show and the parts that are done with. Nothing is remembered here: the picture follows
 * from the counters alone, so a saved game needs no record of it.
 */
#include "levels/level_02/level_02.h"

namespace quellmoor::level_02 {

using namespace level;

Room room() {
    // A test without conditions, for the looks the room starts with.
    const auto always = Test();
    // Several lines for one clip can hold together, so they run from early to late stages. With
    // puzzle4 at 5, mc4 is given a1, a2, a4 and a5 in turn, and a5 has to come last. The console's
    // zoom4 is listed only at puzzle6 2, because its last picture shows the code that the cabinet
    // wants until then.
    return {.label = "main1",
            .art = "MainBg1_mc",
            .looks = {
                // the pen stand
                {"puzzle1"_at >= 1, {}, {"obj1", "zoom1"}},
                // the glass case
                {always, {{"mc2", "a1"}}},
                {"puzzle2"_at >= 1, {{"mc2", "a2"}}},
                {"puzzle2"_at >= 2, {}, {"mc2.obj2", "zoom2"}},
                // the box
                {"puzzle3"_at >= 1, {}, {"obj3", "zoom3"}},
                // the console
                {always, {{"mc4", "a1"}}},
                {"puzzle4"_at >= 1, {}, {"mc4.shutter"}},
                {"puzzle4"_at >= 2, {{"mc4", "a2"}}},
                {"puzzle4"_at >= 3, {}, {"mc4.keyshutter"}},
                {"puzzle4"_at >= 4, {{"mc4", "a4"}}},
                {"puzzle4"_at >= 5, {{"mc4", "a5"}}},
                {"puzzle4"_at >= 7, {{"mc4", "a6"}}},
                // the star lock, and its chart
                {always, {{"mc5", "a1"}}},
                {"puzzle5"_at >= 2, {{"mc5", "a2"}}, {"zoom7"}},
                {"puzzle5"_at >= 3, {}, {"mc5.obj4", "zoom5"}},
                // the transmitter's cabinet
                {always, {{"mc6", "a1"}, {"redbtn1", "1"}, {"redbtn2", "1"}}},
                {"puzzle6"_at >= 1, {}, {"keylid"}},
                {"puzzle6"_at >= 2, {{"redbtn1", "2"}}, {"zoom4"}},
                {"puzzle6"_at >= 3, {{"mc6", "a2"}}, {"redbtn1", "redbtn2"}},
                {"puzzle6"_at >= 4, {}, {"mc6.obj5", "zoom6"}},
                // the beacon burns into the night
                {"puzzlesolved9"_at >= 1, {{"sky", "2"}}, {"sunlight", "air"}},
            }};
}

} // namespace quellmoor::level_02
