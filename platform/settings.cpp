/*
 * Finds the settings file and turns its JSON into a Settings. Reading starts from the defaults and
 * lays the file's values over them; two tables pair the plain keys with the fields they fill,
 * while social pages and offered games are read separately. Folder addresses get their closing
 * slash at the end, so that a file name can be appended directly.
 */
#include "platform/settings.h"
#include "platform/debug_log.h"
#include "platform/value.h"

#include <cstdlib>
#include <fstream>
#include <iterator>
#include <utility>

namespace quellmoor::platform {
namespace {

// A new text setting needs a field in Settings and an entry here; the loop in readSettings does
// the rest.
constexpr std::pair<const char*, std::string Settings::*> textSettings[] = {
    {"applicationId", &Settings::applicationId},
    {"gameFolder", &Settings::gameFolder},
    {"promotionFolder", &Settings::promotionFolder},
    {"probePage", &Settings::probePage},
    {"trustedKey", &Settings::trustedKey},
    {"storePage", &Settings::storePage},
    {"makerPage", &Settings::makerPage},
    {"supportMail", &Settings::supportMail},
    {"leaderboard", &Settings::leaderboard},
};

constexpr std::pair<const char*, std::vector<std::string> Settings::*> listSettings[] = {
    {"copyMails", &Settings::copyMails},
    {"linkSchemes", &Settings::linkSchemes},
};

OfferedGame offeredGame(const Value& game) {
    return {game["name"].asText(), game["page"].asText()};
}

void endWithSlash(std::string& folder) {
    // An empty folder must stay empty, since that is what turns its feature off. "a/b" becomes
    // "a/b/".
    if (!folder.empty() && folder.back() != '/') {
        folder += '/';
    }
}

std::string environment(const char* name) {
    const char* value = std::getenv(name);
    // getenv gives null for an unset name, and a string can't be built from null. Unset and empty
    // variables look alike to callers.
    return value ? value : "";
}

} // namespace

Settings readSettings(const std::filesystem::path& file) {
    Settings settings;
    std::ifstream stream(file, std::ios::binary);
    if (!stream) {
        // Having no file is normal and isn't logged, unlike a file whose text isn't a JSON record.
        return settings;
    }
    const std::string text(std::istreambuf_iterator<char>(stream), {});
    const auto values = Value::fromJson(text);
    if (!values || !values->isRecord()) {
        debugLine("settings: " + file.string() + " cannot be read; the defaults hold");
        return settings;
    }
    for (const auto& [key, field] : textSettings) {
        // The field's present value is the fallback, so leaderboard stays "levels" when its key is
        // missing.
        settings.*field = (*values)[key].asText(settings.*field);
    }
    for (const auto& [key, field] : listSettings) {
        // A list replaces the default instead of adding to it: ["https"] for linkSchemes drops
        // mailto, and an empty list leaves no scheme at all. Anything but a list keeps the
        // default.
        if (const Value list = (*values)[key]; list.isList()) {
            (settings.*field).clear();
            for (const auto& item : list.items()) {
                (settings.*field).push_back(item.asText());
            }
        }
    }
    const Value social = (*values)["socialPages"];
    for (const auto& button : social.keys()) {
        settings.socialPages[button] = social[button].asText();
    }
    for (const auto& game : (*values)["moreGames"].items()) {
        settings.moreGames.push_back(offeredGame(game));
    }
    settings.defaultOffer = offeredGame((*values)["defaultOffer"]);
    endWithSlash(settings.gameFolder);
    endWithSlash(settings.promotionFolder);
    return settings;
}

std::filesystem::path defaultSettingsFile() {
    if (const auto chosen = environment("QUELLMOOR_SETTINGS"); !chosen.empty()) {
        return chosen;
    }
    std::filesystem::path folder = environment("XDG_CONFIG_HOME");
    // An unset, empty or relative XDG_CONFIG_HOME gives way to .config in the home folder.
    if (!folder.is_absolute()) {
        folder = std::filesystem::path(environment("HOME")) / ".config";
    }
    return folder / "quellmoor" / "settings.json";
}

} // namespace quellmoor::platform
