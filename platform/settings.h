#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <vector>

namespace quellmoor::platform {

/// A game offered to the player: its name for analytics and its store page.
struct OfferedGame {
    std::string name;
    std::string page;
};

/// What a deployment may set. An empty address leaves its feature off; the game as it comes names
/// no remote place at all. Folder addresses end with "/".
struct Settings {
    std::string applicationId = "quellmoor";

    // Remote folders and pages the game fetches from.
    std::string gameFolder;      // released-levels file, modules of later levels
    std::string promotionFolder; // promotion list, promotion art, newest version
    std::string probePage;       // tells whether the network is there

    /// The key that modules from the remote folder must be signed with, as 64 hexadecimal digits.
    std::string trustedKey;

    // Pages the player can be sent to.
    std::string storePage;
    std::string makerPage;
    std::map<std::string, std::string> socialPages; // by the button that opens them
    std::vector<OfferedGame> moreGames;
    OfferedGame defaultOffer;

    // Feedback.
    std::string supportMail;
    std::vector<std::string> copyMails;

    /// Links of any other kind are never opened.
    std::vector<std::string> linkSchemes = {"https", "mailto"};

    std::string leaderboard = "levels";
};

/// Reads a settings file. A missing file, or whatever is missing in it, leaves the defaults.
Settings readSettings(const std::filesystem::path& file);

/// "settings.json" in the player's configuration folder. QUELLMOOR_SETTINGS names another file.
std::filesystem::path defaultSettingsFile();

} // namespace quellmoor::platform
