#include "shell/feedback_mail.h"

#include <sys/utsname.h>

namespace quellmoor::shell {

namespace {

constexpr const char* buildTag = "-(32)";

std::string systemName() {
    utsname system{};
    if (uname(&system) != 0) return {};
    return std::string(system.sysname) + " " + system.release + " " + system.machine;
}

} // namespace

platform::Mail contactMail(const platform::Settings& settings) {
    return {.to = settings.supportMail, .copies = settings.copyMails, .subject = {}, .body = {}};
}

platform::Mail feedbackMail(const platform::Settings& settings, std::string_view language,
                            const std::string& version) {
    const auto found = feedbackTexts().find(language);
    const FeedbackTexts& texts =
        found != feedbackTexts().end() ? found->second : feedbackTexts().at("english");
    platform::Mail mail = contactMail(settings);
    mail.subject = texts.subject;
    mail.body = texts.os + systemName() + "\n" +
                "SDK : \n" +
                texts.manufacturer + "\n" +
                texts.model + "\n\n" +
                texts.greeting + "\n\n" +
                texts.game + "Quellmoor\n" +
                texts.version + version + buildTag + "\n\n" +
                texts.issue + "\n" +
                texts.level + "\n" +
                texts.comment;
    return mail;
}

} // namespace quellmoor::shell
