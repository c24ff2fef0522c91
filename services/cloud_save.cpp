/*
 * Decides which progress wins when device and cloud meet. Looks into the cloud go through
 * LoadSavedGames(), which notes their purpose in loading_; loaded() and decide() then save, ask
 * the player or take the cloud's record over. The flags loading_ and isSaving_ keep loads and
 * saves from overlapping. An indicator started by an automatic save has to be ended on the paths
 * that don't save, too.
 */
#include "services/cloud_save.h"

#include <utility>

namespace quellmoor::services {

using Load = CloudGame::Load;
using Reason = SyncPopup::Reason;
using Choice = SyncPopup::Choice;

CloudSave::CloudSave(shell::Shell& shell, Account& account, Notice& notice)
    : shell_(shell), account_(account), notice_(notice),
      cloud_(shell.device.gameServices, shell.state), firstCheck_(shell), indicator_(shell),
      retrievePopup_(shell), syncPopup_(shell, [this](Choice choice) { proceed(choice); }),
      scope_(shell.device.stage) {
    account.onFirstSignIn = [this] { firstSignIn(); };
    account.onSignedOut = [this] { signedOut(); };
}

void CloudSave::firstSignIn() {
    firstCheck_.CheckNetBeforeAutoSave([this] {
        // The network answers later; by then an automatic save or the player may have begun a load
        // of their own.
        if (!loading_ && !syncPopup_.isOpen()) LoadSavedGames(Purpose::firstCheck);
    });
}

/// Whatever is under way belongs to the account that has just gone.
void CloudSave::signedOut() {
    firstCheck_.stop();
    scope_.end();
    cloud_.forget();
    // After forget() neither loaded() nor the end of a save is called, so both flags are cleared
    // by hand. Left set, they would block later saves.
    loading_.reset();
    isSaving_ = false;
    indicator_.CheckTimeToSaveEnd();
    retrievePopup_.hide();
    syncPopup_.drop();
}

void CloudSave::AutoSave() {
    if (!account_.isSupported() || account_.isSignInFailed() || isSaving_ || syncPopup_.isOpen())
        return;
    // A first check that is under way turns into this save; what the player waits for goes on.
    if (loading_ && loading_ != Purpose::firstCheck) return;
    indicator_.CheckTimeToSave();
    LoadSavedGames(Purpose::automaticSave);
}

void CloudSave::CheckSnapShots() {
    shell_.sounds.btnSoundFun();
    if (!account_.isSupported()) return;
    if (!account_.isSignedIn()) return account_.askToSignIn();
    if (isSaving_) return retrievePopup_.ShowRetrievePopErr();
    LoadSavedGames(Purpose::player);
    retrievePopup_.ShowRetrievePop();
}

void CloudSave::LoadSavedGames(Purpose purpose) {
    if (isSaving_) return;
    const bool isLoading = loading_.has_value();
    loading_ = purpose; // a load that is under way serves whoever came last
    if (!isLoading) cloud_.load([this](Load result) { loaded(result); });
}

void CloudSave::loaded(Load result) {
    // Cleared before the result is handled, because a new load may begin from here on. The value
    // is there: only LoadSavedGames() starts a load, and it sets the purpose first.
    const Purpose purpose = *std::exchange(loading_, std::nullopt);
    retrievePopup_.hide();
    switch (result) {
    case Load::opened: return decide(purpose);
    case Load::damaged: return ask(Reason::found);
    // The new game already holds this device's state. The second save also carries the account
    // that CloudGame::stored() may have put into the state after the first. Signing out cancels
    // the wait through scope_.
    case Load::created: return scope_.after(200, [this] { UpdateSavedGames(); });
    case Load::failed:
        indicator_.CheckTimeToSaveEnd();
        if (purpose == Purpose::player) retrievePopup_.ShowRetrievePopErr();
    }
}

void CloudSave::decide(Purpose purpose) {
    // Equal counts don't put the cloud ahead: 12 levels there against 9 here do, 9 against 9
    // don't, and then the device's state may be saved over it.
    const bool cloudAhead = cloud_.levels() > shell_.state.LearderValue();
    if (purpose == Purpose::player) return ask(Reason::found);
    // Two people's games can't be told apart by counting levels.
    if (cloud_.isForeign()) return ask(cloudAhead ? Reason::cloudAhead : Reason::found);
    if (!cloudAhead) return UpdateSavedGames();
    if (purpose == Purpose::automaticSave) return ask(Reason::cloudAhead);
    // Only a first check gets here, with the cloud ahead and no other account's state on the
    // device, so nobody is asked.
    shell_.adopt(cloud_.record());
}

void CloudSave::ask(Reason reason) {
    indicator_.CheckTimeToSaveEnd();
    const shell::MainState& state = shell_.state;
    syncPopup_.ShowSyncPop(reason, {cloud_.levels(), cloud_.coins()},
                           {state.LearderValue(), state.totalCoins()});
}

void CloudSave::UpdateSavedGames() {
    if (isSaving_) return;
    isSaving_ = true;
    indicator_.CheckTimeToSave();
    cloud_.save([this] {
        isSaving_ = false;
        indicator_.CheckTimeToSaveEnd();
    });
}

void CloudSave::proceed(Choice choice) {
    // Serves a damaged game as well: the device's state takes its place.
    if (choice == Choice::keepLocal) return UpdateSavedGames();
    if (!shell_.adopt(cloud_.record())) return retrievePopup_.ShowRetrievePopErr();
    notice_.show(Notice::restoredY);
}

} // namespace quellmoor::services
