#pragma once

#include <array>
#include <filesystem>
#include <map>
#include <string>
#include <string_view>
#include <vector>

namespace quellmoor::stage {

/// The languages of the game, in the order in which players and saved games count them (from 1).
inline constexpr auto languages = std::to_array<std::string_view>({
    "english",  "arabic",  "french",   "german", "greek",      "italian", "polish",
    "portuguese", "russian", "turkish", "chineses", "chineseT", "danish", "japanese",
    "korean",   "malay",   "spanish",  "swedish", "vietnamese", "dutch",  "czech",
    "Hindi",    "indonesia", "thai",   "hungarian"});

/// Position of a language from 1; 0 for a name that is none.
int languagePosition(std::string_view language);

/// The texts of one module in all languages.
class Texts {
public:
    /// A file that can't be read gives no texts and a debug line.
    static Texts read(const std::filesystem::path& file);

    bool has(std::string_view key) const { return texts_.find(key) != texts_.end(); }

    std::vector<std::string> keys() const;
    bool translated(std::string_view key, std::string_view language) const;

    /// The text in that language, else in English; the key itself when nobody wrote the text.
    std::string get(std::string_view key, std::string_view language) const;

private:
    std::map<std::string, std::map<std::string, std::string, std::less<>>, std::less<>> texts_;
};

} // namespace quellmoor::stage
