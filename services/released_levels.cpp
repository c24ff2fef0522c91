#include "services/released_levels.h"

#include "services/remote_file.h"

namespace quellmoor::services {

void ReleasedLevels::ComingSoon() {
    const auto address = freshAddress(shell_, shell_.device.settings.gameFolder, "Comingsoon.xml");
    fetchXml(shell_, life_, address, [this](const pugi::xml_node& root) {
        const std::string number = root.child("Release").attribute("id").value();
        if (!wholeNumber(number)) return;
        shell_.state.ReleasedLevels = number;
        shell_.state.MainStorage();
    });
}

} // namespace quellmoor::services
