#include "economy/coins.h"

#include "economy/panels.h"

#include <utility>

namespace quellmoor::economy {

void Coins::change(int amount) {
    shell_.state.totalCoins += amount;
    updateCoins();
}

void Coins::updateCoins() {
    panelIn(shell_, "earnmc1")["shop"]["cointxt"].setText(text());
    shell_.root.find("TGame1").find("cointxt").setText(text());
    if (shell_.level.outside({"start", "cong"})) shell_.level->updateCoins();
    shell_.state.MainStorage();
}

int Coins::takeSpentCount(int level) { return std::exchange(SpentCount_[level], 0); }

} // namespace quellmoor::economy
