/*
 * Lists which view an item in the bag opens, where it can be dropped, and at which progress it is
 * used up.
 */
#include "levels/level_09/design_parts.h"

namespace quellmoor::level_09 {

using namespace level;

std::vector<Inspect> inspect() {
    return {{Laptop, "iner4"}, {Book, "iner1"}, {ChipReader, "iner2"}, {BriefCase, "iner3"},
            {Diary, "iner5"}};
}

std::vector<Drop> drops() {
    // In iner4 the loaded reader has two rows: state a2 just answers with PasswordFirst, while a3
    // accepts it and sets ipuzzle4 to 3.
    return {
        {"zoom6", "a1", RoundKey, "puzzle6"_at < 1, "r", "puzzle6", 1, "cupboard", 100},
        {"zoom7", "a1", CloverKey, "puzzle7"_at < 1, "r", "puzzle7", 1, "cupboard", 180},
        {"iner2", "a1", Chip, "ipuzzle2"_at < 1, "r", "ipuzzle2", 1},
        {.view = "iner4", .state = "a2", .item = LoadedReader, .target = "port",
         .message = PasswordFirst},
        {"iner4", "a3", LoadedReader, "ipuzzle4"_at < 3, "r", "ipuzzle4", 3},
    };
}

std::vector<UsedUp> usedUp() {
    return {
        {"ipuzzle2"_at >= 2, ChipReader},
        {"puzzle5"_at >= 2, Book},
        {"ipuzzle3"_at >= 3, BriefCase},
        {"ipuzzle4"_at >= 2, Diary},
    };
}

} // namespace quellmoor::level_09
