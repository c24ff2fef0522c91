#include "shell/update_prompt.h"

#include "shell/shell.h"

#include <charconv>
#include <optional>
#include <pugixml.hpp>

namespace quellmoor::shell {

namespace {

/// Versions are single decimal numbers; anything else can't be compared.
std::optional<double> versionNumber(const std::string& text) {
    double number = 0;
    const char* end = text.data() + text.size();
    const auto [stop, error] = std::from_chars(text.data(), end, number, std::chars_format::fixed);
    return error == std::errc() && stop == end ? std::optional(number) : std::nullopt;
}

} // namespace

UpdatePrompt::UpdatePrompt(Shell& shell)
    : shell_(shell), scope_(shell.device.stage), updatepanel_(shell["updatepanel"]) {
    shell.button(updatepanel_["goStoreBtn"],
                 [this] { shell_.openLink(shell_.device.settings.storePage); });
    shell.button(updatepanel_["closeBtn"], [this] { updatepanel_.setVisible(false); });
}

void UpdatePrompt::LoadExternalOffers() {
    const std::string& folder = shell_.device.settings.promotionFolder;
    if (folder.empty()) return;
    // The time keeps caches on the way from answering.
    const auto time = std::to_string(std::int64_t(shell_.device.clock.now()));
    shell_.device.http.get(
        scope_.life(), {.address = folder + "multipleoffers/SeasonalOfferXML.xml?" + time},
        [this](const platform::HttpAnswer& answer) {
            if (answer.ok) processXML(answer.body);
        });
}

void UpdatePrompt::processXML(const std::string& file) {
    pugi::xml_document offers;
    if (offers.load_buffer(file.data(), file.size()))
        processUpdateXML(offers.document_element().child("G736p3v7").attribute("id").value());
}

void UpdatePrompt::processUpdateXML(const std::string& newest) {
    version1_ = newest;
    const auto running = versionNumber(shell_.device.version), announced = versionNumber(newest);
    if (running && announced && *running < *announced) {
        updatepanel_.setVisible(true);
        shell_.state.IsUpdateClicked = true;
        shell_.state.MainStorage();
    }
    if (shell_.states.at(State::gameselection)) showReward();
}

void UpdatePrompt::showReward() {
    shell_["rewardPanel"].setVisible(shell_.state.IsUpdateClicked() &&
                                     version1_ == shell_.device.version);
}

} // namespace quellmoor::shell
