/*
 * Says what the items of the bag do: which window each opens, where it can be dropped and when it
 * is used up. The drops raise the same counters that their own tests and the used-up rules read,
 * so an item goes once its last use is behind it.
 */
#include "levels/level_03/design_parts.h"

namespace quellmoor::level_03 {

using namespace level;

std::vector<Inspect> inspect() {
    return {{Notepad, "iner1"}, {Book, "iner2"}, {BirchBox, "iner3"}, {Tin, "iner4"}};
}

/// Screwdriver and tape are wanted twice. Tilda's parts fit once her handbook has told where.
std::vector<Drop> drops() {
    // The handbook's counter stands at 4 before these pages, so page(1) holds from 5, page(2) from
    // 6 and page(3) from 7.
    const auto page = [](int number) { return "ipuzzle1"_at >= 4 + number; };
    // A drop without test or counter: it changes no progress and only explains why the item does
    // not work yet.
    const auto tooSoon = [](const char* view, const char* state, Item item, const char* target,
                            Message message = PagesUnread) {
        return Drop{.view = view, .state = state, .item = item, .target = target,
                    .message = message};
    };
    // Where an item has both a working drop and a refusal for the same state, the working one
    // stands first. The leg on zoom10 fits from ipuzzle1 5 on; before that its test fails and the
    // refusal below it is left to answer. Screwdriver and tape carry keepsItem, since their first
    // use must not take them away.
    return {
        {.view = "iner1", .state = "a2", .item = Screwdriver, .when = "ipuzzle1"_at < 2,
         .target = "imc1", .key = "ipuzzle1", .value = 2, .keepsItem = true},
        tooSoon("iner1", "a2", Tape, "imc1", LooseScrews),
        {.view = "iner1", .state = "a3", .item = Tape, .when = "ipuzzle1"_at < 3,
         .target = "imc1", .key = "ipuzzle1", .value = 3, .keepsItem = true},
        {"zoom8", "a1", Spanner, "puzzle8"_at < 1, "mc8", "puzzle8", 1},
        tooSoon("zoom8", "a1", Tape, "mc8", LooseNut),
        {.view = "zoom8", .state = "a2", .item = Tape, .when = "puzzle8"_at < 2,
         .target = "mc8", .key = "puzzle8", .value = 2, .keepsItem = true},
        {"zoom10", "a1", Leg, "puzzle10"_at < 1 && page(1), "mc10", "puzzle10", 1},
        tooSoon("zoom10", "a1", Leg, "mc10"),
        {"iner3", "a1", Handle, "ipuzzle3"_at < 1, "imc3", "ipuzzle3", 1},
        {"zoom11", "a1", Hip, "puzzle11"_at < 1 && page(2), "mc11", "puzzle11", 1},
        tooSoon("zoom11", "a1", Hip, "mc11"),
        {.view = "zoom12", .state = "a1", .item = Screwdriver, .when = "puzzle12"_at < 1,
         .target = "mc12", .key = "puzzle12", .value = 1, .keepsItem = true},
        tooSoon("zoom12", "a1", Wheel, "mc12", PlateFirst),
        {"zoom12", "a2", Wheel, "puzzle12"_at < 2 && page(3), "mc12", "puzzle12", 2},
        tooSoon("zoom12", "a2", Wheel, "mc12"),
    };
}

// An item with two uses needs both behind it, in whichever order they came: the screwdriver opens
// the handbook and the plate at the fork. The book goes when the handbook's path and the box's
// rings are both solved.
std::vector<UsedUp> usedUp() {
    return {
        {tildaWhole, Notepad},
        {"ipuzzle1"_at >= 2 && "puzzle12"_at >= 1, Screwdriver},
        {"ipuzzle1"_at >= 3 && "puzzle8"_at >= 2, Tape},
        {"ipuzzle1"_at >= 4 && "ipuzzle3"_at >= 2, Book},
        {"ipuzzle3"_at >= 3, BirchBox},
        {"ipuzzle4"_at >= 3, Tin},
    };
}

} // namespace quellmoor::level_03
