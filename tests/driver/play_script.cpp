/*
 * Carries out a script line by line on the test machine and moves game time itself instead of
 * waiting for real time. Whatever may take a while to come about goes through until(), which
 * looks, waits a step and looks again until no problem is left or patience runs out. Names of
 * clips become points on the screen through reach(), which insists on a spot that can be tapped.
 * Failures are thrown by run() and below, and play() turns them into a message with file, line
 * and, for most, a picture.
 */
#include "tests/driver/play_script.h"

#include "stage/offscreen.h"

#include <fstream>
#include <iomanip>
#include <sstream>
#include <stdexcept>

namespace quellmoor {

using stage::Clip;
using stage::Point;

namespace {

constexpr double step = 50;        // game time between two looks
constexpr double patience = 20'000; // game time that something may take to come about

// Being a runtime_error, it reaches the handler in play() that reports its message and saves a
// picture. A logic_error would be reported as wrong words in the script.
struct Failure : std::runtime_error {
    using std::runtime_error::runtime_error;
};

/// Words, with "several of them" in quotes; # begins a remark.
std::vector<std::string> wordsOf(const std::string& line) {
    std::vector<std::string> words;
    std::istringstream in(line);
    // Blanks are skipped before the peek, so # begins a remark only at the start of a word: "tap
    // a#b # now" gives "tap" and "a#b".
    for (std::string word; in >> std::ws && in.peek() != '#' && in >> std::quoted(word);)
        words.push_back(word);
    return words;
}

std::string rest(const std::vector<std::string>& words, std::size_t from) {
    std::string text;
    // Joins with single spaces: {"expect", "screen", "a", "b"} from 2 gives "a b". Starting past
    // the end gives an empty text.
    for (std::size_t i = from; i < words.size(); ++i) text += (i > from ? " " : "") + words[i];
    return text;
}

/// A place on the 1280x768 screen, for those who only look at pictures.
Point placeIn(const std::vector<std::string>& words, std::size_t from) {
    // A missing word makes at() throw and a word that is no number makes stod throw; both are
    // logic errors, which play() reports as wrong words.
    return {std::stod(words.at(from)), std::stod(words.at(from + 1))};
}

} // namespace

std::string PlayScript::play(const std::filesystem::path& file) {
    std::ifstream in(file);
    if (!in) return file.string() + ": can't be read";
    int number = 0;
    for (std::string line; std::getline(in, line);) {
        ++number;
        const Words words = wordsOf(line);
        if (words.empty()) continue;
        try {
            if (words[0] == "include") {
                // The path counts from the folder of the including file. A problem in there is
                // passed on unchanged, so the message names the inner file and its line.
                if (const auto problem = play(file.parent_path() / words.at(1)); !problem.empty())
                    return problem;
            } else {
                run(words);
            }
        } catch (const std::logic_error&) { // from at, stoi and stod
            return file.string() + ":" + std::to_string(number) + ": " + line + "\n  words are missing or wrong";
        } catch (const std::runtime_error& failure) {
            // For "rooms/attic.play" the picture is "attic-failed.png"; a later failure of a
            // script with the same name replaces it.
            const std::string name = file.stem().string() + "-failed";
            picture(name);
            return file.string() + ":" + std::to_string(number) + ": " + line + "\n  " +
                   failure.what() + "\n  picture: " + (pictures_ / (name + ".png")).string();
        }
    }
    return "";
}

// The words must not be empty. Orders added from outside come first, so they can take the place of
// a built-in one, and the watcher isn't told of them here. It hears of "wait" and "expect" before
// their time passes, while pointer() and drag() tell it themselves once the target is found.
void PlayScript::run(const Words& words) {
    const std::string& order = words[0];
    if (orders.contains(order)) return orders.at(order)(words);
    if (order == "wait" || order == "expect") watcher(words);
    if (order == "tap" || order == "press" || order == "release") return pointer(words);
    if (order == "drag") return drag(words);
    if (order == "wait") return machine_.wait(std::stod(words.at(1)) * 1000);
    if (order == "back") return machine_.game().buttonPressed();
    if (order == "background") return machine_.game().deActivate();
    if (order == "restart") return machine_.restart();
    if (order == "wipe") return machine_.wipe();
    if (order == "days") return machine_.passDays(std::stod(words.at(1)));
    if (order == "unlock") return machine_.unlock(std::stoi(words.at(1)));
    if (order == "advert") return advert(words.at(1));
    if (order == "picture") return picture(words.at(1));
    if (order == "expect") return expect(words);
    throw Failure("unknown order \"" + order + "\"");
}

// ---- pointer

void PlayScript::until(const std::function<std::string()>& problem) {
    // The first look costs no time; after it come up to 20000 / 50 = 400 more. The problem thrown
    // is the one from the last look, so the message describes how things stood at the end.
    std::string what = problem();
    for (double waited = 0; !what.empty() && waited < patience; waited += step) {
        machine_.wait(step);
        what = problem();
    }
    if (!what.empty()) throw Failure(what);
}

Point PlayScript::reach(const std::string& clip) {
    Point place;
    until([&]() -> std::string {
        // The finder is fetched anew at each look, since the game has moved on in between. Several
        // clips can share a name, and the first with a spot to tap wins.
        const auto finder = machine_.finder();
        for (const Clip& each : finder.all(clip))
            if (const auto found = finder.tapPlace(each)) {
                place = *found;
                return "";
            }
        return finder.obstacle(clip);
    });
    return place;
}

/// The slot clip that shows an item, brought into sight with the bag's arrows where needed.
std::string PlayScript::slotOf(const std::string& item) {
    const auto slot = [&]() -> std::string {
        for (int i = 1; i <= 34; ++i) {
            const std::string name = "mcContainer.i" + std::to_string(i);
            // A slot clip stands at the frame with the number of its item, so item 7 is in the
            // slot at frame 7.
            if (const Clip clip = machine_.finder().find(name); clip && clip.frame() == std::stoi(item))
                return name;
        }
        return "";
    };
    until([&] { return slot().empty() ? "item " + item + " is not in the bag" : ""; });
    const std::string name = slot();
    const auto height = [this](const std::string& clip) {
        return machine_.finder().find(clip).bounds().centre().y;
    };
    // These two heights bound the visible part of the bag, with 40 to spare on either side. If
    // they are 200 and 500, a slot at 165 is in sight, while one at 150 needs the up arrow.
    const double first = height("Hhit1"), last = height("Hhit4");
    // The height is measured again after each press of an arrow. After sixty presses the name is
    // returned anyway, and it is left to the caller's reach() to find the slot tappable or fail.
    for (int i = 0; i < 60; ++i) {
        const double at = height(name);
        if (at > first - 40 && at < last + 40) break;
        const Point arrow = reach(at < first ? "mcUpLeft" : "mcDownRight");
        machine_.stage().pointerDown(arrow);
        machine_.wait(100);
        machine_.stage().pointerUp(arrow);
    }
    return name;
}

void PlayScript::pointer(const Words& words) {
    const std::string what = words.size() > 1 ? words[1] : "";
    const Point at = what.empty()     ? Point{}
                     : what == "at"   ? placeIn(words, 2)
                     : what == "item" ? reach(slotOf(words.at(2)))
                                      : reach(what);
    // Told only now, because reach() may have let game time pass and the watcher asks where the
    // game stands at this moment.
    watcher(words);
    if (words[0] != "release") {
        // Somebody who looks for the next thing is never so fast that it counts as a double tap.
        const double now = machine_.stage().clock().now(), soon = lastTap_ + stage::Stage::doubleTapTime;
        // Only a change of target waits; the same target tapped twice can still make a double tap.
        // If doubleTapTime were 300 and the last press came at 1000, a press on something else at
        // 1100 would wait 200.
        if (what != tapped_ && now < soon) machine_.wait(soon - now);
        tapped_ = what;
        lastTap_ = machine_.stage().clock().now();
        machine_.stage().pointerDown(at);
    }
    // A tap is down, one step, up. "press" leaves the pointer down for a later "release", which
    // only lifts it.
    if (words[0] == "tap") machine_.wait(step);
    if (words[0] != "press") machine_.stage().pointerUp(at);
    machine_.wait(step);
}

void PlayScript::drag(const Words& words) {
    // There are two forms: "drag at 100 200 to 300 400" has its points at words 2 and 5, and "drag
    // 7 to door" has the item at word 1 and the clip at word 3.
    const bool blind = words.at(1) == "at";
    const Point from = blind ? placeIn(words, 2) : reach(slotOf(words[1]));
    watcher(words);
    machine_.stage().pointerDown(from);
    // A named target is looked up after the press, so its middle is taken as the game shows it
    // with the pointer already down.
    const Point to = blind ? placeIn(words, 5) : middleOf(words.at(3)); // "to" stands before it
    // Ten moves, 20 ms apart, let the game follow the way: from x 100 to 300 the pointer passes
    // 120, 140 and so on up to 300.
    for (int i = 1; i <= 10; ++i) {
        machine_.stage().pointerMove(
            {from.x + (to.x - from.x) * i / 10, from.y + (to.y - from.y) * i / 10});
        machine_.wait(20);
    }
    machine_.stage().pointerUp(to);
    machine_.wait(step);
}

// Unlike reach() this fails at once instead of waiting, and the clip only has to be seen, since
// something may be dropped where no tap would land.
Point PlayScript::middleOf(const std::string& clip) {
    const auto finder = machine_.finder();
    const Clip found = finder.find(clip);
    if (!finder.seen(found)) throw Failure(finder.obstacle(clip));
    return found.bounds().centre();
}

// ---- the rest

void PlayScript::advert(const std::string& order) {
    using Service = platform::LocalAdvert::Service;
    const Service service = order == "fails"    ? Service::fails
                            : order == "silent" ? Service::silent
                            : order == "works"  ? Service::works
                                                : throw Failure("adverts work, fail or are silent");
    // Both kinds of advert change together, so a script need not know which one the game will ask
    // for.
    machine_.adverts().rewardedVideo()->setService(service);
    machine_.adverts().rewardedInterstitial()->setService(service);
}

void PlayScript::expect(const Words& words) {
    // An expectation is met as soon as it holds at one look. "gone" therefore passes at once for
    // something that has yet to appear.
    until([&] { return problemWith(words); });
}

// Answers with an empty text when all is as expected, else with what is there instead. It may be
// asked hundreds of times for one line, so it must only look and change nothing. Missing words and
// unknown expectations throw, which ends the waiting at once.
std::string PlayScript::problemWith(const Words& words) {
    const std::string& what = words.at(1);
    shell::Shell& shell = machine_.game().shell();
    const auto compare = [&](const std::string& found, const std::string& wanted) {
        return found == wanted ? "" : "it is \"" + found + "\"";
    };
    if (what == "screen")
        return compare(std::string(labelOf(shell.states.current())), rest(words, 2));
    if (what == "label") return compare(shell.level ? shell.level->viewLabel() : "", words.at(2));
    if (what == "coins") return compare(std::to_string(shell.state.totalCoins()), words.at(2));
    if (what == "progress") {
        if (!shell.level) return "no level is loaded";
        const auto value = shell.level->levelState()[words.at(2)];
        // Progress that was never set counts as 0, so a script can expect 0 before anything has
        // happened.
        return compare(value.isNull() ? "0" : value.asText(), words.at(3));
    }
    if (what == "stored") return compare(machine_.stored("Quellmoor.conf")[words.at(2)].asText(), words.at(3));
    if (what == "quit") return machine_.hasQuit() ? "" : "the game still runs";
    if (what == "link") {
        const auto& opened = machine_.links().opened;
        // Only the link opened last counts, and its beginning is enough.
        return opened.empty() ? "no link was opened"
               : opened.back().starts_with(words.at(2)) ? "" : "it is \"" + opened.back() + "\"";
    }
    if (what == "music") {
        std::string modules;
        // Only sounds that repeat endlessly count as music. Each goes by the folder two levels
        // above its file: "attic/audio/theme.ogg" counts as "attic", and several are joined by
        // spaces in the order in which they are listed.
        for (const auto& sound : machine_.audio().playing())
            if (sound.repeats == platform::Audio::endless)
                modules += (modules.empty() ? "" : " ") + sound.file.parent_path().parent_path().filename().string();
        return compare(modules, rest(words, 2));
    }
    const auto finder = machine_.finder();
    const Clip clip = finder.find(words.at(2));
    if (what == "see") return finder.seen(clip) ? "" : finder.obstacle(words.at(2));
    if (what == "gone") return finder.seen(clip) ? "\"" + words.at(2) + "\" is there" : "";
    if (what == "text") return compare(clip.text(), rest(words, 3));
    if (what == "frame") return compare(std::to_string(clip.frame()), words.at(3));
    if (what == "state") return compare(clip.label(), words.at(3));
    throw Failure("nobody knows how to expect \"" + what + "\"");
}

void PlayScript::picture(const std::string& name) {
    std::filesystem::create_directories(pictures_);
    stage::Offscreen screen;
    // Painting goes to a screen of its own and no game time passes, so a picture between two
    // orders doesn't shift the timing of the script.
    screen.paint(machine_.stage());
    screen.save(pictures_ / (name + ".png"));
}

} // namespace quellmoor
