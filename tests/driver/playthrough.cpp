// Plays scripts on a fresh device each:  playthrough [--debug] [--pictures FOLDER] FILE.play ...

#include "platform/debug_log.h"
#include "tests/driver/hint_player.h"

#include <cstdio>
#include <string>
#include <unistd.h>

namespace {

using namespace quellmoor;

/// What the game asked for and did not find, although it went on without it.
std::string missing(const platform::DebugCapture& log) {
    // The first match is enough. A text without translation is among them, since its debug line
    // begins with "no text".
    for (const std::string& line : log.lines())
        for (const char* start : {"no ", "missing art", "wrong art"})
            if (line.starts_with(start)) return line;
    return {};
}

} // namespace

int main(int count, char** words) {
    std::filesystem::path pictures = std::filesystem::current_path() / "pictures";
    int played = 0, failed = 0;
    for (int i = 1; i < count; ++i) {
        const std::string word = words[i];
        if (word == "--debug") {
            platform::showDebugLines(true);
            continue;
        }
        // Options hold for the files after them, so one call can send pictures to several folders.
        if (word == "--pictures" && i + 1 < count) {
            pictures = words[++i];
            continue;
        }
        // The process number keeps runs at the same time apart, and the position of the word does
        // so for files within one run.
        const auto folder = std::filesystem::temp_directory_path() /
                            ("quellmoor-play-" + std::to_string(getpid()) + "-" + std::to_string(i));
        std::string problem;
        {
            // The log comes first so that it also catches lines from the machine's start. The
            // block ends the machine before its folder is removed.
            const platform::DebugCapture log;
            TestMachine machine(folder);
            PlayScript script(machine, pictures);
            HintPlayer hintPlayer(machine, script);
            problem = script.play(word);
            // A script's own failure takes precedence; something missing only fails a script that
            // went through.
            if (const auto lost = missing(log); problem.empty() && !lost.empty()) problem = word + ": " + lost;
        }
        std::filesystem::remove_all(folder);
        ++played;
        failed += !problem.empty();
        std::printf("%s %s\n", problem.empty() ? "played" : "FAILED", problem.empty() ? word.c_str() : problem.c_str());
    }
    if (!played) std::puts("playthrough [--debug] [--pictures FOLDER] FILE.play ...");
    // Having played nothing counts as a failure too.
    return played && !failed ? 0 : 1;
}
