/*
 * Lets the promoted games take turns and offers the one whose turn it is. From start() the control
 * runs through the fetched list to listArrived(), then through the pictures to artReady(), which
 * sets isXmlComplete_; before that the offer is the fixed default. LastShownPromo_ counts from 1,
 * is kept in the main state, and selects both the list entry and the picture's frame.
 */
#include "services/promotion.h"

#include "shell/remote_file.h"

namespace quellmoor::services {

namespace {

constexpr int launchesWithout = 2; // a new player is left alone

/// This game, as the list names it.
std::string MyAirID(const shell::Shell& shell) {
    return "app." + shell.device.settings.applicationId;
}

/// A remote list may send players to pages and stores, but not make them write mails.
std::vector<std::string> remoteSchemes(const shell::Shell& shell) {
    // A copy, so that the shell's own settings keep the scheme.
    std::vector<std::string> schemes = shell.device.settings.linkSchemes;
    std::erase(schemes, "mailto");
    return schemes;
}

} // namespace

Promotion::Promotion(shell::Shell& shell, LinkQuestion& question)
    : shell_(shell), question_(question), art_(shell) {
    shell.button(shell["newReleaseButton"], [this] { ReleasedGame(); });
}

void Promotion::start() {
    if (shell_.state.SessionNumber() <= launchesWithout) return;
    CheckPromoNum();
    PromoteGame();
}

void Promotion::CheckPromoNum() {
    const int last = shell_.state.LastShownPromo();
    // Moves on by one and wraps: 3 becomes 4, while 6, 0 or a number out of range becomes 1.
    LastShownPromo_ = last > 0 && last < PromotionList::PromoRange ? last + 1 : 1;
    shell_.state.LastShownPromo = LastShownPromo_;
    shell_.state.MainStorage();
}

void Promotion::PromoteGame() {
    const auto& folder = shell_.device.settings.promotionFolder;
    const auto address = shell::freshAddress(shell_, folder, "NewReleaseAlert-SS.xml");
    shell::fetchXml(shell_, life_, address, [this](const pugi::xml_node& root) {
        if (const auto list = PromotionList::read(root, remoteSchemes(shell_))) listArrived(*list);
    });
}

void Promotion::listArrived(const PromotionList& list) {
    list_ = list;
    // A newer version makes the kept pictures stale. With "4" stored and 5 in the list they are
    // discarded, which makes load_Promotion() fetch, and the turns begin again at 1.
    if (platform::Value(shell_.state.CurChange()).asInt() < list.version) {
        art_.discard();
        LastShownPromo_ = 1;
        shell_.state.LastShownPromo = 1;
    }
    // Stored before the new pictures are there. If fetching them fails, nothing is kept, so the
    // next start that gets the list fetches again.
    shell_.state.CurChange = std::to_string(list.version);
    shell_.state.MainStorage();
    art_.load_Promotion([this] { artReady(); });
}

void Promotion::artReady() {
    // Must come before ChangeOrder(), which does nothing while this is false.
    isXmlComplete_ = true;
    if (promoted().storeId == MyAirID(shell_)) ChangeOrder();
    // If the placeholder is shown by now, it stays: pictures don't change under the player's eyes.
    showPicture(shell_["OutMc"]);
}

void Promotion::ChangeOrder() {
    if (!isXmlComplete_) return;
    CheckPromoNum();
    // Steps over this game itself: if it is entry 6, a turn that leaves 5 passes 6 and lands on 1.
    if (promoted().storeId == MyAirID(shell_)) CheckPromoNum();
}

// Needs list_ to be set and a turn from 1 to PromoRange; the array counts from 0.
PromotedGame Promotion::promoted() const { return list_->games[LastShownPromo_ - 1]; }

PromotedGame Promotion::offered() const {
    if (isXmlComplete_) return promoted();
    const platform::OfferedGame& game = shell_.device.settings.defaultOffer;
    return {.link = game.page, .name = game.name};
}

void Promotion::show() {
    if (offered().link.empty()) return;
    for (const char* part : {"newReleaseButton", "PromoFrame"}) shell_[part].setVisible(true);
    shell_["NewDummy"].setVisible(!isXmlComplete_);
    shell_["OutMc"].setVisible(isXmlComplete_);
}

void Promotion::xmlfun() {
    // The turn moves on before anything is drawn, even when no level is loaded, so that button and
    // picture below belong to the same game.
    ChangeOrder();
    if (!shell_.level) return;
    const stage::Clip mcGameCong = shell_.level->mcGameCong();
    mcGameCong["newReleaseButton"].setVisible(!offered().link.empty());
    shell_.button(mcGameCong["newReleaseButton"], [this] { ReleasedGame(); });
    if (!isXmlComplete_) return;
    mcGameCong["NewDummy"].setVisible(false);
    showPicture(mcGameCong["OutMc"]);
    mcGameCong["OutMc"].setVisible(true);
}

void Promotion::showPicture(const stage::Clip& OutMc) const {
    const stage::OwnedClip newRelease = art_.newRelease();
    // Frames count from 1, as the turns do.
    newRelease.gotoAndStop(LastShownPromo_);
    newRelease.onClick([this](const auto&) { question_.askFun1(promoted().link); });
    OutMc.show(newRelease);
}

void Promotion::ReleasedGame() {
    const PromotedGame game = offered();
    question_.askFun1(game.link);
    // Logs the press of the button, before the player has answered the question.
    if (!game.name.empty()) shell_.log.logNewReleaseEvent(game.name);
}

} // namespace quellmoor::services
