/*
 * Fetches the number of released levels and saves it as text; an answer that is not a whole number
 * leaves the stored value alone.
 */
#include "services/released_levels.h"

#include "shell/remote_file.h"

namespace quellmoor::services {

void ReleasedLevels::ComingSoon() {
    const auto& folder = shell_.device.settings.gameFolder;
    const auto address = shell::freshAddress(shell_, folder, "Comingsoon.xml");
    shell::fetchXml(shell_, life_, address, [this](const pugi::xml_node& root) {
        // In pugixml a missing node or attribute reads as empty text, so no null check is needed.
        const std::string number = root.child("Release").attribute("id").value();
        if (!shell::wholeNumber(number)) return;
        shell_.state.ReleasedLevels = number;
        shell_.state.MainStorage();
    });
}

} // namespace quellmoor::services
