/*
 * Joins the parts of the coin economy behind one interface and decides what follows a watched
 * advert. The shell's calls go on to the parts, which share one coin count. Adverts come back
 * through two callbacks that pay first, then see whether a hint being asked for or a purchase
 * waiting behind the shop can now be bought. The earn panel holds the waiting purchase, but the
 * hint's request stays with the hints, so the end of a level clears both.
 */
#include "economy/economy.h"

#include "economy/coins.h"
#include "economy/earn_coins_panel.h"
#include "economy/gift_box.h"
#include "economy/level_reward.h"
#include "economy/paid_hints.h"
#include "economy/paid_skips.h"
#include "economy/prices.h"
#include "economy/reward_popup.h"
#include "economy/rewarded_adverts.h"
#include "economy/update_reward.h"

namespace quellmoor::economy {

namespace {

using shell::ResultCallback;
using shell::StillWanted;

/// Hands the shell's calls to the parts, and decides what a watched advert pays.
class CoinEconomy : public shell::Economy {
public:
    explicit CoinEconomy(shell::Shell& shell) : shell_(shell) {}

    void InitAdverts() override { adverts_.InitAdverts(); }
    void titleEntered() override {
        levelEnded();
        gift_.InitDailyBonus();
    }
    void mapEntered() override {
        gift_.hide();
        popup_.HideRew_pop();
    }
    void networkChanged(bool reachable) override { adverts_.onConnection(reachable); }
    // The waiting purchase and the open requests go together, so that nothing asked for in this
    // level is charged in the next.
    void levelEnded() override {
        earnPanel_.forgetPurchase();
        hints_.drop();
        skips_.drop();
        levelReward_.hide();
    }
    // Closes the panels only. A waiting purchase and the hint's request survive, and a later video
    // can still complete them.
    void hidePanels() override {
        hints_.hide();
        skips_.hide();
        earnPanel_.close();
        popup_.HideRew_pop();
    }
    bool panelOpen() const override {
        return earnPanel_.isOpen() || hints_.isOpen() || skips_.isOpen();
    }

    void updateCoins() override { coins_.updateCoins(); }
    void stateReplaced() override {
        coins_.updateCoins();
        gift_.stateReplaced();
    }
    void earnCoins(int) override { earnPanel_.earnCoins(); }
    void CallReward() override { levelReward_.CallReward(); }
    int takeSpentCount(int level) override { return coins_.takeSpentCount(level); }

    void deductHintPuzzleCoins(ResultCallback callback, int, int hintId, int kind,
                               StillWanted wanted) override {
        hints_.deductHintPuzzleCoins({std::move(callback), hintId, kind, std::move(wanted)});
    }
    void deductSkipPuzzleCoins(int, int puzzleId, ResultCallback callback,
                               StillWanted wanted) override {
        skips_.deductSkipPuzzleCoins(puzzleId, std::move(callback), std::move(wanted));
    }
    void skipThisLevel(int, ResultCallback callback, StillWanted wanted) override {
        skips_.skipThisLevel(std::move(callback), std::move(wanted));
    }
    void reduceHint(ResultCallback callback, int, int, int) override {
        hints_.reduceHint(callback);
    }
    void reduceSkip(int, int puzzleId, ResultCallback callback) override {
        skips_.reduceSkip(puzzleId, callback);
    }

private:
    void WatchVideoSuccess();
    void interstitialWatched();
    void checkYouHaveEnoughCoins();

    shell::Shell& shell_;
    Coins coins_{shell_};
    // Both callbacks reach members declared below, so no advert may pay before the whole object is
    // built. The later members take references to earlier ones, which fixes their order.
    RewardedAdverts adverts_{shell_, {.video = [this] { WatchVideoSuccess(); },
                                      .interstitial = [this] { interstitialWatched(); }}};
    GiftBox gift_{shell_, coins_, adverts_};
    RewardPopup popup_{shell_, coins_, adverts_};
    EarnCoinsPanel earnPanel_{shell_, coins_, gift_, adverts_, popup_};
    PaidHints hints_{shell_, coins_, adverts_, earnPanel_, popup_};
    PaidSkips skips_{shell_, coins_, earnPanel_};
    LevelReward levelReward_{shell_, coins_};
    UpdateReward updateReward_{shell_, coins_};
    platform::Lifetime life_ = platform::newLifetime();
};

void CoinEconomy::WatchVideoSuccess() {
    if (shell_.level) popup_.advertPaid();
    // A doubled gift has already paid the film's 10 coins on top of its own, so paying here as
    // well would count the film twice.
    if (!gift_.takeDoubled()) {
        coins_.change(videoReward);
        gift_.showCoins();
    }
    // The hint that the player is being asked about comes at once; what waits behind the shop comes
    // when the player has seen the new coins there.
    if (hints_.waitIfAsking()) earnPanel_.checkYouHaveEnoughCoins();
    shell_.device.clock.after(life_, 100, [this] {
        checkYouHaveEnoughCoins();
        shell_.online->AutoSave();
    });
}

// Pays 5 coins, which from 0 is just enough for a hint. The old purchase is forgotten before the
// check, because the check registers the open hint as the new one.
void CoinEconomy::interstitialWatched() {
    popup_.advertPaid();
    coins_.change(interstitialReward);
    earnPanel_.forgetPurchase(); // only the hint that is being asked for now comes by itself
    checkYouHaveEnoughCoins();
}

// While the hint panel is open, its hint takes the place of any purchase that was waiting.
void CoinEconomy::checkYouHaveEnoughCoins() {
    hints_.waitIfAsking();
    earnPanel_.checkYouHaveEnoughCoins();
}

} // namespace

std::unique_ptr<shell::Economy> makeEconomy(shell::Shell& shell) {
    return std::make_unique<CoinEconomy>(shell);
}

} // namespace quellmoor::economy
