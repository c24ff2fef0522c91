/*
 * Fetches the announced version, compares it with the running one and shows the update panel if
 * the running one is lower. That the player was told is stored, so that a later run of the
 * announced version can show the reward.
 */
#include "shell/update_prompt.h"

#include "shell/remote_file.h"
#include "shell/shell.h"

#include <charconv>
#include <optional>

namespace quellmoor::shell {

namespace {

/// Versions are single decimal numbers; anything else can't be compared.
std::optional<double> versionNumber(const std::string& text) {
    double number = 0;
    const char* end = text.data() + text.size();
    const auto [stop, error] = std::from_chars(text.data(), end, number, std::chars_format::fixed);
    // The whole text has to be used up: "2.5" passes, while "2.5.1" stops at its second point and
    // gives nothing.
    return error == std::errc() && stop == end ? std::optional(number) : std::nullopt;
}

} // namespace

UpdatePrompt::UpdatePrompt(Shell& shell)
    : shell_(shell), updatepanel_(shell["updatepanel"]) {
    shell.button(updatepanel_["goStoreBtn"],
                 [this] { shell_.openLink(shell_.device.settings.storePage); });
    shell.button(updatepanel_["closeBtn"], [this] { updatepanel_.setVisible(false); });
}

void UpdatePrompt::LoadExternalOffers() {
    const auto address = freshAddress(shell_, shell_.device.settings.promotionFolder,
                                      "multipleoffers/SeasonalOfferXML.xml");
    fetchXml(shell_, life_, address, [this](const pugi::xml_node& root) {
        // A missing element or attribute reads as empty text in pugixml, which is no version
        // number, so no panel appears.
        processUpdateXML(root.child("G736p3v7").attribute("id").value());
    });
}

void UpdatePrompt::processUpdateXML(const std::string& newest) {
    version1_ = newest;
    const auto running = versionNumber(shell_.device.version), announced = versionNumber(newest);
    if (running && announced && *running < *announced) {
        updatepanel_.setVisible(true);
        shell_.state.IsUpdateClicked = true;
        shell_.state.MainStorage();
    }
    // The answer may come after preloader has already called showReward(), so a level map that is
    // open is brought up to date.
    if (shell_.states.at(State::gameselection)) showReward();
}

void UpdatePrompt::showReward() {
    // Compared as text, so "2" and "2.0" differ here.
    shell_["rewardPanel"].setVisible(shell_.state.IsUpdateClicked() &&
                                     version1_ == shell_.device.version);
}

} // namespace quellmoor::shell
