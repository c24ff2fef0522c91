#pragma once

#include <pugixml.hpp>

#include <array>
#include <optional>
#include <string>
#include <vector>

namespace quellmoor::services {

struct PromotedGame {
    std::string link;
    std::string storeId;
    std::string name; // for analytics
};

/// The maker's games that take turns in being promoted, as the server lists them.
struct PromotionList {
    static constexpr int PromoRange = 6;

    /// Nothing when the list names no version of its pictures. A link that is none of the `schemes`
    /// stays empty, and so does everything that is missing.
    static std::optional<PromotionList> read(const pugi::xml_node& root,
                                             const std::vector<std::string>& schemes);

    std::array<PromotedGame, PromoRange> games;
    int version = 0; // of the pictures
};

} // namespace quellmoor::services
