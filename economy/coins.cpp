/*
 * Changes the coin total, writes it to the displays and saves it. What is spent in a level is
 * tallied apart on the stored record, and waits there for the next save.
 */
#include "economy/coins.h"

#include "economy/panels.h"

namespace quellmoor::economy {

void Coins::change(int amount) {
    shell_.state.totalCoins += amount;
    updateCoins();
}

void Coins::updateCoins() {
    panelIn(shell_, "earnmc1")["shop"]["cointxt"].setText(text());
    shell_.root.find("TGame1").find("cointxt").setText(text());
    if (shell_.level.outside({"start", "cong"})) shell_.level->updateCoins();
    if (shell_.level) shell_.level->mcGameCong().find("txtCoins").setText(text());
    shell_.state.MainStorage();
}

// Pays nothing: callers have changed the coins already, and the last frame shows the total as it
// is by then.
void Coins::flyFrom(const stage::Clip& popup) const {
    shell_.sounds.Playsound1("coin");
    const stage::Clip flight = popup["Animmc"];
    flight.onFrame(flight.frames(), [this, popup] {
        popup["cointxt"].setText(text());
        popup.after(500, [popup] { popup.remove(); });
    });
    flight.gotoAndPlay(2);
}

// Callers note the amount before change(), whose save follows; 15 and then 5 in one level make 20.
void Coins::CalculateCoinsSpent(int amount) {
    const int level = shell_.level.number();
    setSpent(level, int(SpentCount_[level].asInt()) + amount);
}

int Coins::takeSpentCount(int level) {
    const int spent = int(SpentCount_[level].asInt());
    setSpent(level, 0);
    return spent;
}

void Coins::setSpent(int level, int coins) {
    SpentCount_.setAt(level, coins);
    shell_.state.record().set("SpentCount", SpentCount_);
}

} // namespace quellmoor::economy
