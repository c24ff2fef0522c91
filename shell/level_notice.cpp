/*
 * Puts frame 2 of the internet clip into its placeholder unless something is there already, and
 * empties it on btnClose.
 */
#include "shell/level_notice.h"

#include "shell/shell.h"

namespace quellmoor::shell {

void LevelNotice::show() {
    const stage::Clip holder = shell_["Placeholder_internet"];
    if (!holder.added().empty()) return;
    const stage::Clip networkPop = shell_.place("Placeholder_internet", "internet");
    networkPop.gotoAndStop(2);
    networkPop["btnClose"].onClick([holder](const auto&) { holder.empty(); });
}

} // namespace quellmoor::shell
