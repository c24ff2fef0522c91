#pragma once

#include "platform/links.h"
#include "platform/settings.h"

#include <map>
#include <string>
#include <string_view>

namespace quellmoor::shell {

/// What stands in the mail, in one language. Labels end with their colon and blank.
struct FeedbackTexts {
    const char* greeting;
    const char* subject;
    const char* game;
    const char* version;
    const char* issue;
    const char* level;
    const char* comment;
    const char* os;
    const char* manufacturer;
    const char* model;
};

/// By language.
const std::map<std::string_view, FeedbackTexts>& feedbackTexts();

/// An empty mail to the maker.
platform::Mail contactMail(const platform::Settings& settings);

/// A mail that is ready for the player's words: device, game and a short form.
platform::Mail feedbackMail(const platform::Settings& settings, std::string_view language,
                            const std::string& version);

} // namespace quellmoor::shell
