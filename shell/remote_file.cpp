/*
 * Builds addresses for remote files, fetches them as XML and reads numbers strictly.
 */
#include "shell/remote_file.h"

#include "platform/debug_log.h"
#include "shell/shell.h"

#include <charconv>

namespace quellmoor::shell {

std::string freshAddress(const Shell& shell, const std::string& folder, const std::string& name,
                         const std::string& mark) {
    // An empty folder must give an empty address, not a bare file name with a time.
    if (folder.empty()) return "";
    // Not the game's own clock: it reads the same at this step of every start-up.
    return folder + name + mark + std::to_string(std::int64_t(shell.device.date()));
}

void fetchXml(Shell& shell, const platform::Lifetime& owner, const std::string& address,
              std::function<void(const pugi::xml_node&)> onRoot) {
    platform::HttpRequest request{
        .address = address, .maxBytes = 64u << 10, .maxMilliseconds = 15'000};
    shell.device.http.get(owner, std::move(request), [address, onRoot](const auto& answer) {
        // On failure onRoot isn't called at all, so a caller must have its defaults in place
        // beforehand.
        if (!answer.ok) return;
        // The document lives just for this answer; onRoot must copy what it wants to keep, as the
        // nodes end with it.
        pugi::xml_document document;
        if (document.load_buffer(answer.body.data(), answer.body.size()))
            onRoot(document.document_element());
        else
            platform::debugLine("no XML: " + address);
    });
}

std::optional<int> wholeNumber(const std::string& text) {
    int number = 0;
    const char* end = text.data() + text.size();
    const auto [stop, error] = std::from_chars(text.data(), end, number);
    // "12" gives 12, while "12a" stops early, "-3" has a sign and a number too large for int is an
    // error. Empty text is an error too, which keeps front() from being reached.
    const bool whole = error == std::errc() && stop == end && text.front() != '-';
    return whole ? std::optional(number) : std::nullopt;
}

} // namespace quellmoor::shell
