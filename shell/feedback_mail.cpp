/*
 * Prepares mails to the maker. contactMail fills in only the addresses; feedbackMail builds on it
 * with a subject and a form in the library's texts, where system and version are filled in and the
 * other labels wait for the player.
 */
#include "shell/feedback_mail.h"

#include <sys/utsname.h>

namespace quellmoor::shell {

namespace {

constexpr const char* buildTag = "-(32)";

// Joins three fields with spaces, such as "Linux 5.10 aarch64". If uname fails the name stays
// empty and the mail is still made.
std::string systemName() {
    utsname system{};
    if (uname(&system) != 0) return {};
    return std::string(system.sysname) + " " + system.release + " " + system.machine;
}

} // namespace

platform::Mail contactMail(const platform::Settings& settings) {
    return {.to = settings.supportMail, .copies = settings.copyMails, .subject = {}, .body = {}};
}

platform::Mail feedbackMail(const platform::Settings& settings, const stage::Library& texts,
                            const std::string& version) {
    const auto text = [&texts](const char* key) { return texts.text(key); };
    platform::Mail mail = contactMail(settings);
    mail.subject = text("mail_subject");
    mail.body = text("mail_os") + systemName() + "\n" +
                "SDK : \n" +
                text("mail_manufacturer") + "\n" +
                text("mail_model") + "\n\n" +
                text("mail_greeting") + "\n\n" +
                text("mail_game") + "Quellmoor\n" +
                text("mail_version") + version + buildTag + "\n\n" +
                text("mail_issue") + "\n" +
                text("mail_level") + "\n" +
                text("mail_comment");
    return mail;
}

} // namespace quellmoor::shell
