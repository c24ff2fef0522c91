#pragma once

#include "economy/earn_coins_panel.h"
#include "shell/level_host.h"

#include <functional>
#include <optional>

namespace quellmoor::economy {

/// Asks the player whether to pay for a skip. Without the coins it leads to where they are earned,
/// and asks again once they are there.
class SkipOffer {
public:
    struct Design {
        const char* holder;
        const char* art;
        const char* panel; // its frames: enough coins, too few
        int price;
    };
    struct Deal {
        shell::StillWanted wanted;
        std::function<void()> buy;
        std::function<void()> refuse = {};
    };

    SkipOffer(shell::Shell& shell, Coins& coins, EarnCoinsPanel& earnPanel, const Design& design)
        : shell_(shell), coins_(coins), earnPanel_(earnPanel), design_(design) {}

    void offer(Deal deal);
    void hide() const { shell_[design_.holder].empty(); }
    bool isOpen() const { return bool(panelIn(shell_, design_.holder)); }
    void drop();

private:
    /// False when nobody wants the skip any more.
    bool ask();
    void confirm();
    void refuse();

    shell::Shell& shell_;
    Coins& coins_;
    EarnCoinsPanel& earnPanel_;
    Design design_;
    std::optional<Deal> deal_; // the latest one, until it is answered
};

} // namespace quellmoor::economy
