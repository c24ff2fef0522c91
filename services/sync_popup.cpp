/*
 * Shows both progresses and reports a choice only once the player has confirmed it. A load button
 * stores the choice and brings up the alert; "yes" passes it to proceed_, while "no" clears it and
 * hides the alert.
 */
#include "services/sync_popup.h"

namespace quellmoor::services {

void SyncPopup::ShowSyncPop(Reason reason, const Progress& cloud, const Progress& local) {
    SYNC_POP_ = shell_.place("Placeholder_sync", "syncpop");
    SYNC_POP_["lvl_count"].setText(std::to_string(cloud.levels));
    SYNC_POP_["coin_count"].setText(std::to_string(cloud.coins));
    SYNC_POP_["lvl_count_local"].setText(std::to_string(local.levels));
    SYNC_POP_["coin_count_local"].setText(std::to_string(local.coins));
    SYNC_POP_["cloud_alert"].gotoAndStop(int(reason));
    showConfirmation();

    shell_.button(SYNC_POP_["LoadcloudSave"], [this] { choose(Choice::takeCloud); });
    shell_.button(SYNC_POP_["LoadlocalSave"], [this] { choose(Choice::keepLocal); });
    shell_.button(SYNC_POP_["btnClose"], [this] { SYNC_POP_.remove(); });
    const stage::Clip alert = SYNC_POP_["alert"];
    alert["yes"].onClick([this](const auto&) { confirmed(); });
    alert["no"].onClick([this](const auto&) {
        CloudOrLocal_ = Choice::none;
        showConfirmation();
    });
}

void SyncPopup::choose(Choice choice) {
    CloudOrLocal_ = choice;
    showConfirmation();
}

void SyncPopup::showConfirmation() const {
    const stage::Clip alert = SYNC_POP_["alert"];
    alert.setVisible(CloudOrLocal_ != Choice::none);
    // The choice doubles as the frame number: keepLocal is 1 and takeCloud is 2. With none, which
    // is 0, the alert is hidden.
    alert["sure_txt"].gotoAndStop(int(CloudOrLocal_));
}

void SyncPopup::confirmed() {
    const Choice choice = CloudOrLocal_;
    // Clears CloudOrLocal_, hence the copy above. The pop-up is gone before proceed_ runs.
    drop();
    proceed_(choice);
}

void SyncPopup::drop() {
    CloudOrLocal_ = Choice::none;
    SYNC_POP_.remove();
}

} // namespace quellmoor::services
