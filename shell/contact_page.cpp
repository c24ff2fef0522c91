/*
 * Shows the contact page in the wanted face and wires its buttons anew each time. The mail button
 * opens a prepared draft; the social buttons, which other panels can share through the free
 * function, find their page in the settings by button name.
 */
#include "shell/contact_page.h"

#include "shell/feedback_mail.h"
#include "shell/shell.h"

namespace quellmoor::shell {

void wireSocialButtons(Shell& shell, const stage::Clip& buttons, bool withSound) {
    // The names are string literals, so the handlers can keep the bare pointers.
    for (const char* name : {"fbPnx", "instaPnx", "tweetPnx", "watsappPnx"})
        buttons[name].onClick([&shell, name, withSound](const auto&) {
            if (withSound) shell.sounds.btnSoundFun();
            const auto& pages = shell.device.settings.socialPages;
            // A button without an entry in the settings opens nothing.
            if (const auto page = pages.find(name); page != pages.end())
                shell.openLink(page->second);
        });
}

ContactPage::ContactPage(Shell& shell) : shell_(shell), page_(shell["contactPage"]) {}

void ContactPage::show(Face face) {
    page_.gotoAndStop(int(face));
    page_.setVisible(true);
    wire(); // each face has its own buttons
}

void ContactPage::wire() {
    shell_.button(page_["btnClose"], [this] { page_.setVisible(false); });
    page_["via"]["mailPnx"].onClick([this](const auto&) { writeMail(); });
    wireSocialButtons(shell_, page_["via"], false);
}

void ContactPage::writeMail() {
    const Device& device = shell_.device;
    shell_.openMail(feedbackMail(device.settings, shell_.library, device.version));
}

} // namespace quellmoor::shell
