/*
 * Both forms are built by open, which picks the text and sets the close button's visibility; the
 * waiting form gets that button only after the delay.
 */
#include "services/retrieve_popup.h"

namespace quellmoor::services {

namespace {
constexpr double patience = 4000;
} // namespace

void RetrievePopup::ShowRetrievePop() {
    open(false);
    // Held by the callback itself, because a later opening may have put another pop-up into
    // RT_POP_.
    const stage::Clip btnClose = RT_POP_["btnClose"];
    btnClose.after(patience, [btnClose] { btnClose.setVisible(true); });
}

void RetrievePopup::ShowRetrievePopErr() { open(true); }

void RetrievePopup::open(bool error) {
    RT_POP_ = shell_.place("Placeholder_RT", "retrievepop");
    RT_POP_["txt1"].setVisible(!error);
    RT_POP_["txt2"].setVisible(error);
    RT_POP_["btnClose"].setVisible(error);
    if (!error) RT_POP_["pros"].gotoAndPlay(2);
    shell_.button(RT_POP_["btnClose"], [this] { hide(); });
}

} // namespace quellmoor::services
