// Lists texts that are not translated into every language:  textcheck [assets folder]

#include "stage/texts.h"

#include <cstdio>
#include <filesystem>

int main(int count, char** words) {
    using namespace quellmoor;
    // Without an argument it checks the assets folder of the source tree set at build time.
    const std::filesystem::path assets = count > 1 ? words[1] : QUELLMOOR_SOURCE "/assets";
    int missing = 0;
    for (const auto& module : std::filesystem::directory_iterator(assets)) {
        const auto file = module.path() / "texts.json";
        // Entries without a texts.json are passed over and don't count as missing.
        if (!std::filesystem::exists(file)) continue;
        const stage::Texts texts = stage::Texts::read(file);
        // A text counts once for each language it lacks, so one key missing in two languages adds
        // 2.
        for (const std::string& key : texts.keys())
            for (const auto language : stage::languages)
                if (!texts.translated(key, language)) {
                    std::printf("%s: %s in %s\n", module.path().filename().c_str(), key.c_str(),
                                std::string(language).c_str());
                    ++missing;
                }
    }
    std::printf("%d texts missing\n", missing);
    // A failing exit code lets a script stop on missing texts.
    return missing ? 1 : 0;
}
