#pragma once

#include "economy/earn_coins_panel.h"
#include "economy/reward_popup.h"
#include "shell/level_host.h"

#include <optional>

namespace quellmoor::economy {

/// Sells hints. Each is paid for once and then free for good.
class PaidHints {
public:
    struct Request {
        shell::ResultCallback callback;
        int hintId;
        int kind; // 0 is a spot of the room; all others are remembered together
        shell::StillWanted wanted;
    };

    PaidHints(shell::Shell& shell, Coins& coins, RewardedAdverts& adverts,
              EarnCoinsPanel& earnPanel, RewardPopup& popup)
        : shell_(shell), coins_(coins), adverts_(adverts), earnPanel_(earnPanel), popup_(popup) {}

    /// Gives the hint, or shows a way to the coins that it takes.
    void deductHintPuzzleCoins(Request request);
    /// Gives a hint that was paid for before.
    void reduceHint(const shell::ResultCallback& callback);
    /// If the player is being asked for coins, the hint comes as soon as they are there.
    bool waitIfAsking();
    void hide() const { shell_["Hmc1"].empty(); }
    bool isOpen() const { return bool(panelIn(shell_, "Hmc1")); }
    void drop();

private:
    void askForCoins();
    void waitForCoins();
    bool HintdeductCoins();
    void noteUse() { shell_.state.Arr_hintUse.add(shell_.level.number()); }
    void pay(const Request& request);
    void showPrice() const;
    shell::SetField& bought(const Request& request) const;

    shell::Shell& shell_;
    Coins& coins_;
    RewardedAdverts& adverts_;
    EarnCoinsPanel& earnPanel_;
    RewardPopup& popup_;
    std::optional<Request> request_; // the latest one, until it is answered
};

} // namespace quellmoor::economy
