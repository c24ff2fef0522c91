/*
 * Turns the server's XML into a fixed row of games, in which each entry keeps its place even if
 * parts of it are missing.
 */
#include "services/promotion_list.h"

#include "platform/links.h"
#include "shell/remote_file.h"

namespace quellmoor::services {

std::optional<PromotionList> PromotionList::read(const pugi::xml_node& root,
                                                 const std::vector<std::string>& schemes) {
    const auto version = shell::wholeNumber(root.child("Changed").attribute("id").value());
    if (!version) return std::nullopt;
    PromotionList list{.version = *version};
    for (int number = 1; number <= PromoRange; ++number) {
        const auto entry = [&](const char* element) {
            return root.child(element).attribute(("id" + std::to_string(number)).c_str()).value();
        };
        const std::string link = entry("NewLink");
        // Number 1 reads the attributes "id1" and fills games[0]. A refused link is blanked rather
        // than its entry dropped, since the places must match the picture's frames.
        list.games[number - 1] = {platform::isAllowedLink(link, schemes) ? link : "",
                                  entry("PromoID"), entry("GameName")};
    }
    return list;
}

} // namespace quellmoor::services
