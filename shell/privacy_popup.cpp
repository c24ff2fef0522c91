/*
 * Shows a panel whose two pages lie in one clip that slides sideways. The buttons nxt and prev
 * take turns: a press hides one, and the other appears when the slide ends.
 */
#include "shell/privacy_popup.h"

#include "shell/feedback_mail.h"
#include "shell/shell.h"

namespace quellmoor::shell {

namespace {
constexpr double pageWidth = 800;
constexpr double turnTime = 500;
} // namespace

PrivacyPopup::PrivacyPopup(Shell& shell) : shell_(shell), scope_(shell.device.stage) {}

void PrivacyPopup::ShowPrivacyPop() {
    privacy_ = shell_.place("primc", "privacy_mc");
    // The panel opens on the first page, where there is nothing to go back to.
    privacy_["prev"].setVisible(false);
    shell_.button(privacy_["nxt"], [this] { turn("nxt", "prev", -pageWidth); });
    shell_.button(privacy_["prev"], [this] { turn("prev", "nxt", pageWidth); });
    shell_.button(privacy_["cls"], [this] { privacy_.remove(); });
    shell_.button(privacy_["mc"]["ct"],
                  [this] { shell_.openMail(contactMail(shell_.device.settings)); });
}

void PrivacyPopup::turn(const char* pressed, const char* back, double distance) {
    const stage::Clip pages = privacy_["mc"], button = privacy_[back];
    privacy_[pressed].setVisible(false); // so that nobody turns twice
    // The target is worked out from the present place: from 0 to -800 and back to 0. A press
    // halfway, at -300, would aim at -1100, which is why both buttons stay hidden during the
    // slide.
    scope_.tween(pages, {.x = pages.position().x + distance}, turnTime,
                 [button] { button.setVisible(true); });
}

} // namespace quellmoor::shell
