#pragma once

#include "platform/clock.h"

#include <pugixml.hpp>

#include <functional>
#include <optional>
#include <string>

namespace quellmoor::shell {

class Shell;

/// The address of a file in a remote folder, made so that no cache answers in the folder's place.
/// Empty without a folder, which leaves the feature off.
std::string freshAddress(const Shell& shell, const std::string& folder, const std::string& name,
                         const std::string& mark = "?");

/// Fetches a small XML file and hands over its root element. Nothing happens when there is no such
/// file, when it isn't XML, or when it is larger than any that the maker would write.
void fetchXml(Shell& shell, const platform::Lifetime& owner, const std::string& address,
              std::function<void(const pugi::xml_node& root)> onRoot);

/// A number written in digits and nothing else.
std::optional<int> wholeNumber(const std::string& text);

} // namespace quellmoor::shell
