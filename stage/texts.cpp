/*
 * Loads a module's translations from JSON, keyed by text and then by language, and answers lookups
 * from that map. Loading keeps only what has the expected shape, so a lookup copes with gaps: it
 * falls back from the wanted language to the first in the list, and then to the key itself.
 */
#include "stage/texts.h"

#include "platform/debug_log.h"

#include <algorithm>
#include <fstream>
#include <nlohmann/json.hpp>

namespace quellmoor::stage {

// Counts from 1 so that 0 can mean no match: "english" gives 1 and "Hindi" 22, but "hindi" gives
// 0, as case matters.
int languagePosition(std::string_view language) {
    const auto found = std::find(languages.begin(), languages.end(), language);
    return found == languages.end() ? 0 : int(found - languages.begin()) + 1;
}

Texts Texts::read(const std::filesystem::path& file) {
    Texts result;
    std::ifstream in(file);
    if (!in) return result; // a module without words
    // With exceptions switched off, broken JSON comes back as a discarded value, which is no
    // object and so ends in the check below.
    const auto json = nlohmann::json::parse(in, nullptr, false);
    if (!json.is_object()) {
        platform::debugLine("unreadable texts: " + file.string());
        return result;
    }
    for (const auto& [key, translations] : json.items()) {
        if (!translations.is_object()) continue;
        for (const auto& [language, text] : translations.items())
            if (text.is_string()) result.texts_[key][language] = text.get<std::string>();
    }
    return result;
}

std::vector<std::string> Texts::keys() const {
    std::vector<std::string> keys;
    for (const auto& [key, translations] : texts_) keys.push_back(key);
    return keys;
}

bool Texts::translated(std::string_view key, std::string_view language) const {
    const auto entry = texts_.find(key);
    return entry != texts_.end() && entry->second.contains(language);
}

std::string Texts::get(std::string_view key, std::string_view language) const {
    const auto entry = texts_.find(key);
    if (entry == texts_.end()) {
        platform::debugLine("no text: " + std::string(key));
        return std::string(key);
    }
    for (std::string_view choice : {language, languages.front()})
        if (const auto text = entry->second.find(choice); text != entry->second.end())
            return text->second;
    return std::string(key);
}

} // namespace quellmoor::stage
