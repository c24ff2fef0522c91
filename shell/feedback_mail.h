#pragma once

#include "platform/links.h"
#include "platform/settings.h"
#include "stage/library.h"

#include <string>

namespace quellmoor::shell {

/// An empty mail to the maker.
platform::Mail contactMail(const platform::Settings& settings);

/// A mail that is ready for the player's words: device, game and a short form.
platform::Mail feedbackMail(const platform::Settings& settings, const stage::Library& texts,
                            const std::string& version);

} // namespace quellmoor::shell
