#pragma once

#include "services/account.h"
#include "services/cloud_game.h"
#include "services/first_check.h"
#include "services/retrieve_popup.h"
#include "services/save_indicator.h"
#include "services/sync_popup.h"

#include <optional>

namespace quellmoor::services {

/// Keeps the progress on this device and that in the cloud together. It always looks into the cloud
/// first: what has been reached there is only ever replaced by as many levels or more, or because
/// the player says so.
class CloudSave {
public:
    CloudSave(shell::Shell& shell, Account& account, Notice& notice);

    /// Saves to the cloud. Dropped while another save runs; there will be a next one.
    void AutoSave();
    /// The player wants to see what is in the cloud.
    void CheckSnapShots();

private:
    /// What a load is for.
    enum class Purpose { firstCheck, automaticSave, player };

    void firstSignIn();
    void signedOut();
    void LoadSavedGames(Purpose purpose);
    void loaded(CloudGame::Load result);
    void decide(Purpose purpose);
    void ask(SyncPopup::Reason reason);
    void UpdateSavedGames();
    void proceed(SyncPopup::Choice choice);

    shell::Shell& shell_;
    Account& account_;
    Notice& notice_;
    CloudGame cloud_;
    FirstCheck firstCheck_;
    SaveIndicator indicator_;
    RetrievePopup retrievePopup_;
    SyncPopup syncPopup_;
    stage::Scope scope_;
    std::optional<Purpose> loading_;
    bool isSaving_ = false;
};

} // namespace quellmoor::services
